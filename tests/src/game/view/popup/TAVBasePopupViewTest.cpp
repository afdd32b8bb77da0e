/*
 * Checks what popups have in common: opening, closing by button or back key, dimming, sizes and
 * the answers they hand to listeners. Popups are made through Popups or put on the scene directly,
 * and then keys, taps and frames drive them. The back key goes by the clock, so those tests set
 * the time themselves with pressAt. The time of the last press and the moment of coming back are
 * shared by the whole program, which is why the fixture resets them around each test.
 */
#include "game/view/popup/TAVBasePopupView.h"

#include <gmock/gmock.h>

#include "game/data/config/TAVConfig.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "game/view/mail/TAVReadMailPopupView.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/popup/WebView.h"
#include "game/view/world/PanelPlayerInfo.h"
#include "game/view/world/TAVPlayerInfoPopupView.h"
#include "platform/engine/base/Clock.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/FadeTransition.h"
#include "tests/support/Press.h"
#include "tests/support/ViewTest.h"

using engine::Clock;
using engine::Ref;
using engine::TestDriver;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

constexpr double kStart = 1'700'000'000.95;  // not a whole second: fractions count

class PopupTest : public ViewTest {
protected:
    // The manager outlives a test. Without this, a press from an earlier test could make the first
    // one here count as too early.
    PopupTest() { ClosePopMgr::instance()->lastTime = 0; }
    ~PopupTest() override {
        // Both would otherwise reach into the next test: a set clock stands still, and a time of
        // return keeps the back key from closing popups.
        TAVConfig::ENTER_BACKGROUND_TIME = 0;
        Clock::useSystemTime();
    }

    TAVBasePopupView* open() {
        TAVBasePopupView* popup = TAVBasePopupView::create();
        Popups::addChildWithActionBackground(scene, popup, Popups::kWithDim);
        return popup;
    }

    // Seconds count from kStart and may be negative for a clock that was set back. The clock is
    // set before the key, since the press is judged by the time it finds.
    static void pressAt(double seconds, int key = engine::kBackKey) {
        Clock::setMillis(static_cast<int64_t>((kStart + seconds) * 1000));
        TestDriver::key(key);
        TestDriver::frame();
    }
};

// Writes down each answer with the tag of its dialog, as in "ok 8". When closesTheDialog is set,
// it also removes the popup from within the call, so the popup must cope with being gone when the
// listener returns.
class Answers : public engine::Object, public PanelConfirmListener {
public:
    void confrimOkPressed(PanelConfirm* dialog) override { hear("ok", dialog); }
    void confrimCancelPressed(PanelConfirm* dialog) override { hear("cancel", dialog); }

    std::vector<std::string> heard;
    bool closesTheDialog = false;

private:
    void hear(const std::string& answer, PanelConfirm* dialog) {
        heard.push_back(answer + " " + std::to_string(dialog->tag()));
        if (closesTheDialog) TAVBasePopupView::around(dialog)->removeFromParent();
    }
};

class Choice : public engine::Object, public MenuPopupListener {
public:
    void onMenuSelected(MenuPopupView* menu, const std::string& text) override {
        heard = text;
        // What the menu is about is kept in a Ref before the menu is removed, so it can still be
        // compared afterwards.
        about = menu->getObject();
        menu->removeFromParent();
    }

    std::string heard;
    Ref<engine::Object> about;
};

// Looks at direct children only and keeps their order, so the result also tells which button comes
// first. Hidden buttons are left out.
std::vector<std::string> buttonsOf(engine::Node* node) {
    std::vector<std::string> titles;
    for (engine::Node* child : node->children()) {
        auto* button = dynamic_cast<engine::Button*>(child);
        if (button && button->isVisible()) titles.push_back(button->title());
    }
    return titles;
}

}  // namespace

TEST_F(PopupTest, OnePressOfTheBackKeyClosesOnePopup) {
    const Ref<TAVBasePopupView> below = open();
    const Ref<TAVBasePopupView> above = open();
    pressAt(0);
    EXPECT_FALSE(above->isOnStage());
    EXPECT_TRUE(below->isOnStage());
    // From .95 to 1.85 the whole seconds change, though only 0.9 have passed. A comparison of
    // whole seconds would let this press through.
    pressAt(0.9);
    EXPECT_TRUE(below->isOnStage()) << "an impatient second press";
    // The other key at 1.05 closes nothing but starts the pause anew, so the back key at 1.95 is
    // only 0.9 later and still too early.
    pressAt(1.05, 'x');
    pressAt(1.95);
    EXPECT_TRUE(below->isOnStage()) << "any key counts";
    pressAt(-3600);
    EXPECT_FALSE(below->isOnStage()) << "a clock that was set back holds nobody up";
}

