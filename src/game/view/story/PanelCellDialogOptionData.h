/*
 * Keeps one answer as a value of its own and writes it into a PanelCellDialogOption through
 * setMenu when its row is filled.
 */
#pragma once

#include <utility>

#include "game/view/list/ViewCellData.h"
#include "game/view/story/IconString.h"
#include "game/view/story/PanelCellDialogOption.h"

/// An answer of a PanelCellDialogOptionTable.
class PanelCellDialogOptionData : public ViewCellData<PanelCellDialogOption> {
public:
    explicit PanelCellDialogOptionData(IconString option) : m_option(std::move(option)) {}

private:
    void fill(PanelCellDialogOption* view) override { view->setMenu(m_option); }

    IconString m_option;
};
