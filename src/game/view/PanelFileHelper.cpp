/*
 * Fills a map from file name to path by walking a folder, and separately asks the phone for paths
 * in the package. The two don't mix: getPanelFilePath never looks into s_files.
 */
#include "game/view/PanelFileHelper.h"

#include <filesystem>
#include <set>

#include "engine/phone/QVAndroidUtil.h"
#include "platform/engine/base/Log.h"

namespace fs = std::filesystem;

void PanelFileHelper::loadPanelFilePath(const std::string& folder) {
    // The set sorts the paths, so which of two files with the same name wins doesn't depend on the
    // order of the walk.
    std::set<fs::path> files;
    std::error_code failed;
    // With an error code the iterator doesn't throw. A failure ends the walk, but files found
    // before it are still added below.
    for (fs::recursive_directory_iterator entry(folder, failed), end; !failed && entry != end;
         entry.increment(failed)) {
        if (entry->path().filename() == "panelResources") {
            entry.disable_recursion_pending();
        } else if (std::error_code ignored; !entry->is_directory(ignored)) {
            files.insert(entry->path());
        }
    }
    if (failed) {
        engine::log("[Error]PanelFileHelper::loadPanelFilePath, %s: %s", folder.c_str(),
                    failed.message().c_str());
    }
    for (const fs::path& file : files) {
        const std::string path = file.string();
        // Cuts off what precedes the resource folder: "/data/game/gui/a.paneli" becomes
        // "game/gui/a.paneli". A path without it stays whole.
        const size_t start = path.find("game/gui");
        s_files[file.filename()] = start == std::string::npos ? path : path.substr(start);
    }
}

void PanelFileHelper::initPanelFilePathMap() {
    QVAndroidUtil::initPanelFilePathMap();
}

std::string PanelFileHelper::getPanelFilePath(const std::string& name) {
    return QVAndroidUtil::getPanelFilePath(name + ".paneli");
}
