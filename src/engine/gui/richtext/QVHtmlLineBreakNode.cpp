/*
 * Ends the label's current line, so the next piece starts a new one.
 */
#include "engine/gui/richtext/QVHtmlLineBreakNode.h"

#include "engine/gui/richtext/QVRichTextLabelTTF.h"

void QVHtmlLineBreakNode::appendNode(QVRichTextLabelTTF* label) {
    label->moveToNextLineNode();
}
