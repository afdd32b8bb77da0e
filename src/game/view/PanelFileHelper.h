#pragma once

#include <map>
#include <string>

/// Finds the path of a layout file by its name.
class PanelFileHelper {
public:
    /// From "confirm.paneli" to "game/gui/confirm.paneli".
    using FileMap = std::map<std::string, std::string>;

    /// Adds all files below this folder, except those in folders named "panelResources". When files have the
    /// same name, the last one counts, in the order of their paths.
    static void loadPanelFilePath(const std::string& folder);
    static const FileMap& panelFileMap() { return s_files; }
    static void cleanPanelFileMap() { s_files.clear(); }

    // The same for the files in the application's package, which the phone finds
    static void initPanelFilePathMap();
    /// For a name like "confirm"; "" when unknown.
    static std::string getPanelFilePath(const std::string& name);

private:
    static inline FileMap s_files;
};
