#include "game/view/story/PanelCellDialogOptionTable.h"

void PanelCellDialogOptionTable::updateMenuList(const TAVChoiceMenuParam& options) {
    m_cellGroup.clearAllData();
    for (const IconString& option : options)
        m_cellGroup.addData(engine::adopt(new PanelCellDialogOptionData(option)));
    reloadData();
}
