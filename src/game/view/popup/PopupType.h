#pragma once

/// How large a popup's frame is, and with it the area for its content, in points.
enum class PopupType {
    FullView,  ///< The whole screen: 460 x 660 below tabs, 440 x 665 without.
    Small,     ///< 390 x 220
    Middle,    ///< 390 x 400
    Large,     ///< 390 x 500
};
