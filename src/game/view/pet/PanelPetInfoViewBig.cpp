/*
 * Shows a pet's attributes and experience, and starts two actions on it: feeding and release.
 * `setPet` stores the pet and then fills the widgets from it. Release goes through a confirm
 * dialog that answers in `confrimOkPressed`. Feeding opens a popup of potions that has this view
 * as its listener, and `m_potions` links to that popup until `closeWindowPressed` clears it.
 */
#include "game/view/pet/PanelPetInfoViewBig.h"

#include <algorithm>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/item/TAVItem.h"
#include "game/data/pet/TAVPetLevelInfo.h"
#include "game/data/player/AttackType.h"
#include "game/data/player/ModelInfoText.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/view/pet/PanelNewPetInfo.h"
#include "game/view/pet/PanelPetList.h"
#include "game/view/pet/PetUseItemPopupView.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Toasts.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

using engine::log;

// The strings have to match the names in the layout. `m_figure` and `m_potions` are absent because
// code creates them: the first in `onLoadCompleted`, the second in `onAddExpPressed`.
const LayoutBindings<PanelPetInfoViewBig> PanelPetInfoViewBig::s_bindings = {
    member("nameText", &PanelPetInfoViewBig::m_name),
    member("levelText", &PanelPetInfoViewBig::m_level),
    member("leaderText", &PanelPetInfoViewBig::m_leader),
    member("talentText", &PanelPetInfoViewBig::m_talent),
    member("maxhpText", &PanelPetInfoViewBig::m_maxHp),
    member("speedText", &PanelPetInfoViewBig::m_speed),
    member("attackLabel", &PanelPetInfoViewBig::m_attackKind),
    member("atkText", &PanelPetInfoViewBig::m_attack),
    member("meeleDefText", &PanelPetInfoViewBig::m_meleeDefence),
    member("magicDefText", &PanelPetInfoViewBig::m_magicDefence),
    member("criticalText", &PanelPetInfoViewBig::m_critical),
    member("hitrateText", &PanelPetInfoViewBig::m_hitRate),
    member("dodgeText", &PanelPetInfoViewBig::m_dodge),
    member("tenacityText", &PanelPetInfoViewBig::m_resilience),
    member("expPercent", &PanelPetInfoViewBig::m_experience),
    member("barSprite", &PanelPetInfoViewBig::m_experienceBar),
    member("battleInfoIcon", &PanelPetInfoViewBig::m_battleInfoIcon),
    member("rLevelIcon", &PanelPetInfoViewBig::m_rLevelIcon),
    member("raceIcon", &PanelPetInfoViewBig::m_raceIcon),
    member("jobIcon", &PanelPetInfoViewBig::m_jobIcon),
    member("layerSpriteIcon", &PanelPetInfoViewBig::m_layerSpriteIcon),
    PetStars::member("starIcon1", 1, &PanelPetInfoViewBig::m_stars),
    PetStars::member("starIcon2", 2, &PanelPetInfoViewBig::m_stars),
    PetStars::member("starIcon3", 3, &PanelPetInfoViewBig::m_stars),
    PetStars::member("starIcon4", 4, &PanelPetInfoViewBig::m_stars),
    PetStars::member("starIcon5", 5, &PanelPetInfoViewBig::m_stars),
    handler("onSellPressed", &PanelPetInfoViewBig::onSellPressed),
    handler("onBackPressed", &PanelPetInfoViewBig::gotoPetListVeiw),
    handler("onAddExpPressed", &PanelPetInfoViewBig::onAddExpPressed),
};

void PanelPetInfoViewBig::setPet(TAVPet* pet) {
    // The view keeps the pet it had, along with what it shows of it.
    if (!pet) return;
    // Has to come before `showValues` and `showExperience`, which read `m_pet` without a check.
    m_pet = pet;
    log("ori= %s", pet->m_name.c_str());
    setText(m_name, pet->m_name);
    setText(m_level, "LV" + std::to_string(pet->get(TAVAttrID::Level)));
    setText(m_leader, std::to_string(pet->getRequiredLP()));
    showValues();
    showExperience();

    PetViewHelper::showRLevel(m_rLevelIcon, pet);
    PetViewHelper::showSign(m_raceIcon, PetViewHelper::getRaceIconPath(pet->getRace()));
    PetViewHelper::showSign(m_jobIcon, PetViewHelper::getJobIconPath(pet->getJob()));
    m_stars.show(pet->m_quality);
    // The battle mark stays hidden here, whatever state the pet is in.
    setShown(m_battleInfoIcon, false);
    PetViewHelper::showFigure(m_figure, pet);
    // Brings an open popup of potions up to date as well. Without one, this does nothing.
    refreshUseItemList();
}

