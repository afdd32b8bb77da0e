/*
 * Declares the piece that adds nothing visible and only moves the label to its next line.
 */
#pragma once

#include "engine/gui/richtext/QVHtmlNode.h"

/// `<br/>`
class QVHtmlLineBreakNode : public QVHtmlNode {
public:
    void appendNode(QVRichTextLabelTTF* label) override;

protected:
    std::string describe() const override { return "[QVHtmlLineBrak]"; }
};
