/*
 * Defines the bindings as an empty table, so no member is bound.
 */
#include "devtools/widget/PanelSimpleDemo.h"

const LayoutBindings<PanelSimpleDemo> PanelSimpleDemo::s_bindings = {};
