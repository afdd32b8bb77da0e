/*
 * Lists the prayer view with one gift and with ten, and a bare animation played on the scene.
 */
#include "devtools/screen/PrayAniTest.h"

#include <vector>

#include "game/view/blessing/PrayAniView.h"
#include "game/view/widget/PlayedOnce.h"

namespace {

// The returned function holds its own copy of count, since it runs after showGifts has returned.
auto showGifts(size_t count) {
    return [count](PrayAniView* view) {
        const std::vector<int> itemAndCount = {1, 1};
        view->items.assign(count, itemAndCount);
    };
}

}  // namespace

PrayAniTest::PrayAniTest() {
    createTestMenu({
        opensOnScene<PrayAniView>("testPrayAni", showGifts(1)),
        opensOnScene<PrayAniView>("testPrayTenAni", showGifts(10)),
        {"testItemBrightAni",
         [this] {
             PlayedOnce::play("ani/sp_95.ani", this, {240, 300});
         }},
    });
}
