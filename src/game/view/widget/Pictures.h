#pragma once

#include <string>

#include "platform/engine/base/Geometry.h"

namespace engine {
class Node;
class Sprite;
}  // namespace engine
class QVSpriteImageView;
class TAVBar;

/// Makes pictures, figures and gauges. Where a picture is missing the answer is null.
class Pictures {
public:
    static engine::Sprite* addImageToCenter(engine::Node* node, const std::string& imagePath,
                                            const engine::Point& position);
    /// With its lower left corner at the node's.
    static engine::Sprite* addItemIconToNode(engine::Node* node, int bagIcon);

    /// A player's face, as job and sex give it. Without its picture the sprite is hidden.
    static void showPlayerFace(engine::Sprite* sprite, int job, int sex);

    /// A figure at the foot of the node, or an icon in its middle; the caller says whose.
    static QVSpriteImageView* addSpriteImageViewToParent(engine::Node* parent, int kind, bool flipX);

    /// A full gauge, of this scale; with a parent it takes the size of that.
    static TAVBar* addBar(engine::Node* parent, int barType, float scale, const engine::Point& position);
    static void setBarValue(TAVBar* bar, int value, int maximum);

    // New sprites in other colours, autoreleased. The first reads the GPU: not for every frame.
    static engine::Sprite* graylightWithSprite(engine::Sprite* sprite, bool light);  ///< Lighter, or grey.
    static engine::Sprite* createGraySprite(const std::string& imagePath);
};
