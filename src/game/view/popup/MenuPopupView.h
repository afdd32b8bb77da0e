#pragma once

#include <string>
#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/MenuPopupListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelCellMenuTable;

/// Lets the player choose one of several texts.
///
///     MenuPopupView* menu = MenuPopupView::create();
///     menu->initPopupTitle(name);
///     menu->initContent({"私聊", "加为好友"});
///     menu->listener = this;
///     menu->setObject(message);
class MenuPopupView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static MenuPopupView* create();
    MenuPopupView();

    void initPopupTitle(const std::string& text) { setTitle(text); }
    void initContent(const std::vector<std::string>& options, int columns = 1);

    engine::Weak<MenuPopupListener> listener;

    /// What the menu is about, for the listener.
    engine::Object* getObject() const { return m_object; }
    void setObject(engine::Object* object) { m_object = object; }

    void onEnter() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Ref<engine::Object> m_object;
    engine::Weak<PanelCellMenuTable> m_table;
};
