/*
 * Turns a request from another player into one line of text, the sender's name followed by what is
 * asked, and outlines it.
 */
#include "game/view/list/PanelCellRequestList.h"

#include "game/data/social/TAVReqData.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellRequestList> PanelCellRequestList::s_bindings = {
    member("info", &PanelCellRequestList::m_info)};

namespace {

std::string textOf(const TAVReqData& request) {
    switch (request.m_type) {
        case TAVReqData::PK:
            return "切磋 ";
        case TAVReqData::InviteToTeam:
            return "邀请入队 ";
        case TAVReqData::JoinTeam:
            return "申请入队 ";
        case TAVReqData::Guild:
            // With actor "A" and guild "B" the row reads "A邀请入公会(B)".
            return "邀请入公会(" + request.m_guildName + ")";
        default:
            // For a type not listed above, the row shows the name alone.
            return "";
    }
}

}  // namespace

void PanelCellRequestList::setData(TAVReqData* request) {
    // A null request leaves the text as it was.
    if (request) setText(m_info, request->m_actorName + textOf(*request));
}

void PanelCellRequestList::onLoadCompleted() {
    Texts::setLabelTTFStroke(m_info, CStyle::INK, CStyle::OUTLINE_WIDTH);
}
