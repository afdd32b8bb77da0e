#pragma once

#include "game/world/CModel.h"
#include "platform/engine/base/Weak.h"

class TAVPlayer;

/// The own player on the map. CWorld keeps one from the login to the logout and gives it new records.
class CPlayer : public CModel {
public:
    CPlayer();
    explicit CPlayer(TAVPlayer* player);
    ~CPlayer() override;

    void setPlayerData(TAVPlayer* player);  ///< Dresses it, too.
    TAVPlayer* getPlayerData();

    /// Whom the player has tapped and walks to. Null when there is none, or when the model has left the map.
    void setTargetModel(CModel* model);
    void clearTargetModel() { m_target = nullptr; }
    CModel* getTargetModel() const { return m_target; }

    void setNoBattleStatus();  ///< After a battle: two seconds without the next one.
    bool isNoBattleStatus() const { return m_rest > 0; }

    void update() override;
    TAVPet* getMainBattlePet() override;
    void setMainBattlePet(TAVPet* pet) override;
    void updateNameLabel() override;
    void updateGuildLabel() override;
    void refreshGuildName() override;
    std::string toString() override;

private:
    engine::Weak<CModel> m_target;
    float m_rest = 0;
};
