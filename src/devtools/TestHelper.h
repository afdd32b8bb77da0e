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

/// What all test scenes and self-checks need: the packaged test files, recorded replies, and ways to lay out
/// what is to be looked at.
///
/// Recorded replies, the samples, lie in packaged texts: a name, ":", the bytes as hexadecimal digits, "~".
class TestHelper {
public:
    static TestHelper* instance();

    // Files
    const std::string& getTestPath() const { return m_testPath; }  ///< A folder to write to. Ends in "/".
    std::string info() const { return "localTestPath=" + m_testPath + "\n"; }
    std::string getDbFile() const { return m_testPath + "db/table.db"; }
    void getBigFilePath(std::string& dataPath, std::string& indexPath) const;
    static void setupBigFile();   ///< Resources come from the big files of the work folder from then on.
    void setupTestFiles() const;  ///< Copies the packaged ones into the test folder.
    static std::string getDownloadURL(const std::string& name);  ///< The servers hand them out, too.

    // Samples. What isn't there is an empty text, and a null buffer
    static std::string getSampleDataHex(const std::string& file, const std::string& name);
    /// A buffer from `new[]`, the caller's.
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

    // To look at
    static void drawCameraBound();  ///< What the camera sees of the world.
    static void drawTextureArray(engine::Node* layer, const std::vector<engine::Texture*>& textures);
    static void showNodeArray(engine::Node* parent, const std::vector<engine::Node*>& nodes);  ///< In rows.
    /// The root of a layout file in which the loader makes this class; null when it can't be read.
    static engine::Node* readLayout(const std::string& file, const std::string& className,
                                    engine::NodeLoader* loader, engine::Object* owner);

private:
    TestHelper();

    const std::string m_testPath;
};
