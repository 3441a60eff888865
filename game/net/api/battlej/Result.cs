/*
 * Posts a ResultData that the caller has filled in. Changes to the player's own records come in
 * through the list that the response declares. First-clear rewards and experience bonuses come in
 * Extra, on top of what BattleOutcome holds, for the caller to read.
 */
namespace Game.Net.Api.Battlej;

/// <summary>Tells how a battle ended, and brings what it earned.</summary>
public static class Result
{
    public sealed class Request : Endpoint<Response>
    {
        public sealed class ResultData
        {
            public long battle_id;
            public int result;                  // 1 won, 9 given up
            public int move_count;
            public int dead_count;
            /// <summary>
            /// Both lists are empty, not null, until they are filled, so a battle without kills
            /// needs no special care.
            /// </summary>
            public List<long> kills = [];
            public List<long> breaks = [];      // gimmicks
            public string report = "";          // a document of its own
        }

        /// <summary>
        /// Passes Failures.AlwaysRetry where Ready names no policy: what the battle earned comes
        /// only with the answer to this post.
        /// </summary>
        public static void Fetch(ResponseHandling<Response> handling, ResultData result) =>
            Post("battlej/result", handling, result, Failures.AlwaysRetry);
    }

    public sealed class Response() : ApiResponse<Extra>(Mine(
        Members, Items, Cards, MarkEquips, Equips, StageMissions, Formations,
        Stages, HardStages, SubStages, HardSubStages, EventStages, SeenStories, SkipStages));

    public sealed class Extra : BattleOutcome
    {
        public List<RewardItem> first_clear_stage_reward_items = [];
        public List<RewardItem> first_clear_episode_reward_items = [];
        public MemberStageMission t_member_stage_missions = new();
        public int is_first_clear;
        public int card_exp_bonus_all;
        public List<int> card_exp_bonus_ids = [];
        public int card_evo_exp_bonus_all;
        public List<int> card_exp_evo_bonus_ids = [];
        public int member_exp_bonus;
    }
}
