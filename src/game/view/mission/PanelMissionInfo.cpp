/*
 * Fills the mission dialog and passes the player's presses on to a listener. The bindings connect
 * the nodes of the layout with the members, onLoadCompleted then saves the level text as a
 * pattern, and the setters write into the labels, pictures and buttons afterwards. The view
 * decides nothing about the mission itself: its owner chooses the mode and acts on the presses.
 */
#include "game/view/mission/PanelMissionInfo.h"

#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "game/view/widget/Pictures.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "game/world/mission/TAVMissionRewardSet.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

// Binds a node of one reward slot. The node's name comes from the number and the part: 3 and
// "Icon" give "item3Icon", which goes into m_items[2].icon. Numbers run from 1 to 4, as m_items
// has four slots and the index isn't checked.
template <class Kind>
LayoutBinding<PanelMissionInfo> PanelMissionInfo::itemMember(int number, const char* part,
                                                             engine::Weak<Kind> Item::*field) {
    const auto assign = [number, field](PanelMissionInfo& view, engine::Node* node) {
        auto* element = dynamic_cast<Kind*>(node);
        // A node of another type leaves null here, and the result tells the caller so.
        view.m_items[static_cast<size_t>(number - 1)].*field = element;
        return element != nullptr;
    };
    return {engine::formatted("item%d%s", number, part), assign, {}};
}

const LayoutBindings<PanelMissionInfo> PanelMissionInfo::s_bindings = {
    member("layerSprite", &PanelMissionInfo::m_layerSprite),
    member("bgColorLayer", &PanelMissionInfo::m_bgColorLayer),
    member("labelName", &PanelMissionInfo::m_labelName),
    member("labelMissionName", &PanelMissionInfo::m_labelMissionName),
    member("labelContent", &PanelMissionInfo::m_labelContent),
    member("labelLevelReq", &PanelMissionInfo::m_labelLevelReq),
    member("layerDetail", &PanelMissionInfo::m_layerDetail),
    member("layerEvent", &PanelMissionInfo::m_layerEvent),
    member("okButton", &PanelMissionInfo::m_okButton),
    member("acceptButton", &PanelMissionInfo::m_acceptButton),
    member("completeButton", &PanelMissionInfo::m_completeButton),
    member("deleteButton", &PanelMissionInfo::m_deleteButton),
    member("expLabel", &PanelMissionInfo::m_expLabel),
    member("money2Icon", &PanelMissionInfo::m_money2Icon),
    member("money3Icon", &PanelMissionInfo::m_money3Icon),
    member("money2Label", &PanelMissionInfo::m_money2Label),
    member("money3Label", &PanelMissionInfo::m_money3Label),
    itemMember(1, "Layer", &Item::layer),
    itemMember(1, "Bg", &Item::background),
    itemMember(1, "Icon", &Item::icon),
    itemMember(1, "Name", &Item::name),
    itemMember(1, "Count", &Item::count),
    itemMember(2, "Layer", &Item::layer),
    itemMember(2, "Bg", &Item::background),
    itemMember(2, "Icon", &Item::icon),
    itemMember(2, "Name", &Item::name),
    itemMember(2, "Count", &Item::count),
    itemMember(3, "Layer", &Item::layer),
    itemMember(3, "Bg", &Item::background),
    itemMember(3, "Icon", &Item::icon),
    itemMember(3, "Name", &Item::name),
    itemMember(3, "Count", &Item::count),
    itemMember(4, "Layer", &Item::layer),
    itemMember(4, "Bg", &Item::background),
    itemMember(4, "Icon", &Item::icon),
    itemMember(4, "Name", &Item::name),
    itemMember(4, "Count", &Item::count),
    handler("onOkPressed", &PanelMissionInfo::onOkPressed),
    handler("onDeletePressed", &PanelMissionInfo::onDeletePressed),
    handler("onSeekPressed", &PanelMissionInfo::onSeekPressed),
};

// The figure is created at the first call and reused later, so another NPC just changes its icon.
void PanelMissionInfo::setIcon(int32_t npcIcon) {
    constexpr float kCloseUp = 1.5f;
    constexpr bool kLooksBack = true;
    if (!m_speaker) {
        m_speaker =
            Pictures::addSpriteImageViewToParent(m_layerSprite, QVSpriteImageView::FIGURE, !kLooksBack);
        // Without a figure the rest of the dialog still works, and the next call tries again.
        if (!m_speaker) return;
        m_speaker->setScale(kCloseUp);
    }
    m_speaker->setWithIconID(npcIcon);
}