TEST_F(PopupTest, TheKeyThatBroughtTheGameBackClosesNothing) {
    const Ref<TAVBasePopupView> popup = open();
    // The game came back at kStart, and a back key 0.9 seconds later is taken for the one that did
    // it.
    TAVConfig::ENTER_BACKGROUND_TIME = kStart;
    pressAt(0.9);
    pressAt(1.8);
    EXPECT_TRUE(popup->isOnStage()) << "it was taken, though it closed nothing";
    // This is 1.05 after the press at 0.9 and only 0.15 after the one at 1.8. So a press that
    // comes too early doesn't lengthen the pause.
    pressAt(1.95);
    EXPECT_FALSE(popup->isOnStage());
}

TEST_F(PopupTest, SpringsOpenAndKeepsTouchesFromWhatLiesBeneath) {
    engine::Button* beneath = engine::Button::create("", engine::kGameFont, 20);
    // The button covers the whole stage, so a touch the popup lets through is counted wherever it
    // lands.
    beneath->setPreferredSize({480, 800});
    beneath->setPosition(240, 400);
    int pressed = 0;
    beneath->addHandler(
        scene, [&pressed](auto...) { ++pressed; }, engine::ControlEvent::TouchUpInside);
    scene->addChild(beneath);

    const Ref<TAVBasePopupView> popup = open();
    EXPECT_EQ(popup->scale(), 0);
    TestDriver::frames(20);
    EXPECT_EQ(popup->scale(), 1);
    // The corner lies beside the popup's frame. The touch must be kept from the button beneath all
    // the same.
    TestDriver::tap(10, 10);
    EXPECT_EQ(pressed, 0);

    engine::Button* close = nullptr;
    for (engine::Node* child : popup->getFrame()->children()) {
        // The last button among the frame's children is taken as the one that closes.
        if (auto* button = dynamic_cast<engine::Button*>(child)) close = button;
    }
    TestDriver::tap(close);
    EXPECT_FALSE(popup->isOnStage());
    TestDriver::tap(10, 10);
    EXPECT_EQ(pressed, 1);
}

TEST_F(PopupTest, HearsATapAsSoonAsItIsThere) {
    constexpr engine::Point kOk{240, 316};
    const Ref<TAVConfirmPopupView> question = Popups::showConfirm2(scene, PopupType::Small, 0, "?", nullptr);
    question->setButStyle(!Popups::kTwoButtons, !Popups::kRed);
    // No frames are run between the showing and the tap, so the popup has hardly begun to grow.
    // Its button has to answer at its final place already.
    TestDriver::tap(kOk.x, kOk.y);
    EXPECT_FALSE(question->isOnStage());
}

TEST_F(PopupTest, DestroysNothingWhenAHastyFingerTapsTwice) {
    const TAVPlayerInfo member;
    TAVPlayerInfoPopupView* card = TAVPlayerInfoPopupView::create();
    card->initViewByData(&member);
    card->setViewType(PanelPlayerInfo::MemberForMaster);
    const std::pair<Ref<TAVBasePopupView>, std::string> cases[] = {{TAVReadMailPopupView::create(), "删除"},
                                                                   {card, "逐出公会"}};
    // The same finger that opened the popup may hit a button that destroys something. Ten frames
    // after the popup appears a press leaves it standing, and ten frames later the same press is
    // carried out.
    for (const auto& [popup, title] : cases) {
        const auto press = [&popup = popup, &title = title] {
            for (engine::Button* button : shown<engine::Button>(popup))
                if (button->title() == title) TestDriver::tap(button);
        };
        scene->addChild(popup);
        TestDriver::frames(10);
        press();
        EXPECT_TRUE(popup->isOnStage()) << title;
        TestDriver::frames(10);
        press();
        EXPECT_FALSE(popup->isOnStage()) << title;
    }
}

TEST_F(PopupTest, DarkensWhatLiesBeneathOnlyWhereItIsToldTo) {
    const auto dims = [](const engine::Node* popup) {
        // A dim is a ColorLayer directly under the popup, so counting those children tells how
        // often the stage is darkened.
        return std::ranges::count_if(popup->children(), [](const engine::Node* child) {
            return dynamic_cast<const engine::ColorLayer*>(child);
        });
    };
    // The first question darkens the stage. The second lies over it and adds no dim, or the stage
    // would get darker with each popup.
    EXPECT_EQ(dims(Popups::showConfirm(0, "?", nullptr)), 1);
    EXPECT_EQ(dims(Popups::showConfirm2(scene, PopupType::Middle, 0, "?", nullptr)), 0) << "over the first";
}

