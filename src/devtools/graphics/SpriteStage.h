#pragma once

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

class QVSprite;

/// A layer with sprites that all play the same animation. A cross marks the feet of each sprite. The sprites
/// stand in the world, so the camera can move over the stage.
class SpriteStage : public engine::Layer {
public:
    ~SpriteStage() override;
    void visit() override;
    void draw() override;

protected:
    SpriteStage();

    /// `position` is a point on the screen, for the camera's current place.
    void addSprite(QVSprite* sprite, const engine::Point& position);
    void removeSprites();
    void showNextAnimation();
    void showPreviousAnimation();
    int animationIndex() const;  ///< 0 without sprites.

    void addControl(const std::string& title, const engine::Point& position,
                    const std::function<void()>& press);

private:
    const engine::Ref<engine::Node> m_world;  // a node at the world's origin, with y upwards
    std::vector<engine::Ref<QVSprite>> m_sprites;
};
