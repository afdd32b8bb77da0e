#include <gmock/gmock.h>

#include <filesystem>
#include <fstream>
#include <regex>
#include <set>
#include <sstream>

#include "tests/PackedWorld.h"

namespace fs = std::filesystem;

namespace {

/// What stands in quotes in these files and has the name of a picture. Self-checks also name what they write.
std::set<std::string> picturesNamedIn(const fs::path& folder, const char* extension) {
    const std::regex name(R"re("([\w./%-]*[\w%]\.(?:png|jpg))")re");
    std::set<std::string> names;
    for (const fs::directory_entry& file : fs::recursive_directory_iterator(folder)) {
        const bool isSelfCheck = file.path().string().find("/unitTest/") != std::string::npos;
        if (file.path().extension() != extension || isSelfCheck) continue;
        std::ostringstream text;
        text << std::ifstream(file.path()).rdbuf();
        const std::string all = text.str();
        for (std::sregex_iterator match(all.begin(), all.end(), name), end; match != end; ++match)
            names.insert((*match)[1]);
    }
    return names;
}

/// The paths of all pictures that the packer draws, a line each.
std::string drawnPictures() {
    std::string paths;
    for (const fs::directory_entry& file : fs::recursive_directory_iterator(packedWorld() / "package"))
        paths += file.path().string() + "\n";  // some are drawn from the game's tables, and in no list
    for (const fs::directory_entry& list : fs::directory_iterator("resources/drawings")) {
        std::ifstream lines(list.path());
        std::string folder;
        for (std::string line, word; std::getline(lines, line);) {
            std::istringstream words(line);
            words >> word;
            if (word == "folder")
                words >> folder;
            else if (word.ends_with(".png"))
                paths += "/" + folder + "/" + word + "\n";
        }
    }
    return paths;
}

}  // namespace

TEST(NamedPictures, OfLayoutsExist) {
    const fs::path package = packedWorld() / "package";
    for (const std::string& name : picturesNamedIn(package / "game/gui", ".paneli"))
        EXPECT_TRUE(fs::exists(package / "game/gui" / name) || fs::exists(package / name)) << name;
}

TEST(NamedPictures, OfTheCodeExist) {
    // The code often puts the folder in front and a number in the middle. Names that begin with '_' are ends.
    const std::string drawn = drawnPictures();
    for (const std::string& name : picturesNamedIn("src", ".cpp")) {
        if (name.starts_with('_')) continue;
        const std::string pattern = std::regex_replace(name, std::regex("%[a-z]"), "[^/\n]+");
        EXPECT_TRUE(std::regex_search(drawn, std::regex("/" + pattern + "\n"))) << name << " isn't drawn";
    }
}
