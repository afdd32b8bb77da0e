#pragma once

#include <string>

#include "platform/engine/base/Geometry.h"

namespace engine {
class Node;
class Sprite;
}  // namespace engine
class QVSpriteImageView;
class TAVBar;

/// Makes pictures, figures and gauges. The result is null when a picture is missing.
class Pictures {
public:
    static engine::Sprite* addImageToCenter(engine::Node* node, const std::string& imagePath,
                                            const engine::Point& position);
    /// The icon stands in the node's lower left corner.
    static engine::Sprite* addItemIconToNode(engine::Node* node, int bagIcon);

    /// Shows the face for this job and sex. The sprite is hidden when the picture is missing.
    static void showPlayerFace(engine::Sprite* sprite, int job, int sex);

    /// Adds a figure at the bottom of the node, or an icon in its middle. `kind` is a
    /// QVSpriteImageView::Type. The caller then chooses the picture.
    static QVSpriteImageView* addSpriteImageViewToParent(engine::Node* parent, int kind, bool flipX);

    /// Makes a full gauge. With a parent, it has the parent's size, and `scale` has no effect.
    static TAVBar* addBar(engine::Node* parent, int barType, float scale, const engine::Point& position);
    static void setBarValue(TAVBar* bar, int value, int maximum);

    // Create sprites in other colours, autoreleased. `graylightWithSprite` is slow, as it reads from the GPU:
    // don't call it in every frame.
    static engine::Sprite* graylightWithSprite(engine::Sprite* sprite, bool light);  ///< Lighter, or grey.
    static engine::Sprite* createGraySprite(const std::string& imagePath);
};
