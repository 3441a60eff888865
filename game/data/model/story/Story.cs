namespace Game.Data.Model;

/// <summary>A scene of dialogue, page by page.</summary>
public sealed class Story : IModel
{
    public string title = "";
    public string story_no = "0";
    public List<Speak> speaks = [];

    public string GetKey() => story_no;

    /// <summary>One page.</summary>
    public sealed class Speak
    {
        public string id = "0";
        public string body = "";
        public int bgm_no;
        public int se_no;
        public int background_id;
        public int effect_no;
        public string screen_color = "";    // colour, and after "#" the seconds it takes
        public string name_plate = "";
        public int effect_balloone;
        public int body_size;               // the last digit is the font; from 10 on the text shows at once
        public int controller_mode;
        public int auto_interval;
        public string shake = "";
        public List<Character> chars = [];
        public List<AnimEffect> anims = [];
        public List<StillImage> imgs = [];

        public sealed class Character
        {
            public string id = "0";
            public int effect;
            public int feeling;
            public int face;
            public int look;
            public int pos;                 // from 1
            public int on;                  // above 0: speaking; the highest stands in front
            public string color = "";
        }

        public sealed class AnimEffect
        {
            public string path = "";
            public int layer;
            public float x, y;
            public int wait;                // 1: the page waits for its end
        }

        public sealed class StillImage
        {
            public int type;
            public string name = "";
            public float x, y;
            public float scale = 1;
        }
    }
}
