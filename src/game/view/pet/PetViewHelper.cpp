/*
 * Maps the numbers in a pet's data to picture paths, and puts those pictures on elements of a
 * layout. The show functions for signs choose a path and leave the rest to showSign, where an
 * empty path means hidden. The functions that fill a node clear it first, so they can be called
 * again for another pet. Nothing is stored here apart from the head textures, which go into the
 * shared texture cache.
 */
#include "game/view/pet/PetViewHelper.h"

#include "engine/resource/QVResourceReader.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/AttackType.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/widget/Pictures.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"

using engine::formatted;

namespace {

const std::string kFolder = "game/gui/panelResources/";

}  // namespace

std::string PetViewHelper::getPetHeadIconFile(int icon) {
    return formatted("common/pethead/pet_%d.png", icon);
}

std::string PetViewHelper::getPetHeadBgFile(int style) {
    // Other styles get the picture of an unknown pet, so this path is never empty. Unlike most
    // paths here, it doesn't begin with kFolder.
    const bool isKnown = style >= 1 && style <= 5;
    return isKnown ? formatted("panelResources/pet/bg_pethead%d_a.png", style)
                   : "panelResources/pet/icon_unknownpet_a.png";
}

std::string PetViewHelper::getBornIconPath(int birthPlace) {
    static constexpr const char* kPlaces[] = {"wild", "combine", "baby"};
    // The numbers start at 1 and the array at 0: place 2 reads kPlaces[1] and gives
    // "icon/word_combine.png" below kFolder. The test keeps the index inside the array.
    const bool isKnown = birthPlace >= 1 && birthPlace <= 3;
    return isKnown ? kFolder + "icon/word_" + kPlaces[birthPlace - 1] + ".png" : "";
}

std::string PetViewHelper::getTypeIconPath(int atkType) {
    // Each value other than MagicAttack gets the sword, even 0. A caller that wants no sign for 0
    // must test for it, as showAttackType does.
    return kFolder + (atkType == MagicAttack ? "icon/icon_attack_magic.png" : "icon/icon_attack_sword.png");
}

std::string PetViewHelper::getJobIconPath(int job) {
    static constexpr const char* kJobs[] = {"warrior", "kongfufighter", "sorcerer", "hunter"};
    // Must agree with the length of kJobs, as the job less 1 is the index.
    const bool isKnown = job >= 1 && job <= 4;
    return isKnown ? kFolder + "player/icon_" + kJobs[job - 1] + ".png" : "";
}

std::string PetViewHelper::getRaceIconPath(int race) {
    const bool isKnown = race >= 1 && race <= 10;
    return isKnown ? kFolder + formatted("icon/icon_race%d.png", race) : "";
}

std::string PetViewHelper::getBattlePetBattleInfoIconPath(bool isMain) {
    return "game/gui/" + getPetMainOffSignFile(isMain);
}

std::string PetViewHelper::getPetRLevelPath(int8_t rLevel) {
    // Levels outside 1 to 3 share the picture word_r0.png instead of an empty path. Hiding the
    // sign is therefore the task of showRLevel, which does so for negative levels.
    const bool isKnown = rLevel >= 1 && rLevel <= 3;
    return kFolder + formatted("pet/word_r%d.png", isKnown ? rLevel : 0);
}

std::string PetViewHelper::getPetMainOffSignFile(bool isMain) {
    return isMain ? "panelResources/pet/icon_main.png" : "panelResources/pet/icon_secondary.png";
}

void PetViewHelper::addPetMenuView(engine::Node* parent, const std::vector<engine::Ref<TAVPet>>& pets,
                                   int tag, PetMenuListener* listener) {
    if (!parent) return;
    PetMenuView* chooser = PetMenuView::create();
    // The tag and the listener are set before initContent shows the menu, so a choice can't arrive
    // without them.
    chooser->setTag(tag);
    chooser->setListener(listener);
    chooser->initContent(pets, parent);
}

engine::Texture* PetViewHelper::getPetHead(int icon) {
    const std::string file = getPetHeadIconFile(icon);
    engine::TextureCache* cache = engine::TextureCache::instance();
    // The path is the key in the cache, so each head is read from the resources only while it
    // isn't cached. A failed read stores nothing, and the next call tries again.
    if (engine::Texture* known = cache->get(file)) return known;
    const engine::Image* image = QVResourceReader::instance()->readImage(file);
    return image ? cache->add(image, file) : nullptr;
}

void PetViewHelper::showSign(engine::Sprite* sprite, const std::string& path) {
    if (!sprite) return;
    sprite->setVisible(!path.empty());
    // A hidden sprite keeps its old picture until the next path arrives.
    if (!path.empty()) sprite->setPicture(path);
}

void PetViewHelper::showBattleMark(engine::Sprite* sprite, const TAVPet* pet) {
    const CPlayer* player = CWorld::instance()->getMyPlayer();
    // True only if both the pet and the player exist, which is why the next statement can use them
    // without another test.
    const bool fights = pet && player && player->isBattlePet(pet->m_id);
    showSign(sprite,
             fights ? getBattlePetBattleInfoIconPath(player->isMainBattlePet(pet->m_id)) : std::string());
}

void PetViewHelper::showRLevel(engine::Sprite* sprite, const TAVPet* pet) {
    showSign(sprite, pet && pet->m_rLevel >= 0 ? getPetRLevelPath(pet->m_rLevel) : "");
}

void PetViewHelper::showAttackType(engine::Sprite* sprite, const TAVPet* pet) {
    const int32_t type = pet ? pet->getAtkType() : 0;
    showSign(sprite, type > 0 ? getTypeIconPath(type) : "");
}

void PetViewHelper::showStarRow(engine::Node* place, int stars, const engine::Point& middle, float step) {
    if (!place) return;
    place->removeAllChildren();
    // Three stars with a step of 20 around x = 50 start at 50 - 20 * 2 / 2 = 30, and stand at 30,
    // 50 and 70. With no stars the loop doesn't run, and the node stays empty.
    const float start = middle.x - step * static_cast<float>(stars - 1) / 2;
    for (int i = 0; i < stars; i++) {
        const float x = start + step * static_cast<float>(i);
        engine::log("x=%f", x);
        Pictures::addImageToCenter(place, kFolder + "icon/icon_level.png", {x, middle.y});
    }
}

void PetViewHelper::showHead(engine::Node* place, int icon, float scale) {
    if (!place) return;
    place->removeAllChildren();
    engine::Texture* head = getPetHead(icon);
    if (!head) return;
    engine::Sprite* sprite = engine::Sprite::create(head);
    // With its anchor at the corner, the head also grows from there when it is scaled.
    sprite->setAnchor({0, 0});
    sprite->setScale(scale);
    place->addChild(sprite);
}

QVSpriteImageView* PetViewHelper::addFigure(engine::Node* place) {
    constexpr bool kMirrored = true;
    return Pictures::addSpriteImageViewToParent(place, QVSpriteImageView::FIGURE, !kMirrored);
}

void PetViewHelper::showFigure(QVSpriteImageView* figure, const TAVPet* pet) {
    if (!figure) return engine::log("Fail to setup the spriteImageView");
    figure->setVisible(pet);
    if (pet) figure->setWithIconID(pet->m_spriteID);
}

void PetViewHelper::putBehind(engine::Label* label, const engine::Label* text, float gap) {
    // Takes the x of the text as its left edge: x = 10, a width of 60 and a gap of 5 put the label
    // at 75. The position doesn't follow the text, so call this again after the text changes.
    if (label && text) label->setX(text->x() + text->contentSize().width + gap);
}
