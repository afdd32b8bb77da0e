/*
 * Checks that XML is told to a handler as a flat series of events, and that a broken source tells
 * none at all. The Recorder turns each call into one string, so a test can compare the whole order
 * at once.
 */
#include "platform/engine/base/XmlEvents.h"

#include <gmock/gmock.h>

using engine::XmlEvents;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class Recorder : public XmlEvents::Handler {
public:
    void startElement(const char* name, const char** attributes) override {
        std::string event = name;
        // Names and values take turns in one array that ends with a null, hence the steps of two.
        for (; *attributes; attributes += 2) event = event + " " + attributes[0] + "=" + attributes[1];
        events.push_back(event);
    }
    void endElement(const char* name) override { events.push_back(std::string("/") + name); }
    void text(const char* characters, size_t length) override {
        events.push_back("'" + std::string(characters, length) + "'");
    }

    std::vector<std::string> events;
};

}  // namespace

TEST(XmlEvents, TellsElementsAndTextsInTheirOrder) {
    const std::string xml =
        R"(<?xml version="1.0" encoding="utf-8"?><table><!-- none -->
               <string name="a&amp;b" id="1"> 钻石 &lt;1&gt; </string><empty/></table>)";
    Recorder recorder;
    // The declaration, the comment and the blanks between elements make no event, while blanks
    // within a text are kept.
    EXPECT_TRUE(XmlEvents::parseText(xml.data(), xml.size(), recorder));
    EXPECT_THAT(recorder.events, ElementsAre("table", "string name=a&b id=1", "' 钻石 <1> '", "/string",
                                             "empty", "/empty", "/table"));
}

TEST(XmlEvents, SaysNothingOfABrokenSource) {
    Recorder recorder;
    // The third source starts well and breaks off later, so events may only be told once the whole
    // source has proved sound.
    for (const std::string broken : {"", "text", "<table><string>half", "<a></b>"}) {
        EXPECT_FALSE(XmlEvents::parseText(broken.data(), broken.size(), recorder)) << broken;
    }
    EXPECT_FALSE(XmlEvents::parseFile("no such file", recorder));
    EXPECT_THAT(recorder.events, IsEmpty());
}
