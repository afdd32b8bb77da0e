/*
 * Turns a press on a face into its index in m_icons for the listener, and hides itself with
 * setVisible, so the same view can be shown again.
 */
#include "game/view/chat/PanelChatEmotion.h"

#include <algorithm>

#include "game/view/chat/ChatEmotionListener.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/input/Touch.h"

const LayoutBindings<PanelChatEmotion> PanelChatEmotion::s_bindings = {
    members("emotionIcon%d", 1, &PanelChatEmotion::m_icons),
    handler("onEmotionPressed", &PanelChatEmotion::onEmotionPressed),
};

PanelChatEmotion::PanelChatEmotion() {
    setTouchEnabled(true);
}

bool PanelChatEmotion::onTouchBegan(engine::Touch* touch) {
    // A hidden view must refuse touches, or it would go on taking them while nobody sees it.
    if (!isVisibleInTree()) return false;
    if (!isWithinReach(touch->location())) setVisible(false);
    return true;
}

void PanelChatEmotion::onEmotionPressed(engine::Object* sender) {
    if (!m_listener) return;
    const auto pressed =
        std::ranges::find_if(m_icons, [sender](const auto& icon) { return icon && icon.get() == sender; });
    // The fifth icon gives 4. A sender that isn't among the icons gives -1.
    m_listener->onFaceIndexPressed(pressed == m_icons.end() ? -1
                                                            : static_cast<int>(pressed - m_icons.begin()));
    setVisible(false);
}
