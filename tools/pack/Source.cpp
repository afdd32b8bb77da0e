/*
 * Reads the indented text sources and has the helpers for whole files. A file is split into
 * numbered SourceLines, and these are nested into SourceBlocks by their indentation. Callers then
 * take a line apart from the left: each successful read removes what it has read, and end makes
 * sure that nothing is left. Whatever doesn't fit throws a SourceError with file and line, so
 * reading stops at the first mistake.
 */
#include "tools/pack/Source.h"

#include <algorithm>
#include <charconv>
#include <fstream>
#include <limits>
#include <sstream>
#include <utility>

namespace fs = std::filesystem;

namespace pack {

SourceError::SourceError(const fs::path& file, int line, const std::string& reason)
    : std::runtime_error(file.string() + ":" + std::to_string(line) + ": " + reason) {}

SourceLine::SourceLine(fs::path file, int number, std::string text)
    : m_file(std::move(file)), m_number(number), m_rest(std::move(text)) {
    // Takes away the '\r' of Windows line ends too. If there are only blanks, find_last_not_of
    // returns npos, and npos + 1 is 0, so everything goes.
    m_rest.erase(m_rest.find_last_not_of(" \t\r") + 1);
    const size_t start = std::min(m_rest.find_first_not_of(' '), m_rest.size());
    // "  look 3" has the indent 2 and leaves "look 3" to be read.
    m_indent = static_cast<int>(start);
    m_rest.erase(0, start);
}

std::string SourceLine::place() const {
    return m_file.string() + ":" + std::to_string(m_number);
}

// Removes the blanks behind the word too, so what is left starts with a word or is empty. The
// other methods and atEnd rely on that.
std::string SourceLine::word(const char* what) {
    if (atEnd()) refuse(std::string(what) + " is missing at the end of the line");
    const size_t end = std::min(m_rest.find(' '), m_rest.size());
    std::string word = m_rest.substr(0, end);
    m_rest.erase(0, std::min(m_rest.find_first_not_of(' ', end), m_rest.size()));
    return word;
}

// Matches whole words only: "look" isn't found in "looks 3", as a blank or the end must follow.
// Blanks within `words` must be the same in the line. Without a match the line stays unchanged.
bool SourceLine::accept(std::string_view words) {
    const size_t end = words.size();
    if (!m_rest.starts_with(words) || (m_rest.size() > end && m_rest[end] != ' ')) return false;
    m_rest.erase(0, std::min(m_rest.find_first_not_of(' ', end), m_rest.size()));
    return true;
}

void SourceLine::expect(std::string_view words) {
    if (accept(words)) return;
    refuse("'" + std::string(words) + "' is expected" + (atEnd() ? "" : " before '" + m_rest + "'"));
}

template <class Integer>
Integer SourceLine::parse(std::string_view digits, const char* what, Integer lowest, Integer highest) const {
    // from_chars reports numbers that don't fit the type, and stops at the first character that
    // isn't part of the number. Comparing `end` therefore refuses "3x", and an empty text is an
    // error as well.
    Integer value = 0;
    const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), value);
    if (error != std::errc() || end != digits.data() + digits.size() || value < lowest || value > highest)
        refuse(std::string(what) + " is a number from " + std::to_string(lowest) + " to " +
               std::to_string(highest) + ", not '" + std::string(digits) + "'");
    return value;
}

int32_t SourceLine::integer(const char* what, int32_t lowest, int32_t highest) {
    // The view points into the string that word returns, which lives until parse is done.
    return parse(word(what), what, lowest, highest);
}

int64_t SourceLine::longInteger(const char* what) {
    return parse(word(what), what, std::numeric_limits<int64_t>::min(), std::numeric_limits<int64_t>::max());
}

// Splits at the first sign: "2x1" with 'x' gives 2 and 1. Both numbers have the same limits, and a
// missing one is refused by parse.
SourceLine::Pair SourceLine::pair(const char* what, char sign, int lowest, int highest) {
    const std::string text = word(what);
    const size_t middle = text.find(sign);
    if (middle == std::string::npos)
        refuse(std::string(what) + " looks like 3" + sign + "2, not '" + text + "'");
    return {parse(std::string_view(text).substr(0, middle), what, lowest, highest),
            parse(std::string_view(text).substr(middle + 1), what, lowest, highest)};
}

