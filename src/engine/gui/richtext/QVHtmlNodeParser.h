#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "platform/engine/base/Color.h"

namespace tinyxml2 {
class XMLNode;
}
class QVHtmlNode;

/// Reads the markup of rich text:
///
///     Bare text, <font color="#FF8800" face="Arial" size="20">text of its own</font>, <br/>
///     <img src="game/..." width="100" height="100" /> and <a href="...">links round all of these</a>
class QVHtmlNodeParser {
public:
    static QVHtmlNodeParser* instance();

    /// The root above all pieces; null, and a line in the log, for malformed markup.
    std::unique_ptr<QVHtmlNode> parseHtmlString(const std::string& markup, const engine::Color3& color) const;

    /// Makes the piece for an XML node. When it returns null, the next function is tried.
    using ParseHtmlNodeFunctor =
        std::function<std::unique_ptr<QVHtmlNode>(const tinyxml2::XMLNode&, const engine::Color3&)>;
    void addParseHtmlNodeFunctor(ParseHtmlNodeFunctor functor);

private:
    QVHtmlNodeParser();

    void parseChildren(const tinyxml2::XMLNode& xmlNode, const engine::Color3& color,
                       QVHtmlNode& parent) const;
    std::unique_ptr<QVHtmlNode> parseNode(const tinyxml2::XMLNode& xmlNode,
                                          const engine::Color3& color) const;
    std::unique_ptr<QVHtmlNode> parseLink(const tinyxml2::XMLNode& xmlNode,
                                          const engine::Color3& color) const;

    std::vector<ParseHtmlNodeFunctor> m_functors;
};
