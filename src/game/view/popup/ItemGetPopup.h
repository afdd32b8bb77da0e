#pragma once

#include <string>
#include <vector>

#include "platform/engine/tree/Layer.h"

/// Shows what the player has got.
class ItemGetPopup : public engine::Layer {
public:
    static ItemGetPopup* createView();
    void setInfo(const std::string& text);
    void addNormalView();
    void updateViewWithData(const std::vector<std::vector<int>>& items);  ///< Pairs of item and count.
};
