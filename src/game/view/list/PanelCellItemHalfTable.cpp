#include "game/view/list/PanelCellItemHalfTable.h"

#include "game/view/list/PanelCellItemHalfData.h"

void PanelCellItemHalfTable::updateCellItemHalfList(const std::vector<TAVPlayerItem*>& items, bool tips) {
    m_cellGroup.clearAllData();
    for (TAVPlayerItem* item : items) {
        const auto data = engine::adopt(new PanelCellItemHalfData(item));
        data->setTips(tips);
        m_cellGroup.addData(data);
    }
    reloadFromTheTop();
}
