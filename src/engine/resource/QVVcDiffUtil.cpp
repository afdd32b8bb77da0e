/*
 * Applies a difference by running the program xdelta3 as a child process, and blocks until it has
 * ended.
 */
#include "engine/resource/QVVcDiffUtil.h"

#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cerrno>
#include <cstring>

#include "platform/engine/base/Log.h"

int QVVcDiffUtil::patch(const std::string& source, const std::string& delta, const std::string& output) {
    return patch(source.c_str(), delta.c_str(), output.c_str());
}

int QVVcDiffUtil::patch(const char* source, const char* delta, const char* output) {
    // Decode, replace the output, leave packed files as they are, with this source.
    const char* const arguments[] = {"xdelta3", "-df", "-D", "-s", source, delta, output, nullptr};
    pid_t child = 0;
    // Searches PATH for the program, and returns the error number itself.
    const int error =
        posix_spawnp(&child, arguments[0], nullptr, nullptr, const_cast<char* const*>(arguments), environ);
    if (error) {
        engine::log("[Error]QVVcDiffUtil::patch: %s doesn't start: %s", arguments[0], std::strerror(error));
        return -1;
    }
    int status = 0;
    while (waitpid(child, &status, 0) < 0) {
        // A signal can interrupt the wait while the child is still running, so only other errors
        // end it.
        if (errno != EINTR) return -1;
    }
    // An exit code of 1 is returned as 1; a child killed by a signal gives -1.
    return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
}
