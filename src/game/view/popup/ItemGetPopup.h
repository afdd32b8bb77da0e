#pragma once

#include <string>
#include <vector>

#include "game/view/popup/TAVBasePopupView.h"

class PanelItemGetPop;
enum class TAVTextSize;

/// Shows what the player has got, over a dimmed screen. Add it to any node: it springs open by itself.
class ItemGetPopup : public TAVBasePopupView {
public:
    static ItemGetPopup* createView();
    ItemGetPopup();
    void showOverScene();  ///< Adds it to the running scene, in front of everything that is open.

    // The popup shows a text, which must be set first, or items
    void setInfo(const std::string& text) { m_info = text; }
    std::string getInfo() const { return m_info; }
    void addNormalView();                                                 ///< Shows the text.
    void updateViewWithData(const std::vector<std::vector<int>>& items);  ///< Pairs of item and count.
    void updateViewWithData(int itemId, int count, int experience, int money);

private:
    void addText(const std::string& text, TAVTextSize textSize, const engine::Size& box,
                 const engine::Point& place);
    /// `place` is the middle of the icon's lower edge.
    void addItem(const std::vector<int>& itemAndCount, const engine::Point& place);

    std::string m_info;
    engine::Weak<PanelItemGetPop> m_itemAndExperience;
    engine::Ref<engine::Node> m_normalView;
};
