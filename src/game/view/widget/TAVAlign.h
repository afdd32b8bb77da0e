#pragma once

/// Which point of a node stands at its position.
enum class TAVAlign { BottomLeft, Bottom, BottomRight, Left, Centre, Right, TopLeft, Top, TopRight };
