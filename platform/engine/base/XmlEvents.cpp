/*
 * Parses the whole source into a tinyxml2 tree, then walks the tree and turns each element and
 * text node into calls of the handler. The strings belong to that tree, which goes when parseText
 * returns, so a handler must copy what it wants to keep.
 */
#include "platform/engine/base/XmlEvents.h"

#include <tinyxml2.h>

#include <cstring>
#include <memory>
#include <vector>

#include "platform/engine/base/Files.h"

namespace engine {

namespace {

class EventSender : public tinyxml2::XMLVisitor {
public:
    explicit EventSender(XmlEvents::Handler& handler) : m_handler(handler) {}

    bool VisitEnter(const tinyxml2::XMLElement& element, const tinyxml2::XMLAttribute* first) override {
        std::vector<const char*> attributes;
        // An element with x="1" and y="2" gives x, 1, y, 2, null. Without attributes the array
        // holds just the null, so the handler can loop without a check.
        for (const auto* attribute = first; attribute; attribute = attribute->Next()) {
            attributes.push_back(attribute->Name());
            attributes.push_back(attribute->Value());
        }
        attributes.push_back(nullptr);
        m_handler.startElement(element.Name(), attributes.data());
        // True lets the walk go on into the children.
        return true;
    }

    bool VisitExit(const tinyxml2::XMLElement& element) override {
        m_handler.endElement(element.Name());
        return true;
    }

    // CDATA sections are XMLText as well, so they arrive here too.
    bool Visit(const tinyxml2::XMLText& text) override {
        m_handler.text(text.Value(), std::strlen(text.Value()));
        return true;
    }

private:
    XmlEvents::Handler& m_handler;
};

}  // namespace

bool XmlEvents::parseFile(const std::string& name, Handler& handler) {
    size_t size = 0;
    const std::unique_ptr<unsigned char[]> bytes(Files::read(name, "rb", size));
    return bytes && parseText(reinterpret_cast<const char*>(bytes.get()), size, handler);
}

bool XmlEvents::parseText(const char* bytes, size_t length, Handler& handler) {
    tinyxml2::XMLDocument document;
    if (document.Parse(bytes, length) != tinyxml2::XML_SUCCESS) return false;
    EventSender sender(handler);
    document.Accept(&sender);
    return true;
}

}  // namespace engine
