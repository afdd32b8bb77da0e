/*
 * Turns the command line into an Options object. Switches without a value are tried first; any
 * other argument is looked up in a table that pairs its name with a reader, which gets the next
 * argument as its value. Readers write straight into the options and return false for a value they
 * refuse, which ends the reading, so after a failure the options may be half filled.
 */
#include "platform/host/Options.h"

#include <algorithm>
#include <charconv>
#include <cstdio>
#include <utility>

namespace {

/// "LEFT<separator>RIGHT"
bool cut(const std::string& text, char separator, std::string& left, std::string& right) {
    // Only the first separator counts: "a=b=c" gives "a" and "b=c".
    const size_t at = text.find(separator);
    if (at == std::string::npos) return false;
    left = text.substr(0, at);
    right = text.substr(at + 1);
    return true;
}

// The number must reach to the end of the text and be above zero, so "480px", "+5", "0" and "-3"
// are refused.
bool readCount(const std::string& text, int& count) {
    const char* end = text.data() + text.size();
    return std::from_chars(text.data(), end, count).ptr == end && count > 0;
}

bool readSize(const std::string& text, Options& options) {
    std::string width, height;
    return cut(text, 'x', width, height) && readCount(width, options.width) &&
           readCount(height, options.height);
}

// Each use adds an entry, so the option can be repeated. "3:a:b.png" means frame 3 and the file
// "a:b.png".
bool readScreenshot(const std::string& text, Options& options) {
    std::string frame;
    Options::Screenshot& screenshot = options.screenshots.emplace_back();
    return cut(text, ':', frame, screenshot.file) && readCount(frame, screenshot.frame);
}

bool readAnswer(const std::string& text, Options& options) {
    Options::Answer& answer = options.answers.emplace_back();
    return cut(text, '=', answer.name, answer.value);
}

bool readLogPriority(const std::string& text, Options& options) {
    using enum engine::LogPriority;
    constexpr std::pair<const char*, engine::LogPriority> kPriorities[] = {
        {"verbose", Verbose}, {"debug", Debug}, {"info", Info}, {"warning", Warning}, {"error", Error}};
    for (const auto& [name, priority] : kPriorities) {
        if (text != name) continue;
        options.logPriority = priority;
        return true;
    }
    return false;
}

// The field is a template argument, so each text option gets a plain function that fits
// Option::read.
template <std::string Options::*field>
bool readText(const std::string& text, Options& options) {
    options.*field = text;
    return !text.empty();
}

struct Option {
    const char* name;
    bool (*read)(const std::string& value, Options& options);
};
// "--server-type 2" is short for "--answer getServerType=2". The lambdas capture nothing, which
// lets them turn into function pointers.
constexpr Option kOptions[] = {
    {"--size", readSize},
    {"--frames", [](const std::string& text, Options& options) { return readCount(text, options.frames); }},
    {"--screenshot", readScreenshot},
    {"--folder", readText<&Options::folder>},
    {"--package", readText<&Options::package>},
    {"--server-type",
     [](const std::string& text, Options& options) { return readAnswer("getServerType=" + text, options); }},
    {"--answer", readAnswer},
    {"--answers", readText<&Options::answersFile>},
    {"--log", readLogPriority},
    {"--run", readText<&Options::function>},
};

// The assignments double as the result. The one that stores false is negated, so that a recognised
// switch returns true.
bool readSwitch(const std::string& argument, Options& options) {
    if (argument == "--headless") return options.isHeadless = true;
    if (argument == "--no-java") return !(options.hasJava = false);
    return false;
}

}  // namespace

bool readOptions(int argc, char** argv, Options& options) {
    for (int i = 1; i < argc; ++i) {
        const std::string argument = argv[i];
        if (readSwitch(argument, options)) continue;
        const auto* option = std::find_if(std::begin(kOptions), std::end(kOptions),
                                          [&](const Option& option) { return argument == option.name; });
        if (option == std::end(kOptions)) {
            std::fprintf(stderr, "Unknown option %s; ./play --help names them.\n", argv[i]);
            return false;
        }
        // The next argument is taken as it is, even if it looks like an option: "--folder
        // --headless" names a folder. At the end of the line the reader gets an empty text.
        const std::string value = ++i < argc ? argv[i] : "";
        if (!option->read(value, options)) {
            std::fprintf(stderr, "'%s' is no value for %s; see ./play --help.\n", value.c_str(),
                         option->name);
            return false;
        }
    }
    return true;
}
