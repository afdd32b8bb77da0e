/*
 * Turns text lists into PNG files in two stages. First all lists are read on one thread into a
 * single vector of pictures, so that errors of syntax, unknown recipes and double paths come up
 * before anything is drawn. Then the pictures are drawn in parallel, each with its own Details and
 * Sketch, while the shared vector is only read. Errors get the place of their line in front, in
 * both stages.
 */
#include "tools/pack/drawings/Drawings.h"

#include <algorithm>
#include <cstdio>
#include <fstream>
#include <map>
#include <set>
#include <sstream>
#include <stdexcept>
#include <vector>

#include "tools/pack/drawings/OnAllCores.h"
#include "tools/pack/drawings/Recipe.h"

namespace drawings {

namespace {

namespace fs = std::filesystem;

/// One line of a list.
struct Picture {
    // Kept for errors while drawing, long after the list was read.
    std::string place;  ///< "FILE:LINE"
    fs::path path;
    int width = 0;
    int height = 0;
    // Points into the global lists of recipes; not owned.
    const Recipe* recipe = nullptr;
    std::vector<std::string> details;
};

std::vector<std::string> wordsOf(const std::string& line) {
    std::vector<std::string> words;
    std::istringstream in(line);
    // A '#' starts a comment only at the beginning of a word, so "grip=#c23b25" stays whole.
    for (std::string word; in >> word && word.front() != '#';) words.push_back(word);
    return words;
}

/// Whether the path stays below the folder that it is put into.
bool isInside(const fs::path& path) {
    // Compares whole parts of the path: "a/../b" is refused, a name such as "a..b" is not.
    return path.is_relative() && std::find(path.begin(), path.end(), "..") == path.end();
}

Picture pictureOf(const std::vector<std::string>& words, const fs::path& folder) {
    if (words.size() < 3) throw std::runtime_error("a picture takes a name, a size and a recipe");
    Picture picture;
    picture.path = folder / words[0];
    // Tested after joining, because an absolute name would replace the folder, and the folder
    // itself comes from the list too.
    if (!isInside(picture.path)) throw std::runtime_error("\"" + words[0] + "\" leaves the folder");
    int end = 0;
    constexpr int kLargest = 2048;  // the side of a texture that every phone takes
    // At most four characters are read for a number, so it can't overflow. %n stores how much was
    // read and doesn't count as a result: for "64x64p" that is 5 of 6 characters, so the size is
    // refused. "0x64" fails the lower limit.
    if (std::sscanf(words[1].c_str(), "%4dx%4d%n", &picture.width, &picture.height, &end) != 2 ||
        words[1].begin() + end != words[1].end() || std::min(picture.width, picture.height) < 1 ||
        std::max(picture.width, picture.height) > kLargest)
        throw std::runtime_error("\"" + words[1] + "\" is no size: it reads like 64x64");
    picture.recipe = findRecipe(words[2]);
    if (!picture.recipe) throw std::runtime_error("no recipe draws a \"" + words[2] + "\"");
    picture.details.assign(words.begin() + 3, words.end());
    return picture;
}

// Replaces each "$name" by its words before the line is interpreted, so a shorthand may also
// supply the size or the recipe. It goes one level deep: a '$' word inside a shorthand is passed
// on as it stands.
std::vector<std::string> spelledOut(const std::vector<std::string>& words,
                                    const std::map<std::string, std::vector<std::string>>& shorthands) {
    std::vector<std::string> all;
    for (const std::string& word : words) {
        if (word.front() != '$') {
            all.push_back(word);
            continue;
        }
        const auto shorthand = shorthands.find(word);
        if (shorthand == shorthands.end())
            throw std::runtime_error("nothing above says what " + word + " is");
        all.insert(all.end(), shorthand->second.begin(), shorthand->second.end());
    }
    return all;
}

// Folder and shorthands hold for the lines below them, up to the end of the same file. `paths` is
// shared by all lists, so a picture that two files name is also found.
void readList(const fs::path& file, std::vector<Picture>& pictures, std::set<fs::path>& paths) {
    std::ifstream in(file);
    if (!in) throw std::runtime_error(file.string() + ":1: can't be read");
    fs::path folder;
    std::map<std::string, std::vector<std::string>> shorthands;
    int number = 0;
    for (std::string line; std::getline(in, line);) {
        const std::string place = file.string() + ":" + std::to_string(++number);
        const std::vector<std::string> words = wordsOf(line);
        if (words.empty()) continue;
        // Only with exactly two words; a longer line that begins with "folder" is read as a
        // picture.
        if (words[0] == "folder" && words.size() == 2) {
            folder = words[1];
            continue;
        }
        if (words[0].front() == '$' && words.size() > 2 && words[1] == "=") {
            // Defining a name again replaces its words for the lines that follow.
            shorthands[words[0]].assign(words.begin() + 2, words.end());
            continue;
        }
        try {
            pictures.push_back(pictureOf(spelledOut(words, shorthands), folder));
        } catch (const std::exception& error) {
            throw std::runtime_error(place + ": " + error.what());
        }
        pictures.back().place = place;
        if (!paths.insert(pictures.back().path).second)
            throw std::runtime_error(place + ": " + pictures.back().path.string() + " is drawn twice");
    }
}

/// All pictures of a recipe have the same seed, so that a pressed button has the same grain as the other one.
/// Only the detail "variant" changes it.
unsigned seedOf(const Recipe& recipe, Details& details) {
    // An FNV-1a hash of the name, with unsigned arithmetic that wraps, so the seed is the same on
    // every run. "variant=2" adds 2. Asking for the variant here also marks it as known, so that
    // any recipe accepts it.
    unsigned seed = 2166136261U;
    for (const char* letter = recipe.name; *letter; ++letter)
        seed = (seed ^ static_cast<unsigned char>(*letter)) * 16777619U;
    return seed + static_cast<unsigned>(details.number("variant", 0));
}

void draw(const Picture& picture, const fs::path& folder) {
    Details details(picture.details);
    Sketch sketch(picture.width, picture.height, seedOf(*picture.recipe, details), picture.recipe->units);
    picture.recipe->draw(sketch, details);
    // The recipe asks for its details while it draws, so unknown ones show only now. Both checks
    // come before saving, so a refused picture leaves no file.
    details.expectAllUsed();
    if (sketch.isEmpty()) throw std::runtime_error("the picture came out empty");
    const fs::path path = folder / picture.path;
    if (!sketch.save(path)) throw std::runtime_error("can't write " + path.string());
}

}  // namespace

void drawPictures(const fs::path& lists, const fs::path& folder) {
    std::vector<fs::path> files;
    for (const fs::directory_entry& entry : fs::directory_iterator(lists))
        if (entry.path().extension() == ".txt") files.push_back(entry.path());
    // A directory is listed in no fixed order. Sorting settles which of two equal paths is
    // reported, and which error comes first.
    std::sort(files.begin(), files.end());

    std::vector<Picture> pictures;
    std::set<fs::path> paths;
    for (const fs::path& file : files) readList(file, pictures, paths);
    // Done before the threads start, so that they only have to write files.
    for (const Picture& picture : pictures) fs::create_directories((folder / picture.path).parent_path());

    onAllCores(pictures.size(), [&](size_t at) {
        try {
            draw(pictures[at], folder);
        } catch (const std::exception& error) {
            // The place is added inside the work, because the caller gets only the error and not
            // the number.
            throw std::runtime_error(pictures[at].place + ": " + error.what());
        }
    });
}

}  // namespace drawings
