/*
 * Fills a row with the name of a page of the story, looked up by animation id. The row borrows a
 * layout with more labels than it needs, so loading hides two of them and centres the third.
 */
#include "game/view/mission/PanelMissionAniList.h"

#include "platform/engine/text/Label.h"

namespace {

std::string pageName(int animationID) {
    switch (animationID) {
        case 214:
            return "迟到";
        case 215:
            return "噩梦";
        case 216:
            return "穗安爷爷";
        case 218:
            return "朵朵";
        // An unlisted id, such as 217, still gets a row, but with an empty name.
        default:
            return "";
    }
}

}  // namespace

const LayoutBindings<PanelMissionAniList> PanelMissionAniList::s_bindings = {
    member("job", &PanelMissionAniList::m_job),
    member("level", &PanelMissionAniList::m_level),
    member("name", &PanelMissionAniList::m_name),
};

void PanelMissionAniList::onLoadCompleted() {
    constexpr float kMiddle = 196;
    setShown(m_job, false);
    setShown(m_level, false);
    if (!m_name) return;
    // With the anchor in its middle, a name of any length stays centred on kMiddle.
    m_name->setAnchor({0.5f, 0.5f});
    m_name->setX(kMiddle);
}

void PanelMissionAniList::setData(int animationID) {
    setText(m_name, pageName(animationID));
}
