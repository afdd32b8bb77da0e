#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

/// Whole files and folders, on any thread. Nothing throws: a failure is a result and a log line.
///
/// A *plain path* goes to the file system unchanged; functions with "SD" in their names take one. A *resource
/// name* is looked up by `engine::Files`, which also knows the application's package and the search paths.
class QVFileUtil {
public:
    /// The folder in which the device lets the game write. Each call asks the Java side, until that has
    /// answered once. Without an answer it is the platform's folder.
    static std::string getWritableRoot();

    // Reading
    /// The bytes of a plain path in a buffer from `new[]`, which the caller deletes. Null, and a length of 0,
    /// when the file can't be read. `mode` is "r" or "rb", which are the same.
    static unsigned char* getFileDataFromSD(const std::string& path, const char* mode, size_t& length);
    static std::string getContentFromSD(const std::string& path);   ///< "" also when there is no such file.
    static std::string getContentFromRes(const std::string& name);  ///< The same for a resource name.
    static std::string getMD5(const char* path);  ///< 32 lower-case digits; "" without a readable file.

    // Writing. Returns 0, or -1 when the file can't be written completely or would be empty. An older file
    // then stays as it was.
    static int writeDataToFile(const std::string& path, const unsigned char* bytes, int64_t length);
    /// The same for the few texts that mustn't be lost: when this returns, the text is really on the disk.
    static int writeStringToFile(const std::string& path, const char* text);
    /// Waits until everything that was written so far, by any program, is really on the disk of `path`.
    static bool flushToDisk(const std::string& path);

    // Copying. Returns 0, or -1; an empty file can't be copied. The functions that take std::string first
    // make the folder of `to`.
    static int copyFile(const std::string& resourceName, const std::string& to);
    static int copyFile(const char* resourceName, const char* to);
    static int copySDFile(const std::string& path, const std::string& to);
    static int copySDFile(const char* path, const char* to);
    /// Copies the files that exist; `paths` are relative to `folder`. False only when there is no such
    /// folder.
    static bool copyFiles(const std::string& folder, const std::vector<std::string>& paths,
                          const std::string& toFolder);
    /// Copies the files of a folder, without its subfolders. Both names end in "/".
    static bool copyDirectory(const std::string& folder, const std::string& toFolder);

    // Making and deleting
    static bool makeDir(const std::string& path);  ///< With its parents; true when it exists afterwards.
    /// Deletes a file, or a folder with everything in it. True when nothing is there afterwards. Refuses ""
    /// and "/".
    static bool deleteFile(const std::string& path);
    static bool deleteFile(const char* path);  ///< Refuses null too.

    // Asking
    static bool isFileExistInSD(const std::string& path);  ///< Folders count.
    static bool isFileExist(const std::string& resourceName);
    static std::string getFullResPath(const std::string& resourceName);
    static int fileSizeInWritePath(const std::string& path);  ///< Of a plain path; 0 without a file.

    /// Whether `folder + name` lies inside that folder. Ask this for every name that comes from outside.
    static bool isInsideFolder(const std::string& name);

    // Parts of a path: "a/b.c.png" has the parent "a/", the name "b.c" and the extension "png".
    static std::string getParent(const std::string& path);
    static std::string getFileNameFromPathWithoutExtension(const char* path);
    static std::string getFileExtension(const char* path);
    static bool isFileNameMatchExtension(const std::string& path, const std::string& extension);
    static std::string getPathWithoutExtension(const char* path);

    static std::string androidSDRoot;  ///< The Java side's answer to `getWritableRoot`; empty before.
};
