/*
 * Covers the two letter windows: one shows the goods attached to a mail, the other lets the player
 * write. The first must show each item and sum once, however often the mail is set. The second
 * must bring back an unfinished text after a change of scene, but only for the same receiver and
 * the same character, and not after the player has closed the window himself.
 */
#include <gmock/gmock.h>

#include "game/data/item/TAVItem.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "game/data/tables/CGameData.h"
#include "game/view/mail/TAVReadAttachmentMailPopupView.h"
#include "game/view/mail/TAVWriteMailPopupView.h"
#include "platform/engine/text/Label.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/VillageViews.h"

using engine::TestDriver;

namespace {

class OpenLetter : public VillageViews {
protected:
    /// Where a text stands; null unless it is there exactly once.
    engine::Label* find(const std::string& text) const {
        // A second match fails the test without ending the search, so the last one is returned.
        engine::Label* found = nullptr;
        for (engine::Label* label : shown<engine::Label>(scene)) {
            if (label->getString() != text) continue;
            EXPECT_EQ(found, nullptr) << text << " is there twice";
            found = label;
        }
        return found;
    }
};

}  // namespace

TEST_F(OpenLetter, ListsTheGoodsThatLieInIt) {
    constexpr int32_t kJuice = 50030;
    const auto mail = engine::adopt(new TAVMail);
    mail->attachment = engine::adopt(new TAVMailAttachment);
    mail->attachment->itemID = kJuice;
    mail->attachment->itemCount = 3;
    mail->attachment->money1 = 50;
    mail->attachment->money3 = 128;
    TAVReadAttachmentMailPopupView* popup = TAVReadAttachmentMailPopupView::create();
    scene->addChild(popup);
    popup->setMail(mail);
    // The second call must replace what the first has built; otherwise find() would meet the same
    // texts twice.
    popup->setMail(mail);

    EXPECT_TRUE(find(CGameData::instance()->getItem(kJuice)->name + "X3"));
    engine::Label* diamonds = find("50");
    engine::Label* silver = find("128");
    ASSERT_TRUE(diamonds && silver);
    // money1 is shown as diamonds and money3 as silver, in rows 32 apart.
    EXPECT_EQ(diamonds->y() - silver->y(), 32);
}

TEST_F(OpenLetter, HasItsTextAgainWhenAFightHasTakenItAway) {
    constexpr const char* kText = "明天见。";
    TAVWriteMailPopupView* letter = nullptr;
    // Opens a new window to the receiver and returns the text it starts with. It also points
    // letter at that window, which write() and the calls of onClose() below rely on.
    const auto textTo = [&letter](const std::string& receiver) {
        const auto friendOfHis = engine::adopt(new TAVPlayerRelation);
        friendOfHis->m_name = receiver;
        letter = TAVWriteMailPopupView::create();
        letter->refreshReceiver(friendOfHis);
        engine::Director::instance()->runningScene()->addChild(letter);
        TestDriver::frame();
        return shown<engine::EditBox>(letter).front()->text();
    };
    const auto write = [&] {
        textTo("栗子");
        TestDriver::typeInto(shown<engine::EditBox>(letter).front(), kText);
    };
    // Takes the scene away without onClose(), which is what sets a fight apart from a player who
    // closes the window. Don't use letter afterwards until textTo() has set it again.
    const auto changeScene = [] {
        engine::Director::instance()->replaceScene(engine::adopt(new engine::Scene));
        TestDriver::frame();
    };
    write();
    changeScene();
    EXPECT_EQ(textTo("小满"), "");
    TestDriver::typeInto(shown<engine::EditBox>(letter).front(), "早！");
    letter->onClose();
    // Neither the text to the other receiver nor the closing of that window may touch this one.
    EXPECT_EQ(textTo("栗子"), kText);
    letter->onClose();
    EXPECT_EQ(textTo("栗子"), "") << "the player has closed it";

    write();
    // The character leaves while the window is still open, so the change of scene that follows
    // must not keep the text for the next one.
    OwnCharacter::leave();
    changeScene();
    EXPECT_EQ(textTo("栗子"), "") << "another character writes";
}
