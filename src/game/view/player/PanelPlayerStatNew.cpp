/*
 * Fills the page of the own player from the data that CWorld holds: labels and bars, the figure,
 * and an icon for each worn item. Each entry to the stage runs refreshView, which reads everything
 * anew; the parts that the layout lacks are built once, before the first refresh. A press on a
 * place for equipment stores its slot in m_selectedSlot, and the later refresh after forging
 * relies on that slot. Equipping an item only sends a request, so the page changes with a later
 * refresh.
 */
#include "game/view/player/PanelPlayerStatNew.h"

#include <algorithm>
#include <utility>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/AttackType.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/BagRequests.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/item/PanelItemIcon.h"
#include "game/view/item/PlayerItemPopup.h"
#include "game/view/player/BufferInfoView.h"
#include "game/view/player/PanelBufferIconScroll.h"
#include "game/view/player/PanelPlayerItemInfo.h"
#include "game/view/player/TAVInterRestrictionView.h"
#include "game/view/player/TAVPlayerForgePopupView.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

using engine::Layer;

namespace {

/// By the order of m_values.
constexpr int32_t kAttributes[] = {
    TAVAttrID::Level, TAVAttrID::HpMax,   TAVAttrID::DefMelee, TAVAttrID::DefMagic, TAVAttrID::Resilience,
    TAVAttrID::Speed, TAVAttrID::HitRate, TAVAttrID::Critical, TAVAttrID::Dodge,
};

}  // namespace

// The index given for m_values must agree with the order of kAttributes: index 2 is defMeleeLabel
// here and DefMelee there. The numbering of the places starts at 0, so eq0 goes to m_places[0] and
// eq13 to the last one.
const LayoutBindings<PanelPlayerStatNew> PanelPlayerStatNew::s_bindings = {
    member("nameLabel", &PanelPlayerStatNew::m_name),
    member("rankLabel", &PanelPlayerStatNew::m_rank),
    member("leaderLabel", &PanelPlayerStatNew::m_leadership),
    member("atkName", &PanelPlayerStatNew::m_attackCaption),
    member("atkLabel", &PanelPlayerStatNew::m_attack),
    member("levelLabel", &PanelPlayerStatNew::m_values, 0),
    member("hpLabel", &PanelPlayerStatNew::m_values, 1),
    member("defMeleeLabel", &PanelPlayerStatNew::m_values, 2),
    member("defMagic", &PanelPlayerStatNew::m_values, 3),
    member("resilienceLabel", &PanelPlayerStatNew::m_values, 4),
    member("speedLabel", &PanelPlayerStatNew::m_values, 5),
    member("hitRateLabel", &PanelPlayerStatNew::m_values, 6),
    member("criticalLabel", &PanelPlayerStatNew::m_values, 7),
    member("dodgeLabel", &PanelPlayerStatNew::m_values, 8),
    member("infoLabel", &PanelPlayerStatNew::m_hint),
    member("expValue", &PanelPlayerStatNew::m_expValue),
    member("energyValue", &PanelPlayerStatNew::m_energyValue),
    member("expBar", &PanelPlayerStatNew::m_expBar),
    member("energyBar", &PanelPlayerStatNew::m_energyBar),
    member("jobIcon", &PanelPlayerStatNew::m_jobIcon),
    member("valueLayer", &PanelPlayerStatNew::m_valueLayer),
    member("buffLayer", &PanelPlayerStatNew::m_buffLayer),
    member("buffLayerNone", &PanelPlayerStatNew::m_noBuffs),
    member("itemInfoLayer", &PanelPlayerStatNew::m_itemInfoLayer),
    members("eq%d", 0, &PanelPlayerStatNew::m_places),
    handler("onEquipPressed", &PanelPlayerStatNew::onEquipPressed),
    handler("onBufferInfoPressed", &PanelPlayerStatNew::onBufferInfoPressed),
    handler("onRestrictionPressed", &PanelPlayerStatNew::onRestrictionPressed),
};

void PanelPlayerStatNew::onEnter() {
    LayoutView::onEnter();
    // The exchange reads the flag and clears it in one step. Without it, each return to the page
    // would add another buff list and another detail panel.
    if (std::exchange(m_isFirstEntry, false)) prepare();
    refreshView();
}

