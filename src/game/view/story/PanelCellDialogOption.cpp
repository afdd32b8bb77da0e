/*
 * Fills one row of answers from an IconString: its text goes to the label and its icon number,
 * through CRes, becomes the texture of the sprite.
 */
#include "game/view/story/PanelCellDialogOption.h"

#include "game/data/style/CRes.h"
#include "game/data/style/CStyle.h"
#include "game/view/story/IconString.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellDialogOption> PanelCellDialogOption::s_bindings = {
    member("dialogText", &PanelCellDialogOption::m_dialogText),
    member("icon", &PanelCellDialogOption::m_icon),
};

void PanelCellDialogOption::setMenu(const IconString& option) {
    setText(m_dialogText, option.text);
    // A layout without an icon sprite still shows the text.
    if (m_icon) m_icon->setTexture(CRes::getDialogIconTexture(option.icon));
}

// The outline is set once per loaded view, so setMenu only has to change text and icon.
void PanelCellDialogOption::onLoadCompleted() {
    Texts::setLabelTTFStroke(m_dialogText, CStyle::INK, CStyle::OUTLINE_WIDTH);
}
