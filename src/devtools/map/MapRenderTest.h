#pragma once

#include <string>

#include "devtools/navigator/BaseTest.h"
#include "platform/engine/base/Weak.h"

class QVGameMapRenderer;
class QVMapRenderNode;

/// A map to drag about and to zoom, with settings for how it is drawn. Red marks show where the world begins
/// and what the camera sees of it.
class MapRenderTest : public BaseTest {
public:
    static const char* getName() { return "Scene.MapRender"; }
    static MapRenderTest* create() { return new MapRenderTest; }

    MapRenderTest();
    void visit() override;

    void updateMapNode();  ///< Loads the chosen map, anew if it is there already.
    void onConfigPressed();

    // For the settings
    static void chooseMap(const std::string& path);  ///< From the next frame on, and in later visits.
    static QVGameMapRenderer* getRenderer();         ///< Of the map on show; null without one.

private:
    void drawMarks() const;

    engine::Weak<QVMapRenderNode> m_map;
    engine::Weak<engine::Label> m_cameraPosition;
};