void PanelPlayerStatNew::prepare() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kYellow{255, 255, 0}, kBlack{0, 0, 0};
    constexpr float kOutline = 1.2f;
    constexpr bool kIsInBag = true;
    Texts::setAllChilerenLabelStroke(this, kWhite, kBlack, kOutline);
    // Has to follow the call for the whole panel, since it replaces white by yellow for the labels
    // in the value layer.
    Texts::setAllChilerenLabelStroke(m_valueLayer, kYellow, kBlack, kOutline);

    m_buffs = PanelBufferIconScroll::createView();
    // m_buffs is a weak member, so it is the layer that keeps the list alive.
    if (m_buffs && m_buffLayer) m_buffLayer->addChild(m_buffs);

    m_itemInfo = PanelPlayerItemInfo::createView();
    if (!m_itemInfo || !m_itemInfoLayer) return;
    m_itemInfo->setIsInBag(!kIsInBag);
    // Stays hidden until a place with a worn item is pressed.
    m_itemInfo->setVisible(false);
    m_itemInfoLayer->addChild(m_itemInfo);
}

void PanelPlayerStatNew::refreshView() {
    updatePlayerInfo();
    updateSprite();
    refreshMyEquip();
}

// ---- The player's values

namespace {

// Raises the maximum to at least the value and at least 1. That avoids a division by zero and
// keeps the bar from growing past its full width: 120 of 100 gives scale 1 and the text "120/120",
// and 0 of 0 gives scale 0 and "0/1".
void showBar(engine::Sprite* bar, engine::Label* text, int32_t value, int32_t maximum) {
    maximum = std::max({value, maximum, 1});
    if (bar) bar->setScaleX(static_cast<float>(value) / static_cast<float>(maximum));
    if (text) text->setString(engine::formatted("%d/%d", value, maximum));
}

/// "" for an unknown job.
std::string jobPicture(int job) {
    static constexpr const char* kNames[] = {"warrior", "kongfufighter", "sorcerer", "hunter"};
    // Jobs count from 1 and the array from 0, so job 2 takes kNames[1], "kongfufighter". Job 0 and
    // job 5 are out of range and give the empty path.
    if (job < 1 || job > static_cast<int>(std::size(kNames))) return "";
    return engine::formatted("game/gui/panelResources/player/icon_%s.png", kNames[job - 1]);
}

}  // namespace

void PanelPlayerStatNew::updatePlayerInfo() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    showBar(m_expBar, m_expValue, player->get(TAVAttrID::Exp), player->get(TAVAttrID::ExpMax));
    // Unlike experience, energy has a fixed maximum from the game's configuration, not an
    // attribute of the player.
    showBar(m_energyBar, m_energyValue, player->get(TAVAttrID::Energy), TAVGameCfg::MAX_ENERGY);

    const std::string job = jobPicture(player->getJob());
    // An unknown job hides the icon, so no picture of an earlier job stays visible.
    setShown(m_jobIcon, !job.empty());
    setPicture(m_jobIcon, job);
    setText(m_name, player->m_name);
    const int32_t rank = player->get(TAVAttrID::LadderRank);
    // Rank 0 stands for having no place on the ladder and is shown as a word, not as a number.
    setText(m_rank, rank == 0 ? "无" : std::to_string(rank));
    setText(m_leadership, std::to_string(player->getLP()));
    // One index picks both the label and its attribute, so kAttributes needs an entry for each
    // element of m_values. A new label needs a new attribute at the same position.
    for (size_t i = 0; i < m_values.size(); ++i)
        setText(m_values[i], std::to_string(player->get(kAttributes[i])));
    showAttack(*player);
    showBuffs(*player);
}

// The caption and the number depend on the same flag, so they can't disagree. With any other
// attack type both labels keep what they showed before.
void PanelPlayerStatNew::showAttack(const TAVPlayer& player) {
    const int32_t type = player.get(TAVAttrID::AtkType);
    if (type != MeleeAttack && type != MagicAttack) return;
    const bool isMelee = type == MeleeAttack;
    setText(m_attackCaption, isMelee ? "物攻：" : "魔攻:");
    setText(m_attack, std::to_string(player.get(isMelee ? TAVAttrID::AtkMelee : TAVAttrID::AtkMagic)));
}

void PanelPlayerStatNew::showBuffs(const TAVPlayer& player) {
    const auto& buffs = player.getWorldBuffList();
    // Exactly one of the two layers is shown: the notice for an empty list, or the icons.
    setShown(m_noBuffs, buffs.empty());
    setShown(m_buffLayer, !buffs.empty());
    if (m_buffs) m_buffs->setBufferList(buffs);
}

void PanelPlayerStatNew::updateSprite() {
    constexpr float kFeet = 420, kScale = 1.3f;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // The test of m_figure is needed as well, because before the first build m_shownLook is only a
    // default value and could happen to equal the player's look.
    if (!player || (m_figure && player->m_icon == m_shownLook)) return;
    // The node is created and placed once; later looks are loaded into the same node.
    if (!m_figure) {
        m_figure = QVSpriteImageView::create();
        m_figure->setSpriteType(QVSpriteImageView::FIGURE);
        m_figure->setPosition(contentSize().width / 2, kFeet);
        m_figure->setScale(kScale);
        addChild(m_figure);
    }
    m_shownLook = player->m_icon;
    // A positive Npc entry takes precedence: the figure is then built from that id alone, and the
    // rest of the look is ignored.
    const int32_t disguise = m_shownLook.get(QVIcon::Npc);
    if (disguise > 0) {
        m_figure->setWithIconID(disguise);
    } else {
        m_figure->setWithIcon(m_shownLook);
    }
}

