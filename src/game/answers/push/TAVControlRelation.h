#pragma once

#include "game/net/TAVControl.h"

/// Something about the friends. No push has this form.
class TAVControlRelation : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
