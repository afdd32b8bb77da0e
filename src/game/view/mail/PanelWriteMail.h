#pragma once

#include "game/data/social/TAVPlayerRelation.h"
#include "game/view/LayoutView.h"
#include "platform/engine/control/EditBox.h"

/// A letter that the player writes.
class PanelWriteMail : public LayoutView<PanelWriteMail>, public engine::EditBoxDelegate {
public:
    static constexpr const char* LAYOUT = "writeMailView";
    static const LayoutBindings<PanelWriteMail> s_bindings;

    void setRelation(TAVPlayerRelation* receiver) { m_receiver = receiver; }
    /// Shows the receiver's name. If the last letter hasn't reached him, an empty letter gets its text.
    void refreshReceiver();
    void forgetText();  ///< The player has closed the letter without sending it.
    /// The letter goes to customer service, whatever the receiver is.
    void setIsGmMail(bool isGmMail) { m_isGmMail = isGmMail; }

    void onLoadCompleted() override;
    void onExit() override;  ///< Keeps the text if something has taken the letter away, such as a fight.
    void editBoxTextChanged(engine::EditBox* box, const std::string& text) override;

private:
    void onSelectFriendPressed() {}  // the receiver can't be changed
    void onSendPressed();

    engine::Weak<engine::Button> m_receiverButton;
    engine::Weak<engine::Label> m_remindCount;
    engine::Weak<engine::EditBox> m_text;
    engine::Ref<TAVPlayerRelation> m_receiver;
    bool m_isGmMail = false;
};
