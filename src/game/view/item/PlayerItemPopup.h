#pragma once

#include <string>
#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/item/PlayerItemClickListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelCellPlayerItemTable;

/// Lets the player choose one of several items, then closes:
///
///     TAVBag::ItemList gems;
///     bag->getItemListByTypeInBag(kGem, gems);
///     PlayerItemPopup::open("宝石", {gems.begin(), gems.end()}, this);
class PlayerItemPopup : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    /// Over the running scene.
    static void open(const std::string& title, const std::vector<TAVPlayerItem*>& items,
                     PlayerItemClickListener* listener);
    static PlayerItemPopup* create();
    PlayerItemPopup();

    void setPlayerItemList(const std::vector<TAVPlayerItem*>& items);
    /// Doesn't keep the listener alive.
    void setListener(PlayerItemClickListener* listener) { m_listener = listener; }

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Weak<PanelCellPlayerItemTable> m_table;
    engine::Weak<PlayerItemClickListener> m_listener;
};
