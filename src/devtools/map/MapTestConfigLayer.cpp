/*
 * Leads from the first settings page to the three others. Each press makes a new page and passes
 * it to replaceWith(), which puts it into the scene in place of this one. The pages are
 * autoreleased, so it is the scene that keeps them.
 */
#include "devtools/map/MapTestConfigLayer.h"

#include "devtools/map/ChangeMapConfigLayer.h"
#include "devtools/map/ChangeRenderModeConfigLayer.h"
#include "devtools/map/VisibleConfigLayer.h"

void MapTestConfigLayer::fillConfigMenu() {
    fillMenu({
        {"Visible", [this](engine::Object*) { toVisibleMenuPressed(); }},
        {"Change Map", [this](engine::Object*) { toChangeMapPressed(); }},
        {"Change Render Mode", [this](engine::Object*) { toChangeRenderModePressed(); }},
    });
}

void MapTestConfigLayer::toVisibleMenuPressed() {
    replaceWith(engine::autoreleased(new VisibleConfigLayer));
}

void MapTestConfigLayer::toChangeMapPressed() {
    replaceWith(engine::autoreleased(new ChangeMapConfigLayer));
}

void MapTestConfigLayer::toChangeRenderModePressed() {
    replaceWith(engine::autoreleased(new ChangeRenderModeConfigLayer));
}
