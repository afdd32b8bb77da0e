#pragma once

#include <string>

#include "platform/engine/base/Geometry.h"

namespace engine {
class Node;
class Sprite;
}  // namespace engine

/// The part of TAVViewHelper for pictures. All of these answer null when the picture is missing.
class Pictures {
public:
    static engine::Sprite* addImageToCenter(engine::Node* node, const std::string& imagePath,
                                            const engine::Point& position);
    /// With its lower left corner at the node's.
    static engine::Sprite* addItemIconToNode(engine::Node* node, int bagIcon);

    // New sprites in other colours, autoreleased. The first reads the GPU: not for every frame.
    static engine::Sprite* graylightWithSprite(engine::Sprite* sprite, bool light);  ///< Lighter, or grey.
    static engine::Sprite* createGraySprite(const std::string& imagePath);
};
