#pragma once

#include "game/answers/TAVResponse.h"

/// The character that the player wanted to delete is deleted. The reply has no fields.
class TAVResponseDeletePlayer : public TAVResponse {
public:
    std::string toString() override { return "DeletePlayer " + TAVResponse::toString(); }
    void parseDataBlock(QVDataBlock*) override {}
    void execute() override;
};
