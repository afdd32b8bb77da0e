/*
 * Reads a score's text and works out when, how long and how high each note sounds. The reader
 * first gathers the tempo, the bar, the chords and one voice of signs for each instrument. Only
 * then does it turn signs into notes, since a number means a pitch only together with its bar's
 * chord. So the order of different kinds of lines doesn't matter, and the last tempo or bar given
 * holds for the whole piece.
 */
#include "tools/pack/sounds/Score.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <optional>
#include <sstream>
#include <string>

#include "tools/pack/Source.h"

namespace pack {

namespace {

constexpr int kOctave = 12;  // half tones

float pitchOf(int halfTones) {  // above the lowest C
    // 57, as c4 is 48 and A lies nine half tones above it. Twelve less, 45, gives 220 hertz.
    constexpr int kA4 = 4 * kOctave + 9;
    return 440 * std::exp2(static_cast<float>(halfTones - kA4) / kOctave);
}

struct Chord {
    int root = 3 * kOctave;
    bool isMinor = false;
};

/// "e5", or the fourth note of whatever chord the bar has.
struct Tone {
    bool isOfChord;
    int value;

    // A number climbs the chord's three notes, then starts again an octave higher. In Am, whose
    // root is 45, 5 is the second note, 3 half tones up, plus an octave: 60, which is also c5.
    int halfTones(const Chord& chord) const {
        if (!isOfChord) return value;
        const int steps[] = {0, chord.isMinor ? 3 : 4, 7};
        return chord.root + steps[(value - 1) % 3] + kOctave * ((value - 1) / 3);
    }
};

/// Takes "f#", "bb" or "c" off the front of `name`: half tones above C.
std::optional<int> takeLetter(std::string& name) {
    static const std::map<char, int> letters = {{'c', 0}, {'d', 2}, {'e', 4}, {'f', 5},
                                                {'g', 7}, {'a', 9}, {'b', 11}};
    const auto letter = letters.find(name.empty() ? '\0' : static_cast<char>(std::tolower(name.front())));
    if (letter == letters.end()) return std::nullopt;
    name.erase(0, 1);
    // The letter is already gone, so a "b" here is a flat: "bb" gives 11 - 1 = 10. The shift can
    // leave the octave: "cb" gives -1, so "cb4" is 47, the same as "b3".
    const int shift = name.starts_with('#') ? 1 : name.starts_with('b') ? -1 : 0;
    if (shift) name.erase(0, 1);
    return letter->second + shift;
}

/// "e5" or "4".
std::optional<Tone> toneCalled(std::string name) {
    // Accepts only a name that is exactly one digit. It sees `name` as it is at the time of the
    // call, so the octave has to be taken after the letter: "e5" leaves "5" and becomes 5 * 12 + 4
    // = 64.
    const auto takeDigit = [&](char highest) -> std::optional<int> {
        if (name.size() != 1 || name[0] < '1' || name[0] > highest) return std::nullopt;
        return name[0] - '0';
    };
    if (const std::optional<int> number = takeDigit('9')) return Tone{true, *number};
    const std::optional<int> letter = takeLetter(name);
    const std::optional<int> octave = takeDigit('7');
    if (!letter || !octave) return std::nullopt;
    return Tone{false, *octave * kOctave + *letter};
}

/// What an instrument does in an eighth note: goes on, or begins these tones; none is silence.
struct Sign {
    bool holds = false;
    std::vector<Tone> tones;
};

class ScoreReader {
public:
    explicit ScoreReader(const std::filesystem::path& file) {
        for (SourceLine& line : readSource(file)) readLine(line);
    }

    Score score() const {
        Score score;
        score.loops = !m_chords.empty();
        // Chords decide the length: four chords with a bar of 6 make 24 steps, and a longer voice
        // is cut off there. Without chords the longest voice decides.
        size_t steps = m_chords.size() * m_bar;
        if (!score.loops)
            for (const auto& [instrument, voice] : m_voices) steps = std::max(steps, voice.size());
        score.length = static_cast<float>(steps) * m_step;
        for (const auto& [instrument, voice] : m_voices) play(*instrument, voice, steps, score.notes);
        return score;
    }

private:
    using Voice = std::vector<Sign>;

    void readLine(SourceLine& line) {
        const std::string word = line.word("an instrument");
        if (word == "tempo") {
            // An eighth note is half of a quarter note, so 60 seconds become 30: tempo 120 gives
            // 0.25 seconds.
            m_step = 30.f / static_cast<float>(line.integer("quarter notes a minute", 20, 2000));
        } else if (word == "bar") {
            m_bar = static_cast<size_t>(line.integer("eighth notes", 1, 32));
        } else if (word == "chords") {
            while (!line.atEnd()) m_chords.push_back(readChord(line));
        } else if (const Instrument* instrument = findInstrument(word)) {
            readVoice(line, m_voices[instrument]);
        } else {
            line.refuse("nobody plays the " + word);
        }
    }

    static Chord readChord(SourceLine& line) {
        std::string name = line.word("a chord");
        const std::optional<int> letter = takeLetter(name);
        if (!letter || !(name.empty() || name == "m")) line.refuse("a chord is written as C, F#, Bb or Am");
        return {3 * kOctave + *letter, name == "m"};
    }

    static void readVoice(SourceLine& line, Voice& voice) {
        while (!line.atEnd()) {
            const std::string word = line.word("a note");
            if (word == "|") continue;
            Sign sign;
            sign.holds = word == "-";
            if (word != "-" && word != ".") sign.tones = readTones(line, word);
            voice.push_back(sign);
        }
        // Play divides by the voice's size, so a voice must have at least one sign.
        if (voice.empty()) line.refuse("there is nothing to play");
    }

    static std::vector<Tone> readTones(const SourceLine& line, const std::string& names) {
        std::vector<Tone> tones;
        std::istringstream each(names);
        for (std::string name; std::getline(each, name, '+');) {
            const std::optional<Tone> tone = toneCalled(name);
            if (!tone) line.refuse("there is no note " + name);
            tones.push_back(*tone);
        }
        return tones;
    }

    // Appends one instrument's notes to `notes`, repeating the voice until `steps` are filled. As
    // a voice is played to its end before the next one, the notes it began last are the last
    // `sounding` ones in `notes`, and "-" can lengthen them there. "1 - -" makes one note of three
    // steps. After "." nothing is sounding, so a hold does nothing; a "-" that opens a voice holds
    // the previous round's last notes when the voice repeats.
    void play(const Instrument& instrument, const Voice& voice, size_t steps,
              std::vector<Note>& notes) const {
        size_t sounding = 0;
        for (size_t step = 0; step < steps; ++step) {
            const Sign& sign = voice[step % voice.size()];
            if (sign.holds) {
                for (size_t i = notes.size() - sounding; i < notes.size(); ++i) notes[i].length += m_step;
                continue;
            }
            // The chord counts when a note begins; a note held into the next bar keeps its pitch.
            const Chord chord = m_chords.empty() ? Chord() : m_chords[step / m_bar];
            for (const Tone& tone : sign.tones) {
                const float pitch = pitchOf(tone.halfTones(chord) + instrument.octave * kOctave);
                notes.push_back({&instrument, static_cast<float>(step) * m_step, m_step, pitch});
            }
            sounding = sign.tones.size();
        }
    }

    float m_step = 0.25f;  // seconds that an eighth note takes
    size_t m_bar = 8;
    std::vector<Chord> m_chords;
    std::map<const Instrument*, Voice> m_voices;
};

}  // namespace

Score readScore(const std::filesystem::path& file) {
    return ScoreReader(file).score();
}

}  // namespace pack
