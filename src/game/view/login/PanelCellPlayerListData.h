#pragma once

#include <string>

#include "engine/gui/QVBaseCellData.h"
#include "game/data/TAVPlayer.h"
#include "game/view/login/PanelCellPlayerList.h"
#include "platform/engine/base/Ref.h"

/// A character in the list of an account's characters.
class PanelCellPlayerListData : public QVBaseCellData {
public:
    explicit PanelCellPlayerListData(TAVPlayer* player) : m_player(player) {}

    TAVPlayer* getplayer() const { return m_player; }
    void setplayer(TAVPlayer* player) { m_player = player; }

    engine::Size getCellSize() override { return {390, 80}; }
    void fillTableViewCell(engine::TableCell* cell) override;
    void onCellTouched(unsigned index) override;
    void enable() override;
    void disable() override;
    std::string toString() const override;

private:
    engine::Ref<PanelCellPlayerList> m_view;
    engine::Ref<TAVPlayer> m_player;
};
