/*
 * The one manager is built on the first call of instance(). Each other method here passes its own
 * name to notBuilt, and getMail then returns null, so check its result.
 */
#include "game/social/MailMgr.h"

#include "engine/util/NotBuilt.h"

MailMgr* MailMgr::instance() {
    static MailMgr manager;
    return &manager;
}

void MailMgr::receiveMail(const std::vector<engine::Ref<TAVMail>>& /*mails*/) {
    notBuilt("MailMgr::receiveMail");
}

void MailMgr::attachmentGet() {
    notBuilt("MailMgr::attachmentGet");
}

void MailMgr::browseMail() {
    notBuilt("MailMgr::browseMail");
}

void MailMgr::removeMail(int32_t /*mailID*/) {
    notBuilt("MailMgr::removeMail");
}

TAVMail* MailMgr::getMail(int32_t /*mailID*/) {
    notBuilt("MailMgr::getMail");
    return nullptr;
}
