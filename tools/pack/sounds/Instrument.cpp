/*
 * Looks up an instrument by its exact, case-sensitive name in a fixed table, whose entries last as
 * long as the program, so that voices and notes can keep pointers to them.
 */
#include "tools/pack/sounds/Instrument.h"

#include <algorithm>

namespace pack {

namespace {

// The synthesizer multiplies the loudness by exp(-1 / (fade * 44100)) after each held sample; with
// a million seconds that factor rounds to exactly 1 as a float. Being above 10, this fade also
// gives a note its vibrato.
constexpr float kHeld = 1e6f;  // doesn't fade

// name, octave, volume, side, overtones, noise, attack, fade, release, glide
constexpr Instrument instruments[] = {
    {"harp", 0, 0.50f, -0.35f, {1, 0.45f, 0.22f, 0.10f, 0.05f, 0.02f}, 0, 0.004f, 0.55f, 0.35f, 0},
    {"lute", 0, 0.45f, 0.35f, {1, 0.70f, 0.40f, 0.28f, 0.12f, 0.08f}, 0, 0.003f, 0.30f, 0.12f, 0},
    {"bell", 1, 0.30f, 0.25f, {1, 0, 0.35f, 0, 0.18f, 0.10f}, 0, 0.002f, 0.80f, 0.80f, 0},
    {"flute", 0, 0.42f, 0.10f, {1, 0.25f, 0.12f, 0.03f, 0, 0}, 0.02f, 0.06f, kHeld, 0.10f, 0},
    {"horn", -1, 0.42f, -0.15f, {1, 0.65f, 0.45f, 0.22f, 0.10f, 0.05f}, 0, 0.05f, kHeld, 0.12f, 0},
    {"strings", 0, 0.15f, -0.10f, {1, 0.50f, 0.33f, 0.20f, 0.12f, 0.08f}, 0, 0.25f, kHeld, 0.40f, 0},
    {"bass", -1, 0.60f, 0, {1, 0.35f, 0.10f, 0.04f, 0, 0}, 0, 0.010f, 0.70f, 0.10f, 0},
    {"drum", -1, 0.90f, 0, {1, 0.30f, 0, 0, 0, 0}, 0.10f, 0.002f, 0.09f, 0.09f, 4},
    {"shaker", 2, 0.16f, 0.45f, {0, 0, 0, 0, 0, 0}, 1, 0.004f, 0.03f, 0.03f, 0},
    {"wind", 0, 0.22f, 0, {0, 0, 0, 0, 0, 0}, 1, 0.08f, kHeld, 0.20f, 0},
};

}  // namespace

const Instrument* findInstrument(const std::string& name) {
    const auto* found = std::find_if(std::begin(instruments), std::end(instruments),
                                     [&](const Instrument& instrument) { return instrument.name == name; });
    return found == std::end(instruments) ? nullptr : found;
}

}  // namespace pack
