/*
 * Sets up the mock world and then offers four chat panels as menu entries. The complete chat panel
 * also gets doEnterAction as the step that prepares it.
 */
#include "devtools/screen/ChatViewTest.h"

#include "devtools/mock/TAVMock.h"
#include "game/view/chat/PanelChat.h"
#include "game/view/chat/PanelChatDisplayChannel.h"
#include "game/view/chat/PanelChatEmotion.h"
#include "game/view/chat/PanelChatInput.h"

ChatViewTest::ChatViewTest() {
    TAVMock::setupWorld();
    createTestMenu({
        opens<PanelChatDisplayChannel>("chatChannelDisplay"),
        opens<PanelChatEmotion>("chatEmotionView"),
        opens<PanelChatInput>("chatInputView"),
        opens<PanelChat>("chatView", &PanelChat::doEnterAction),
    });
}
