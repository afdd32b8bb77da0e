#pragma once

#include <string>

#include "game/view/LayoutView.h"

namespace engine {
class EditBox;
class Menu;
}  // namespace engine

/// Sends requests to the servers without the game's screens: the developer types a line, or presses a
/// shortcut.
///
/// A line is a command and its arguments, with a blank between them: "move 12 34". Case doesn't matter, a
/// missing number is 0, and unknown commands do nothing. The table in the .cpp lists them all.
class PanelMsgConsole : public LayoutView<PanelMsgConsole> {
public:
    static constexpr const char* LAYOUT = "msgConsole";
    static const LayoutBindings<PanelMsgConsole> s_bindings;

    void setOutput(const std::string& text);
    void handleMsg(const std::string& commandLine);
    void handleShortcut(const std::string& name);

    bool assignMember(engine::Object* target, const char* name, engine::Node* node) override;
    void onLoadCompleted() override { setupExtraUI(); }

private:
    void setupExtraUI();  ///< Adds the parts that a layout can't describe.
    void onMenuClicked(engine::Object* item);
    void onSendMsgPressed();
    void onMsgClearPressed();
    void onHelpPressed();
    void onGetRegionPressed();

    engine::Weak<engine::Label> m_labelOutput;
    engine::Weak<engine::Layer> m_layerInput;
    engine::Weak<engine::Menu> m_menuShortcut;
    engine::Weak<engine::EditBox> m_inputBox;
};
