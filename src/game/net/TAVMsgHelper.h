#pragma once

#include "game/net/requests/BagRequests.h"
#include "game/net/requests/BattleRequests.h"
#include "game/net/requests/BlessingRequests.h"
#include "game/net/requests/ChatRequests.h"
#include "game/net/requests/CheatRequests.h"
#include "game/net/requests/DungeonRequests.h"
#include "game/net/requests/ForgeRequests.h"
#include "game/net/requests/FriendRequests.h"
#include "game/net/requests/GuildRequests.h"
#include "game/net/requests/LadderRequests.h"
#include "game/net/requests/LoginRequests.h"
#include "game/net/requests/MailRequests.h"
#include "game/net/requests/MissionRequests.h"
#include "game/net/requests/PetRequests.h"
#include "game/net/requests/PlayerRequests.h"
#include "game/net/requests/RechargeRequests.h"
#include "game/net/requests/RewardRequests.h"
#include "game/net/requests/ScheduleRequests.h"
#include "game/net/requests/ShopRequests.h"
#include "game/net/requests/SkillRequests.h"
#include "game/net/requests/TeamRequests.h"
#include "game/net/requests/TradeRequests.h"
#include "game/net/requests/TravelRequests.h"

/// Sends the game's requests: one operation for each thing that a player does or asks for. Each subject has a
/// class of its own in `requests/`. Call that class instead: then a new request recompiles only the files
/// that use its subject.
///
/// The operations return at once, and may be called from any thread. The answer is a TAVResponse, which takes
/// effect on the main thread. Nothing is checked here: the server decides.
class TAVMsgHelper : public BagRequests,
                     public BattleRequests,
                     public BlessingRequests,
                     public ChatRequests,
                     public CheatRequests,
                     public DungeonRequests,
                     public ForgeRequests,
                     public FriendRequests,
                     public GuildRequests,
                     public LadderRequests,
                     public LoginRequests,
                     public MailRequests,
                     public MissionRequests,
                     public PetRequests,
                     public PlayerRequests,
                     public RechargeRequests,
                     public RewardRequests,
                     public ScheduleRequests,
                     public ShopRequests,
                     public SkillRequests,
                     public TeamRequests,
                     public TradeRequests,
                     public TravelRequests {};
