/*
 * Holds the row view for an answer, the data behind it and the list that shows them. The list gets
 * a TAVChoiceMenuParam and shows its records as PanelCellDialogOptionData. Each of these keeps its
 * own IconString and writes it into a view when fill is called.
 */
#pragma once

#include <utility>

#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/story/IconString.h"

/// A row of the list of answers that the player can give an NPC, in a PanelBasicDialog.
class PanelCellDialogOption : public LayoutView<PanelCellDialogOption> {
public:
    static constexpr const char* LAYOUT = "cellDialogOptions";
    static constexpr engine::Size ROW_SIZE{380, 60};
    static const LayoutBindings<PanelCellDialogOption> s_bindings;

    void setMenu(const IconString& option);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_dialogText;
    engine::Weak<engine::Sprite> m_icon;
};

class PanelCellDialogOptionData : public ViewCellData<PanelCellDialogOption> {
public:
    explicit PanelCellDialogOptionData(IconString option) : m_option(std::move(option)) {}

private:
    // The view keeps no link to the record, so all that a row shows must pass through here.
    void fill(PanelCellDialogOption* view) override { view->setMenu(m_option); }

    IconString m_option;
};

class PanelCellDialogOptionTable : public ListLayer<PanelCellDialogOptionData> {
public:
    void updateMenuList(const TAVChoiceMenuParam& options) { showRecords(options, NullRecord::IsARow); }
};
