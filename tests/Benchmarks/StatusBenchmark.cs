/*
 * Times the building of CharacterData for 500 fully equipped units. Run creates the managers, Fill
 * registers a small set of master rows and the player's cards and equipment, and then the two
 * equipment caches are reloaded. The records for each card are looked up before timing, so Compute
 * measures only the building of the status, which gets its equipment through ReferToDataStorage.
 */
using Stage = Engine.Stage;

namespace Benchmarks;

/// <summary>The status of 500 units that wear something at every place, as the unit lists sort by it.</summary>
public sealed class StatusBenchmark : Benchmark
{
    const int Units = 500;

    /// <summary>
    /// Every value of the enum, so a position added there is equipped here as well.
    /// </summary>
    static readonly EquipPosition[] Positions = Enum.GetValues<EquipPosition>();

    public override string Name => "status";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-status-");
        using (var stage = new Stage(new HeadlessDevice(folder.FullName)))
        {
            var services = new SceneNode("services");
            services.AddComponent<LocalSaveDataManager>();
            services.AddComponent<DatabaseManager>();
            MemberAccount.Reset("7");
            Fill(DatabaseUser.CreateAsMyAccount());
            var cache = services.AddComponent<DataStorageWhenChangeScenePrefab>();
            // Both caches are loaded after Fill, as they have to contain the equipment it
            // registers.
            cache.Equip.Reload();
            cache.SoulEquip.Reload();

            var records = DatabaseUser.CreateAsMyAccount();
            var master = records.GetOrNull<Unit>(1)!;
            var cards = records.GetAll<MemberCard>().Values.ToList();
            // In the same order as cards, because Compute pairs the two lists by index.
            var rebirths = cards.Select(card => records.GetOrNull<MemberCardRebirth>(card.id)).ToList();
            // Adds up what is computed, so each result is used.
            var total = 0L;
            void Compute()
            {
                // One sample covers all the cards, so the printed time is for 500 units and not
                // for one.
                for (var i = 0; i < cards.Count; i++)
                    total += new CharacterData(master, cards[i], rebirths[i], new ReferToDataStorage()).statusInEquip.maxHp;
            }
            Print("ms", Median(Compute, calls: 100), "ms");
            Print("allocated", Allocated(Compute), "bytes");
        }
        folder.Delete(recursive: true);
    }

    static void Fill(DatabaseUser records)
    {
        // The only Unit: every card names it by m_card_id 1, and Run fetches it by the same id.
        records.Register(new Unit
        {
            id = 1, rare = 3, lv_max = 140, hp_def = 800, hp_max = 8000, atk_def = 200, atk_max = 2000, def_def = 100, def_max = 1000, spd = 100,
            m_acommand_id1 = 1, m_acommand_id2 = 2, m_acommand_id3 = 3, m_pcommand_id1 = 1, m_pcommand_id2 = 2,
            lb_status1 = "hp", lb_value1 = 2, lb_status2 = "atk", lb_value2 = 2, lb_status3 = "command", lb_value3 = 40,
        });
        records.Register(Enumerable.Range(1, 4).Select(id => new CharaCommand { id = id }).ToList());
        // Ids 1 and 2 are named by the unit, and 3 by Equipment "7", so all three must be there.
        records.Register(Enumerable.Range(1, 3).Select(id => new PassiveSkill { id = id }).ToList());
        records.Register(new Equipment { id = "1", eq_category = 1, eq_type = 1, hp_max = 100, atk_max = 100 });
        records.Register(new Equipment { id = "4", eq_category = 4, eq_type = 52 });
        records.Register(new Equipment { id = "7", eq_category = 5, m_pcommand_id = 3, hp_max = 100 });
        records.Register(new MasekiBase { id = "1", m_enchant_type = 4, unit_type = 2, rare = 1, lv5 = 10 });
        for (var unit = 1; unit <= Units; unit++)
        {
            records.Register(new MemberCard { id = unit, m_card_id = 1, rare = 5, lv = 100, lv_max = 100, limit_break_num = 3 });
            records.Register(new MemberCardRebirth { id = unit, enh_hp = 1 });
            // SoulEquip is left out because that place is filled by a MemberSoulEquip record,
            // registered next.
            records.Register(Positions.Where(position => position != EquipPosition.SoulEquip).Select(position => Piece(unit, position)).ToList());
            records.Register(new MemberSoulEquip { id = $"{unit}", m_eq_id = "7", t_member_card_id = $"{unit}", lv = 5, command_lv = 1, set_command_no = 2 });
        }
    }

    /// <summary>
    /// The id joins unit and position: unit 12 at position 3 gives "123". This stays unique while
    /// positions are below 10. Places before ManaStone1 in the enum take Equipment "1" and the rest
    /// "4", so the order of the enum matters.
    /// </summary>
    static MemberEquip Piece(int unit, EquipPosition position) => new()
    {
        id = $"{unit * 10 + (int)position}",
        m_eq_id = position < EquipPosition.ManaStone1 ? "1" : "4",
        rare = 1,
        enh_num = 5,
        position = (int)position,
        t_member_card_id = $"{unit}",
        enchant_type_base = 4,
        enchant_types = [1, 4, 7, 8],
        enchant_values = [50, 5, 3, 2],
    };
}
