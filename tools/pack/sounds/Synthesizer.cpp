/*
 * Computes the samples of a score. The notes are added one after the other onto a tape, which for
 * music is a ring, so that a note's end can run into the beginning. The finished mix then gets its
 * echo, effects are faded out, and the whole is scaled to a fixed peak. This order matters: the
 * fade must also silence the echo, and the peak is known only when nothing changes the samples any
 * more.
 */
#include "tools/pack/sounds/Synthesizer.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <map>
#include <numbers>

namespace pack {

namespace {

constexpr float kPeak = 0.7f;  // of every piece: room for the encoder, and for effects over music
constexpr float kTail = 1.2f;  // seconds that an effect rings on
// A thousandth of full loudness, which a release reaches after about 6.9 times its time.
constexpr float kSilent = 1e-3f;

size_t samplesIn(float seconds, float samplesPerSecond = kSampleRate) {
    return static_cast<size_t>(seconds * samplesPerSecond);
}

/// One turn of an instrument's tone, so that notes needn't add up its overtones again.
class Wave {
public:
    explicit Wave(const Instrument& instrument) : m_values(kSize) {
        for (size_t i = 0; i < kSize; ++i)
            for (size_t n = 0; n < instrument.overtones.size(); ++n)
                m_values[i] += instrument.overtones[n] * std::sin(2 * std::numbers::pi_v<float> *
                                                                  static_cast<float>((n + 1) * i) / kSize);
    }
    float at(float turns) const { return m_values[static_cast<size_t>(turns * kSize) % kSize]; }

private:
    static constexpr size_t kSize = 4096;
    std::vector<float> m_values;
};

/// Breath and rattle: the same on every machine, and no brighter than the note it goes with.
class Noise {
public:
    float next(float pitch) {
        // The multiplication is meant to wrap at 32 bits. Its upper 24 bits fit a float exactly
        // and become a value from -1 to just below 1.
        m_seed = m_seed * 1664525u + 1013904223u;
        const float white = static_cast<float>(m_seed >> 8) / (1 << 23) - 1;
        // The part of the way that the filter goes towards each new value: about 0.04 at 440
        // hertz. A low value also makes the noise quieter, which dividing by its root makes up
        // for.
        const float brightness = std::min(pitch * 4 / kSampleRate, 1.f);
        m_low += (white - m_low) * brightness;
        return m_low / std::sqrt(brightness);
    }

private:
    uint32_t m_seed = 1;
    float m_low = 0;
};

/// Samples that go round, or end.
class Tape {
public:
    Tape(size_t length, bool loops) : m_samples(length), m_loops(loops) {}

    Sample* at(size_t place) {
        // A looping tape must not be empty; play gives it at least one block.
        if (m_loops) return &m_samples[place % m_samples.size()];
        return place < m_samples.size() ? &m_samples[place] : nullptr;
    }
    std::vector<Sample>& samples() { return m_samples; }
    bool loops() const { return m_loops; }

private:
    std::vector<Sample> m_samples;
    bool m_loops;
};

// Adds one note to the tape. Only its start and held length follow `samplesPerSecond`; pitch,
// fades and attack use the true sample rate, so fitting music to whole blocks doesn't put it out
// of tune.
void playNote(const Note& note, const Wave& wave, float samplesPerSecond, Tape& tape) {
    const Instrument& instrument = *note.instrument;
    // The nearer side keeps the full volume and the other loses some: the harp, at -0.35, has 0.5
    // on the left and 0.65 * 0.5 = 0.325 on the right.
    const float left = instrument.volume * std::min(1.f, 1 - instrument.side);
    const float right = instrument.volume * std::min(1.f, 1 + instrument.side);
    const size_t start = samplesIn(note.start, samplesPerSecond);
    const size_t held = samplesIn(note.length, samplesPerSecond);
    // Factors for a single sample: multiplied over `fade` seconds, they come to 1/e, about a
    // third.
    const float fading = std::exp(-1 / (instrument.fade * kSampleRate));
    const float releasing = std::exp(-1 / (instrument.release * kSampleRate));
    const float gliding = std::exp2(-instrument.glide / kSampleRate);
    const float vibratoDepth = instrument.fade > 10 ? 0.004f : 0;  // notes that don't fade vibrate a little
    Noise noise;
    float pitch = note.pitch;
    float turns = 0;
    float loudness = 1;
    // A note lasts at least as long as it is held, even if it has faded before, and then until its
    // release is too quiet to hear.
    for (size_t i = 0; i < held || loudness > kSilent; ++i) {
        Sample* sample = tape.at(start + i);
        if (!sample) return;
        const float seconds = static_cast<float>(i) / kSampleRate;
        const float tone = (1 - instrument.noise) * wave.at(turns) + instrument.noise * noise.next(pitch);
        // The attack starts from zero, so that a note doesn't begin with a click.
        const float value = tone * loudness * std::min(seconds / instrument.attack, 1.f);
        sample->left += value * left;
        sample->right += value * right;
        const float vibrato = 1 + vibratoDepth * std::sin(seconds * 32);
        // Keeping just the fraction of a turn stops the float from losing precision in long notes.
        turns = std::fmod(turns + pitch * vibrato / kSampleRate, 1.f);
        pitch *= gliding;
        loudness *= i < held ? fading : releasing;
    }
}

/// The echoes of a hall: one side's samples go through delays of different lengths that feed themselves.
class Hall {
public:
    explicit Hall(int spread) {
        for (int delay : {1557, 1617, 1491, 1422, 1277, 1116})
            m_echoes.push_back({std::vector<float>(static_cast<size_t>(delay + spread)), 0, 0});
    }

