using Game.Data.Model;
using Game.UI;

namespace Game.Network.Api.Tutoj;

/// <summary>What every request of the tutorial is answered with.</summary>
public abstract class TutorialResponse : Response<TutorialResponse.Extra>
{
    public const int GACHA_NUM_DEFAULT = 4;

    public PreMember? PreMember { get; private set; }

    public sealed class Extra
    {
        public List<string> party = [];
        public int gacha_num = GACHA_NUM_DEFAULT;
        public int skip;
        public string banner = "";
        public string banner_text = "";
        public string serif_intro = "";
        public string serif_playing = "";
        public string serif_finish = "";
    }

    protected override void OnReceived(RecordWriter writer)
    {
        PreMember = writer.First<List<PreMember>>("t_pre_member")?.FirstOrDefault();
        writer.List<PreMember>("t_pre_member");
    }

    /// <summary>Takes over the step at which the server sees the player.</summary>
    protected void KeepStep()
    {
        if (PreMember is { } newcomer)
            MainTutorial.SetLatestStep(newcomer.state);
    }
}
