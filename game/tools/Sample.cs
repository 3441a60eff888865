/*
 * Fills demonstration pieces with the player's real data. At start each component on the node is
 * looked up by its type in a table of fillers, and the filler found there gets Number. The fillers
 * turn that number into a unit, piece of equipment, item or skill through small helpers that all
 * wrap round in At. Buttons get one of a few windows to open instead. The shared storage and the
 * player's data must be loaded before this starts, as SignedIn.Enter does.
 */
using Game.Chara;
using Game.UI.Screens.Decks;
using Game.UI.Screens.Equipment;
using Game.UI.Screens.Exploration;
using Game.UI.Screens.Items;
using Game.UI.Screens.Units;
using ArenaIndex = Game.Net.Api.Arenaj.Index;

namespace Game.Tools;

/// <summary>Fills the piece on its node with something that the player has, for the demonstration pages.</summary>
public sealed class Sample : Component
{
    /// <summary>
    /// A button's Number is the index here, so the order matters to the pages. This index doesn't
    /// wrap round: a button needs a Number from 0 to 4, or filling it throws.
    /// </summary>
    static readonly Action[] Windows =
    [
        () => UnitSortController.Open(null, [.. Home.HaveUnitList.Values]),
        () => ItemStatusWindow.Create(null, Thing(0)),
        () => Ask(ItemUsageConfirmationWindow.ButtonMode.DEFAULT, needsTick: true),
        () => Ask(ItemUsageConfirmationWindow.ButtonMode.GOTO_SHOP, needsTick: false),
        ChooseAce,
    ];

    /// <summary>
    /// Only the two status cards and the equipment row take a number below 0, and show nothing for
    /// it. The others need 0 or more.
    /// </summary>
    static readonly Dictionary<Type, Action<Component, int>> Pieces = new(
    [
        Fill<UnitIconController>((icon, number) =>
            icon.UpdateItem(number, Unit(number), favoriteFlg: number == 2, callback: unit => CharaWholeImageController.Create(null, unit))),
        Fill<CharStatusController>((card, number) => card.SetData(Math.Max(number, 0), number < 0 ? null : Unit(number), Formation, dispFlg: true)),
        Fill<CharStatusIcon>((card, number) => card.SetData(number, number < 0 ? null : Unit(number))),
        Fill<UnitStatusFrame>(ShowGrowth),
        Fill<UnitCharacterImage>((image, number) => image.UpdateCharaImage(Unit(number), UnitCharacterImage.LoadImageType.Long)),
        Fill<IllustrationSlot>((slot, number) => slot.Show(Unit(number), CharaIllustController.PositionType.Strongly, isBassImage: false)),
        Fill<EquipIcon>((icon, number) => icon.SetEquipData(Piece(number))),
        Fill<EquipItem>((row, number) =>
        {
            row.SetEquipData(number < 0 ? null : Piece(number));
            // The row is asked for its data at the click, so the window shows what the row holds
            // then, not what it was first filled with.
            row.SetButtonCallback(() => EquipStatusWindow.Create(null, row.EquipData), null);
        }),
        Fill<EquipStatus>((panel, number) => panel.SetData(Piece(number))),
        Fill<ItemNumIcon>((icon, number) => icon.SetItemData(Thing(number))),
        Fill<ItemStatus>((status, number) => status.SetData(Thing(number))),
        Fill<RecordPanel>((row, number) => row.SetRecord(new ExplorationRanking
        {
            rank = number + 1, name = Unit(number).StatusData.name, lv = 30 - number, floor_no = 42 - 3 * number, m_card_id = Unit(number).charaData.charaMaster.id,
            t_member_id = number == 1 ? int.Parse(Mine.GetMemberId()) : 0,
        })),
        Fill<ResultPanel>((panel, number) => panel.SetResult(
            new ExplorationResult
            {
                floor_no = 12 + number, is_win = number == 1 ? 0 : 1, is_new = number == 0 ? 1 : 0, exp = 60, exp_evo = 15,
                message = number == 1 ? "有東西叫了一聲。全隊往回跑。" : "牆上的字說這裡沒有寶箱。字在說謊。",
                items = number == 1 ? [] : [.. new[] { 1101, 3002, 3006 }.Select(id => new MemberItem { item_id = id, item_num = id / 1000 })],
            }, advanceFloor: 1 - number, isBonus: number == 0)),
        Fill<UnitSkillDispRange>((range, number) => range.SetSquare(Skill(number).Range?.range)),
        Fill<SkillInfo>((info, number) => info.SetSkillInfo(Skill(number).CommonParam.name, Skill(number).CommonParam.Description)),
        Fill<Button>((button, number) => button.SetButtonOnClick(Windows[number])),
    ]);

