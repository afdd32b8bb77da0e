#include "platform/engine/text/TextPieces.h"

#include <gtest/gtest.h>

#include <string>
#include <vector>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"

using namespace engine;

TEST(TextPieces, FillWhatIsLeftOfEachLine) {
    TestDriver::start(480, 800, Window::Kind::NoGl);
    const struct {
        const char* text;
        float width;
        std::vector<std::string> expected;
    } cases[] = {
        {"钻石钻石", 20, {"钻", "石", "钻", "石"}},
        {"钻石钻石", 59, {"钻石", "钻石"}},
        {"钻石钻石", 80, {"钻石钻石"}},
        {"1111钻石", 50, {"1111", "钻石"}},
        {"钻石1111", 53, {"钻石1", "111"}},
        {"e\u0301e\u0301", 13, {"e\u0301", "e\u0301"}},
        {"钻\xFF石", 20, {"钻", "\uFFFD", "石"}},
        {"钻石", 19, {}},
        {"钻石", -10, {}},
        {"", 100, {}},
    };
    for (const auto& [text, width, expected] : cases) {
        TextPieces rest(text, kGameFont, 20);
        std::vector<std::string> pieces;
        while (const Label* piece = rest.take(width)) {
            pieces.push_back(piece->getString());
            const Size size = Label::create(piece->getString(), kGameFont, 20)->contentSize();
            EXPECT_NEAR(piece->contentSize().width, size.width, 0.1) << text;
        }
        EXPECT_EQ(pieces, expected) << text << " in " << width;
    }
}
