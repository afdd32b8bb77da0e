#include "platform/engine/particle/ParticleNode.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/tree/Director.h"

namespace engine {

namespace {

uint8_t toByte(float component) {
    return static_cast<uint8_t>(std::clamp(component, 0.f, 1.f) * 255);
}

}  // namespace

ParticleNode* ParticleNode::create() {
    auto* sparks = createWithInit<ParticleNode>();
    sparks->m_blend = kAddLight;
    return sparks;
}

ParticleNode* ParticleNode::createSnow() {
    auto* snow = createWithInit<ParticleNode>();
    snow->m_totalCount = 700;
    snow->m_halfLine = Director::instance()->windowSize().width / 2;
    snow->m_direction = {-90, 5};
    snow->m_size = {10, 5};
    snow->m_gravity = {0, -1};
    snow->setSpeed(5, 1);
    snow->setLife(45, 15);
    snow->setEmissionRate(15);
    return snow;
}

ParticleNode::ParticleNode() {
    scheduleUpdate();
}

ParticleNode::~ParticleNode() = default;

void ParticleNode::setTexture(Texture* texture) {
    if (texture) m_texture = texture;
}

void ParticleNode::setLife(float seconds, float variance) {
    m_life = {seconds, variance};
}

void ParticleNode::setSpeed(float pointsPerSecond, float variance) {
    m_speed = {pointsPerSecond, variance};
}

void ParticleNode::setStartColor(const Color4F& color, const Color4F& variance) {
    m_color = color;
    m_colorVariance = variance;
}

float ParticleNode::pick(const Range& range) {
    return range.value + range.variance * std::uniform_real_distribution<float>(-1, 1)(m_random);
}

void ParticleNode::update(float seconds) {
    for (Particle& particle : m_particles) {
        particle.age += seconds;
        particle.velocity += m_gravity * seconds;
        particle.place += particle.velocity * seconds;
    }
    std::erase_if(m_particles, [](const Particle& particle) { return particle.age >= particle.life; });

    const int room = m_totalCount - flyingCount();
    m_due = std::min(m_due + m_emissionRate * seconds, static_cast<float>(room));
    for (; m_due >= 1; --m_due) emit();
}

void ParticleNode::emit() {
    const Transform& toParent = this->toParent();
    const Point start{pick({contentSize().width / 2, m_halfLine}), contentSize().height / 2};
    const float angle = pick(m_direction) * std::numbers::pi_v<float> / 180;
    const Point way = start + Point{std::cos(angle), std::sin(angle)} * pick(m_speed);

    Particle particle;
    particle.place = toParent.apply(start);
    particle.velocity = toParent.apply(way) - particle.place;
    particle.color = {pick({m_color.r, m_colorVariance.r}), pick({m_color.g, m_colorVariance.g}),
                      pick({m_color.b, m_colorVariance.b}), pick({m_color.a, m_colorVariance.a})};
    particle.size = pick(m_size);
    particle.life = pick(m_life);
    m_particles.push_back(particle);
}

void ParticleNode::draw() {
    if (!m_texture || !toParent().isInvertible()) return;
    m_quads.clear();
    for (const Particle& particle : m_particles) {
        const float half = particle.size / 2;
        const Color4F& color = particle.color;
        const float left = 1 - particle.age / particle.life;
        m_quads.push_back(Quad::of(
            {particle.place.x - half, particle.place.y - half, particle.size, particle.size}, {0, 0, 1, 1},
            {toByte(color.r), toByte(color.g), toByte(color.b), toByte(color.a * left)}));
    }
    Renderer* renderer = Renderer::instance();
    const Matrix parentsMatrix = renderer->modelView() * toParent().inverted();
    renderer->draw(m_texture->glName(), m_quads, m_blend, parentsMatrix);
}

}  // namespace engine
