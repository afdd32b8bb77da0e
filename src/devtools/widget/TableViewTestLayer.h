#pragma once

#include "engine/gui/QVCellDataGroup.h"
#include "platform/engine/layout/MemberAssigner.h"
#include "platform/engine/layout/SelectorResolver.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class ColorLayer;
}

/// Puts a list into the panel that its layout names.
class TableViewTestLayer : public engine::Layer,
                           public engine::MemberAssigner,
                           public engine::SelectorResolver {
public:
    static TableViewTestLayer* create() { return engine::autoreleased(new TableViewTestLayer); }

    bool assignMember(engine::Object* target, const char* name, engine::Node* node) override;
    engine::ControlHandler resolveControl(engine::Object* target, const char* name) override;

    void setupLayout();  ///< Called when the layout has been read.

private:
    void addCells();

    QVCellDataGroup m_cellGroup;
    engine::Weak<engine::ColorLayer> m_testPanel;
};
