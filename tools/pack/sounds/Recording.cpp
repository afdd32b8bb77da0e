/*
 * Turns folders of scores into folders of recordings, one file for each score. A score is read,
 * played and encoded in a single task that shares no data with the others, so the scores of a
 * folder are recorded at the same time. The effects begin only after the music is finished.
 */
#include "tools/pack/sounds/Recording.h"

#include <future>
#include <vector>

#include "tools/pack/Source.h"
#include "tools/pack/sounds/M4aFile.h"
#include "tools/pack/sounds/Score.h"
#include "tools/pack/sounds/Synthesizer.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

void record(const fs::path& score, const fs::path& folder) {
    writeM4a(folder / score.stem().concat(".m4a"), play(readScore(score)));
}

void recordAll(const fs::path& scores, const fs::path& folder) {
    fs::create_directories(folder);
    std::vector<std::future<void>> recordings;
    for (const fs::path& score : sourcesIn(scores, ".score"))
        recordings.push_back(std::async(std::launch::async, record, score, folder));
    // Waits for the recordings and throws again here what one of them threw.
    for (std::future<void>& recording : recordings) recording.get();
}

}  // namespace

void recordSounds(const fs::path& sources, const fs::path& folder) {
    recordAll(sources / "music", folder / "raw");
    recordAll(sources / "effects", folder / "sfx");
}

}  // namespace pack
