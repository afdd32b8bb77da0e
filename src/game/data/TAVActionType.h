#pragma once

/// What an action asks for. Types marked *own* carry their code in a subclass of TAVAction; all others are
/// handled by the running scene, and dropped when it doesn't know them. The numbers are fixed.
namespace TAVActionType {

enum {
    PendingRequest = 0,
    NetworkStatus = 1,    ///< own
    NetworkControls = 2,  ///< own; the only type of the network queue
    Call = 87,            ///< own

    // The road into the game
    GameLogin = 3,
    PlatformLogin = 4,  ///< own; the platform's account login has answered
    RegionLoginDone = 5,
    RegionLoginFailed = 6,
    RegionsReceived = 7,
    CharacterDeleted = 8,
    CharacterCreated = 9,
    PackageUnpacked = 69,

    // World
    JumpMap = 10,  ///< own
    WorldUpdated = 11,
    PlatformLogout = 12,    ///< own
    ReplaceScene = 13,      ///< own
    ShowDialog = 14,        ///< own
    ShowMission = 15,       ///< own
    ShowDungeonEntry = 16,  ///< own
    ShowNotification = 36,
    ShowToast = 85,       ///< Shows `text1`, whatever scene runs.
    NothingAwaited = 86,  ///< No answer will come any more: the player needn't wait.
    OpenMenu = 65,        ///< own
    FindPathStarted = 67,
    FindPathEnded = 68,
    ClaimOnlineReward = 84,

    // Battle
    BattleRound = 17,
    BattleResult = 18,
    ReplayEnded = 71,

    // Requests of other players, and what their views ask for
    AcceptPk = 19,
    AcceptInvite = 20,
    AcceptJoin = 21,
    FollowMember = 22,
    Unfollow = 23,
    KickMember = 24,
    AppointLeader = 25,
    LeaveTeam = 26,
    DissolveTeam = 27,
    ForcePk = 28,
    RequestPk = 29,
    InvitePlayer = 30,
    JoinTeam = 31,
    AddFriend = 32,
    AntiAddiction = 33,  ///< own; the platform's answer about the player's age
    ShowPlayerInfo = 34,
    RemoveRelation = 35,
    TeamChanged = 37,

    // Pets
    ShowPet = 38,
    ShowPetImprove = 39,
    ShowPetReset = 40,
    ShowPetLevelUp = 41,
    ShowPetRecover = 42,
    ShowPetTalentReset = 43,
    ResetPetTalentOnce = 45,
    ResetPetTalentElevenTimes = 46,
    ImprovePet = 47,
    RecoverPet = 48,
    ResetPetLevel = 49,
    FeedPet = 50,
    ComposePet = 51,
    SetBattlePet = 52,
    RestPet = 53,
    EvolvePet = 54,
    ReleasePet = 55,
    BuyPetSlot = 56,
    LearnPetSkill = 57,

    // Dungeons
    EnterDungeon = 58,
    LeaveDungeon = 59,
    ClaimDungeonReward = 60,
    BuyEnergy = 61,
    BuyChallenges = 62,

    // Chat, mail, shop
    PaySucceeded = 44,
    OpenChat = 63,
    CloseChat = 64,
    MailReceived = 66,
    Reconnect = 70,  ///< own

    // Guild
    GuildShopFirstTab = 72,
    GuildShopSecondTab = 73,
    ShowGuildMember = 74,
    PromoteMember = 75,
    DemoteMember = 76,
    KickGuildMember = 77,
    TransferGuild = 78,
    OpenGuildBattle = 79,
    CloseGuildBattle = 80,
    ListGuildBattles = 81,
    OccupyTerritory = 82,
    EnterGuildBattle = 83,
};

}  // namespace TAVActionType
