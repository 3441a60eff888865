namespace Game.Battle.UI;

/// <summary>One of the party after the battle: how much nearer the next level and the next evolution are. All in real time.</summary>
public sealed class ResultCard : Component
{
    const int LevelUpSound = 19;
    const int LevelUpVoice = 14;
    const float EvolutionSeconds = 1;
    const double VoiceFade = 0.3;

    SoundSource? voice;
    UICharacter? unit;

    public Image Attribute = null!, LvMaxImage = null!, EvoMaxImage = null!, ExpUpIcon = null!, EvoExpUpIcon = null!;
    public PictureSlot CharaShort = null!;
    public Text Lv = null!;
    public LevelGauge ExpSlider = null!;
    public GuageSlider EvoSlider = null!;

    public bool IsRunning => ExpSlider.IsRunning;

    int Kind => unit?.charaData.charaMember?.m_card_id ?? 0;

    /// <param name="after">The unit as it is now; null for a place that nobody has taken.</param>
    /// <param name="levelUp">Shows that a level is reached.</param>
    public void Show(MemberCard before, UICharacter? after, Action levelUp)
    {
        unit = after;
        (LvMaxImage.Enabled, EvoMaxImage.Enabled, ExpUpIcon.Enabled, EvoExpUpIcon.Enabled) = (false, false, false, false);
        if (after == null)
            return;
        CharaShort.Show(after.ShortImagePath);
        ElementSprites.Icons.Show(Attribute, after.StatusData.attribute);
        Lv.Value = NumberText.Of(before.lv);
        ExpSlider.Show(LevelsType.UnitExp, before.lv, before.exp);
        EvoSlider.SetMinValue(0);
        EvoSlider.SetMaxValue(after.GetNextEvoExp);
        EvoSlider.SetValue(after.IsMaxEvo ? after.GetNextEvoExp : before.exp_evo);
        ExpSlider.LevelReached.Add(level =>
        {
            Lv.Value = NumberText.Of(level);
            levelUp();
            SoundPlayer.PlaySE(LevelUpSound, isTimeScale: false);
            voice?.Stop();
            voice = SoundPlayer.PlayVoice(after.charaData.charaMaster.phylon, LevelUpVoice);
        });
    }

    /// <summary>Tells whether the unit is one of those that have learnt more than others.</summary>
    public void Mark(List<int> experienced, List<int> evolved) =>
        (ExpUpIcon.Enabled, EvoExpUpIcon.Enabled) = (experienced.Contains(Kind), evolved.Contains(Kind));

    /// <summary>Fills the gauges up to what they are now.</summary>
    public IEnumerator Run()
    {
        if (unit?.charaData.charaMember is not { } card)
            yield break;
        if (!unit.IsMaxEvo)
            EvoSlider.SetValue(card.exp_evo, EvolutionSeconds);
        yield return ExpSlider.Run(card.lv, card.exp);
        (LvMaxImage.Enabled, EvoMaxImage.Enabled) = (unit.IsMaxLv, unit.IsMaxEvo || unit.IsMaxEvolutionExp);
    }

    public void Skip()
    {
        ExpSlider.Skip();
        if (unit is { IsMaxEvo: false, charaData.charaMember: { } card })
            EvoSlider.SetValue(card.exp_evo);
    }

    protected override void OnDestroyed() => SoundPlayer.SetVolumeSEFade(voice, factor: 0, VoiceFade);
}
