/*
 * Turns a layout file on disk into a tree of LayoutElement and keeps that tree under its path.
 * load() compares the file's present state with the one noted at the last good parse, and hands
 * out the kept tree when they agree. Otherwise a LayoutParser, made for that one call, walks the
 * XML, logs what it refuses and gives a tree only when nothing was refused.
 */
#include "platform/engine/layout/LayoutFile.h"

#include <sys/stat.h>
#include <tinyxml2.h>

#include <algorithm>
#include <unordered_map>
#include <vector>

#include "platform/engine/base/Log.h"
#include "platform/engine/layout/LayoutAttribute.h"
#include "platform/engine/layout/LoaderRegistry.h"
#include "platform/engine/tree/Node.h"

namespace engine {

namespace {

/// Tells one state of a file from the next, also when it was replaced twice within a tick of the clock.
struct FileState {
    time_t seconds = 0;
    long nanoseconds = 0;
    off_t size = 0;
    ino_t number = 0;

    static FileState of(const std::string& path) {
        struct stat info {};
        // A file that can't be examined gets the state of all zeros, which differs from that of a
        // real kept file, so load() goes on to the parser and its error.
        if (stat(path.c_str(), &info) != 0) return {};
        return {info.st_mtim.tv_sec, info.st_mtim.tv_nsec, info.st_size, info.st_ino};
    }
    bool operator==(const FileState&) const = default;
};

/// Reads a file to its end even when something is wrong, so that its author sees all faults at once.
class LayoutParser {
public:
    explicit LayoutParser(const std::string& path) : m_path(path) {}

    std::shared_ptr<const LayoutElement> parse() {
        tinyxml2::XMLDocument document;
        if (document.LoadFile(m_path.c_str()) != tinyxml2::XML_SUCCESS) {
            refuse(document.ErrorLineNum(), "no readable XML", document.ErrorName());
            return nullptr;
        }
        const tinyxml2::XMLElement* layout = document.FirstChildElement("layout");
        if (!layout) {
            refuse(1, "no element", "layout");
            return nullptr;
        }
        // A nameless parent, so that the root is read by the same code as all other elements. Two
        // elements in `<layout>` give it two children and are refused.
        LayoutElement holder;
        readChildren(*layout, holder);
        if (holder.children.size() != 1)
            refuse(layout->GetLineNum(), "not exactly one root in", layout->Name());
        // Asked only after the whole walk. Past this point there is exactly one child, so front()
        // exists.
        if (m_refused) return nullptr;
        return std::make_shared<LayoutElement>(std::move(holder.children.front()));
    }

private:
    void readChildren(const tinyxml2::XMLElement& xml, LayoutElement& element) {
        // XML comments are neither element nor text and are passed over. tinyxml2 by default drops
        // text that is only whitespace, so indentation isn't refused.
        for (const auto* child = xml.FirstChild(); child; child = child->NextSibling()) {
            if (const tinyxml2::XMLElement* inner = child->ToElement()) {
                element.children.push_back(readElement(*inner));
            } else if (child->ToText()) {
                refuse(child->GetLineNum(), "text between elements", child->Value());
            }
        }
    }

    LayoutElement readElement(const tinyxml2::XMLElement& xml) {
        LayoutElement element;
        element.kind = xml.Name();
        if (NodeLoader* loader = m_elements->find(element.kind)) {
            // The node made here only answers the `fits` questions; the view's own nodes are made
            // later, by LayoutReader::build().
            readAttributes(xml, loader->createNode(nullptr, nullptr), element);
        } else {
            refuse(xml.GetLineNum(), "unknown element", xml.Name());
        }
        // Also done for an unknown element, whose attributes stay unchecked, so that faults
        // further in are logged too.
        readChildren(xml, element);
        return element;
    }

    /// `example` is a node of the kind that the element makes. It tells which attributes fit.
    void readAttributes(const tinyxml2::XMLElement& xml, const Node* example, LayoutElement& element) {
        std::vector<const tinyxml2::XMLAttribute*> unread;
        for (const auto* given = xml.FirstAttribute(); given; given = given->Next()) unread.push_back(given);
        // In the order of the table, not of the file.
        for (const LayoutAttribute& attribute : layoutAttributes()) {
            const auto given = std::find_if(unread.begin(), unread.end(),
                                            [&](const auto* one) { return attribute.name == one->Name(); });
            // An attribute that doesn't fit stays in `unread`: a later row of the same name may
            // still take it, otherwise it is refused below as unknown.
            if (given == unread.end() || !attribute.fits(example)) continue;
            if (!attribute.read((*given)->Value(), element))
                refuse((*given)->GetLineNum(), "no value for " + attribute.name, (*given)->Value());
            // Taken out even when its value was refused, so that it isn't reported a second time
            // as unknown, and so that a later row of the same name can't read it again.
            unread.erase(given);
        }
        for (const auto* unknown : unread)
            refuse(unknown->GetLineNum(), "unknown attribute of " + element.kind, unknown->Name());
    }

    void refuse(int line, const std::string& problem, const char* name) {
        log("[Error]LayoutReader::read, %s:%i, %s: %s", m_path.c_str(), line, problem.c_str(), name);
        m_refused = true;
    }

    const std::string& m_path;
    const Ref<LoaderRegistry> m_elements = LoaderRegistry::create();
    // Never set back, so a parser serves for one file and one parse.
    bool m_refused = false;
};

struct ParsedFile {
    FileState state;
    std::shared_ptr<const LayoutElement> root;
};

}  // namespace

std::shared_ptr<const LayoutElement> LayoutFile::load(const std::string& path) {
    static auto& files = *new std::unordered_map<std::string, ParsedFile>;
    // Taken before parsing: if the file is written meanwhile, the older state is kept and the next
    // call parses again.
    const FileState state = FileState::of(path);
    const auto known = files.find(path);
    if (known != files.end() && known->second.state == state) return known->second.root;
    const std::shared_ptr<const LayoutElement> root = LayoutParser(path).parse();
    // A refused file isn't kept, so each further call parses and logs it again. Replacing an entry
    // leaves the old tree alive for callers that still hold it.
    if (root) files[path] = {state, root};
    return root;
}

}  // namespace engine
