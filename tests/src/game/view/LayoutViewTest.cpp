/*
 * Checks how a view class gets its fields and button handlers from a layout file. PanelAsk is the
 * sample view: it names its layout and lists its bindings, createView loads the file and fills the
 * fields, and checkLayout reports each binding that the file can't serve. The fixture points the
 * global package root at a temporary folder, where a test has to write ask.paneli before it calls
 * either of them.
 */
#include "game/view/LayoutView.h"

#include <gmock/gmock.h>

#include "game/view/PanelInitHelper.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"
#include "tests/support/TemporaryFolder.h"

using engine::TestDriver;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class PanelAsk : public LayoutView<PanelAsk> {
public:
    static constexpr const char* LAYOUT = "ask";
    static const LayoutBindings<PanelAsk> s_bindings;

    // Notes whether the fields were already filled when the hook ran. A look at them after
    // createView couldn't tell, since they might have been set later.
    void onLoadCompleted() override { wasComplete = m_text && m_yes; }
    void onYesPressed() { ++pressed; }
    void onNoPressed(engine::Object* sender) { lastSender = sender; }

    // The fields don't own their elements, so each turns false once its element is gone.
    engine::Weak<engine::Label> m_text;
    engine::Weak<engine::Sprite> m_picture;
    engine::Weak<engine::Button> m_yes;
    engine::Weak<engine::Button> m_no;
    bool wasComplete = false;
    int pressed = 0;
    engine::Object* lastSender = nullptr;
};

// Faults are reported in the order of this list. The names are those in the layout's "member" and
// "on" attributes, and a handler may take the sender or nothing.
const LayoutBindings<PanelAsk> PanelAsk::s_bindings = {
    member("text", &PanelAsk::m_text),
    member("picture", &PanelAsk::m_picture),
    member("yes", &PanelAsk::m_yes),
    member("no", &PanelAsk::m_no),
    handler("yesPressed", &PanelAsk::onYesPressed),
    handler("noPressed", &PanelAsk::onNoPressed),
};

class LayoutViewTest : public testing::Test {
protected:
    LayoutViewTest() {
        TestDriver::start();
        engine::Files::setPackageRoot(folder.path());
    }
    // Runs before the folder member is destroyed, so the root never names a folder that has gone.
    ~LayoutViewTest() override { engine::Files::setPackageRoot("."); }

    // The layer's class has to equal LAYOUT, or createView returns null.
    void write(const std::string& elements) {
        folder.write("game/gui/ask.paneli", "<layout><Layer class=\"ask\">" + elements + "</Layer></layout>");
    }

    TemporaryFolder folder;
};

constexpr const char* kWhole = R"(
    <Label member="text" text="?"/>
    <Sprite member="picture"/>
    <Button member="yes" on="yesPressed" pos="100,400" size="90,40"/>
    <Button member="no" on="noPressed" pos="300,400" size="90,40"/>)";

}  // namespace

TEST_F(LayoutViewTest, KnowsItsElementsAndAnswersItsButtons) {
    write(kWhole);
    PanelAsk* view = PanelAsk::createView();
    ASSERT_TRUE(view);
    EXPECT_TRUE(view->wasComplete);
    EXPECT_TRUE(PanelAsk::checkLayout().empty());

    engine::Scene* scene = engine::Scene::create();
    scene->addChild(view);
    engine::Director::instance()->runFirstScene(scene);
    TestDriver::frame();
    // The buttons are 90 wide and 200 apart, so a tap on one can't hit the other; pressed staying
    // at 1 proves that.
    TestDriver::tap(view->m_yes);
    TestDriver::tap(view->m_no);
    EXPECT_EQ(view->pressed, 1);
    EXPECT_EQ(view->lastSender, view->m_no.get());

    view->m_text->removeFromParent();
    TestDriver::frame();
    EXPECT_FALSE(view->m_text) << "the field knows that its element is gone";
}

TEST_F(LayoutViewTest, DraftsWhatItDoesNotListYet) {
    write(std::string(kWhole) + R"(
        <Label member="hint" text="?"/>
        <Layer member="area"/>
        <Button member="more" on="morePressed"/>)");
    // Loading the view is what feeds the helper, and elements without a binding don't stop it. The
    // drafts come sorted by name (area, hint, more), not in the layout's order, and leave out what
    // PanelAsk binds already.
    PanelInitHelper* draft = PanelInitHelper::instance();
    PanelAsk::createView();
    draft->setPanelClassName("PanelAsk");
    testing::internal::CaptureStdout();
    draft->printPanelMemberVar();
    draft->printPanelSelector();
    EXPECT_EQ(testing::internal::GetCapturedStdout(), R"(    engine::Weak<engine::Layer> m_area;
    engine::Weak<engine::Label> m_hint;
    engine::Weak<engine::Button> m_more;

    member("area", &PanelAsk::m_area),
    member("hint", &PanelAsk::m_hint),
    member("more", &PanelAsk::m_more),

    void morePressed();

void PanelAsk::morePressed() {}

    handler("morePressed", &PanelAsk::morePressed),

)");
}

TEST_F(LayoutViewTest, TellsWhatItsLayoutLacks) {
    // The picture is there, but as a Label where the field wants a Sprite, so it counts as
    // lacking. The missing "no" button is reported twice, once for itself and once for its
    // handler.
    write(R"(<Label member="text"/><Label member="picture"/><Button member="yes" on="yesPressed"/>)");
    EXPECT_THAT(PanelAsk::checkLayout(),
                ElementsAre("ask.paneli has no fitting picture", "ask.paneli has no fitting no",
                            "ask.paneli has no fitting noPressed"));
    // A lacking element isn't fatal: the view is still made, with that field empty.
    PanelAsk* view = PanelAsk::createView();
    EXPECT_FALSE(view->m_picture);

    folder.write("game/gui/ask.paneli", "<layout><Layer class=\"other\"/></layout>");
    EXPECT_EQ(PanelAsk::createView(), nullptr);
    // An unclosed tag yields a single message in place of one for each binding.
    folder.write("game/gui/ask.paneli", "<layout>");
    EXPECT_THAT(PanelAsk::checkLayout(), ElementsAre("ask.paneli can't be read"));
}

TEST_F(LayoutViewTest, HasAllThatEachViewBinds) {
    write(kWhole);  // for the view of this file; those of the game have theirs in the packed world
    // The link brings the packed layouts under the temporary root, so one root serves both them
    // and ask.paneli.
    std::filesystem::create_directory_symlink(packedWorld() / "package", folder.path("world"));
    engine::Files::addSearchPath("world/");
    std::vector<std::string> faults;
    for (const LayoutCheck::Check& check : LayoutCheck::all())
        std::ranges::copy(check(), std::back_inserter(faults));
    EXPECT_THAT(faults, IsEmpty());
}