std::string SourceLine::rest(const char* what) {
    if (atEnd()) refuse(std::string(what) + " is missing at the end of the line");
    // Leaves the line empty, so a call of end after it succeeds.
    return std::exchange(m_rest, "");
}

void SourceLine::end() const {
    if (!atEnd()) refuse("nothing is expected here, but there is '" + m_rest + "'");
}

void SourceLine::refuse(const std::string& reason) const {
    throw SourceError(m_file, m_number, reason);
}

std::vector<SourceLine> readSource(const fs::path& file) {
    std::istringstream text(readFile(file));
    std::vector<SourceLine> lines;
    std::string line;
    // Counts the skipped lines too, so that errors name the line that an editor shows.
    for (int number = 1; std::getline(text, line); number++) {
        // Indentation is counted in blanks, so a tab would have no clear width. It's refused
        // anywhere in a line, even in a comment.
        if (line.find('\t') != std::string::npos)
            throw SourceError(file, number, "a tab; indent with blanks");
        const size_t start = line.find_first_not_of(" \r");
        if (start != std::string::npos && line[start] != '#') lines.emplace_back(file, number, line);
    }
    return lines;
}

namespace {

/// Takes the lines from `next` on that belong together, and whatever is indented below each.
std::vector<SourceBlock> takeBlocks(const std::vector<SourceLine>& lines, size_t& next, int indent) {
    std::vector<SourceBlock> blocks;
    // A line with less indent ends this level. `next` still points at it, so the caller goes on
    // there.
    while (next < lines.size() && lines[next].indent() >= indent) {
        // The first deeper line sets the indent for all lines directly below the same block. With
        // indents 0, 4, 2 the last line is refused: it ends the level of 4, but the block at 0 has
        // its inner lines already.
        if (lines[next].indent() == indent)
            blocks.push_back({lines[next++], {}});
        else if (!blocks.empty() && blocks.back().inner.empty())
            blocks.back().inner = takeBlocks(lines, next, lines[next].indent());
        else
            lines[next].refuse("this line is indented like none above it");
    }
    return blocks;
}

}  // namespace

std::vector<SourceBlock> readBlocks(const fs::path& file) {
    const std::vector<SourceLine> lines = readSource(file);
    size_t next = 0;
    // Starts at indent 0, so a first line that is indented is refused, having no block above it.
    return takeBlocks(lines, next, 0);
}

void refuseAnyBelow(const SourceBlock& block) {
    if (!block.inner.empty()) block.inner.front().line.refuse("nothing can stand below this line");
}

std::vector<fs::path> sourcesIn(const fs::path& folder, const char* extension) {
    std::vector<fs::path> files;
    if (!fs::exists(folder)) return files;
    for (const fs::directory_entry& entry : fs::directory_iterator(folder))
        if (entry.path().extension() == extension) files.push_back(entry.path());
    // A directory_iterator has no fixed order; sorting makes the result repeatable.
    std::sort(files.begin(), files.end());
    return files;
}

std::vector<std::string> filesBelow(const fs::path& folder) {
    std::vector<std::string> files;
    if (!fs::exists(folder)) return files;
    // The order isn't fixed here, so callers that need one must sort.
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder))
        if (entry.is_regular_file()) files.push_back(fs::relative(entry.path(), folder));
    return files;
}

std::string readFile(const fs::path& file) {
    std::ifstream stream(file, std::ios::binary);
    std::ostringstream bytes;
    // Inserting an empty buffer sets the fail bit, so an empty file looks like a failure until its
    // size is checked.
    if (!stream || !(bytes << stream.rdbuf() || fs::file_size(file) == 0))
        throw std::runtime_error(file.string() + ": can't be read");
    return bytes.str();
}

void writeFile(const fs::path& file, std::string_view bytes) {
    fs::create_directories(file.parent_path());
    std::ofstream stream(file, std::ios::binary);
    stream.write(bytes.data(), static_cast<std::streamsize>(bytes.size()));
    // Closing writes what is still buffered, so the check after it also notices a disk that is
    // full.
    stream.close();
    if (!stream) throw std::runtime_error(file.string() + ": can't be written");
}

}  // namespace pack
