#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Label;
}
class TAVReqData;

/// A row of what other players ask of this one.
class PanelCellRequestList : public LayoutView<PanelCellRequestList> {
public:
    static constexpr const char* LAYOUT = "cellRequest";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellRequestList> s_bindings;

    void setData(TAVReqData* request);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_info;
};
