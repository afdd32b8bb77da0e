#pragma once

#include <cstdint>
#include <string>

#include "game/view/LayoutView.h"

/// A buff that is active in the world. Shows its bonus and the time left.
class PanelBufferIcon : public LayoutView<PanelBufferIcon> {
public:
    static constexpr const char* LAYOUT = "bufferIcon";
    static const LayoutBindings<PanelBufferIcon> s_bindings;

    /// The value in 1/10000, the time left in milliseconds.
    void setBufferInfo(const std::string& name, int icon, int powerValue, int64_t expireTime);
    void setTimeText(int64_t expireTime);  ///< Below 0 means for ever, and 0 means that the buff is over.

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_time;
    engine::Weak<engine::Label> m_value;
};
