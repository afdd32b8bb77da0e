#pragma once

#include <string>

#include "game/data/config/TAVConfig.h"
#include "tests/support/TemporaryFolder.h"

/// Where a phone keeps the game's files, empty at first. The configuration points there.
class PhoneFolder : public TemporaryFolder {
public:
    PhoneFolder() {
        TAVConfig::WORK_FULLPATH = path();
        TAVConfig::RES_FULLPATH = path("res/");
        TAVConfig::DB_FILE_UPDATE = path("res/table.db");
        TAVConfig::DB_FILE_RUNTIME = path("res/table_read.db");
    }
    ~PhoneFolder() {
        for (std::string* path : {&TAVConfig::WORK_FULLPATH, &TAVConfig::RES_FULLPATH,
                                  &TAVConfig::DB_FILE_UPDATE, &TAVConfig::DB_FILE_RUNTIME})
            path->clear();
        TAVConfig::RES_VERSION = 0;
    }
};
