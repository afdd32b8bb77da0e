#pragma once

#include "game/view/LayoutView.h"

struct IconString;

/// An answer to choose in a PanelBasicDialog.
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
