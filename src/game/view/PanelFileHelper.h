#pragma once

#include <map>
#include <string>

/// Where layout files lie, by their names alone.
class PanelFileHelper {
public:
    /// From "confirm.paneli" to "game/gui/confirm.paneli".
    using FileMap = std::map<std::string, std::string>;

    /// Adds all files below a plain path, but for those of folders named "panelResources". Of two with the
    /// same name the later one counts, in the order of their paths.
    static void loadPanelFilePath(const std::string& folder);
    static const FileMap& panelFileMap() { return s_files; }
    static void cleanPanelFileMap() { s_files.clear(); }

    // The same from the phone, which knows the application's package
    static void initPanelFilePathMap();
    static std::string getPanelFilePath(const std::string& name);  ///< Of "confirm"; "" when unknown.

private:
    static inline FileMap s_files;
};
