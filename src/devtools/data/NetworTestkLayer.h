#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class EditBox;
class Menu;
class MenuItemLabel;
class ScrollView;
}  // namespace engine

/// Boxes for a server's address, buttons to try it out, and beside them the lines of the developers' log.
class NetworTestkLayer : public engine::Layer {
public:
    NetworTestkLayer();
    ~NetworTestkLayer() override;
    void update(float seconds) override;
    void onExit() override;

private:
    engine::EditBox* addBox(const std::string& name, float y, const std::string& text);
    engine::MenuItemLabel* addItem(engine::Menu* menu, const char* title, float y,
                                   void (NetworTestkLayer::*press)());
    void showLog();

    void onConnectPressed();
    void onTimeoutPressed();
    void onSendPressed();
    void sendNext();

    engine::Ref<engine::EditBox> m_hostBox;
    engine::Ref<engine::EditBox> m_portBox;
    engine::Ref<engine::MenuItemLabel> m_connectItem;
    engine::Ref<engine::MenuItemLabel> m_timeoutItem;
    engine::Ref<engine::ScrollView> m_log;
    bool m_wasConnected = false;  // whether the developers' connection was open in the last frame
    bool m_hasConnected = false;  // whether a press has connected the game
    int m_requestsLeft = 0;
};
