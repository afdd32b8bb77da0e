#pragma once

#include <cstdint>

#include "platform/engine/base/Object.h"

class CModelMover;
class QVIcon;
class TAVHelper;
class TAVModel;
class TAVPet;
class TAVTeam;

/// Somebody who stands or walks on the map.
class CModel : public engine::Object {
public:
    int32_t getModelID();
    TAVModel* getData();
    CModelMover* getMover();
    void setTeamID(int32_t teamID);  ///< -1 for none.
    TAVTeam* getTeam();              ///< Null outside a team.
    bool isTeamMember();             ///< In a team, and not its leader.
    void refreshSpriteByIcon(const QVIcon& icon);
    void setMainBattlePet(TAVPet* pet);
    TAVPet* getMainBattlePet();  ///< Null when none walks along.
    void addHelper(TAVHelper* helper);
    void removeHelperByID(int32_t helperID);
    bool isVisible();
    void updateNameLabel();
    void updateGuildLabel();
    void refreshGuildName();
};
