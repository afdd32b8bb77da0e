#pragma once

/// How large a popup's frame is, and with it the area for its content, in points.
enum class PopupType {
    FullView,  ///< The whole screen: 440 x 665, or 460 x 660 below tabs.
    Small,     ///< 390 x 220, or 390 x 174 below tabs.
    Middle,    ///< 390 x 400, or 390 x 354 below tabs.
    Large,     ///< 390 x 558, or 390 x 550 below tabs.
};
