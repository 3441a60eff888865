/*
 * Builds the rows of chapters, episodes, stages and event dungeons, and ties the stages into
 * chains by before_id and next_id. ReadChapter, ReadEvent and ReadTutorial each prepare a row with
 * its ids and pass it to ReadStage, which adds the computed columns, has Waves read the fields,
 * and puts the row into the tables. Rows are changed even after they were added, as a stage learns
 * its successor only when that one is read. The story's chains run on from chapter to chapter
 * through the shared dictionary of last stages, so chapters must be read in their order.
 */
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Chapters and event dungeons with their stages, from one file each.</summary>
sealed class Stages(Tables tables, Waves waves, Rewards rewards, Places places, Drops drops, Node balance)
{
    const int Normal = 1;
    const int Hard = 2;
    /// <summary>
    /// A wave's number is also the last digit of its id, so it has to stay a single digit.
    /// </summary>
    const int WavesMax = 5;

    /// <summary>
    /// ReadStage and its callers work these keys out themselves, so they are kept from Row.Fill,
    /// which would take them for columns.
    /// </summary>
    static readonly string[] Treated = ["level", "place", "light", "clear", "drops", "waves"];

    /// <summary>The story line that each difficulty has through all chapters.</summary>
    readonly Dictionary<int, Stage> last = [];

    public void ReadChapter(Node source)
    {
        var chapter = tables.Add(Row.Fill(new QuestChapter { m_quest_map_id = source.Get("id").Text }, source, "episodes", "clear"),
            source);
        var number = source.Get("id").Number;
        // Episode 2 of chapter 3 gets 302; dividing by 100 gives back the chapter, the remainder
        // the episode.
        var episodes = source.List("episodes").Numbered().Select(episode => (episode.Item, number * 100 + episode.Number)).ToList();
        foreach (var (episode, id) in episodes)
        {
            tables.Add(new QuestEpisode
            {
                id = id.ToString(),
                m_quest_chapter_id = chapter.id,
                scene_id = places.Find(episode.Get("place")),
                no = id % 100,
                lv = Normal,
                name = episode.Get("name").Text,
            }, episode);
            ReadEpisode(episode, id, Normal, addedLevel: 0);
        }
        // The chapter's reward hangs on its last normal stage.
        Reward(last[Normal], "chapter_clear_item", source.Find("clear"));

        // The hard stages of a chapter open when the chapter has been cleared.
        foreach (var (episode, id) in episodes)
            if (episode.Find("hard") is { } hard)
                ReadEpisode(episode, id, Hard, hard.Number);
    }

    /// <summary>
    /// Hard stages are made from the same sources as the normal ones, only with a raised level: a
    /// stage of level 5 with 20 added is read again at 25, under ids of its own.
    /// </summary>
    void ReadEpisode(Node episode, int id, int difficulty, int addedLevel)
    {
        var stages = episode.List("stages").ToList();
        foreach (var (source, number) in stages.Numbered())
        {
            var level = source.Get("level").Number + addedLevel;
            // Stage 3 of episode 302 gets the id 10320115 when normal and 10320125 when hard.
            var stage = ReadStage(new Stage
            {
                // Even last digits are free for stages that come in between later.
                id = $"1{id / 100:D2}{id % 100}01{difficulty}{2 * number - 1}",
                m_quest_chapter_id = (id / 100).ToString(),
                m_quest_episode_id = id.ToString(),
                type = 1,
                lv = difficulty,
            }, source, number, level, episode);
            if (difficulty == Normal)
            {
                // Episode 302 gives 320, so 321 is asked for before its first stage and 322 after
                // its last.
                var story = id / 100 * 100 + id % 100 * 10;
                stage.m_speak_no_start = number == 1 ? StoryNumber(story + 1) : 0;
                stage.m_speak_no_end = number == stages.Count ? StoryNumber(story + 2) : 0;
            }
            Follow(stage, difficulty);
        }
        // Either difficulty gets the episode's reward, on its own last stage.
        Reward(last[difficulty], "episode_clear_item", episode.Find("clear"));
    }

    void Follow(Stage stage, int difficulty)
    {
        // The stage before is already in the tables, but as the same object, so it can still be
        // given its successor.
        if (last.TryGetValue(difficulty, out var before))
            before.next_id = int.Parse(stage.id);
        // A chapter's first hard stage waits for the chapter's last normal one, not for the hard
        // stage before it. That one's next_id, set above, still leads here, so the two directions
        // differ at this point.
        if (difficulty == Hard && before?.m_quest_chapter_id != stage.m_quest_chapter_id)
            before = last[Normal];
        // Only the very first normal stage has nothing before it.
        stage.before_id = before?.id ?? "";
        last[difficulty] = stage;
    }

