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

/// The title of the game. Over it open, one at a time, the views of the way in.
class PanelTitle : public LayoutView<PanelTitle>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "title";
    static const LayoutBindings<PanelTitle> s_bindings;

    void setListener(TAVTitleListener* listener) { m_listener = listener; }
    void setCopyright(const std::string& text);
    void setVersion(const std::string& text);
    void setRegionName(const std::string& name);

    void showLoginView();  ///< As soon as there are regions: it asks for them.
    void showRegionList();
    void showToChangePlayerView(TAVToChangePlayerListener* listener);
    void showCreatePlayerView(TAVCreatePlayerNewListener* listener);

    void goOnWithRegions();  ///< They are here: what the player has asked for meanwhile happens.

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;  ///< A region.

private:
    using Step = void (PanelTitle::*)();

    void onLoginPressed();
    void onSelectRegion();
    void addDeveloperMenu();
    void handleTest(engine::Object* sender);
    void open(engine::Node* view);  ///< In the place of the one that is open. Popups spring in.
    /// Before there are any it asks for them, and the next step follows when they come. Until then nobody may
    /// log in: the servers of the last region would get the password.
    bool waitsForRegions(Step next);

    engine::Weak<engine::Label> m_copyright;
    engine::Weak<engine::Label> m_version;
    engine::Weak<engine::Label> m_regionName;
    engine::Weak<engine::Button> m_btnLogin;
    engine::Weak<TAVTitleListener> m_listener;
    Step m_next = nullptr;
};
