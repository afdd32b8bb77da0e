#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "tests/support/TemporaryFolder.h"

namespace {

/// Where the player's profile lies in a program of tests, from before its start on. The profile keeps the
/// path that it finds first: that would be the folder in which the program was started.
class ProfileFolder : public TemporaryFolder {
public:
    ProfileFolder() {
        TAVConfig::WORK_FULLPATH = path();
        CUserProfile::instance();
        TAVConfig::WORK_FULLPATH.clear();
    }
};

const ProfileFolder kFolder;

}  // namespace
