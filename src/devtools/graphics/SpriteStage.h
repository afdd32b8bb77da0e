#pragma once

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

class QVSprite;

/// A layer whose sprites all play the same of their animations, each with its feet on a cross. They stand in
/// the world: who moves the camera sees other parts of the stage.
class SpriteStage : public engine::Layer {
public:
    ~SpriteStage() override;
    void visit() override;
    void draw() override;

protected:
    SpriteStage();

    /// At a point of the screen, as the camera stands now.
    void addSprite(QVSprite* sprite, const engine::Point& position);
    void removeSprites();
    void showNextAnimation();
    void showPreviousAnimation();
    int animationIndex() const;  ///< 0 without sprites.

    void addControl(const std::string& title, const engine::Point& position,
                    const std::function<void()>& press);

private:
    const engine::Ref<engine::Node> m_world;  // its origin, with y up like all nodes
    std::vector<engine::Ref<QVSprite>> m_sprites;
};
