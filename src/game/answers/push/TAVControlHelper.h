#pragma once

#include "game/data/battle/TAVHelper.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

class CModel;

/// A hired helper begins to follow a player, or leaves him.
class TAVControlHelper : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { AddFull = 1, AddBase = 2, Remove = 3 };

    uint8_t op = 0;
    int32_t owner = 0;  ///< The player whom the helper follows.
    engine::Ref<TAVHelper> helper;
    int32_t helperID = 0;  ///< The helper who leaves.

private:
    bool addTo(CModel& model);
};