// Puts the level into the pattern from the layout: with "Level %d" and 12, the label reads "Level
// 12". Level 0 is shown too.
void PanelMissionInfo::setLevelReq(int level) {
    setShown(m_labelLevelReq, level >= 0);
    if (level < 0) return;
    // A copy, because the pattern has to keep its "%d" for the next mission.
    std::string text = m_levelFormat;
    const size_t place = text.find("%d");
    // A pattern without "%d" is shown as it is. The 2 is the length of "%d".
    if (place != std::string::npos) text.replace(place, 2, std::to_string(level));
    setText(m_labelLevelReq, text);
}

// Shows experience, both kinds of money and up to four items. Null changes nothing, so the rewards
// shown before stay.
void PanelMissionInfo::setReward(const TAVMissionRewardSet* reward) {
    if (!reward) return;
    setText(m_expLabel, std::to_string(reward->getExp()));
    setMoney(m_money2Label, m_money2Icon, reward->getMoney2());
    setMoney(m_money3Label, m_money3Icon, reward->getMoney3());

    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // The items depend on the player's job. Jobs count from 1 here and the argument from 0, so job
    // 3 asks for 2. Without a player it is 0.
    const std::vector<TAVItemCount> gifts =
        reward->getRewardItems(player ? player->get(TAVAttrID::Job) - 1 : 0);
    // Goes through the slots, not the gifts: two gifts hide slots 3 and 4, and a fifth gift isn't
    // shown. Hiding matters when the view is filled again with fewer gifts.
    for (size_t i = 0; i < m_items.size(); ++i) {
        setShown(m_items[i].layer, i < gifts.size());
        if (i < gifts.size()) setItem(m_items[i], gifts[i].itemID, gifts[i].count);
    }
}

// An amount of 0 or less hides both the number and its icon.
void PanelMissionInfo::setMoney(engine::Label* label, engine::Sprite* icon, int32_t amount) {
    setText(label, std::to_string(amount));
    setShown(label, amount > 0);
    setShown(icon, amount > 0);
}

void PanelMissionInfo::setItem(Item& item, int32_t itemID, int32_t count) {
    setText(item.count, std::to_string(count));
    const TAVItem* row = CGameData::instance()->getItem(itemID);
    // An unknown item is marked by isMissing. The slot then shows the count beside the name and
    // pictures it had before.
    if (row->isMissing) return;
    setText(item.name, row->name);
    setPicture(item.icon, CRes::getBagIconFile(row->bagIcon));
    setPicture(item.background, CRes::getItemFrameFile(row->quality));
}

// Details shows one layer, the other modes show the other layer with exactly one of its three
// buttons. Each part is set at every call, so modes can follow each other in any order.
void PanelMissionInfo::setMode(MissionViewMode mode) {
    setShown(m_layerDetail, mode == MissionViewMode::Details);
    setShown(m_layerEvent, mode != MissionViewMode::Details);
    setShown(m_okButton, mode == MissionViewMode::Ok);
    setShown(m_acceptButton, mode == MissionViewMode::Accept);
    setShown(m_completeButton, mode == MissionViewMode::Complete);
}

void PanelMissionInfo::setDeleteButtonVisible(bool isVisible) {
    setShown(m_deleteButton, isVisible);
}

void PanelMissionInfo::onLoadCompleted() {
    if (m_bgColorLayer) m_bgColorLayer->setColor({19, 29, 38});
    // Has to happen before the first setLevelReq, which overwrites the label and with it the
    // pattern.
    if (m_labelLevelReq) m_levelFormat = m_labelLevelReq->getString();
    setShown(m_labelLevelReq, false);
}

// ---- What the player presses

void PanelMissionInfo::tell(void (PanelMissionInfoListener::*what)(PanelMissionInfo* view)) {
    // Calls the given method of the listener. Without a listener a press has no effect.
    if (m_listener) (m_listener->*what)(this);
}

void PanelMissionInfo::onOkPressed() {
    engine::log("onOkPressed");
    tell(&PanelMissionInfoListener::okPressed);
}

void PanelMissionInfo::onDeletePressed() {
    engine::log("onDeletePressed");
    tell(&PanelMissionInfoListener::deletePressed);
}

void PanelMissionInfo::onSeekPressed() {
    engine::log("onSeekPressed");
    tell(&PanelMissionInfoListener::seekPressed);
}
