/*
 * Fills the chat with 99 messages and times opening its panel up to the first frame, against
 * laying out the text of the same messages once without a panel. Talk prepares the scene and the
 * messages, which live in the shared ChatMgr, and takes them out again, so each benchmark starts
 * from the same list.
 */
#include "game/view/chat/PanelChat.h"

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"
#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "game/world/chat/ChatText.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"
#include "tests/support/ChatLine.h"

using engine::TestDriver;

// Opening the chat with as many lines as it keeps, until its first frame shows. Beside it, these lines laid
// out once.

namespace {

class Talk {
public:
    Talk() {
        TestDriver::start();
        engine::Files::setPackageRoot(packedWorld() / "package");
        engine::Director::instance()->runFirstScene(scene);
        TestDriver::frame();
        // World stands here twice to come up twice as often: of the 99 lines it gets 34, Area 17
        // and the others 16 each.
        constexpr int8_t kChannels[] = {TAVChatMsg::World, TAVChatMsg::World, TAVChatMsg::Area,
                                        TAVChatMsg::Guild, TAVChatMsg::Team,  TAVChatMsg::System};
        for (int i = 0; i < 99; ++i) {
            const std::string text =
                engine::formatted("收强化石x%d，价格好商量，今晚8:30在镜湖边见/f%d/", i, i % 56 + 1);
            say({.channel = kChannels[static_cast<size_t>(i) % std::size(kChannels)], .text = text});
        }
    }
    ~Talk() {
        // The list belongs to a singleton and would outlive this object; the next Talk would add
        // its 99 lines to these.
        ChatMgr::instance()->clearMsgList();
        engine::Files::setPackageRoot(".");
    }

    const engine::Ref<engine::Scene> scene = engine::Scene::create();

private:
    const SilentLog m_silence;
};

void OpenChat(benchmark::State& state) {
    const Talk talk;
    for (auto _ : state) {
        PanelChat* chat = PanelChat::createView();
        talk.scene->addChild(chat);
        chat->doEnterAction();
        TestDriver::frame();
        state.PauseTiming();
        chat->removeFromParent();
        // Lets the removal take effect outside the timed part, so the next panel opens on a scene
        // without the old one.
        TestDriver::frame();
        state.ResumeTiming();
    }
}

void OpenChat_linesLaidOutOnce(benchmark::State& state) {
    const Talk talk;
    for (auto _ : state) {
        for (TAVChatMsg* message : ChatMgr::instance()->msgList) {
            auto* label = QVRichTextLabelTTF::create();
            label->setDimension({400, 80});
            label->initWithRichText(ChatText::rawTextToDisplayText(message, true, false), {255, 255, 255});
        }
        // The labels are in no tree, so draining the pool in each round keeps them from piling up;
        // its cost is part of the time.
        TestDriver::drainPool();
    }
}

}  // namespace

BENCHMARK(OpenChat)->Apply(compared);
BENCHMARK(OpenChat_linesLaidOutOnce)->Apply(compared);
