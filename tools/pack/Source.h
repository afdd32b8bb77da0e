#pragma once

#include <cstdint>
#include <filesystem>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

namespace pack {

/// Why a source can't be used: "FILE:LINE: reason", as editors and compilers write it.
class SourceError : public std::runtime_error {
public:
    SourceError(const std::filesystem::path& file, int line, const std::string& reason);
};

/// One line of a source, read word by word from the left. Throws a SourceError when something is missing or
/// isn't allowed.
class SourceLine {
public:
    SourceLine(std::filesystem::path file, int number, std::string text);

    int indent() const { return m_indent; }  ///< Blanks in front.
    std::string place() const;               ///< "FILE:LINE"
    bool atEnd() const { return m_rest.empty(); }
    bool startsWith(char character) const { return !atEnd() && m_rest.front() == character; }

    /// The next word. `what` is for the error when there is none: "a name".
    std::string word(const char* what);
    bool accept(std::string_view words);  ///< Skips these words and returns true, if they come next.
    void expect(std::string_view words);
    int32_t integer(const char* what, int32_t lowest, int32_t highest);
    int64_t longInteger(const char* what);
    /// Two numbers joined by a sign, such as a cell: 12,7.
    struct Pair {
        int first;
        int second;
    };
    Pair pair(const char* what, char sign, int lowest, int highest);
    std::string rest(const char* what);  ///< All that is left, blanks included.
    void end() const;                    ///< Refuses what is left.

    [[noreturn]] void refuse(const std::string& reason) const;

private:
    template <class Integer>
    Integer parse(std::string_view digits, const char* what, Integer lowest, Integer highest) const;

    std::filesystem::path m_file;
    int m_number;
    int m_indent;
    std::string m_rest;
};

/// The lines of a source that say something: without empty ones and those that start with '#'.
std::vector<SourceLine> readSource(const std::filesystem::path& file);

/// A line, and what is indented below it.
struct SourceBlock {
    SourceLine line;
    std::vector<SourceBlock> inner;
};
std::vector<SourceBlock> readBlocks(const std::filesystem::path& file);
void refuseAnyBelow(const SourceBlock& block);  ///< Throws when lines are indented below this one.

/// The files of a folder with this extension, sorted by name. None when there is no such folder.
std::vector<std::filesystem::path> sourcesIn(const std::filesystem::path& folder, const char* extension);

/// The paths of all files below a folder, relative to it. Empty when there is no such folder.
std::vector<std::string> filesBelow(const std::filesystem::path& folder);

std::string readFile(const std::filesystem::path& file);  ///< Throws when that fails.
void writeFile(const std::filesystem::path& file, std::string_view bytes);

}  // namespace pack
