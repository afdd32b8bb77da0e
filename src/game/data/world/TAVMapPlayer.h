#pragma once

#include "game/data/player/TAVBasePlayer.h"

/// Another player on the map, with the pet that follows him.
class TAVMapPlayer : public TAVBasePlayer {
public:
    TAVMapPlayer();
    ~TAVMapPlayer() override;

    TAVPet* getMainBattlePet() const override { return m_mainBattlePet; }
    void setMainBattlePet(TAVPet* pet);  ///< Null for none.

    void fromBytes(const uint8_t* bytes, uint32_t length) override;

private:
    engine::Ref<TAVPet> m_mainBattlePet;
};
