/*
 * Declares a layer that is the delegate of its own edit box.
 */
#pragma once

#include "platform/engine/control/EditBox.h"
#include "platform/engine/tree/Layer.h"

class QVRichTextLabelTTF;

/// Shows what is typed as rich text.
class RichTextEditBoxTestLayer : public engine::Layer, public engine::EditBoxDelegate {
public:
    void onEnter() override;
    void editBoxReturn(engine::EditBox* box) override;

private:
    void addEditBox();
    void addLabel();

    // Weak, as the layer already owns the label as its child.
    engine::Weak<QVRichTextLabelTTF> m_label;
};
