/*
 * Lists two views that open on the display layer without being filled.
 */
#include "devtools/screen/SNSTest.h"

#include "game/view/mail/TAVReadAttachmentMailPopupView.h"
#include "game/view/social/SNSView.h"

SNSTest::SNSTest() {
    createTestMenu({
        opens<SNSView>("testSNSView"),
        opens<TAVReadAttachmentMailPopupView>("testAttachmentView"),
    });
}
