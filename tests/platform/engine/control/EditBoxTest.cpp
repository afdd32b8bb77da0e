/*
 * Drives a text box through a running scene with simulated taps, typed text and keys, and checks
 * what its delegate hears, what text it holds and what it draws. The fixture is itself the
 * delegate: the callbacks append words to one list, so a single comparison covers which calls came
 * and in what order. Input is queued and takes effect when a frame runs, so a frame has to pass
 * between an input and its check. Drawing is judged from screenshots, by the columns in which
 * white pixels appear.
 */
#include "platform/engine/control/EditBox.h"

#include <gmock/gmock.h>

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

// Also an Object, so that it can stand as the box's delegate for as long as a test runs.
class EditBoxTest : public FrameTest, public Object, public EditBoxDelegate {
protected:
    void SetUp() override {
        FrameTest::SetUp();
        m_scene = Scene::create();
        Director::instance()->runFirstScene(m_scene);
        m_box = addBox({200, 40}, 400);
        m_box->setDelegate(this);
        TestDriver::frame();
    }

    void TearDown() override { Director::instance()->reset(); }

    EditBox* addBox(const Size& size, float y) {
        EditBox* box = EditBox::create(size, nullptr);
        box->setPosition(240, y);
        m_scene->addChild(box);
        return box;
    }

    static void type(const std::string& text) {
        // The queue is emptied by a frame, so the text has reached the box by the time this
        // returns.
        Dispatcher::instance()->queueText(text);
        TestDriver::frame();
    }

    void editBoxEditingDidBegin(EditBox*) override { m_calls.push_back("begin"); }
    void editBoxTextChanged(EditBox* box, const std::string& text) override {
        m_calls.push_back("changed " + text);
        // Runs after the call is recorded, so a test can change the box from inside the callback
        // and still see the text that was reported.
        if (m_onChanged) m_onChanged(box);
    }
    void editBoxEditingDidEnd(EditBox*) override { m_calls.push_back("end"); }
    void editBoxReturn(EditBox*) override { m_calls.push_back("return"); }

    /// The columns of the frame in which something white shows, from first to last.
    static std::pair<int, int> inkedColumns() {
        const Ref<Image> frame = TestDriver::screenshot();
        // Starts as an empty range, width to -1, which is also the result when nothing is bright
        // enough.
        std::pair<int, int> columns{frame->width(), -1};
        for (int i = 0; i < frame->width() * frame->height(); ++i) {
            // Four bytes make a pixel and the first one decides; white text on black needs no
            // more.
            if (frame->pixels()[4 * i] < 128) continue;
            columns.first = std::min(columns.first, i % frame->width());
            columns.second = std::max(columns.second, i % frame->width());
        }
        return columns;
    }

    Ref<Scene> m_scene;
    // Holds the box while it is out of the tree, which lets a test remove it and add it again.
    Ref<EditBox> m_box;
    std::vector<std::string> m_calls;
    std::function<void(EditBox*)> m_onChanged;
};

}  // namespace

TEST_F(EditBoxTest, TellsItsDelegateBeforeTheButtonThatEndsTheTyping) {
    const Ref<Control> button = adopt(new Control);
    button->setContentSize({50, 50});
    button->setPosition(240, 200);
    button->addHandler(
        m_scene, [this](Object*, ControlEvent) { m_calls.push_back("button"); }, ControlEvent::TouchUpInside);
    m_scene->addChild(button);

    // Setting text from code makes no call, so the list below starts with "begin".
    m_box->setText("3");
    TestDriver::tap(m_box);
    type("5");
    TestDriver::tap(m_box);  // goes on typing
    TestDriver::tap(button);
    EXPECT_THAT(m_calls, ElementsAre("begin", "changed 35", "end", "return", "button"));
    // The typing has ended, so this text must go nowhere.
    type("7");
    EXPECT_EQ(m_box->text(), "35");
}

