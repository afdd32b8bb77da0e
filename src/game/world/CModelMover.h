#pragma once

/// Walks a model over the map.
class CModelMover {
public:
    void initMove(int gx, int gy);  ///< Finds a way there and starts.
    void cancelMove();
    void resetModelQueue(bool toPlace);  ///< With whoever follows it.
};