void PanelPetInfoViewBig::showValues() {
    // Decides which attack value the single attack label shows. A pet whose type equals
    // `MagicAttack` shows `AtkMagic`, and a pet of another type shows `AtkMelee`. The same type
    // also gives the text of `m_attackKind`, so label and number agree.
    const int32_t attackType = m_pet->get(TAVAttrID::AtkType);
    // Pairs a label with the attribute it shows. To show one more plain number, add a row here.
    // The label pointers are plain ones and are used only during this call.
    const std::pair<engine::Label*, int32_t> values[] = {
        {m_maxHp, TAVAttrID::HpMax},
        {m_speed, TAVAttrID::Speed},
        {m_attack, attackType == MagicAttack ? TAVAttrID::AtkMagic : TAVAttrID::AtkMelee},
        {m_meleeDefence, TAVAttrID::DefMelee},
        {m_magicDefence, TAVAttrID::DefMagic},
        {m_critical, TAVAttrID::Critical},
        {m_hitRate, TAVAttrID::HitRate},
        {m_dodge, TAVAttrID::Dodge},
        {m_resilience, TAVAttrID::Resilience},
        {m_talent, TAVAttrID::Talent},
    };
    for (const auto& [label, attribute] : values) setText(label, std::to_string(m_pet->get(attribute)));
    setText(m_attackKind, ModelInfoText::getAttackTypeText(attackType));
}

void PanelPetInfoViewBig::showExperience() {
    // At least 1, because the bar's scale divides by it. With a maximum of 0 and 50 points,
    // `needed` is 1 and `shown` is 1, so the text is "1/1" and the bar is full.
    const int32_t needed = std::max(m_pet->get(TAVAttrID::ExpMax), 1);
    // Points above the maximum are cut off, or the bar would grow past its full length. With 250
    // points of 200, the text is "200/200" and the scale is 1.
    const int32_t shown = std::min(m_pet->getExp(), needed);
    setText(m_experience, engine::formatted("%d/%d", shown, needed));
    if (m_experienceBar) m_experienceBar->setScaleX(static_cast<float>(shown) / static_cast<float>(needed));
}

void PanelPetInfoViewBig::gotoPetListVeiw() {
    // This view can sit in two kinds of page. The nearest `PanelNewPetInfo` above it closes
    // itself. If there is none, the view must be in a page of `PanelPetList`, which is found by
    // its tag.
    for (engine::Node* node = parent(); node; node = node->parent())
        if (auto* page = dynamic_cast<PanelNewPetInfo*>(node)) return page->close();
    PanelPetList::closePageAround(this);
}

bool PanelPetInfoViewBig::isHavePetExpDrug() {
    return !PetUseItemPopupView::getPotions().empty();
}

void PanelPetInfoViewBig::refreshUseItemList() {
    if (m_potions) m_potions->refreshUseItemList();
}

void PanelPetInfoViewBig::closeWindowPressed() {
    if (m_potions) m_potions->removeFromParent();
    // Ends the link at once, so a later `refreshUseItemList` doesn't work on a popup that has left
    // the scene.
    m_potions = nullptr;
}

void PanelPetInfoViewBig::onLoadCompleted() {
    // The figure needs the layer from the layout, so it can't be made before the bindings are
    // filled. Load the view before calling `setPet`, which passes this figure on to be drawn.
    m_figure = PetViewHelper::addFigure(m_layerSpriteIcon);
}

// ---- What the player presses

std::string PanelPetInfoViewBig::releaseQuestion() const {
    // The reward depends on the pet's level alone. `m_pet` must be set, which `onSellPressed`
    // checks before it asks for this text.
    const engine::Ref<TAVPetLevelInfo> reward = TAVGameDB::instance()->getPetLevelInfo(m_pet->m_level);
    // Without a reward for this level, the question names no item. Otherwise it lists the pet's
    // level and name and the item to be gained: a count of 3 ends the text with "x 3".
    if (!reward) return "确认放生该宠物么？";
    return engine::formatted("是否确认分解Lv:%d%s?\n分解后将获得\n%s x %d", m_pet->m_level,
                             m_pet->m_name.c_str(),
                             CGameData::instance()->getItem(reward->itemID)->name.c_str(), reward->itemCount);
}

void PanelPetInfoViewBig::onSellPressed() {
    constexpr int kQuestion = 1;
    log("onSellPressed");
    if (!m_pet) return log("pet is null");
    // Only asks. The pet is released when the dialog calls `confrimOkPressed` on this object, and
    // cancelling leaves everything as it is.
    Popups::showConfirm(scene(), kQuestion, releaseQuestion(), !Popups::kHasCloseButton, Popups::kTwoButtons,
                        Popups::kRed, this);
}

void PanelPetInfoViewBig::confrimOkPressed(PanelConfirm* /*dialog*/) {
    // The release is handed over as an action that carries the pet's id. The page then closes
    // without waiting for a result.
    if (m_pet) TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::ReleasePet, m_pet->m_id));
    gotoPetListVeiw();
}

void PanelPetInfoViewBig::onAddExpPressed() {
    log("onAddExpPressed!");
    // Checked before the popup is created, so the player gets a short message and not an empty
    // list.
    if (!isHavePetExpDrug()) return Toasts::showToastText("没有可用的经验药哦!");
    m_potions = PetUseItemPopupView::create();
    m_potions->setPet(m_pet);
    // Lets the popup report its closing to `closeWindowPressed`. Pet and listener are both set
    // before the popup enters the scene.
    m_potions->listener = this;
    // The popup belongs to the scene and not to this view, which is why `closeWindowPressed` has
    // to remove it explicitly.
    scene()->addChild(m_potions);
}
