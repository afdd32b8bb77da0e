#pragma once

#include <string>

#include "game/view/LayoutView.h"

namespace engine {
class Button;
class Label;
class Sprite;
}  // namespace engine

/// A row of the list of regions.
class PanelCellServer : public LayoutView<PanelCellServer> {
public:
    static constexpr const char* LAYOUT = "cellServerList";
    static constexpr engine::Size ROW_SIZE{320, 80};
    static const LayoutBindings<PanelCellServer> s_bindings;

    void setName(const std::string& name);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_imageStatus;
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Button> m_btnCell;
};
