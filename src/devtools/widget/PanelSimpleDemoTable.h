#pragma once

#include "engine/gui/QVCellDataGroup.h"
#include "platform/engine/tree/ColorLayer.h"

/// A list whose rows come from a layout file.
class PanelSimpleDemoTable : public engine::ColorLayer {
public:
    static PanelSimpleDemoTable* create(float width, float height);  ///< Without a background.
    static PanelSimpleDemoTable* create(const engine::Color4& color, float width, float height);

    /// Not owned.
    void setListener(QVCellDataGroupListener* listener) { m_cellGroup.setListener(listener); }

    void onEnter() override;

private:
    QVCellDataGroup m_cellGroup;
};
