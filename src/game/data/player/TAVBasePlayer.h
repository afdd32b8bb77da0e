#pragma once

#include "game/data/player/QVIcon.h"
#include "game/data/player/TAVModel.h"

class TAVAlter;
class TAVMyGuildData;
class TAVPet;

/// What the own player and the other players on a map have in common: a place, a look, a team and a guild.
class TAVBasePlayer : public TAVModel {
public:
    TAVBasePlayer();
    ~TAVBasePlayer() override;

    bool set(int32_t attrID, int32_t value) override;  ///< Level, sex, job, place and mode, from -128 to 127.
    int32_t add(int32_t /*attrID*/, int32_t /*value*/) override { return 0; }

    /// Changes that the server pushed, through `set` and `add`.
    void handleAlter(const TAVAlter* alter);
    void handleAlterList(const std::vector<engine::Ref<TAVAlter>>& alters);

    virtual TAVPet* getMainBattlePet() const { return nullptr; }

    int32_t getTeamID() const override { return m_teamID; }
    void setTeamID(int32_t teamID) override { m_teamID = teamID; }
    int64_t getMap() const override { return m_mapID; }
    void setMap(int64_t mapID) override { m_mapID = mapID; }
    int32_t getGx() const override { return m_gx; }
    int32_t getGy() const override { return m_gy; }
    int32_t getMountID() const override { return m_icon.get(QVIcon::Mount); }
    int32_t getSex() const override { return m_sex; }
    int32_t getJob() const override { return m_job; }
    int32_t getMode() const override { return m_mode; }

    std::string toString() override;

    int8_t m_job = 0;
    int8_t m_sex = 0;
    int32_t m_gx = 0;
    int32_t m_gy = 0;
    int8_t m_mode = 0;
    QVIcon m_icon;
    int32_t m_teamID = 0;
    int64_t m_mapID = 0;
    engine::Ref<TAVMyGuildData> m_myGuildData;  ///< Null for a player without a guild.

protected:
    explicit TAVBasePlayer(Type type);
};
