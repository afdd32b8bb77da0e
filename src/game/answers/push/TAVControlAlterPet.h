/*
 * Declares the control that carries a pet's ID with its changes; parseDataBlock() fills both
 * fields, which execute() then applies.
 */
#pragma once

#include <vector>

#include "game/data/player/TAVAlter.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// Attributes of a pet have changed.
class TAVControlAlterPet : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t m_petID = 0;
    std::vector<engine::Ref<TAVAlter>> alters;
};
