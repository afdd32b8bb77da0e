#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "tests/support/TemporaryFolder.h"

namespace {

/// The folder for the player's profile in a program of tests. It is set before `main`, because the profile
/// keeps the first path that it gets: otherwise that would be the folder in which the program was started.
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
