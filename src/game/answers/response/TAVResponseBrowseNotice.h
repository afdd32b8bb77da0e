#pragma once

#include "game/answers/TAVResponse.h"

/// The notice of the day. The pages show it; this one is only written down.
class TAVResponseBrowseNotice : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
