#pragma once

#include <string>

#include "engine/graphics/QVQuad.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

class QVAnimation;
class QVFrame;
class QVSpriteData;
struct QVFrameFragment;

/// A figure that moves: it plays one animation of its sprite data, or stands still as an icon.
///
///     QVSprite* sparkle = QVSprite::create();
///     if (!sparkle->initWithFile("ani/sp_95.ani")) return;
///     sparkle->setCurrentAnimationIndex(0);
///     sparkle->setLoopLimit(1);
///
/// Each draw advances the animation by the ticks of the frame, so the animation of a figure that isn't drawn
/// stands still. Its position is where its feet are.
class QVSprite : public engine::Node {
public:
    static constexpr int SPRITE_FPS = 30;
    static constexpr float SPRITE_TIME_PER_FRAME = 1.f / SPRITE_FPS;

    enum class State {
        Playing = 1,
        Stopped = 3,   ///< Not drawn.
        Finished = 4,  ///< Its loops are over: the last frame stays.
    };

    /// An icon always shows the same frame of the file, whatever animation is chosen.
    enum class IconType {
        None = 0,
        FirstFrame = 1,
        FirstFrameToo = 2,
        SecondFrame = 3,
    };

    static QVSprite* create();
    QVSprite();
    ~QVSprite() override;

    /// `speed` tells how many times faster than usual all figures move at this moment. The battle sets it for
    /// the time of its scene. With null they move as usual.
    static void setSpeedSource(int (*speed)());

    // What it shows. The data can be replaced in the middle of an animation. Without data these return false
    // and change nothing. With `clone` the sprite gets a copy of its own. Only a copy can be dressed.
    bool initWithFile(const std::string& path, bool clone = false);
    bool initWithSpriteData(QVSpriteData* data, bool clone = false);
    QVSpriteData* getSpriteData() const { return m_data; }

    // The animation, by its place in the file or by its id. Each new animation plays endlessly until you set
    // a limit.
    void setCurrentAnimationIndex(int index, int frameIndex = 0);
    virtual void setCurrentAnimationID(int id);  ///< From its start, also when it is running.
    /// Without `force`, a running one goes on.
    void setCurrentAnimationID(int id, int frameIndex, bool force);
    void setPreviousAnimation();  ///< The first one is followed by the last.
    void setNextAnimation();
    int getCurrentAnimationID() const { return m_currentAnimationID; }
    int getCurrentAnimationIndex() const { return m_currentAnimationIndex; }
    const QVAnimation* getCurrentAnimation() const { return m_currentAnimation; }

    // Playing it.
    void setState(State state) { m_state = state; }
    State getState() const { return m_state; }
    void setLoopLimit(int loops) { m_loopLimit = loops; }  ///< 0: endless.
    void setLoopsDone(int loops) { m_loopsDone = loops; }  ///< Another animation doesn't reset them.
    int getLoopsDone() const { return m_loopsDone; }
    void setHiddenWhenFinished(bool hidden) { m_isHiddenWhenFinished = hidden; }
    /// For code that waits for the end. Also true when no animation plays, or the code would wait for ever.
    bool hasEnded() const;
    void update();                        ///< By one tick.
    void update(float seconds) override;  ///< At most one frame further.
    void nextFrame();

    // The frame.
    void setCurrentFrameIndex(int index);
    void resetFrameIndex() { setCurrentFrameIndex(0); }
    int getCurrentFrameIndex() const { return m_frameIndex; }
    const QVFrame* getCurrentFrame() const { return m_currentFrame; }
    bool isEndFrameInCurrentAnimation() const;
    bool isCheckFrame() const;
    int getFrameCount() const;                                    ///< Of the current animation.
    const QVFrame* getFrameFromSpriteFramePart(int index) const;  ///< Of the file; null outside its list.

    // How it looks.
    void setIconType(IconType type);
    void setMirrorX(bool mirrored) { m_isMirroredX = mirrored; }  ///< Looks the other way.
    bool isMirroredX() const { return m_isMirroredX; }
    void setMirrorY(bool mirrored) { m_isMirroredY = mirrored; }
    /// Figures of the map, which are drawn outside the tree, stand in the world; all others in their node.
    void setDrawSpace(QVSpace space) { m_drawSpace = space; }

    // Where it is, y down. The bounding box stands on the position. It is measured again when the position
    // changes, not for each frame.
    using engine::Node::setPosition;
    void setPosition(const engine::Point& position) override;
    const engine::Rect& getBoundingBox();
    float getSpriteMaxWidth() const;
    float getSpriteMaxHeight() const;

    void draw() override;
    void drawFrame(const QVFrame* frame, bool mirrored, float dx, float dy);
    void drawFrameImmediate(const QVFrame* frame, bool mirrored, float dx, float dy);

protected:
    bool ownsSpriteData() const { return m_ownsData; }

private:
    void findAllInNewData();
    void updateByDirector();
    void finish();
    void updateFrameInfo();
    const QVFrame* getIconFrame() const;
    void drawFragments(const QVFrame& frame, bool mirrored, float dx, float dy);
    void drawFragment(const QVFrameFragment& fragment, bool mirrored, float dx, float dy);

    engine::Ref<QVSpriteData> m_data;
    bool m_ownsData = false;

    // These point into m_data, and are set again when it changes.
    const QVAnimation* m_currentAnimation = nullptr;
    const QVFrame* m_currentFrame = nullptr;
    const QVFrame* m_iconFrame = nullptr;

    State m_state = State::Stopped;
    int m_currentAnimationID = -1;
    int m_currentAnimationIndex = 0;
    int m_frameIndex = 0;
    float m_remainingTime = 0;
    int m_loopLimit = 0;
    int m_loopsDone = 0;
    bool m_isHiddenWhenFinished = false;

    IconType m_iconType = IconType::None;
    bool m_isMirroredX = false;
    bool m_isMirroredY = false;
    QVSpace m_drawSpace = QVSpace::Node;
    engine::Rect m_boundingBox;
    bool m_isBoundingBoxDirty = true;
};
