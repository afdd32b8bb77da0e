/*
 * Writes markup for texts, pictures and links and sends it to the label. The small functions at
 * the top build strings from the inside out: attributes first, then the element, then a link
 * around it if wanted. Values are escaped at the innermost step, exactly once, and the finished
 * markup goes through append(). What is written here has to match the element and attribute names
 * that QVHtmlNodeParser and its nodes read.
 */
#include "engine/gui/richtext/QVRichTextFormatHelper.h"

#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"

namespace {

// Starts with a space, so that attributes can be joined to an element name and to each other.
std::string attribute(const char* name, const std::string& value) {
    return std::string(" ") + name + "=\"" + QVStringUtil::escapeXml(value) + "\"";
}

// Escapes the text but not the attributes, which have to come from attribute() and are escaped
// already.
std::string font(const std::string& text, const std::string& attributes = {}) {
    return "<font" + attributes + ">" + QVStringUtil::escapeXml(text) + "</font>";
}

std::string fontAttributes(const std::string& face, float size, const std::string& color) {
    // "%g" drops needless zeros: 20 is written as "20" and 12.5 as "12.5".
    return attribute("face", face) + attribute("size", engine::formatted("%g", size)) +
           attribute("color", color);
}

// With no width and height in the markup, the image node reads 0 for both and shows the picture in
// its own size.
std::string image(const std::string& src) {
    return "<img" + attribute("src", src) + " />";
}

std::string image(const std::string& src, int width, int height) {
    return "<img" + attribute("src", src) + attribute("width", std::to_string(width)) +
           attribute("height", std::to_string(height)) + " />";
}

// Takes finished markup and doesn't escape it: escaping here would turn the inner element into
// visible text. Plain text must be escaped by the caller, as addTextLink() does.
std::string linked(const std::string& markup, const std::string& link) {
    return "<a" + attribute("href", link) + ">" + markup + "</a>";
}

}  // namespace

void QVRichTextFormatHelper::addText(const std::string& text) {
    append(font(text));
}

void QVRichTextFormatHelper::addText(const std::string& text, const std::string& face, float size,
                                     const std::string& color) {
    append(font(text, fontAttributes(face, size, color)));
}

void QVRichTextFormatHelper::addTextLink(const std::string& text, const std::string& link) {
    // The text stands in the link without a font element, so it is shown in the label's own font
    // and size.
    append(linked(QVStringUtil::escapeXml(text), link));
}

void QVRichTextFormatHelper::addTextLink(const std::string& text, const std::string& link,
                                         const std::string& face, float size, const std::string& color) {
    append(linked(font(text, fontAttributes(face, size, color)), link));
}

void QVRichTextFormatHelper::addImage(const std::string& src) {
    append(image(src));
}

void QVRichTextFormatHelper::addImage(const std::string& src, int width, int height) {
    append(image(src, width, height));
}

void QVRichTextFormatHelper::addImageLink(const std::string& src, const std::string& link) {
    append(linked(image(src), link));
}

void QVRichTextFormatHelper::addImageLink(const std::string& src, const std::string& link, int width,
                                          int height) {
    append(linked(image(src, width, height), link));
}

void QVRichTextFormatHelper::addLineBreak() {
    append("<br/>");
}

// Each call passes on a complete piece, with its elements closed, so no element can span two
// calls.
void QVRichTextFormatHelper::append(const std::string& markup) {
    m_label->appendRichText(markup, m_label->getDefaultColor());
}
