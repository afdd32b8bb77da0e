/*
 * Plays sounds with the engine's device output on and judges what comes out by its peak and
 * frequency. SDL's disk driver takes the place of a loudspeaker: SetUp names the driver and a file
 * in a temporary folder before it starts the output. The tests then read that growing file again
 * and again, until enough has been played or a level is reached. They share one Audio instance, so
 * TearDown turns its output off.
 */
#include "platform/engine/audio/Audio.h"

#include <gmock/gmock.h>

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <fstream>

#include "platform/engine/audio/Sound.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/Patience.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;

namespace {

using Samples = std::vector<SoundSample>;

/// A fifth of a second at 441 Hz.
const std::string kTone = "tests/platform/engine/audio/tone.wav";
constexpr int kTonePeak = 16350;

// Only positive samples count, so silence and an empty recording both give 0.
int peak(const Samples& samples, int16_t SoundSample::*side = &SoundSample::left) {
    int highest = 0;
    for (const SoundSample& sample : samples) highest = std::max<int>(highest, sample.*side);
    return highest;
}

// Counts the steps from below zero to zero or above, one for each period of the tone: 88 of them
// in a fifth of a second give 440. The samples must not be empty, as their number is the divisor.
int frequency(const Samples& samples) {
    int rises = 0;
    for (size_t i = 1; i < samples.size(); ++i) rises += samples[i - 1].left < 0 && samples[i].left >= 0;
    return rises * kSamplesPerSecond / static_cast<int>(samples.size());
}

/// SDL's own device thread writes to a file what a loudspeaker would play, as fast as it can.
class AudioTest : public testing::Test {
protected:
    void SetUp() override {
        setenv("SDL_AUDIODRIVER", "disk", 1);
        setenv("SDL_DISKAUDIOFILE", m_path.c_str(), 1);
        setenv("SDL_DISKAUDIODELAY", "1", 1);
        m_audio->start(Audio::Output::Device);
    }

    // This runs before the fixture's members are destroyed, so the output is off before the folder
    // with the recording goes.
    void TearDown() override { m_audio->start(Audio::Output::Off); }

    /// What plays during `seconds`, from the first sound on.
    Samples hear(double seconds) const {
        const auto wanted = static_cast<size_t>(seconds * kSamplesPerSecond);
        Samples heard;
        // Each try reads the whole file again and drops the silence before the first sound. If too
        // little comes, the resize below adds silent samples, so callers get the length they asked
        // for.
        comesTrue([&] {
            const auto isSound = [](const SoundSample& sample) { return sample.left || sample.right; };
            heard = recording(0);
            heard.erase(heard.begin(), std::find_if(heard.begin(), heard.end(), isSound));
            return heard.size() >= wanted;
        });
        heard.resize(wanted);
        return heard;
    }

    /// Whether what comes out gets this loud, within a tenth, on the left and on the right.
    bool becomesAsLoudAs(int left, int right) const {
        return comesTrue([&] {
            // A tenth of a second holds about 44 periods of the tone, enough to catch its peak. An
            // expected 16350 may be off by 1635, an expected 0 by nothing. Without the check for
            // empty, a missing recording would pass as silence.
            const Samples last = recording(recordedCount() - kSamplesPerSecond / 10);
            return !last.empty() && std::abs(peak(last) - left) <= left / 10 &&
                   std::abs(peak(last, &SoundSample::right) - right) <= right / 10;
        });
    }

    bool becomesAsLoudAs(int both) const { return becomesAsLoudAs(both, both); }

    Audio* m_audio = Audio::instance();
    // Must stay above m_path, which is initialised from it.
    const TemporaryFolder m_folder;

private:
    int recordedCount() const {
        std::error_code notYetThere;
        // An absent file counts as 0 samples, and the division below drops a sample that is only
        // partly written.
        const uintmax_t bytes = std::filesystem::file_size(m_path, notYetThere);
        return notYetThere ? 0 : static_cast<int>(bytes / sizeof(SoundSample));
    }

    Samples recording(int from) const {
        from = std::max(from, 0);
        Samples samples(static_cast<size_t>(std::max(recordedCount() - from, 0)));
        std::ifstream file(m_path, std::ios::binary);
        file.seekg(from * static_cast<std::streamoff>(sizeof(SoundSample)));
        file.read(reinterpret_cast<char*>(samples.data()),
                  static_cast<std::streamsize>(samples.size() * sizeof(SoundSample)));
        return samples;
    }

    const std::string m_path = m_folder.path("heard.raw");
};

}  // namespace

TEST_F(AudioTest, PlaysEveryFormatOfTheGame) {
    for (const char* format : {"wav", "m4a", "mp3"}) {
        // hear() reads from the beginning of the recording, so each format needs a new one, or the
        // first would be judged again.
        m_audio->start(Audio::Output::Device);
        m_audio->playEffect("tests/platform/engine/audio/tone." + std::string(format));
        const Samples heard = hear(0.15);
        EXPECT_NEAR(frequency(heard), 441, 15) << format;
        EXPECT_GT(peak(heard), kTonePeak * 3 / 4) << format;
    }
}

