#pragma once

#include "game/answers/TAVResponse.h"

/// The notice of the day. It is only logged: players read the notice on a web page.
class TAVResponseBrowseNotice : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
