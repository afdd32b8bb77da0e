#pragma once

#include <filesystem>
#include <vector>

#include "tools/pack/sounds/Instrument.h"

namespace pack {

struct Note {
    const Instrument* instrument;
    float start;  ///< Seconds, like the length.
    float length;
    float pitch;  ///< Hertz.
};

/// A piece of music or an effect. Its source looks like this:
///
///     tempo 84                            quarter notes a minute
///     bar 6                               eighth notes in a bar; 8 unless given
///     chords  C   Am  F   G               one for each bar; the music is as long as they are, and loops
///     bass    1 - - 3 - -                 notes of the bar's chord: 1 is its root, 4 the same an octave up
///     flute   e5 - g5 a5 - .  | g5 ...    notes by name, "-" holds the last one, "." is silence
///     strings 1+2+3 - - - - -             several at once
///
/// Each sign after an instrument lasts an eighth note. Only "|" has no meaning: it makes bars easy to see. An
/// instrument can have several lines, one after the other; when it has less to play than the others, it
/// starts again. A piece without chords is an effect: it sounds once, and ends when its last note has faded.
struct Score {
    bool loops = false;
    float length = 0;  ///< Seconds.
    std::vector<Note> notes;
};

Score readScore(const std::filesystem::path& file);

}  // namespace pack