// ---- Equipment

PanelItemIcon* PanelPlayerStatNew::createItemIcon(const TAVPlayerItem* item, bool showCount) {
    // The result is null if the view can't be created, so callers have to check it before they add
    // it.
    PanelItemIcon* icon = PanelItemIcon::createView();
    if (icon) icon->setIconView(item, showCount);
    return icon;
}

// The index of a place is also the slot position in the bag, so places 0 to 13 show the items at
// slots 0 to 13. Without a bag the icons stay as they are.
void PanelPlayerStatNew::refreshMyEquip() {
    constexpr bool kShowCount = true;
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag) return;
    for (size_t slot = 0; slot < m_places.size(); ++slot) {
        Layer* place = m_places[slot];
        if (!place) continue;
        // Clearing comes before the look into the bag, so that a place whose item was taken off
        // ends up empty, and repeated refreshes don't pile up icons.
        place->removeAllChildren();
        const TAVPlayerItem* item = bag->getPlayerItemBySlotPos(static_cast<int16_t>(slot));
        PanelItemIcon* icon = item ? createItemIcon(item, !kShowCount) : nullptr;
        if (icon) place->addChild(icon);
    }
}

// The tag of the pressed node serves as the slot position, so the layout must give each place the
// tag that matches its index.
void PanelPlayerStatNew::onEquipPressed(engine::Object* sender) {
    const auto* place = dynamic_cast<engine::Node*>(sender);
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!place || !bag) return;
    engine::log("onEquipPressed tag = %d", place->tag());
    // Remembered for empty slots too, since an item may be put on there before the next refresh of
    // the details.
    m_selectedSlot = static_cast<int16_t>(place->tag());
    if (TAVPlayerItem* worn = bag->getPlayerItemBySlotPos(m_selectedSlot)) return showItemInfo(worn);

    // Nothing is worn here, so the details of the item pressed before must not stay open.
    setShown(m_itemInfo, false);
    TAVBag::ItemList fitting;
    bag->getItemListByEquipSlotInBag(m_selectedSlot, fitting);
    if (fitting.empty()) return Toasts::showToastText("你没有该类型的装备");
    // This page is passed as the listener, and the chosen item comes back through
    // onPlayerItemClick.
    PlayerItemPopup::open("装备", {fitting.begin(), fitting.end()}, this);
}

void PanelPlayerStatNew::showItemInfo(TAVPlayerItem* item) {
    if (!m_itemInfo) return;
    m_itemInfo->refreshViewByPlayerItem(item);
    m_itemInfo->setVisible(true);
}

// Item id and slot position go out together, and the bag isn't touched here. A null item sends
// nothing.
void PanelPlayerStatNew::onPlayerItemClick(TAVPlayerItem* item) {
    if (item) BagRequests::sendEquipItem(item->itemID, item->slotPos);
}

void PanelPlayerStatNew::refreshPlayerItemInfoAndPlayerForgeView(int work) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    // The slot is -1 until the first press, and then there are no details to bring up to date.
    if (!bag || m_selectedSlot < 0 || !m_itemInfo) return;
    // The Ref keeps the item alive while both views are refreshed, and it can later hold the
    // next-level item in its place.
    engine::Ref<TAVPlayerItem> item = bag->getPlayerItemBySlotPos(m_selectedSlot);
    if (!item) return;
    showItemInfo(item);

    auto* popup =
        scene() ? dynamic_cast<TAVPlayerForgePopupView*>(scene()->childByTag(TAVPlayerForgePopupView::TAG))
                : nullptr;
    if (!popup) return;
    // After Make, the popup moves on to the next level of the item now worn, while the detail
    // panel keeps showing the worn item itself. If there is no next level, item becomes null and
    // the popup is removed below. For other kinds of work the popup shows the worn item again.
    if (work == PanelForgeItemInfo::Make) item = m_itemInfo->getNextLevelPlayerItem(item);
    if (item) {
        popup->refreshViewByPlayerItem(item);
    } else {
        popup->removeFromParent();
    }
}

// ---- Explanations

void PanelPlayerStatNew::onBufferInfoPressed() {
    // The view is added to the scene, not to this page, so off stage there is nothing to attach it
    // to.
    if (scene()) scene()->addChild(BufferInfoView::create());
}

void PanelPlayerStatNew::onRestrictionPressed() {
    Popups::open(TAVInterRestrictionView::create());
}
