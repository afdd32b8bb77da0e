#pragma once

#include "game/answers/TAVResponse.h"

/// The marked character is gone. It carries nothing.
class TAVResponseDeletePlayer : public TAVResponse {
public:
    std::string toString() override { return "DeletePlayer " + TAVResponse::toString(); }
    void parseDataBlock(QVDataBlock*) override {}
    void execute() override;
};
