/*
 * Puts pictures into places that a row already has. Whatever is missing, be it a place, a sprite
 * or a picture, is skipped, so the rest of the row is still filled.
 */
#include "game/view/rank/LadderPictures.h"

#include <algorithm>

#include "game/data/battle/TAVLadder.h"
#include "game/data/player/ModelInfoText.h"
#include "game/view/pet/PetViewHelper.h"
#include "platform/engine/draw/Sprite.h"

using engine::Sprite;

namespace {

Sprite* createHead(int32_t pet) {
    constexpr const char* kUnknown = "game/gui/panelResources/pet/ladder_unknownpet.png";
    // A 0 gets the question mark, while a pet without a head picture gives null, and showPets then
    // leaves its place empty.
    if (pet == 0) return Sprite::create(kUnknown);
    engine::Texture* head = PetViewHelper::getPetHead(pet);
    return head ? Sprite::create(head) : nullptr;
}

}  // namespace

void LadderPictures::showPets(const PetPlaces& places, const std::vector<int32_t>& pets) {
    constexpr float kScale = 0.6f;
    // The shorter of the two lists sets the end: three pets fill places 0 to 2, and of seven pets
    // the last two aren't shown.
    for (size_t i = 0; i < std::min(places.size(), pets.size()); i++) {
        Sprite* head = places[i] ? createHead(pets[i]) : nullptr;
        if (!head) continue;
        head->setScale(kScale);
        head->setAnchor({0, 0});
        places[i]->addChild(head);
    }
}

void LadderPictures::showPortrait(Sprite* sprite, const TAVLadder& entry) {
    enum Kind { OfPlayer = 0, OfPet = 1 };
    if (!sprite) return;
    // An entry of another kind, or one without a picture, leaves the sprite as it was.
    if (entry.iconType == OfPlayer) {
        const std::string path = ModelInfoText::getPlayerIconPath(entry.job, entry.sex);
        if (!path.empty()) sprite->setPicture(path);
    } else if (entry.iconType == OfPet) {
        if (engine::Texture* head = PetViewHelper::getPetHead(entry.iconPetId)) sprite->setTexture(head);
    }
}
