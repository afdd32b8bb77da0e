#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVMail;

/// The mail box.
class MailMgr {
public:
    static MailMgr* instance();

    void receiveMail(const std::vector<engine::Ref<TAVMail>>& mails);
    void attachmentGet();  ///< The server has handed the attachment over.
    void browseMail();
    void removeMail(int32_t mailID);
    TAVMail* getMail(int32_t mailID);

    void clear() { newMailCount = 0; }

    int newMailCount = 0;
};
