#pragma once

#include "game/view/LayoutView.h"

/// The button below the list of letters, to write a new one.
class PanelMail : public LayoutView<PanelMail> {
public:
    static constexpr const char* LAYOUT = "mailView";
    static const LayoutBindings<PanelMail> s_bindings;

private:
    void onWritePressed();
};
