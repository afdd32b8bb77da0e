#pragma once

#include <array>
#include <string>

namespace pack {

/// How a note sounds. Times are seconds.
struct Instrument {
    const char* name;
    int octave;  ///< Above the one that the score names.
    float volume;
    float side;                      ///< From -1, left, to 1, right.
    std::array<float, 6> overtones;  ///< How strong the tone itself and its multiples are.
    float noise;                     ///< Share of breath or rattle in the tone.
    float attack;                    ///< Until a note is at its loudest.
    float fade;                      ///< Until it has fallen to a third, while it is held.
    float release;                   ///< The same after it.
    float glide;                     ///< Octaves that the tone falls in a second.
};

const Instrument* findInstrument(const std::string& name);  ///< Null when nobody plays it.

}  // namespace pack