    int StoryNumber(int number) => tables.All<Story>().Any(story => story.story_no == number.ToString()) ? number : 0;

    /// <summary>Battles that belong to no chapter: those of the tutorial.</summary>
    public void ReadTutorial(Node source) => ReadStage(new Stage(), source, 0, source.Get("level").Number, source);

    /// <summary>An event with the dungeon that it opens. Without an event the stages are for the game's own use.</summary>
    public void ReadEvent(Node source)
    {
        var id = source.Get("id").Text;
        var place = source.Get("place");
        if (source.Find("event") is { } shown)
        {
            // The dungeon is filled first because the event copies its type, name and message;
            // what the source says under "event" is filled in last and wins over the copies.
            var dungeon = tables.Add(Row.Fill(new EventDungeon { id = id, scene_id = places.Find(place) }, source.Get("dungeon")), source);
            tables.Add(Row.Fill(new Event
            {
                id = id,
                m_event_dungeon_id = id,
                type = dungeon.type,
                name = dungeon.name,
                message = dungeon.message,
                info_url = $"info/event-{id}",
                date_from = "2020-01-01 00:00:00",
                date_to = "2099-12-31 23:59:59",
            }, shown), source);
        }

        // Local, unlike the story's chain, so each event starts a chain of its own.
        EventStage? before = null;
        foreach (var (stage, number) in source.List("stages").Numbered())
        {
            // The third stage of event 70 gets the id 7003.
            var row = ReadStage(new EventStage
            {
                id = $"{id}{number:D2}",
                m_event_dungeon_id = source.Find("event") != null ? id : "",
                sort = number,
                secen_id = places.Find(place),
                before_id = int.Parse(before?.id ?? "0"),
            }, stage, number, stage.Get("level").Number, source);
            if (before != null)
                before.next_id = int.Parse(row.id);
            before = row;
        }
    }

    /// <summary>What stages of the story and of events have in common.</summary>
    /// <param name="group">Names their place and light; a stage may have others.</param>
    T ReadStage<T>(T stage, Node source, int number, int level, Node group) where T : class, IModel
    {
        var count = source.List("waves").Count();
        if (count is 0 or > WavesMax)
            source.Wrong($"a stage has one to {WavesMax} waves", 0);
        // The first wave sets the field's size for all waves of the stage; Waves reports whatever
        // stands outside it.
        var size = source.List("waves").Select(Waves.Measure).FirstOrDefault();
        // Three layers, each overriding the one before: computed columns, the defaults that
        // balance has for stages, and the stage's own columns. A stage of level 10 gives 30 exp
        // unless one of the later layers says otherwise.
        Row.Set(stage, new
        {
            no = number,
            grade = level,
            exp = 10 + 2 * level,
            cell_size = $"{size.Rows}_{size.Columns}",
            battle_count = count,
            move_cnt_mission = count * balance.Get("turns_for_star").Number,
            move_cnt_lose = count * balance.Get("turns_to_lose").Number,
        });
        Row.Fill(stage, balance.Get("stage"));
        Row.Fill(stage, source, Treated);

        var kind = stage is Stage ? "quest" : "event";
        var drop = source.Find("drops") is { } name ? drops.Find(name) : 0;
        var ground = places.Find(source.Find("place") ?? group.Get("place"));
        var light = Lights.OnField(source.Find("light") ?? group.Find("light"));
        foreach (var (wave, index) in source.List("waves").Numbered())
        {
            // The key must be complete here; a tutorial stage starts blank and gets it only from
            // its source above. Wave 2 of stage 10320115 becomes 103201152.
            var id = long.Parse(stage.GetKey()) * 10 + index;
            // Tables sorts rows by their static type, so the type argument decides which table the
            // wave lands in.
            if (stage is Stage)
                waves.Read<WaveMap>(wave, id, index, level, ground, light, drop, size);
            else
                waves.Read<EventWaveMap>(wave, id, index, level, ground, light, drop, size);
            Row.Set(stage, $"m_{kind}_wave_map_id{index}", id);
        }
        Reward(stage, "stage_clear_item", source.Find("clear"));
        return tables.Add(stage, source);
    }

    /// <summary>
    /// Fills the three columns that share the prefix; without a source they stay as they are.
    /// </summary>
    void Reward(object stage, string column, Node? source)
    {
        if (source == null)
            return;
        var (type, id, number) = rewards.Read(source);
        Row.Set(stage, $"{column}_type", type);
        Row.Set(stage, $"{column}_id", id);
        Row.Set(stage, $"{column}_num", number);
    }
}
