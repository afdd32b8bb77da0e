/*
 * Declares a settings page whose handlers share one helper.
 */
#pragma once

#include "devtools/map/MapConfigLayer.h"

class QVGameMapRenderer;

/// Shows and hides parts of the map.
class VisibleConfigLayer : public MapConfigLayer {
public:
    VisibleConfigLayer();

    void onToggleBackgroundVisible();
    void onTogglePlayerSceneVisible();
    void onToggleForegroundVisible();
    void onToggleBlockVisible();

private:
    // Takes a pointer to a member, so one function serves all flags.
    static void toggle(bool QVGameMapRenderer::*part);
};
