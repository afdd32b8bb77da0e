#include <gmock/gmock.h>

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/mail/TAVReadAttachmentMailPopupView.h"
#include "platform/engine/text/Label.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/VillageViews.h"

namespace {

class OpenLetter : public VillageViews {
protected:
    /// Where a text stands; null unless it is there exactly once.
    engine::Label* find(const std::string& text) const {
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
    popup->setMail(mail);

    EXPECT_TRUE(find(CGameData::instance()->getItem(kJuice)->name + "X3"));
    engine::Label* diamonds = find("50");
    engine::Label* silver = find("128");
    ASSERT_TRUE(diamonds && silver);
    EXPECT_EQ(diamonds->y() - silver->y(), 32);
}
