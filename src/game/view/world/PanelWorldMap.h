#pragma once

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/world/MapAreaClickListener.h"
#include "game/world/MapArea.h"

/// The map of the world, with a button for each area. The button of the player's own area pulses. A press on
/// an area lists its maps. The player walks to the map that he chooses. A VIP gets there at once.
///
/// In the layout the buttons of the areas are children of the root, with the areas' numbers as their tags.
class PanelWorldMap : public LayoutView<PanelWorldMap>,
                      public MapAreaClickListener,
                      public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "worldMapView";
    static const LayoutBindings<PanelWorldMap> s_bindings;

    PanelWorldMap();
    void onLoadCompleted() override;

    /// Asks whether the player wants to go there, or tells him why he can't.
    void onMapAreaClick(MapArea* area) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm*) override {}

    /// The map that the last question was about.
    virtual MapArea* getMapArea() { return m_mapArea; }
    virtual void setMapArea(MapArea* area) { m_mapArea = area; }

    void onKeyReleased(int code) override;  ///< The back key leads back to the world.

private:
    void onClosePressed();
    void onMapPressed(engine::Object* sender);
    void onCityPressed();

    void teleport();
    void walk();

    engine::Weak<engine::Label> m_labelMap;
    engine::Ref<MapArea> m_mapArea;
};
