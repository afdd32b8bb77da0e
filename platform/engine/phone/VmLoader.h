#pragma once

#include <string>

namespace engine {

/// Loads the Java VM into this process, with the classes of one jar, and hands it to Jni. The VM isn't
/// linked: where it is missing this answers false and says why in the log. Works once in a process.
bool loadJavaVm(std::string jar);

}  // namespace engine
