#pragma once

#include <array>
#include <string>

namespace pack {

/// How a note sounds. Times are seconds.
struct Instrument {
    const char* name;
    int octave;  ///< How many octaves it sounds above the notes of the score.
    float volume;
    float side;                      ///< From -1, left, to 1, right.
    std::array<float, 6> overtones;  ///< The loudness of the tone itself and of its multiples.
    float noise;                     ///< Share of breath or rattle in the tone.
    float attack;                    ///< Until a note is at its loudest.
    float fade;                      ///< Until a held note has fallen to a third.
    float release;                   ///< Until a note has fallen to a third after its end.
    float glide;                     ///< Octaves that the tone falls in a second.
};

const Instrument* findInstrument(const std::string& name);  ///< Null when nobody plays it.

}  // namespace pack
