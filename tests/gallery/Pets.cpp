#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/view/pet/PanelNewPetSlot.h"
#include "game/view/pet/PanelPetBattleInfo.h"
#include "game/view/pet/PanelPetHead.h"
#include "game/view/pet/PanelPetInfo.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/TAVPetView.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"

namespace {

/// A pet of this kind that has come some way.
TAVPet* pet(int32_t kind, int16_t level) {
    const TAVPetModel* model = CGameData::instance()->getPetModel(kind);
    auto* pet = engine::autoreleased(new TAVPet);
    pet->m_id = kind;
    pet->m_modelId = kind;
    pet->m_name = model->name;
    pet->m_level = level;
    pet->m_quality = model->quality;
    pet->m_race = model->race;
    pet->m_rLevel = model->rLevel;
    pet->m_spriteID = model->icon;
    pet->m_job = static_cast<int8_t>(1 + kind % 4);
    const std::pair<int32_t, int32_t> values[] = {
        {TAVAttrID::AtkType, model->atkType},
        {TAVAttrID::BaseHpMax, 70},
        {TAVAttrID::BaseSpeed, 16},
        {TAVAttrID::BaseAtkMelee, 14},
        {TAVAttrID::BaseAtkMagic, 14},
        {TAVAttrID::BaseDefMelee, 7},
        {TAVAttrID::BaseDefMagic, 6},
        {TAVAttrID::BaseHitRate, 9200},
        {TAVAttrID::BaseDodge, 300},
        {TAVAttrID::BaseCritical, 300},
        {TAVAttrID::BaseResilience, 100},
        {TAVAttrID::Hp, 100},
        {TAVAttrID::Exp, 2600},
        {TAVAttrID::ExpMax, 4600},
        {TAVAttrID::Talent, model->talent},
    };
    for (const auto& [attribute, value] : values) pet->set(attribute, value);
    return pet;
}

const GalleryPages kPages = {
    {"pets-window",
     [](engine::Scene* stage) {
         const auto player = engine::adopt(new TAVPlayer);
         player->m_id = 1;
         player->m_maxPetCount = 10;
         constexpr std::pair<int32_t, int16_t> kPets[] = {{40210001, 8}, {14, 120}, {10110011, 45}, {6, 1}};
         for (const auto& [kind, level] : kPets) player->addPet(pet(kind, level));
         player->setMainBattlePet(40210001);
         player->setBattlePet(0, 14);
         enterVillage(player, {});
         stage->addChild(TAVPetView::createView());
     }},
    {"pets-card",
     [](engine::Scene* stage) {
         const std::pair<int32_t, int16_t> pets[] = {{40210001, 8}, {20, 120}};
         float y = 400;
         for (const auto& [kind, level] : pets) {
             auto* card = PanelPetInfoViewBig::createView();
             card->setPet(pet(kind, level));
             card->setPosition(10, y);
             stage->addChild(card);
             y -= 390;
         }
     }},
    {"pets-in-battle-and-growing",
     [](engine::Scene* stage) {
         float y = 680;
         for (const int32_t kind : {40210001, 20}) {
             auto* card = PanelPetBattleInfo::createView();
             card->setPet(pet(kind, 100));
             card->setPosition(20, y);
             stage->addChild(card);
             y -= 110;
         }
         float x = 20;
         for (const int32_t kind : {40210001, 20}) {
             auto* slot = PanelNewPetSlot::createView();
             slot->setSlotDate(pet(kind, 1));
             slot->setPosition(x, 300);
             stage->addChild(slot);
             x += 200;
         }
         auto* info = PanelPetInfo::createView();
         info->setDate(pet(14, 30));
         info->setPosition(40, 10);
         stage->addChild(info);
         for (int style = 0; style <= 5; style++) {
             auto* head = PanelPetHead::createView();
             head->setPetIcon(style == 0 ? 0 : 10000 + style, style);
             head->setIconGray(style == 5);
             head->setPosition(15 + 76 * static_cast<float>(style), 225);
             stage->addChild(head);
         }
     }},
};

}  // namespace
