#pragma once

#include "game/data/config/TAVGameCfg.h"
#include "game/net/msg/TAVFieldMsg.h"

/// Goes to another map, or elsewhere on this one.
class TAVMsgJump : public TAVFieldMsg<TAVMsgJump, 10> {
public:
    enum JumpType : int32_t {
        WorldMap = 0,
        DungeonIn = 1,
        DungeonOut = 2,
        GuildMapIn = 3,
        Transport = 4,
        ToPlayer = 5,
        GuildBattleIn = 11,
        GuildBattleOut = 12,
    };

    explicit TAVMsgJump(JumpType type = WorldMap) : m_type(type) { init(0, 0, 0); }
    /// `a` is a map, a dungeon or a player, as the type says; `b` and `c` are a cell of the map. For guild
    /// maps, use the functions below.
    void init(int32_t a, int16_t b, int16_t c);

    static Ptr createWorldMap(int32_t mapID, int16_t gx, int16_t gy) { return make(WorldMap, mapID, gx, gy); }
    static Ptr createDungeonIn(int32_t dungeonID) { return make(DungeonIn, dungeonID, 0, 0); }
    static Ptr createDungeonOut(int32_t dungeonID) { return make(DungeonOut, dungeonID, 0, 0); }
    static Ptr createJumpInGuild(int32_t guildID) { return make(GuildMapIn, guildID); }
    static Ptr createJumpOutGuild() { return createWorldMap(TAVGameCfg::JUMP_OUT_GUILD_MAP, 0, 0); }
    static Ptr createTransport(int32_t mapID, int16_t gx, int16_t gy) {
        return make(Transport, mapID, gx, gy);
    }
    static Ptr createFriend(int32_t playerID) { return make(ToPlayer, playerID); }
    static Ptr createJumpInGuildBattle(int32_t guildID) { return make(GuildBattleIn, guildID); }
    static Ptr createJumpOutGuildBattle() { return make(GuildBattleOut); }

private:
    JumpType m_type;
};
