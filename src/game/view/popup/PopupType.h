#pragma once

/// How large a popup's frame is.
enum class PopupType {
    FullView,  ///< The whole screen.
    Small,
    Middle,
    Large,
};
