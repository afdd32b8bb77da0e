/*
 * Declares the team message; op selects between a whole team and a single change to a known one.
 */
#pragma once

#include "game/data/social/TAVMember.h"
#include "game/data/social/TAVTeam.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// A team has changed.
class TAVControlTeam : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    // The values have gaps: 4 to 6 have no case and change no team.
    enum Op : uint8_t { Full = 1, Join = 2, Leave = 3, Appoint = 7, Dissolve = 8 };

    uint8_t op = 0;
    engine::Ref<TAVTeam> team;
    int32_t teamID = 0;
    engine::Ref<TAVMember> member;
    // Who leaves for Leave, and the new leader for Appoint.
    int32_t memberID = 0;

private:
    void processTeamData();
    void changeTeam(TAVTeam& known);
};
