#pragma once

#include <random>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Quad.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Texture;

/// Sends out small pictures that fly, fall and fade. Pictures that already fly don't follow when the node
/// moves.
///
/// A value with a variance is random for each particle: from `value - variance` to `value + variance`.
/// Nothing shows until there is a texture.
class ParticleNode : public Node {
public:
    static ParticleNode* create();      ///< Sparks that leave in all directions and glow where they meet.
    static ParticleNode* createSnow();  ///< Flakes that sink from a line as wide as the window.
    ParticleNode();
    ~ParticleNode() override;

    void setTexture(Texture* texture);
    void setLife(float seconds, float variance);
    void setSpeed(float pointsPerSecond, float variance);
    void setGravity(const Point& pointsPerSecondSquared) { m_gravity = pointsPerSecondSquared; }
    /// Each particle fades from its start colour to nothing.
    void setStartColor(const Color4F& color, const Color4F& variance);
    void setEmissionRate(float particlesPerSecond) { m_emissionRate = particlesPerSecond; }

    int totalCount() const { return m_totalCount; }  ///< The most that fly at a time.
    int flyingCount() const { return static_cast<int>(m_particles.size()); }

    void update(float seconds) override;
    void draw() override;

private:
    struct Range {
        float value = 0;
        float variance = 0;
    };

    /// In the parent's space.
    struct Particle {
        Point place;
        Point velocity;
        Color4F color;
        float size = 0;
        float life = 0;
        float age = 0;
    };

    float pick(const Range& range);
    void emit();

    Ref<Texture> m_texture;
    BlendFunc m_blend;
    int m_totalCount = 200;
    Range m_life{1, 0.3f};
    Range m_speed{60, 20};
    Range m_direction{0, 180};  // degrees, 0 to the right
    Range m_size{16, 8};
    float m_halfLine = 0;  // particles start up to this far to either side
    Point m_gravity;
    Color4F m_color;
    Color4F m_colorVariance{0, 0, 0, 0};
    float m_emissionRate = 200;
    float m_due = 0;  // particles to send out, with a fraction that waits for the next frame

    std::vector<Particle> m_particles;
    std::vector<Quad> m_quads;
    std::minstd_rand m_random;  // its own: the game's random numbers don't depend on what is drawn
};

}  // namespace engine