TEST_F(PopupTest, WithoutATitleItHasNoRibbon) {
    const auto shownChildren = [](TAVBasePopupView* popup) {
        return std::ranges::count_if(popup->getFrame()->children(), &engine::Node::isVisible);
    };
    TAVBasePopupView* popup = TAVBasePopupView::create();
    popup->setTitle("寄卖");
    const auto withRibbon = shownChildren(popup);
    popup->setTitle("");
    // Exactly one visible child fewer: the ribbon goes and everything else in the frame stays.
    EXPECT_EQ(shownChildren(popup), withRibbon - 1);
}

TEST_F(PopupTest, GivesEachSizeItsContentLayer) {
    using enum PopupType;
    using Popup = TAVBasePopupView;
    const auto heightOf = [](PopupType type, bool hasTab) {
        return Popup::createView(type, hasTab, !Popup::HAS_MONEY_BAR)
            ->getContentLayer()
            ->contentSize()
            .height;
    };
    EXPECT_LT(heightOf(Small, !Popup::HAS_TAB), heightOf(Middle, !Popup::HAS_TAB));
    EXPECT_LT(heightOf(Middle, !Popup::HAS_TAB), heightOf(Large, !Popup::HAS_TAB));
    // Tabs cost height in every size. FullView is compared only with itself, as its place among
    // the other three isn't laid down here.
    for (const PopupType type : {FullView, Small, Middle, Large}) {
        EXPECT_LT(heightOf(type, Popup::HAS_TAB), heightOf(type, !Popup::HAS_TAB)) << "tabs take their room";
    }
}

TEST_F(PopupTest, WithoutItsLayoutItGoesAgain) {
    // No layout can be found under this root. The call still hands back a dialog, so callers need
    // no check for null, and the dialog leaves the stage within a frame and writes a line to the
    // log.
    engine::Files::setPackageRoot("/nowhere");
    const auto log = TestDriver::captureLog();
    const Ref<TAVConfirmPopupView> dialog = Popups::showConfirm(3, "?", nullptr);
    TestDriver::frame();
    EXPECT_FALSE(dialog->isOnStage());
    EXPECT_TRUE(log.has("popup without its frame"));
}

TEST_F(PopupTest, AsksWithTheButtonsThatAreWanted) {
    const auto shown = [](bool twoButtons, bool red) {
        TAVConfirmPopupView* dialog =
            Popups::showConfirm(0, "?", Popups::kHasCloseButton, twoButtons, red, nullptr);
        dialog->setOkText(red ? "放生" : "好");
        dialog->setCancelText("不");
        return buttonsOf(dialog->getContent());
    };
    // Cancel stands before OK. With one button only OK remains, and the text set for cancel shows
    // nowhere.
    EXPECT_THAT(shown(Popups::kTwoButtons, !Popups::kRed), ElementsAre("不", "好"));
    EXPECT_THAT(shown(Popups::kTwoButtons, Popups::kRed), ElementsAre("不", "放生"));
    EXPECT_THAT(shown(!Popups::kTwoButtons, !Popups::kRed), ElementsAre("好"));
    EXPECT_THAT(shown(!Popups::kTwoButtons, Popups::kRed), ElementsAre("放生"));
}

TEST_F(PopupTest, TellsTheAnswerAndGoes) {
    const Ref<Answers> answers = engine::adopt(new Answers);
    // Button 0 is cancel and button 1 is OK, in the order of the visible children. The dialog has
    // to be gone right after the tap, whoever removed it.
    const auto pressButton = [&](int which, int tag) {
        const Ref<TAVConfirmPopupView> dialog = Popups::showConfirm(tag, "?", answers);
        TestDriver::frames(20);
        std::vector<engine::Button*> buttons;
        for (engine::Node* child : dialog->getContent()->children()) {
            auto* button = dynamic_cast<engine::Button*>(child);
            if (button && button->isVisible()) buttons.push_back(button);
        }
        TestDriver::tap(buttons.at(which));
        EXPECT_FALSE(dialog->isOnStage());
    };
    pressButton(0, 7);
    pressButton(1, 8);
    // Now the listener removes the dialog during its call. The answer must still be heard once
    // only, and closing a second time must do no harm.
    answers->closesTheDialog = true;
    pressButton(1, 9);
    EXPECT_THAT(answers->heard, ElementsAre("cancel 7", "ok 8", "ok 9"));
}

