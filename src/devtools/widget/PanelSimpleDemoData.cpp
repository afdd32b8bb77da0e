/*
 * Makes a list row out of a view, and passes touches on to the row's group as a selection.
 */
#include "devtools/widget/PanelSimpleDemoData.h"

#include "devtools/widget/PanelSimpleDemo.h"
#include "engine/gui/QVCellDataGroup.h"

PanelSimpleDemoData::PanelSimpleDemoData(int index) : m_index(index) {}

// Defined here, where PanelSimpleDemo is a complete type; the header only declares it, and m_view
// has to release it.
PanelSimpleDemoData::~PanelSimpleDemoData() = default;

void PanelSimpleDemoData::fillTableViewCell(engine::TableCell* cell) {
    // Each fill replaces m_view, so enable() and disable() act on the latest view. If none could
    // be created, the cell stays empty.
    m_view = PanelSimpleDemo::createView();
    if (m_view) cell->addChild(m_view);
}

void PanelSimpleDemoData::onCellTouched(unsigned /*index*/) {
    // Selects by the index given at construction, which must therefore match the row's place in
    // the group.
    if (getGroup()) getGroup()->setSelectedIndex(m_index);
}

void PanelSimpleDemoData::enable() {
    if (m_view) m_view->enable();
}

void PanelSimpleDemoData::disable() {
    if (m_view) m_view->disable();
}

std::string PanelSimpleDemoData::toString() const {
    return engine::formatted("PanelSimpleDemoData: index=%d", m_index);
}