    float echo(float value) {
        float sum = 0;
        for (Echo& echo : m_echoes) {
            // The slot holds the value from one full delay ago. It has to be read before the new
            // value, with 0.78 of the softened echo, takes its place. As that share is below 1,
            // the echoes die away.
            float& oldest = echo.values[echo.place];
            sum += oldest;
            echo.soft += (oldest - echo.soft) * 0.6f;
            oldest = value + echo.soft * 0.78f;
            echo.place = (echo.place + 1) % echo.values.size();
        }
        return sum / static_cast<float>(m_echoes.size());
    }

private:
    struct Echo {
        std::vector<float> values;
        size_t place;
        float soft;  // walls swallow the high tones first
    };
    std::vector<Echo> m_echoes;
};

void addHall(Tape& tape) {
    constexpr float kShare = 0.25f;
    Hall left(0);
    // Slightly longer delays on the right make the two sides echo differently.
    Hall right(23);
    if (tape.loops()) {  // the end of the music still sounds when it begins
        const size_t rest = std::min(tape.samples().size(), samplesIn(2));
        // Fills the delays with the last two seconds and drops the result. This must come before
        // the loop below, which changes the samples.
        for (size_t i = tape.samples().size() - rest; i < tape.samples().size(); ++i) {
            left.echo(tape.samples()[i].left);
            right.echo(tape.samples()[i].right);
        }
    }
    for (Sample& sample : tape.samples()) {
        sample.left += kShare * left.echo(sample.left);
        sample.right += kShare * right.echo(sample.right);
    }
}

// Here `left` counts the samples that remain, not a side: the very last one is multiplied by 0.
// The piece must be at least as long as the tail, which play adds to effects.
void fadeOut(std::vector<Sample>& samples) {
    const size_t tail = samplesIn(kTail);
    for (size_t left = 0; left < tail; ++left) {
        const float share = static_cast<float>(left) / static_cast<float>(tail);
        Sample& sample = samples[samples.size() - 1 - left];
        sample.left *= share;
        sample.right *= share;
    }
}

void setPeak(std::vector<Sample>& samples) {
    float peak = 0;
    for (const Sample& sample : samples)
        peak = std::max({peak, std::abs(sample.left), std::abs(sample.right)});
    // Silence stays as it is, since there is nothing to divide by. Otherwise both sides get the
    // same factor, which keeps their balance.
    if (peak == 0) return;
    for (Sample& sample : samples) {
        sample.left *= kPeak / peak;
        sample.right *= kPeak / peak;
    }
}

}  // namespace

std::vector<Sample> play(const Score& score) {
    const size_t written = samplesIn(score.length);
    const size_t blocks = std::max<size_t>(written / kBlock, 1);
    // Music is cut to whole blocks and its notes move together to fit. At 8.571 seconds, about
    // 378000 samples hold 369 blocks, or 377856 samples, so a second of the score takes about
    // 44083 samples.
    const size_t length = score.loops ? blocks * kBlock : written + samplesIn(kTail);
    const float samplesPerSecond = score.loops ? static_cast<float>(length) / score.length : kSampleRate;
    Tape tape(length, score.loops);
    std::map<const Instrument*, Wave> waves;
    for (const Note& note : score.notes) {
        const Wave& wave = waves.try_emplace(note.instrument, *note.instrument).first->second;
        playNote(note, wave, samplesPerSecond, tape);
    }
    addHall(tape);
    if (!score.loops) fadeOut(tape.samples());
    setPeak(tape.samples());
    return std::move(tape.samples());
}

}  // namespace pack
