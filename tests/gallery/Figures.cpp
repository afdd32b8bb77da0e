/*
 * Lays out character figures in a grid, with a row for each of four view types. Each row holds a
 * person in the default look, two figures chosen by icon ID, and a person of the other sex with a
 * weapon. addFigure() makes the ground and the view, and a callback dresses it.
 */
#include "game/data/player/QVIcon.h"
#include "game/view/widget/Pictures.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "tests/gallery/Gallery.h"

namespace {

constexpr int kFox = 10006, kOwl = 10007;

QVIcon look(int sex) {
    QVIcon icon;
    QVPlayerSprite::setIconToDefault(icon, sex);
    return icon;
}

void addFigure(engine::Scene* stage, const engine::Point& at, int type,
               const std::function<void(QVSpriteImageView*)>& dress) {
    auto* ground = engine::NineSliceSprite::create("game/gui/panelResources/frame/slip.png");
    ground->setPreferredSize({110, 110});
    ground->setPosition(at);
    stage->addChild(ground);
    constexpr bool kMirrored = true;
    dress(Pictures::addSpriteImageViewToParent(ground, type, !kMirrored));
}

const GalleryPages kPages = {
    {"figures",
     [](engine::Scene* stage) {
         // Rows start at 700 and go down by 130 to 310, which leaves a gap of 20 between grounds
         // 110 high.
         for (int type = 0; type < 4; ++type) {
             const float y = 700 - 130.f * static_cast<float>(type);
             addFigure(stage, {60, y}, type, [](QVSpriteImageView* view) { view->setWithIcon(look(0)); });
             addFigure(stage, {180, y}, type, [](QVSpriteImageView* view) { view->setWithIconID(kFox); });
             addFigure(stage, {300, y}, type, [](QVSpriteImageView* view) {
                 view->setWithIconID(kOwl);
                 view->setFlipX(true);
             });
             addFigure(stage, {420, y}, type, [](QVSpriteImageView* view) {
                 QVIcon woman = look(1);
                 woman.set(QVIcon::Weapon1, 180001);
                 view->setWithIcon(woman);
             });
         }
     }},
};

}  // namespace
