/*
 * Declares the message for a learned or forgotten skill, with the owner named by kind and id.
 */
#pragma once

#include "game/data/battle/TAVModelSkill.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// A skill is learned, or forgotten.
class TAVControlSkill : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Learn = 1, Forget = 2 };
    enum Owner : uint8_t { OwnPlayer = 0, Pet = 2 };

    uint8_t op = 0;
    uint8_t ownerKind = 0;
    int32_t ownerID = 0;
    // Filled for Learn only; Forget gives skillID instead.
    engine::Ref<TAVModelSkill> skill;
    int32_t skillID = 0;
};
