/*
 * Hands the answers to the list, where a null record also counts as a row.
 */
#include "game/view/story/PanelCellDialogOptionTable.h"

void PanelCellDialogOptionTable::updateMenuList(const TAVChoiceMenuParam& options) {
    showRecords(options, NullRecord::IsARow);
}
