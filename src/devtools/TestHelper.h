#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/control/MenuItem.h"

class TAVIData;

namespace engine {
class Node;
class NodeLoader;
class ScrollView;
class Text;
class Texture;
}  // namespace engine

/// What all test scenes and self-checks need: the packaged test files, recorded replies, and functions that
/// show things on the screen.
///
/// The recorded replies are called samples. They are in packaged text files, in this form: a name, ":", the
/// bytes as hexadecimal digits, "~".
class TestHelper {
public:
    static TestHelper* instance();

    // Files
    const std::string& getTestPath() const { return m_testPath; }  ///< A folder to write to. Ends in "/".
    std::string info() const { return "localTestPath=" + m_testPath + "\n"; }
    std::string getDbFile() const { return m_testPath + "db/table.db"; }
    void getBigFilePath(std::string& dataPath, std::string& indexPath) const;
    static void setupBigFile();   ///< From now on, resources come from the big files in the work folder.
    void setupTestFiles() const;  ///< Copies the packaged test files into the test folder.
    /// The address of a test file on the servers.
    static std::string getDownloadURL(const std::string& name);

    // Samples. An unknown sample is an empty text, or a null buffer
    static std::string getSampleDataHex(const std::string& file, const std::string& name);
    /// Returns a buffer from `new[]`, which the caller must delete.
    static unsigned char* getSampleData(const std::string& file, const std::string& name, int& length);
    static void hexStrToTAVData(const std::string& hex, const std::string& label, TAVIData& record);

    // Menus of sub-tests, which scroll when they don't fit. An entry is "label~tag"; a handler finds the tag
    // by getSenderData
    static engine::ScrollView* setupTestMenu(const std::vector<std::string>& entries, engine::Object* target,
                                             const engine::MenuItem::Handler& handler);
    static engine::ScrollView* setupTestMenu(const std::vector<std::string>& entries, engine::Object* target,
                                             const engine::MenuItem::Handler& handler,
                                             const engine::Size& size, const engine::Point& position);
    static engine::Text* getSenderData(engine::Object* sender);

    // Showing things
    static void drawCameraBound();  ///< A frame around the part of the world that the camera sees.
    static void drawTextureArray(engine::Node* layer, const std::vector<engine::Texture*>& textures);
    static void showNodeArray(engine::Node* parent, const std::vector<engine::Node*>& nodes);  ///< In rows.
    /// The root node of a layout file; null when the file can't be read. For `className`, the layout uses
    /// this loader.
    static engine::Node* readLayout(const std::string& file, const std::string& className,
                                    engine::NodeLoader* loader, engine::Object* owner);

private:
    TestHelper();

    const std::string m_testPath;
};
