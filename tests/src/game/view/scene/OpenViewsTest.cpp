/*
 * Checks that openViews() finds views of a given type in the running scene, at the top or nested
 * in another layer, and gives an empty result when no scene runs. A type may be a view class or an
 * interface that several views share. Views in a scene covered by a pushed one are left out.
 */
#include "game/view/scene/OpenViews.h"

#include <gmock/gmock.h>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Layer.h"

using engine::autoreleased;
using engine::Director;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class MailListener {
public:
    virtual ~MailListener() = default;
};

class Letters : public engine::Layer, public MailListener {};
class Friends : public engine::Layer, public MailListener {};

}  // namespace

TEST(OpenViews, HearWhateverCoversThemUntilTheyClose) {
    engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    EXPECT_THAT(openViews<Letters>(), IsEmpty()) << "before the first scene";
    auto* scene = engine::Scene::create();
    auto* letters = autoreleased(new Letters);
    auto* friends = autoreleased(new Friends);
    auto* tab = engine::Layer::create();
    tab->addChild(friends);
    scene->addChild(letters);
    scene->addChild(tab);
    Director::instance()->runFirstScene(scene);
    engine::TestDriver::frame();

    EXPECT_THAT(openViews<Letters>(), ElementsAre(letters));
    EXPECT_THAT(openViews<MailListener>(), ElementsAre(letters, friends));
    // Each view leaves the tree while the loop is still going, so the result must not be the
    // tree's own list of children.
    for (auto* view : openViews<Letters>()) view->removeFromParent();  // the answer closes its window
    EXPECT_THAT(openViews<MailListener>(), ElementsAre(friends));

    Director::instance()->pushScene(engine::Scene::create());
    engine::TestDriver::frame();
    EXPECT_THAT(openViews<MailListener>(), IsEmpty()) << "the player has gone elsewhere";
    Director::instance()->reset();
}