    /// <summary>Which of the player's units, skills, pieces or things; below 0 for none.</summary>
    public int Number;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    /// <summary>
    /// Null when the player has no formation; the card is then filled without one.
    /// </summary>
    static FormationData? Formation => FormationData.CreateListFromDB(Mine).FirstOrDefault();

    protected override void Start()
    {
        // The lookup is by exact type, so a subclass of a listed piece is passed over, as is
        // anything else without an entry.
        foreach (var piece in Node.Components)
            if (Pieces.TryGetValue(piece.GetType(), out var fill))
                fill(piece, Number);
    }

    /// <summary>
    /// Wraps a typed filler so that all of them fit one dictionary. The cast holds because the key
    /// is the same T and Start looks up the exact type.
    /// </summary>
    static KeyValuePair<Type, Action<Component, int>> Fill<T>(Action<T, int> fill) where T : Component =>
        new(typeof(T), (piece, number) => fill((T)piece, number));

    /// <summary>Begins again from the first after the last.</summary>
    static T At<T>(IEnumerable<T> all, int number)
    {
        var things = all.ToArray();
        // Of 7 things, number 9 gives 9 % 7 = 2, the third. An empty list throws, for it divides
        // by zero.
        return things[number % things.Length];
    }

    /// <summary>
    /// Owned units come first: with 3 of them, number 3 is the first that the player lacks.
    /// </summary>
    static UICharacter Unit(int number) => At(Home.HaveUnitList.Values.Concat(Home.NotHaveUnitList.Values), number);

    /// <summary>After the player's own come the units' own, which few players have.</summary>
    static EquipData Piece(int number) => At(
        Home.Equip.MakeDataList().Concat(
            Mine.GetAll<Equipment>().Values.Where(piece => piece.eq_category == (int)Equip.CATEGORY.SoulEquip).Select(piece => SoulEquipData.Create(piece, level: 3))), number);

    static ItemData Thing(int number) => At(Home.Item.MakeDataList(), number);

    /// <summary>
    /// Goes unit by unit, active skills before passive ones. If the first unit has 3 active and 2
    /// passive, number 4 is its last passive and 5 belongs to the next unit.
    /// </summary>
    static CommonSkillOfActiveAndPassive Skill(int number) => At(
        Home.HaveUnitList.Values.SelectMany(unit => unit.charaData.ActiveSkillList.Values.Select(skill => new CommonSkillOfActiveAndPassive(skill))
            .Concat(unit.charaData.PassiveSkillList.Values.Select(skill => new CommonSkillOfActiveAndPassive(skill)))), number);

    /// <summary>As if the unit had gained ten levels.</summary>
    static void ShowGrowth(UnitStatusFrame frame, int number)
    {
        var unit = Unit(number);
        frame.UpdateUnitStatus(unit, expAnimTime: 1);
        // The first sample shows only the present figures, without growth.
        if (number == 0)
            return;
        // The raised figures go into a copy, because the unit's own are handed over beside it as
        // the state before. Speed falls by 5, so that a loss is shown too.
        var after = unit.StatusDataInEquip.Clone();
        (after.lv, after.lv_max, after.hp, after.atk, after.spd) = (after.lv + 10, after.lv_max + 20, after.hp + 320, after.atk + 148, after.spd - 5);
        frame.UpdateUnitAfterStatus(unit.StatusDataInEquip, after);
        // The sum comes before the ??: a limit break of 2 gives 3, and a unit without member data
        // gives 1.
        frame.StartAwakeLampAnim(unit.charaData.charaMember?.limit_break_num + 1 ?? 1);
    }

    /// <summary>The server tells what an ace gains together with the arena.</summary>
    static void ChooseAce() => ArenaIndex.Request.Fetch(
        ResponseHandling<ArenaIndex.Response>.Create(_ => AceSelectWindow.Open(new DeckData(Mine.GetAll<MemberDeck>().Values.First(), FormationData.CreateListFromDB(Mine))), _ => { }),
        arenaId: "1", again: true);

    static void Ask(ItemUsageConfirmationWindow.ButtonMode buttons, bool needsTick)
    {
        var window = ItemUsageConfirmationWindow.Create();
        window.SetChecBoxActive(needsTick);
        // The second amount is five more than the player has, so holding 3 asks for 8. Attention
        // is drawn just when no tick is needed.
        window.Open("要使用這些道具嗎？", buttons, new([Thing(0), Thing(1)], [0, Thing(1).GetHaveNum() + 5], [[3, 4], []], IsAttention: !needsTick));
    }
}
