#pragma once

#include <functional>
#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

class QVSprite;

/// An animation that plays once and then removes itself. Examples are the name of a place and a page of the
/// story.
///
///     PlayedOnce::play("ani/sp_215.ani", this, {240, 400}, [this] { letThePlayerGoOn(); });
class PlayedOnce : public engine::Node {
public:
    /// `whenOver` is called at the end, when the animation has left its parent. When the file can't be read,
    /// the animation ends in the next frame. When the parent leaves the stage before the end, `whenOver` is
    /// never called.
    static PlayedOnce* play(const std::string& file, engine::Node* parent, const engine::Point& place,
                            std::function<void()> whenOver = {});
    ~PlayedOnce() override;

    void update(float seconds) override;

private:
    PlayedOnce(const std::string& file, std::function<void()> whenOver);

    engine::Ref<QVSprite> m_sprite;
    std::function<void()> m_whenOver;
};