TEST_F(EditBoxTest, EndsOnceHoweverItEnds) {
    // Counts key releases that get past the box. The back key that ends the typing is used up by
    // it, so the count stays 0.
    int keysHeard = 0;
    KeyListener* keys = KeyListener::create();
    keys->onReleased = [&keysHeard](int) { ++keysHeard; };
    Dispatcher::instance()->add(keys, m_scene);

    // Replacing the scene comes last because m_scene no longer runs after it, and the next round
    // would tap a box that isn't on the stage.
    const std::function<void()> ways[] = {
        [] { Dispatcher::instance()->queueEnter(); },
        [] { TestDriver::key(kBackKey); },
        [] { TestDriver::tap(10, 10); },
        [this] { m_box->removeFromParent(); },
        [] { Director::instance()->replaceScene(Scene::create()); },
    };
    for (const auto& end : ways) {
        // The way before may have taken the box out of the tree.
        if (!m_box->parent()) m_scene->addChild(m_box);
        TestDriver::tap(m_box);
        // Drops the "begin" of the tap, so that what is left belongs to the ending alone.
        m_calls.clear();
        end();
        TestDriver::frames(2);
        EXPECT_THAT(m_calls, ElementsAre("end", "return")) << "way " << &end - ways;
    }
    EXPECT_EQ(keysHeard, 0);
}

TEST_F(EditBoxTest, TakesTextFromCodeSilentlyAlsoInsideACall) {
    // The box is changed in the middle of its own call. If that counted as typing, "changed 10"
    // would follow and the callback would call itself again.
    m_onChanged = [](EditBox* box) { box->setText("10"); };
    m_box->setText("abc");
    EXPECT_THAT(m_calls, IsEmpty());
    TestDriver::typeInto(m_box, "d");
    EXPECT_THAT(m_calls, ElementsAre("begin", "changed abcd", "end", "return"));
    EXPECT_EQ(m_box->text(), "10");
}

TEST_F(EditBoxTest, CountsCharactersNotBytes) {
    // The first text has 4 characters in 11 bytes of UTF-8 and fits whole. Of the next three just
    // "é" still fits, as the fifth, and "x" then changes nothing and makes no call.
    m_box->setMaxLength(5);
    TestDriver::tap(m_box);
    type("中文a😀");
    type("é超出");
    EXPECT_EQ(m_box->text(), "中文a😀é");
    type("x");
    EXPECT_THAT(m_calls, ElementsAre("begin", "changed 中文a😀", "changed 中文a😀é"));
    // Six backspaces for five characters: each takes a whole one however many bytes it has, and
    // the last finds the box empty.
    for (const char* rest : {"中文a😀", "中文a", "中文", "中", "", ""}) {
        Dispatcher::instance()->queueBackspace();
        TestDriver::frame();
        EXPECT_EQ(m_box->text(), rest);
    }
}

TEST_F(EditBoxTest, ShowsTheEndWhileTypingAndTheBeginningAfterwards) {
    // Far wider than the box, with blanks at the end that can be seen only as a gap before the
    // cursor.
    m_box->setText(std::string(60, 'l') + "    ");
    TestDriver::frame();
    const auto [first, last] = inkedColumns();
    // The box is 200 wide around x = 240, so it spans 140 to 340, and the text keeps 8 clear on
    // both sides.
    EXPECT_GE(first, 140 + 8);
    EXPECT_GT(last, 325);
    EXPECT_LT(last, 340 - 8) << "the text stays in the box";

    TestDriver::tap(m_box);
    // While typing, the cursor is the rightmost white thing, behind the four blanks.
    const int cursor = inkedColumns().second;
    EXPECT_NEAR(cursor, 326, 2);
    EXPECT_EQ(TestDriver::colorAt(310, 400), kBlack) << "the blanks before the cursor";
    // Half a second later the cursor is dark, and the last ink is that of the letters to the left
    // of the blanks.
    TestDriver::frame(0.5f);
    EXPECT_LT(inkedColumns().second, 305) << "the cursor blinks";

    Dispatcher::instance()->queueEnter();
    TestDriver::frame();
    EXPECT_EQ(inkedColumns(), std::pair(first, last));
}

TEST_F(EditBoxTest, HidesPasswords) {
    m_box->setPassword(true);
    // Three characters of different widths, one of them three bytes long, must look just like
    // three wide ones: one equal mark per character.
    m_box->setText("中il");
    TestDriver::frame();
    const auto dots = inkedColumns();
    m_box->setText("WWW");
    TestDriver::frame();
    EXPECT_EQ(inkedColumns(), dots);
    EXPECT_EQ(m_box->text(), "WWW");
}
