#pragma once

#include "game/answers/TAVResponse.h"

/// The server has logged the player out, and the application ends. The reply has no fields.
class TAVResponseLogout : public TAVResponse {
public:
    std::string toString() override { return "Logout " + TAVResponse::toString(); }
    void parseDataBlock(QVDataBlock*) override {}
    void execute() override;
};
