/*
 * Shows the mail and friends windows with sample letters and relations. The windows get their
 * content from the shared MailMgr and RelationMgr, which haveFriends and openWindow fill, whereas
 * the reading popups are handed one mail directly through open. letter is the base for the sample
 * mails, and gift adds an attachment to one. The friends pages then work the open window by
 * pressing its labels, so their presses must keep their order.
 */
#include "game/data/item/TAVItem.h"
#include "game/data/social/TAVMail.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "game/view/mail/TAVMailPopupView.h"
#include "game/view/mail/TAVReadAttachmentMailPopupView.h"
#include "game/view/mail/TAVReadMailPopupView.h"
#include "game/view/mail/TAVSelectReceiverPopupView.h"
#include "game/view/mail/TAVWriteMailPopupView.h"
#include "game/view/social/SNSView.h"
#include "game/view/social/TAVRelationPopupView.h"
#include "game/world/social/MailMgr.h"
#include "game/world/social/RelationMgr.h"
#include "platform/engine/control/EditBox.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/Press.h"

namespace {

using engine::Ref;

// Neighbouring literals are joined by the compiler into one string, so the breaks here add no line
// breaks to the letter.
constexpr const char* kLetter =
    "小麦，你好！红叶林的蘑菇今年长得特别快，外婆说再不采就要比屋顶还高了。明天一早带上篮子来村口，我和栗子在"
    "风车下"
    "面等你。记得给绵羊系上铃铛，上次它自己走到镜湖镇去了。";

Ref<TAVMail> letter(int32_t id, int32_t senderID, const char* sender, const std::string& text) {
    // A fixed time in milliseconds instead of the clock, so the mail carries the same time on each
    // run.
    constexpr int64_t kEveningOfChristmas = 1'798'222'380'000;
    const auto mail = engine::adopt(new TAVMail);
    mail->m_id = id;
    mail->m_senderId = senderID;
    mail->m_senderName = sender;
    mail->m_msg = text;
    mail->m_createTime = kEveningOfChristmas;
    return mail;
}

Ref<TAVMail> gift() {
    const Ref<TAVMail> mail = letter(4, 10, "枫叶小镇", "欢迎来到枫叶小镇！这点东西路上用得着。");
    // The attachment has to be created before the lines below, which write through it.
    mail->attachment = engine::adopt(new TAVMailAttachment);
    mail->attachment->itemID = 50030;
    mail->attachment->itemCount = 3;
    mail->attachment->money1 = 50;
    mail->attachment->money3 = 1280000;
    return mail;
}

std::vector<Ref<TAVMail>> someLetters() {
    const Ref<TAVMail> read = letter(1, 10003, "名字有八个字的人", kLetter);
    // Letter 1 is the one marked as read; the other three keep the status a new TAVMail starts
    // with.
    read->m_status = TAVMail::Read;
    // Listed by falling id, 4, 3, 2, 1, with the gift on top.
    return {gift(), letter(3, 10002, "栗子", kLetter), letter(2, 12, "客服", "好的。"), read};
}

// level is an int8_t here, so 127, used for one of the friends, is the highest it can hold.
Ref<TAVPlayerRelation> someFriend(const char* name, int8_t sex, int8_t level, bool isOnline) {
    const auto relation = engine::adopt(new TAVPlayerRelation);
    relation->m_name = name;
    relation->m_sex = sex;
    relation->m_level = level;
    relation->m_isOnline = isOnline;
    return relation;
}

void haveFriends() {
    RelationMgr::instance()->setRelationList({
        // The four cover both values of sex, once online and once offline each, and levels from 1
        // to 127.
        someFriend("栗子", 0, 8, true),
        someFriend("薄荷", 1, 70, true),
        someFriend("名字有八个字的人", 0, 127, false),
        someFriend("小满", 1, 1, false),
    });
}

SNSView* openWindow(engine::Scene* stage) {
    // Friends are in place before the window is created, while the mail arrives after it is on the
    // stage; that is why refreshMailList has to follow.
    haveFriends();
    SNSView* window = SNSView::create();
    stage->addChild(window);
    MailMgr::instance()->receiveMail(someLetters());
    window->refreshMailList();
    return window;
}

template <class Popup>
void open(engine::Scene* stage, TAVMail* mail) {
    // Works for a popup class with a static create and a setMail that accepts a TAVMail pointer.
    Popup* popup = Popup::create();
    // Callers pass the mail from a temporary Ref that lets go once open has returned, so later
    // drawing relies on what setMail kept.
    popup->setMail(mail);
    stage->addChild(popup);
}

const GalleryPages kPages = {
    {"mail-list", [](engine::Scene* stage) { openWindow(stage); }},
    {"mail-read",
     [](engine::Scene* stage) { open<TAVReadMailPopupView>(stage, letter(1, 10003, "栗子", kLetter)); }},
    {"mail-read-from-the-game",
     [](engine::Scene* stage) { open<TAVReadMailPopupView>(stage, letter(1, 12, "客服", "好的。")); }},
    {"mail-gift", [](engine::Scene* stage) { open<TAVReadAttachmentMailPopupView>(stage, gift()); }},
    {"mail-write",
     [](engine::Scene* stage) {
         TAVWriteMailPopupView* popup = TAVWriteMailPopupView::create();
         popup->refreshReceiver(someFriend("名字有八个字的人", 0, 8, true));
         stage->addChild(popup);
     }},
    {"mail-written",
     [](engine::Scene* stage) {
         TAVWriteMailPopupView* popup = TAVWriteMailPopupView::create();
         popup->refreshReceiver(someFriend("栗子", 0, 8, true));
         stage->addChild(popup);
         // Gives the popup a frame on the stage before its edit box is searched for.
         engine::TestDriver::frame();
         // front needs at least one shown edit box; if there are several, the text goes into the
         // first.
         engine::TestDriver::typeInto(shown<engine::EditBox>(popup).front(), kLetter);
     }},
    {"mail-window",
     [](engine::Scene* stage) {
         // Here the mail is received before the popup exists, the reverse of openWindow, but
         // refreshMailList is still called after both.
         MailMgr::instance()->receiveMail(someLetters());
         TAVMailPopupView* popup = TAVMailPopupView::create();
         popup->refreshMailList();
         stage->addChild(popup);
     }},
    {"mail-receivers",
     [](engine::Scene* stage) {
         haveFriends();
         stage->addChild(TAVSelectReceiverPopupView::create());
     }},
    {"friends",
     [](engine::Scene* stage) {
         openWindow(stage);
         pressWhatSays("好友");
     }},
    {"friends-menu",
     [](engine::Scene* stage) {
         openWindow(stage);
         // 栗子 is also the sender of letter 3, so the friends tab has to be opened before that name
         // is pressed.
         pressWhatSays("好友");
         pressWhatSays("栗子");
     }},
    {"friends-remove",
     [](engine::Scene* stage) {
         openWindow(stage);
         pressWhatSays("好友");
         pressWhatSays("栗子");
         // Relies on the press before it, which opens the menu for 栗子 that holds this entry.
         pressWhatSays("删除好友");
     }},
    {"friends-window",
     [](engine::Scene* stage) {
         haveFriends();
         stage->addChild(TAVRelationPopupView::create());
     }},
};

}  // namespace
