#pragma once

#include "devtools/map/MapConfigLayer.h"
#include "platform/engine/base/Weak.h"

namespace engine {
class Label;
}

/// How the ground of the map is drawn.
class ChangeRenderModeConfigLayer : public MapConfigLayer {
public:
    ChangeRenderModeConfigLayer();

    void onNormalModePressed();
    void onSingleBufferModePressed();

private:
    void showMode();

    engine::Weak<engine::Label> m_mode;
};
