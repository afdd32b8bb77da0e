#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

/// Whole files and folders, on any thread. Nothing throws: a failure is a result and a log line.
///
/// A *plain path* goes to the file system as it stands; "SD" in a name means one. A *resource name* is looked
/// up by `engine::Files`, which also knows the application's package and the search paths.
class QVFileUtil {
public:
    /// Where the device lets the game write. The Java side is asked until it has answered; without one it is
    /// the platform's folder.
    static std::string getWritableRoot();

    // Reading
    /// The bytes of a plain path in a buffer from `new[]`, which the caller deletes. Null, and a length of 0,
    /// for what is no readable file. `mode` is "r" or "rb", which are the same.
    static unsigned char* getFileDataFromSD(const std::string& path, const char* mode, size_t& length);
    static std::string getContentFromSD(const std::string& path);   ///< "" also when there is no such file.
    static std::string getContentFromRes(const std::string& name);  ///< The same for a resource name.
    static std::string getMD5(const char* path);  ///< 32 lower-case digits; "" without a readable file.

    // Writing: 0, or -1 when the file can't be written whole or would be empty. An older one stays as it was
    // then.
    static int writeDataToFile(const std::string& path, const unsigned char* bytes, int64_t length);
    /// The same for the few texts that mustn't be lost: the disk has it on return, come what may.
    static int writeStringToFile(const std::string& path, const char* text);
    /// Returns when the disk has all that was written so far, by anybody, where `path` lies.
    static bool flushToDisk(const std::string& path);

    // Copying: 0, or -1; an empty file can't be copied. With texts the folder of `to` is made first.
    static int copyFile(const std::string& resourceName, const std::string& to);
    static int copyFile(const char* resourceName, const char* to);
    static int copySDFile(const std::string& path, const std::string& to);
    static int copySDFile(const char* path, const char* to);
    /// Those of the relative paths that exist in the folder. False only without the folder.
    static bool copyFiles(const std::string& folder, const std::vector<std::string>& paths,
                          const std::string& toFolder);
    /// The files of a folder, without its subfolders. Both names end in "/".
    static bool copyDirectory(const std::string& folder, const std::string& toFolder);

    // Making and deleting
    static bool makeDir(const std::string& path);  ///< With its parents; true when it exists afterwards.
    /// A file, or a folder with everything in it; true when nothing is there afterwards. Refuses "" and "/".
    static bool deleteFile(const std::string& path);
    static bool deleteFile(const char* path);  ///< Refuses null too.

    // Asking
    static bool isFileExistInSD(const std::string& path);  ///< Folders count.
    static bool isFileExist(const std::string& resourceName);
    static std::string getFullResPath(const std::string& resourceName);
    static int fileSizeInWritePath(const std::string& path);  ///< Of a plain path; 0 without a file.

    /// Whether a name that comes from outside is meant for a place in the folder that it is put behind.
    static bool isInsideFolder(const std::string& name);

    // Parts of a path: "a/b.c.png" has the parent "a/", the name "b.c" and the extension "png".
    static std::string getParent(const std::string& path);
    static std::string getFileNameFromPathWithoutExtension(const char* path);
    static std::string getFileExtension(const char* path);
    static bool isFileNameMatchExtension(const std::string& path, const std::string& extension);
    static std::string getPathWithoutExtension(const char* path);

    static std::string androidSDRoot;  ///< What `getWritableRoot` has been told; empty before.
};
