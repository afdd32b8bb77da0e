#pragma once

#include <string>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "game/view/login/TAVTitleListener.h"

namespace engine {
class Button;
class Label;
}  // namespace engine
class TAVCreatePlayerNewListener;
class TAVToChangePlayerListener;

/// The title screen of the game. The views for logging in open over it, one at a time.
class PanelTitle : public LayoutView<PanelTitle>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "title";
    static const LayoutBindings<PanelTitle> s_bindings;

    void setListener(TAVTitleListener* listener) { m_listener = listener; }
    void setCopyright(const std::string& text);
    void setVersion(const std::string& text);
    void setRegionName(const std::string& name);

    void showLoginView();  ///< When there are no regions yet, it first asks for them.
    void showRegionList();
    void showToChangePlayerView(TAVToChangePlayerListener* listener);
    void showCreatePlayerView(TAVCreatePlayerNewListener* listener);

    /// To be called when the regions have arrived. Continues with what the player has pressed meanwhile.
    void goOnWithRegions();

    void onLoadCompleted() override;
    /// The player has chosen a region.
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    using Step = void (PanelTitle::*)();

    void onLoginPressed();
    void onSelectRegion();
    void addDeveloperMenu();
    void handleTest(engine::Object* sender);
    void open(engine::Node* view);  ///< Replaces the view that is open. Popups spring open.
    /// True when there are no regions yet. Then this asks for them, and `next` runs when they have arrived.
    /// Until then nobody may log in: the password would go to the servers of the last region.
    bool waitsForRegions(Step next);

    engine::Weak<engine::Label> m_copyright;
    engine::Weak<engine::Label> m_version;
    engine::Weak<engine::Label> m_regionName;
    engine::Weak<engine::Button> m_btnLogin;
    engine::Weak<TAVTitleListener> m_listener;
    Step m_next = nullptr;
};
