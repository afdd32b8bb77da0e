/*
 * Plays one animation as soon as the screen is created, without a menu.
 */
#include "devtools/screen/PetEvolutionAniTest.h"

#include "game/TAVSetup.h"
#include "game/view/widget/PlayedOnce.h"
#include "platform/engine/tree/Layer.h"

namespace {

class PetEvolutionAniTestLayer : public engine::Layer {
public:
    PetEvolutionAniTestLayer() {
        // The resource reader is set up first, because the animation is loaded through a file
        // path.
        TAVSetup::setupResReader();
        PlayedOnce::play("ani/sp_76.ani", this, {240, 400});
    }
};

}  // namespace

PetEvolutionAniTest::PetEvolutionAniTest() {
    addChildToDisplay(engine::autoreleased(new PetEvolutionAniTestLayer));
}
