/*
 * Joins a map player's record to a name label. The record must be changed through
 * setMapPlayerData, since CModel::setData alone would leave m_player on the old one.
 */
#pragma once

#include "game/data/world/TAVMapPlayer.h"
#include "game/world/CModel.h"
#include "game/world/NameLabel.h"

/// Another player on the map.
class CMapPlayer : public CModel {
public:
    // CModel's default constructor has already made an empty record, which this replaces. A null
    // player leaves the model without any record, so the getters here check m_player.
    explicit CMapPlayer(TAVMapPlayer* player) { setMapPlayerData(player); }

    void setMapPlayerData(TAVMapPlayer* player);
    TAVMapPlayer* getMapPlayerData() const { return m_player; }
    QVIcon getIcon() const { return m_player ? m_player->m_icon : QVIcon(); }
    int isSidePlayerInGuildBattle() const;  ///< A CModel::Side.

    void handleAlter(const TAVAlter* alter);
    void handleAlterList(const std::vector<engine::Ref<TAVAlter>>& alters);

    TAVPet* getMainBattlePet() override { return m_player ? m_player->getMainBattlePet() : nullptr; }
    void setMainBattlePet(TAVPet* pet) override;
    void updateNameLabel() override { m_nameLabel.setName(getName()); }
    void refreshGuildName() override;
    std::string toString() override { return m_player ? m_player->toString() : "mapPlayerData is NULL"; }

protected:
    engine::Node* makeInfoNode() override;

private:
    engine::Ref<TAVMapPlayer> m_player;  // the same object as m_data, with its own type
    NameLabel m_nameLabel;
};
