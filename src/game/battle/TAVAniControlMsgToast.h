/*
 * Declares a step that carries a text and passes it on when it begins.
 */
#pragma once

#include "game/battle/TAVAniControl.h"

/// Shows the player a short text; nothing for "".
class TAVAniControlMsgToast : public TAVAniControl {
public:
    static TAVAniControlMsgToast* create(const std::string& text);

    void init() override;

protected:
    const char* getName() const override { return "TAVAniControlMsgToast"; }
    void addFields(RecordText& text) const override;

private:
    explicit TAVAniControlMsgToast(const std::string& text) : m_msg(text) {}

    // A copy, so the caller's string may be gone when the step begins.
    const std::string m_msg;
};
