/*
 * Binds the text of a menu row and outlines it, for the full-width layout and for a narrower one
 * used with several columns.
 */
#include "game/view/list/PanelCellMenu.h"

#include "game/data/style/CStyle.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/text/Label.h"

namespace {

class HalfCell : public LayoutView<HalfCell, PanelCellMenu> {
public:
    static constexpr const char* LAYOUT = "cellMenuHalf";
    static const LayoutBindings<HalfCell> s_bindings;
};

// The member is named through HalfCell because it is protected in PanelCellMenu, and a derived
// class may form such a pointer only through itself.
const LayoutBindings<HalfCell> HalfCell::s_bindings = {member("menu_text", &HalfCell::m_menuText)};

}  // namespace

const LayoutBindings<PanelCellMenu> PanelCellMenu::s_bindings = {
    member("menu_text", &PanelCellMenu::m_menuText)};

PanelCellMenu* PanelCellMenu::createHalfCellView() {
    return HalfCell::createView();
}

void PanelCellMenu::onLoadCompleted() {
    Texts::setLabelTTFStroke(m_menuText, CStyle::INK, CStyle::OUTLINE_WIDTH);
}
