#pragma once

#include <cstdint>

#include "platform/engine/base/Object.h"

class CModelMover;
class QVIcon;
class TAVModel;
class TAVPet;

/// Somebody who stands or walks on the map.
class CModel : public engine::Object {
public:
    int32_t getModelID();
    TAVModel* getData();
    CModelMover* getMover();
    void setTeamID(int32_t teamID);  ///< -1 for none.
    bool isTeamMember();             ///< In a team, and not its leader.
    void refreshSpriteByIcon(const QVIcon& icon);
    void setMainBattlePet(TAVPet* pet);
    void updateNameLabel();
    void updateGuildLabel();
    void refreshGuildName();
};
