/*
 * Holds the numbers that a Refusal is raised with when a handler can't do what was asked.
 * Answer.WriteRefusal writes such a number as error_cd while status_cd stays 200, so the client
 * learns of the refusal from error_cd. An ordinary answer carries 0 there, so no code here may be
 * 0. The client knows these values, so a constant can be renamed freely, but not renumbered.
 */
namespace Server.Http;

/// <summary>Why a request was refused, in the numbers that the client knows.</summary>
static class ErrorCode
{
    public const int NoDeck = 300004;
    public const int BattleCannotStart = 400004;
    public const int EnchantmentsMost = 70032;
    public const int EnchantmentClosed = 70033;
    public const int NotEnoughItems = 700001;
    public const int PresentExpired = 700002;
    public const int SoldOut = 700003;
    public const int MissionNotDone = 700004;
    public const int MissionRewardTaken = 700005;
    public const int ActPointsFull = 700006;
    public const int ActPointsMost = 700007;
    /// <summary>
    /// Met, for one, by a player who uses keys between two visits of the world boss.
    /// </summary>
    public const int OutsidePeriod = 700008;
    public const int DailyLimit = 700009;
    public const int PaymentTaken = 700010;
    public const int NameLength = 700011;
    public const int NameWords = 700012;
    public const int AlreadyLinked = 700015;
    public const int NotLinked = 700016;
    public const int SamePlayer = 700017;
    /// <summary>
    /// Raised by Call.Player when a handler needs a player and the request has none.
    /// </summary>
    public const int PlayerNotFound = 700018;
    public const int TutorialNotFinished = 700019;
    public const int NameUnchanged = 700020;
    public const int BattlePointsLeft = 700023;
    public const int FollowsMost = 700024;
    public const int AlreadyFollowed = 700025;
    public const int NotFollowed = 700026;
    /// <summary>
    /// For another player who is asked about and not found, unlike PlayerNotFound, which concerns
    /// the one who asks.
    /// </summary>
    public const int MemberNotFound = 700027;
    public const int HelperAlreadyInDeck = 700028;
    public const int HelperAlreadyHelped = 700029;
    public const int HelperIsOneself = 700030;
    public const int DeckDoesNotFitStage = 700034;
    public const int BelowRebirthLevel = 700035;
    public const int RebirthStepsMost = 700036;
    public const int NotEnoughRebirthPoints = 700037;
    public const int RebirthItemPointsMost = 700038;
    /// <summary>
    /// Also the answer to putting on world boss equipment when no set was saved.
    /// </summary>
    public const int ParametersInvalid = 800000;
    public const int NoUnit = 800001;
    public const int NotEnoughPoints = 800002;
    public const int CannotEvolve = 800004;
    public const int SkillAtHighest = 800202;
    /// <summary>
    /// The world boss deck uses it for too many units as well.
    /// </summary>
    public const int DeckHasUnitTwice = 800403;
    public const int StageNotOpen = 800803;
    public const int BattleNotFound = 800702;
    public const int BuildUpAtHighest = 800904;
    public const int EquipmentWorn = 800906;
    public const int NoEquipment = 800908;
    public const int EquipmentLocked = 800909;
    public const int NoPresent = 801105;
    public const int NoLottery = 801201;
    public const int NoStory = 801302;
    public const int NoProduct = 801501;
    public const int NoFormation = 801701;
    public const int FormationAtHighest = 801702;
}