TEST_F(AudioTest, PlaysAnEffectOnceAtItsPitchSideAndLoudness) {
    m_audio->playEffect(kTone, false, 2, -0.5f, 0.5f);
    const Samples heard = hear(0.2);
    // At pitch 2 the tone ends after 0.1 seconds, so only the first half is measured; the silence
    // after it would halve the result to 441.
    const Samples firstHalf(heard.begin(), heard.begin() + static_cast<std::ptrdiff_t>(heard.size() / 2));
    EXPECT_NEAR(frequency(firstHalf), 882, 20);
    // The gain of 0.5 halves both sides to 8175, and the pan of -0.5 halves the right one again,
    // to 4087.
    EXPECT_NEAR(peak(heard, &SoundSample::left), kTonePeak / 2, 200);
    EXPECT_NEAR(peak(heard, &SoundSample::right), kTonePeak / 4, 200);
    EXPECT_EQ(peak({heard.end() - 1000, heard.end()}), 0) << "twice as fast, it lasts half as long";
}

TEST_F(AudioTest, LoopsMusicAndFollowsVolumePauseAndStop) {
    m_audio->setMusicVolume(0.5f);
    m_audio->playMusic(kTone, true);
    // One second takes five rounds of the tone, so gaps between them would lower the frequency.
    const Samples heard = hear(1);
    EXPECT_NEAR(frequency(heard), 441, 5);

    EXPECT_TRUE(becomesAsLoudAs(kTonePeak / 2));
    m_audio->setMusicVolume(1);
    EXPECT_TRUE(becomesAsLoudAs(kTonePeak));
    m_audio->pauseMusic();
    EXPECT_TRUE(becomesAsLoudAs(0));
    m_audio->resumeMusic();
    EXPECT_TRUE(becomesAsLoudAs(kTonePeak));
    m_audio->stopMusic();
    EXPECT_TRUE(becomesAsLoudAs(0));
    m_audio->playMusic(kTone, true);
    EXPECT_TRUE(becomesAsLoudAs(kTonePeak));
    m_audio->playMusic("no/such/music.m4a", true);
    EXPECT_TRUE(becomesAsLoudAs(0)) << "a missing track replaces the old one too";
}

TEST_F(AudioTest, PlaysEffectsTogetherAndChangesThemApartFromTheMusic) {
    m_audio->playMusic(kTone, true);
    EXPECT_TRUE(becomesAsLoudAs(kTonePeak));
    m_audio->pauseMusic();
    m_audio->playEffect(kTone, true, 1, -1, 0.25f);
    m_audio->playEffect(kTone, true, 1, 1, 0.5f);
    EXPECT_TRUE(becomesAsLoudAs(kTonePeak / 4, kTonePeak / 2));
    m_audio->setEffectsVolume(0);
    EXPECT_TRUE(becomesAsLoudAs(0));
    m_audio->resumeMusic();
    EXPECT_TRUE(becomesAsLoudAs(kTonePeak));
}

TEST_F(AudioTest, BrokenFilesDoNotKeepTheNextOneFromPlaying) {
    const std::string noSound = "tests/platform/engine/audio/AudioThreadTest.cpp";
    const std::string noRate = m_folder.path("rate.wav");
    std::filesystem::copy_file(kTone, noRate);
    constexpr int kHighestByteOfRate = 27;
    // A WAV file of this layout keeps its sample rate in bytes 24 to 27, lowest first, so 0x30 in
    // the last one stands for 0x30000000, or 805306368.
    std::fstream(noRate).seekp(kHighestByteOfRate).put(0x30);  // 800 million samples a second

    const LogCapture log;
    m_audio->playEffect(noSound);
    m_audio->playEffect(noRate);
    m_audio->playEffect(kTone);
    EXPECT_GT(peak(hear(0.1)), 0);
    EXPECT_TRUE(log.has("no sound in " + noSound));
    EXPECT_TRUE(log.has("no sound in " + noRate));
}

TEST_F(AudioTest, StaysSilentWithoutSoundDeviceOrAfterItsEnd) {
    // SDL has no driver of this name, so no device opens, yet calls() lists what was asked for,
    // including the default gain of 1.
    setenv("SDL_AUDIODRIVER", "none of these", 1);
    m_audio->start(Audio::Output::Device);
    m_audio->playMusic(kTone, true);
    m_audio->pauseMusic();
    m_audio->shutDown();
    m_audio->playEffect(kTone, false, 1.5f, -1);
    EXPECT_THAT(
        m_audio->calls(),
        testing::ElementsAre("Audio::playMusic(" + kTone + ", true)", "Audio::pauseMusic()",
                             "Audio::shutDown()", "Audio::playEffect(" + kTone + ", false, 1.5, -1, 1)"));
}
