/*
 * Lays out pets at several sizes: the whole pet window, two large cards, and a mixed page of
 * battle cards, slots, an info panel and head icons. Only the window page needs a player in the
 * village; the other two give pets to their panels directly and place them by fixed coordinates.
 */
#include "game/view/pet/PanelNewPetSlot.h"
#include "game/view/pet/PanelPetBattleInfo.h"
#include "game/view/pet/PanelPetHead.h"
#include "game/view/pet/PanelPetInfo.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/TAVPetView.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/PetOfKind.h"

namespace {

const GalleryPages kPages = {
    {"pets-window",
     [](engine::Scene* stage) {
         const auto player = engine::adopt(new TAVPlayer);
         player->m_id = 1;
         player->m_maxPetCount = 10;
         constexpr std::pair<int32_t, int16_t> kPets[] = {{40210001, 8}, {14, 120}, {10110011, 45}, {6, 1}};
         for (const auto& [kind, level] : kPets) player->addPet(petOfKind(kind, level));
         // Both numbers repeat kinds from kPets above. Changing that list without changing them
         // would name a pet the player was never given.
         player->setMainBattlePet(40210001);
         player->setBattlePet(0, 14);
         enterVillage(player, {});
         stage->addChild(TAVPetView::createView());
     }},
    {"pets-card",
     [](engine::Scene* stage) {
         const std::pair<int32_t, int16_t> pets[] = {{40210001, 8}, {20, 120}};
         // The first card stands at 400 and the second 390 lower, at 10.
         float y = 400;
         for (const auto& [kind, level] : pets) {
             auto* card = PanelPetInfoViewBig::createView();
             card->setPet(petOfKind(kind, level));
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
             card->setPet(petOfKind(kind, 100));
             card->setPosition(20, y);
             stage->addChild(card);
             y -= 110;
         }
         // The same two kinds again, now side by side at x 20 and 220, below the battle cards at
         // 680 and 570.
         float x = 20;
         for (const int32_t kind : {40210001, 20}) {
             auto* slot = PanelNewPetSlot::createView();
             slot->setSlotDate(petOfKind(kind, 1));
             slot->setPosition(x, 300);
             stage->addChild(slot);
             x += 200;
         }
         auto* info = PanelPetInfo::createView();
         info->setDate(petOfKind(14, 30));
         info->setPosition(40, 10);
         stage->addChild(info);
         // Runs through styles 0 to 5 in a row, at x 15, 91, 167 and so on to 395. Style 0 gets
         // icon 0, the others get 10001 to 10005, and the last one is also greyed.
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
