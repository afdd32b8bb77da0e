/*
 * Carries one chat message from the block to execute; the reference is null until a message is
 * read.
 */
#pragma once

#include "game/data/social/TAVChatMsg.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// Somebody says something.
class TAVControlChat : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    engine::Ref<TAVChatMsg> m_chatMsg;
};
