/*
 * Shows in two stages what the battle has taught. Show writes the values from before the battle,
 * builds the cards out of a prefab and registers what happens at each level reached; Run then
 * moves the gauges from there to the present values. Show has to come first, because Run reads the
 * player it stores, and Run and ShowBonus both go through the cards it collects. A lent unit is
 * not a card of the player's: its place in the row stays hidden and SupportChar is laid over it.
 */
using Game.Net.Api.Battlej;
using Game.UI.Screens.Units;

namespace Game.Battle.UI;

/// <summary>What the battle has taught: the player's rank, and the levels of the party.</summary>
public sealed class ClearCharaPage : Component
{
    const int RankUpSound = 20;
    const int RankUpVoice = 50;

    public Animator Motion = null!;
    public Text userRankNumText = null!, userExpNumText = null!, charaExpNumText = null!, evolutionExpNumText = null!;
    public Text UserExpUpText = null!, ExpUpAllText = null!, EvoExpUpAllText = null!;
    public LevelGauge userRankSlider = null!;
    public SceneNode charDeckRootObj = null!;
    public SceneNode DeckMemberPrefab = null!;
    public CharStatusController SupportChar = null!;

    List<ResultCard> cards = [];
    SoundSource? voice;
    Data.Model.Member me = null!;

    /// <param name="deck">The party's cards, by their places; null for an empty one.</param>
    /// <param name="supportPlace">Where a lent unit stood, -1 for nowhere.</param>
    public void Show(BattleOutcome gains, Data.Model.Member player, IReadOnlyList<MemberCard?> deck, int supportPlace, UICharacter? support)
    {
        me = player;
        userRankNumText.Value = $"{gains.before_member.lv}";
        // The gain is the difference of two totals: 1200 before and 1500 now gives 300. The rank
        // text and the gauge still start from the old values, and only Run moves them.
        userExpNumText.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_EXP_ADD_NUM, me.exp_sum - gains.before_member.exp_sum);
        charaExpNumText.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_CHARA_EXP_ADD_NUM, gains.get_card_exp);
        evolutionExpNumText.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_EVOLUTION_EXP_ADD_NUM, gains.get_card_evo_exp);
        userRankSlider.Show(LevelsType.UserExp, gains.before_member.lv, gains.before_member.exp_sum);

        var hasGrown = false;
        cards = [.. Live.Instantiate(DeckMemberPrefab, charDeckRootObj)!.Children.Select(card => card.GetComponent<ResultCard>()!)];
        for (var place = 0; place < cards.Count; place++)
        {
            // The lent unit's place counts as empty here, as does a place beyond the end of the
            // deck. With now null the search below finds nothing, so unit is null too and the card
            // is hidden.
            var now = place < deck.Count && place != supportPlace ? deck[place] : null;
            var before = gains.before_cards.Find(card => card.id == now?.id);
            var unit = now != null && before != null && DataBaseManagerUtility.GetData<Unit>(now.m_card_id) is { } master
                ? new UICharacter(master, now, DataBaseManagerUtility.GetData<MemberCardRebirth>(now.id), equipment: ReferToDatabase.None)
                : null;
            // Animation states are numbered from 1, so the card at place 0 plays
            // battle_result_levelup1.
            var state = $"battle_result_levelup{place + 1}";
            cards[place].Node.Active = unit != null;
            cards[place].Show(before ?? new(), unit, () => Motion.Play(state, state));
            // A comparison with null is false, so an empty place never counts as growth; level 11
            // before and 12 now does.
            hasGrown |= before?.lv < now?.lv;
        }
        ShowSupport(supportPlace, support);
        userRankSlider.LevelReached.Add(rank =>
        {
            userRankNumText.Value = $"{rank}";
            Motion.Play("battle_result_exp", "battle_result_rankup");
            SoundPlayer.PlaySE(RankUpSound, isTimeScale: false);
            voice?.Stop();
            // A card that gains a level plays a voice of its own, so the rank speaks only if no
            // card has grown. The loop above has settled hasGrown before any gauge moves.
            if (!hasGrown)
                voice = SoundPlayer.PlayVoice(SorrelVoiceId.SORREL_PHYLON, RankUpVoice);
        });
    }

    /// <summary>Marks what was raised, for everybody or for some.</summary>
    public void ShowBonus(Net.Api.Battlej.Result.Extra gains)
    {
        ShowBonus(UserExpUpText, TextId.BATTLERESULT_USER_EXPUP, gains.member_exp_bonus);
        ShowBonus(ExpUpAllText, TextId.BATTLERESULT_EXPUP, gains.card_exp_bonus_all);
        ShowBonus(EvoExpUpAllText, TextId.BATTLERESULT_EVO_EXPUP, gains.card_evo_exp_bonus_all);
        foreach (var card in cards)
            card.Mark(gains.card_exp_bonus_ids, gains.card_exp_evo_bonus_ids);
    }

    /// <summary>Fills all gauges; a touch ends it at once.</summary>
    public IEnumerator Run(Func<bool> isSkipped)
    {
        // Each card gets a routine of its own, so all gauges fill side by side; the loop below
        // waits for the slowest.
        var runs = cards.ConvertAll(card => StartRoutine(card.Run()));
        runs.Add(userRankSlider.Run(me.lv, me.exp_sum));
        while (runs.Exists(static run => !run.IsDone))
        {
            if (isSkipped())
            {
                cards.ForEach(static card => card.Skip());
                userRankSlider.Skip();
                yield break;
            }
            yield return null;
        }
    }

    void ShowSupport(int place, UICharacter? unit)
    {
        SupportChar.Node.Active = unit != null && place >= 0 && place < cards.Count;
        if (!SupportChar.Node.Active)
            return;
        // The card hidden at this place still has its position in the row, and the lent unit takes
        // it over as a local position under the deck root's first child.
        SupportChar.Node.SetParent(charDeckRootObj.Children[0], keepWorld: false);
        SupportChar.Node.Transform.LocalPosition = cards[place].Node.Transform.LocalPosition;
        SupportChar.SetData(0, unit);
    }

    /// <summary>
    /// Only a bonus of exactly 1 shows the words; any other number clears the text.
    /// </summary>
    static void ShowBonus(Text mark, TextId words, int bonus) => mark.Value = bonus == 1 ? TextManager.Get(words) : "";
}
