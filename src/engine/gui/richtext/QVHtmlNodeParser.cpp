/*
 * Turns markup into a tree of pieces by way of an XML document. parseHtmlString() wraps and parses
 * the markup, then parseChildren() offers each XML node to the functions in m_functors, and the
 * first one that returns a piece wins. Links go back into parseChildren() for their content, which
 * is how pieces get nested. The pieces copy the strings they need, so the XML document can go when
 * parsing ends.
 */
#include "engine/gui/richtext/QVHtmlNodeParser.h"

#include <tinyxml2.h>

#include "engine/gui/richtext/QVHtmlImageNode.h"
#include "engine/gui/richtext/QVHtmlLineBreakNode.h"
#include "engine/gui/richtext/QVHtmlTextNode.h"
#include "platform/engine/base/Log.h"

using engine::Color3;
using tinyxml2::XMLNode;

namespace {

// The element check matters because the value of a text node is the text itself: the bare word
// "br" would otherwise pass for a line break.
bool isElement(const XMLNode& xmlNode, const char* name) {
    return xmlNode.ToElement() && std::string(xmlNode.Value()) == name;
}

/// The XML parser drops a text that has only spaces, unless the first space is written as a number. Line ends
/// between elements may be dropped: they only make the markup easier to read.
std::string withSpacesKept(const std::string& markup) {
    std::string result;
    for (size_t i = 0; i < markup.size(); ++i) {
        // Only a space right after a tag can start a text of nothing but spaces, and it counts
        // only if the next other character opens a tag. Of two spaces between tags, the first is
        // written as a number and the second is copied. In "> a" the space stays as it is, because
        // a letter follows.
        const bool isFirstOfText = markup[i] == ' ' && i > 0 && markup[i - 1] == '>';
        const size_t end = isFirstOfText ? markup.find_first_not_of(' ', i) : std::string::npos;
        const bool isAllOfText = end != std::string::npos && markup[end] == '<';
        result += isAllOfText ? "&#32;" : std::string(1, markup[i]);
    }
    return result;
}

template <class Node>
std::unique_ptr<QVHtmlNode> parsed(const XMLNode& xmlNode) {
    auto node = std::make_unique<Node>();
    node->parseXmlNode(xmlNode);
    return node;
}

}  // namespace

QVHtmlNodeParser* QVHtmlNodeParser::instance() {
    static QVHtmlNodeParser parser;
    return &parser;
}

QVHtmlNodeParser::QVHtmlNodeParser() {
    addParseHtmlNodeFunctor([this](const XMLNode& xmlNode, const Color3& color) {
        return isElement(xmlNode, "a") ? parseLink(xmlNode, color) : nullptr;
    });
    addParseHtmlNodeFunctor([](const XMLNode& xmlNode, const Color3&) {
        return isElement(xmlNode, "img") ? parsed<QVHtmlImageNode>(xmlNode) : nullptr;
    });
    addParseHtmlNodeFunctor([](const XMLNode& xmlNode, const Color3&) {
        return isElement(xmlNode, "br") ? parsed<QVHtmlLineBreakNode>(xmlNode) : nullptr;
    });
    // Accepts every node, so it has to stand last. Further up it would turn links, pictures and
    // line breaks into text.
    addParseHtmlNodeFunctor(
        [](const XMLNode& xmlNode, const Color3&) { return parsed<QVHtmlTextNode>(xmlNode); });
}

std::unique_ptr<QVHtmlNode> QVHtmlNodeParser::parseHtmlString(const std::string& markup,
                                                              const Color3& color) const {
    tinyxml2::XMLDocument document;
    // The added root gives all top-level pieces one parent. Its tags also let withSpacesKept()
    // work at both ends of the markup, so a markup of one single space survives.
    const tinyxml2::XMLError error =
        document.Parse(withSpacesKept("<ParseRoot>" + markup + "</ParseRoot>").c_str());
    if (error != tinyxml2::XML_SUCCESS) {
        engine::log("[Error]QVHtmlNodeParser::parseHtmlString, error code:%i", error);
        return nullptr;
    }
    auto root = std::make_unique<QVHtmlNode>();
    parseChildren(*document.FirstChild(), color, *root);
    return root;
}

void QVHtmlNodeParser::addParseHtmlNodeFunctor(ParseHtmlNodeFunctor functor) {
    m_functors.push_back(std::move(functor));
}

void QVHtmlNodeParser::parseChildren(const XMLNode& xmlNode, const Color3& color, QVHtmlNode& parent) const {
    for (const XMLNode* child = xmlNode.FirstChild(); child; child = child->NextSibling()) {
        // A node that no function accepts is left out, and its siblings are still read.
        if (auto node = parseNode(*child, color)) parent.addChild(std::move(node));
    }
}

std::unique_ptr<QVHtmlNode> QVHtmlNodeParser::parseNode(const XMLNode& xmlNode, const Color3& color) const {
    // Order counts: a function is only asked when all before it returned null.
    for (const ParseHtmlNodeFunctor& functor : m_functors) {
        if (auto node = functor(xmlNode, color)) return node;
    }
    return nullptr;
}

std::unique_ptr<QVHtmlNode> QVHtmlNodeParser::parseLink(const XMLNode& xmlNode, const Color3& color) const {
    auto link = parsed<QVHtmlNode>(xmlNode);
    parseChildren(xmlNode, color, *link);
    if (link->getLink().empty()) return link;
    // The link node itself draws nothing; its children do, and each looks at its own link to
    // decide whether to become a button. So the address is copied to them.
    for (const auto& child : link->children()) child->setLink(link->getLink());
    return link;
}
