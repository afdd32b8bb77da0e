#pragma once

#include <string>

#include "game/view/LayoutView.h"

namespace engine {
class Sprite;
}

/// What a player sees while the resources are brought up to date.
class PanelResUpdate : public LayoutView<PanelResUpdate> {
public:
    static constexpr const char* LAYOUT = "ResUpdateView";
    static const LayoutBindings<PanelResUpdate> s_bindings;

    void setName(const std::string& text);  ///< What is being done.
    void setVersion(int current, int newest);

    // The bar, with the size and the speed
    void setProgressLayerVisible(bool visible);
    void setProgress(int percent);
    /// The speed in KiB a second.
    void setSizeAndSpeed(float doneMB, float totalMB, int speed);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_nameLabel;
    engine::Weak<engine::Label> m_sizeLabel;
    engine::Weak<engine::Label> m_versionLabel;
    engine::Weak<engine::Sprite> m_progressBar;
    engine::Weak<engine::Layer> m_progressLayer;
};
