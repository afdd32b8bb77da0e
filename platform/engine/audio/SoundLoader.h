#pragma once

#include <condition_variable>
#include <memory>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

#include "platform/engine/audio/Sound.h"

namespace engine {

class SoundFile;

/// Decodes sound files on a thread of its own, all of them side by side, so that a short effect doesn't wait
/// for a long track.
class SoundLoader {
public:
    SoundLoader();
    ~SoundLoader();  ///< Stops and joins the thread.

    /// Returns at once; the samples follow. Decoding ends early when nobody holds the sound any more.
    std::shared_ptr<Sound> load(const std::string& path);

private:
    struct Job {
        std::string path;
        std::weak_ptr<Sound> sound;
        std::unique_ptr<SoundFile> file;  // null until its first turn
        bool isDone = false;
    };

    void run();
    bool waitForWork(std::vector<Job>& jobs);  ///< False when it is time to stop.
    static bool advance(Job& job);             ///< False when the job is done.

    std::mutex m_mutex;
    std::condition_variable m_wakeUp;
    std::vector<Job> m_newJobs;
    bool m_isStopping = false;
    std::thread m_thread;  // last: it uses all the others
};

}  // namespace engine
