/*
 * Posts the stage, the deck and the number of battles, and takes in the changed records from the
 * answer. What is there to be shown, the rewards and messages, stays in Extra for the caller.
 */
namespace Game.Net.Api.Battlej;

/// <summary>Wins a cleared stage so many times without a battle.</summary>
public static class Skip
{
    public sealed class Request : Endpoint<Response>
    {
        /// <summary>
        /// The member names of the anonymous object are the names in the request. stageId goes out
        /// as stage_id, but category and num lend their own names, so renaming those parameters
        /// changes the request.
        /// </summary>
        public static void Fetch(ResponseHandling<Response> handling, string stageId, int category, int deckNo, int num) =>
            Post("battlej/skip", handling, new { stage_id = stageId, category, deck_no = deckNo, num });
    }

    public sealed class Response() : ApiResponse<Extra>(Members, Items, Cards, MarkEquips, Equips, EventStages, Events);

    public sealed class Extra
    {
        public List<Reward> rewards = [];
        public List<RewardItem> bonus_reward = [];
        public List<string> level_up_message = [];
        public List<string> message = [];
        public int member_exp_bonus;
    }

    /// <summary>What one of the battles would have brought.</summary>
    public sealed class Reward
    {
        public int player_exp;
        public string enemy_id = "";
        public List<RewardItem> drop_reward_items = [];
    }
}