TEST_F(PopupTest, AQuestionThatMustBeAnsweredStaysUntilItIs) {
    const Ref<Answers> answers = engine::adopt(new Answers);
    const Ref<TAVBasePopupView> below = open();
    const Ref<TAVConfirmPopupView> question =
        Popups::showConfirm(0, "?", !Popups::kHasCloseButton, Popups::kTwoButtons, !Popups::kRed, answers);
    // The back key reaches this question first and stops there: it closes neither the question nor
    // the popup below.
    question->setMustBeAnswered();
    pressAt(0);
    EXPECT_TRUE(question->isOnStage());
    EXPECT_TRUE(below->isOnStage()) << "it takes the key";

    question->removeFromParent();
    const Ref<TAVConfirmPopupView> other =
        Popups::showConfirm(0, "?", !Popups::kHasCloseButton, Popups::kTwoButtons, !Popups::kRed, answers);
    // The time is 1.1 seconds after the first press, past the pause. This question lacks a close
    // button too, but without setMustBeAnswered the key may close it, and the listener hears
    // nothing, not even a cancel.
    pressAt(1.1);
    EXPECT_FALSE(other->isOnStage());
    EXPECT_THAT(answers->heard, IsEmpty());
}

TEST_F(PopupTest, AQuestionAskedWhileScenesFadeStaysWithTheNewOne) {
    engine::Scene* next = engine::Scene::create();
    // While the fade runs, the transition is the running scene, not the next one. A question put
    // there must move over, or it would vanish together with the transition.
    engine::Director::instance()->replaceScene(engine::FadeTransition::create(0.3f, next));
    TestDriver::frame();
    const Ref<TAVConfirmPopupView> question = Popups::showConfirm(0, "?", nullptr);
    TestDriver::frames(30);
    EXPECT_EQ(engine::Director::instance()->runningScene(), next);
    EXPECT_EQ(question->parent(), next);
    // The move must not cut off the spring either: the question ends at its full size.
    EXPECT_EQ(question->scale(), 1);
}

TEST_F(PopupTest, ForgetsAListenerThatIsGone) {
    Ref<Answers> answers = engine::adopt(new Answers);
    const Ref<TAVConfirmPopupView> dialog =
        Popups::showConfirm(0, "?", !Popups::kHasCloseButton, !Popups::kTwoButtons, !Popups::kRed, answers);
    // This drops the only Ref to the listener. The dialog must neither keep it alive nor call it,
    // so the tap simply closes the dialog.
    answers = nullptr;
    TestDriver::frames(20);
    TestDriver::tap(240, 316);
    EXPECT_FALSE(dialog->isOnStage());
}

TEST_F(PopupTest, AMenuTellsWhatIsChosenAndAboutWhat) {
    const Ref<Choice> choice = engine::adopt(new Choice);
    const Ref<engine::Object> player = engine::adopt(new engine::Object);
    MenuPopupView* menu = MenuPopupView::create();
    menu->initContent({"私聊", "加为好友"});
    // The listener is handed over as a plain pointer, so the Ref above has to keep it alive while
    // the menu can call it.
    menu->listener = choice.get();
    menu->setObject(player);
    scene->addChild(menu);
    pressWhatSays("加为好友");
    EXPECT_EQ(choice->heard, "加为好友");
    EXPECT_EQ(choice->about, player);
}

TEST_F(PopupTest, ThePlatformShowsThePageForAsLongAsItsPopupIsThere) {
    // The page is shown by the platform's own view, and without the Java side there would be no
    // calls to compare at the end.
    ASSERT_TRUE(engine::JavaSide::start());
    const Ref<WebView> page = WebView::createView();
    page->setURL("http://127.0.0.1/notice.html");
    scene->addChild(page);
    EXPECT_TRUE(TAVGameCfg::NOTINCE_IS_SHOWING);
    // The back key removes the popup, and with it go the flag and the platform's page. The calls
    // below must be one opening and one closing, in this order.
    pressAt(0);
    EXPECT_FALSE(TAVGameCfg::NOTINCE_IS_SHOWING);
    EXPECT_THAT(TestDriver::javaCalls(), ElementsAre("TAVHelper.openWebView(http://127.0.0.1/notice.html)",
                                                     "TAVHelper.closeWebView()"));
}
