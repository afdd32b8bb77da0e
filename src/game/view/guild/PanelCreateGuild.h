/*
 * Declares the page behind the "createGuild" layout: its label layer is bound by name, while its
 * name box is added once loading is done.
 */
#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class EditBox;
}

/// Asks for the name of a new guild.
class PanelCreateGuild : public LayoutView<PanelCreateGuild> {
public:
    static constexpr const char* LAYOUT = "createGuild";
    static const LayoutBindings<PanelCreateGuild> s_bindings;

    void onLoadCompleted() override;

private:
    void okPressed();

    engine::Weak<engine::Layer> m_labelLayer;
    engine::Weak<engine::EditBox> m_nameBox;
};
