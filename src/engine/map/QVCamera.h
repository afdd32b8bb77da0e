#pragma once

/// Looks at the world. There y goes down from the top left; on the screen it goes up from the bottom left.
class QVCamera {
public:
    static QVCamera* instance();

    void setViewport(int x, int y, int width, int height);
    void worldToGL(float& x, float& y);  ///< A place in the world, to where it shows.
};
