#pragma once

#include "game/view/LayoutView.h"

/// Below the list of letters: the way to write one.
class PanelMail : public LayoutView<PanelMail> {
public:
    static constexpr const char* LAYOUT = "mailView";
    static const LayoutBindings<PanelMail> s_bindings;

private:
    void onWritePressed();
};
