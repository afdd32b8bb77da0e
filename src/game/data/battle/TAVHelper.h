#pragma once

#include "game/data/battle/TAVMonster.h"

/// A monster or warrior that a player has hired: it follows the player and fights beside him.
class TAVHelper : public TAVMonster {
public:
    bool isExpire() const;

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int64_t m_expireTime = 0;  ///< Milliseconds since 1970; 0 or less for never.
    uint8_t helperType = 0;
};
