#pragma once

#include <string>

#include "devtools/navigator/BaseTest.h"
#include "platform/engine/base/Weak.h"

class QVGameMapRenderer;
class QVMapRenderNode;

/// A map that the developer can drag and zoom, with settings for how it is drawn. Red marks show the world's
/// origin, and the part of the world that the camera sees.
class MapRenderTest : public BaseTest {
public:
    static const char* getName() { return "Scene.MapRender"; }
    static MapRenderTest* create() { return new MapRenderTest; }

    MapRenderTest();
    void visit() override;

    void updateMapNode();  ///< Loads the chosen map, even when it is loaded already.
    void onConfigPressed();

    // For the settings
    /// The map shows from the next frame on, also when the scene is opened again.
    static void chooseMap(const std::string& path);
    static QVGameMapRenderer* getRenderer();  ///< The renderer of the current map; null without one.

private:
    void drawMarks() const;

    engine::Weak<QVMapRenderNode> m_map;
    engine::Weak<engine::Label> m_cameraPosition;
};
