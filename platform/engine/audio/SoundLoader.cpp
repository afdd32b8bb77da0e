/*
 * Fills sounds on one worker thread while their callers already hold them. A load queues a job
 * under m_mutex and wakes the worker, which moves new jobs into a list of its own and decodes one
 * piece of each per round. The two sides share the queue and the stop flag; the samples have the
 * sound's own mutex.
 */
#include "platform/engine/audio/SoundLoader.h"

#include <iterator>

#include "platform/engine/audio/SoundFile.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

namespace engine {

SoundLoader::SoundLoader() : m_thread([this] { run(); }) {}

SoundLoader::~SoundLoader() {
    {
        const std::lock_guard lock(m_mutex);
        m_isStopping = true;
    }
    m_wakeUp.notify_one();
    m_thread.join();
}

std::shared_ptr<Sound> SoundLoader::load(const std::string& path) {
    const auto sound = std::make_shared<Sound>();
    {
        const std::lock_guard lock(m_mutex);
        m_newJobs.push_back({path, sound, nullptr, false});
    }
    m_wakeUp.notify_one();
    return sound;
}

void SoundLoader::run() {
    std::vector<Job> jobs;
    while (waitForWork(jobs)) {
        for (Job& job : jobs) job.isDone = !advance(job);
        std::erase_if(jobs, [](const Job& job) { return job.isDone; });
    }
}

bool SoundLoader::waitForWork(std::vector<Job>& jobs) {
    std::unique_lock lock(m_mutex);
    // While jobs are left this returns at once, so the thread sleeps only when it is idle.
    m_wakeUp.wait(lock, [&] { return m_isStopping || !m_newJobs.empty() || !jobs.empty(); });
    std::move(m_newJobs.begin(), m_newJobs.end(), std::back_inserter(jobs));
    m_newJobs.clear();
    return !m_isStopping;
}

bool SoundLoader::advance(Job& job) {
    const std::shared_ptr<Sound> sound = job.sound.lock();
    if (!sound) return false;
    if (!job.file) job.file = SoundFile::open(Files::fullPath(job.path));
    const std::vector<SoundSample> piece = job.file ? job.file->read() : std::vector<SoundSample>();
    // Decoding is over before the lock is taken, so a reader waits only for the copy.
    const std::lock_guard lock(sound->mutex);
    sound->samples.insert(sound->samples.end(), piece.begin(), piece.end());
    // An empty piece marks the end. A file that didn't open gives one on its first turn, so its
    // sound completes without samples.
    sound->isComplete = piece.empty();
    if (sound->samples.empty()) log("[Error]SoundLoader::load, no sound in %s", job.path.c_str());
    return !sound->isComplete;
}

}  // namespace engine
