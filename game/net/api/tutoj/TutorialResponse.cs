namespace Game.Net.Api.Tutoj;

/// <summary>What every request of the tutorial is answered with.</summary>
public abstract class TutorialResponse(params Change[] changes) : ApiResponse<TutorialResponse.Extra>(changes)
{
    public const int GACHA_NUM_DEFAULT = 4;

    public sealed class Extra
    {
        public List<string> party = [];
        public int gacha_num = GACHA_NUM_DEFAULT;
        public int skip;        // 1 goes on without asking whether to play the tutorial
        public string banner = "";
        public string banner_text = "";
        public string serif_intro = "";
        public string serif_playing = "";
        public string serif_finish = "";
    }
}
