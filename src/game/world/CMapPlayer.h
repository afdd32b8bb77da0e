#pragma once

#include "game/world/CModel.h"

class TAVMapPlayer;

/// Another player on the map.
class CMapPlayer : public CModel {
public:
    /// In a fight for a territory.
    enum Side { NoFight = -1, OwnSide = 1, OtherSide = 2 };

    explicit CMapPlayer(TAVMapPlayer* player);
    ~CMapPlayer() override;

    void setMapPlayerData(TAVMapPlayer* player);
    TAVMapPlayer* getMapPlayerData();
    const QVIcon& getIcon();
    int isSidePlayerInGuildBattle();

    TAVPet* getMainBattlePet() override;
    void setMainBattlePet(TAVPet* pet) override;
    void updateNameLabel() override;
    void updateGuildLabel() override;
    void refreshGuildName() override;
    std::string toString() override;
};
