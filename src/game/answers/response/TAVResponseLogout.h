#pragma once

#include "game/answers/TAVResponse.h"

/// The server has let go of the player: the application ends. It carries nothing.
class TAVResponseLogout : public TAVResponse {
public:
    std::string toString() override { return "Logout " + TAVResponse::toString(); }
    void parseDataBlock(QVDataBlock*) override {}
    void execute() override;
};
