#pragma once

#include <functional>
#include <string>

#include "platform/engine/tree/Layer.h"

namespace engine {
class Label;
class Menu;
class MenuItemText;
}  // namespace engine

/// Shows the frame of a full view, with any number of tabs, and with or without money.
class FullViewTestLayer : public engine::Layer {
public:
    FullViewTestLayer();

private:
    engine::MenuItemText* addItem(engine::Menu* menu, const std::string& text,
                                  const std::function<void()>& action);
    void setTabCount(int count);
    void switchMoneyBar();
    void showFullView();

    bool m_hasMoneyBar = false;
    int m_tabCount = 0;
    const int m_maxTabCount = 3;
    engine::Label* m_tabCountLabel;
    engine::MenuItemText* m_moneyBarItem;
};
