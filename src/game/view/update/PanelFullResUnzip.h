#pragma once

#include "game/view/LayoutView.h"

/// What a player sees while the resources of the application are unpacked.
class PanelFullResUnzip : public LayoutView<PanelFullResUnzip> {
public:
    static constexpr const char* LAYOUT = "fullResUnzip";
    static const LayoutBindings<PanelFullResUnzip> s_bindings;

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_textLabel;
};
