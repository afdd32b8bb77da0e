/*
 * Reads short scores from a temporary file and checks what comes out: the notes with their pitch
 * and time, or an error that names the line.
 */
#include "tools/pack/sounds/Score.h"

#include <gmock/gmock.h>

#include "tests/support/TemporaryFolder.h"
#include "tools/pack/Source.h"

using pack::Note;
using pack::Score;
using testing::HasSubstr;
using testing::ThrowsMessage;

namespace {

class ScoreTest : public testing::Test {
protected:
    Score read(const std::string& text) const { return pack::readScore(m_folder.write("tune.score", text)); }

    const TemporaryFolder m_folder;
};

}  // namespace

TEST_F(ScoreTest, PlaysNotesOfTheChordByNameHeldTogetherAndAgain) {
    // The steps last half a second each. "1+4" plays the first and fourth note of Am, 220 and 440
    // Hz, and "-" holds them for a second step. After the "|" the chord is C, whose second note
    // has 165 Hz, and "." is silent. The flute has only one step, which is played again until the
    // end.
    const Score score = read("tempo 60\nbar 2\nchords Am C\nlute 1+4 - | 2 .\nflute a4\n");
    EXPECT_TRUE(score.loops);
    EXPECT_FLOAT_EQ(score.length, 2);
    std::vector<std::string> notes;
    for (const Note& note : score.notes) {
        // As texts the notes are easy to compare, and the pitch is rounded to whole hertz: 164.8
        // becomes "165".
        char text[64];
        std::snprintf(text, sizeof text, "%s %.0f Hz at %.1f for %.1f", note.instrument->name, note.pitch,
                      note.start, note.length);
        notes.emplace_back(text);
    }
    EXPECT_THAT(notes,
                testing::UnorderedElementsAre("lute 220 Hz at 0.0 for 1.0", "lute 440 Hz at 0.0 for 1.0",
                                              "lute 165 Hz at 1.0 for 0.5", "flute 440 Hz at 0.0 for 0.5",
                                              "flute 440 Hz at 0.5 for 0.5", "flute 440 Hz at 1.0 for 0.5",
                                              "flute 440 Hz at 1.5 for 0.5"));
    EXPECT_FALSE(read("bell c5\n").loops);
}

TEST_F(ScoreTest, TellsTheLineThatNobodyCanPlay) {
    for (const char* line : {"kazoo c4", "bell h4", "bell c9", "bell c4+h4", "bell 0", "bell |", "chords Cx",
                             "bar 0", "tempo fast"}) {
        EXPECT_THAT([&] { read(std::string("tempo 60\n") + line + "\n"); },
                    ThrowsMessage<pack::SourceError>(HasSubstr(".score:2: ")))
            << line;
    }
}
