#pragma once

#include "game/data/social/TAVReqData.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// Another player asks something of this one.
class TAVControlReqData : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    engine::Ref<TAVReqData> m_reqData;
};
