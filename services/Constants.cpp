/*
 * Fills a map from names to lists of numbers while it is constructed; lookups then only read it,
 * and fall back on the caller's value.
 */
#include "services/Constants.h"

#include <algorithm>
#include <sstream>

#include "tools/pack/Source.h"

namespace services {

Constants::Constants(const std::filesystem::path& file) {
    for (pack::SourceLine& line : pack::readSource(file)) {
        std::string text = line.rest("a constant");
        // A line such as "A = 1, 2" thus splits at blanks into A, 1 and 2.
        std::ranges::replace_if(
            text, [](char sign) { return sign == '=' || sign == ','; }, ' ');
        std::istringstream words(text);
        std::string name;
        words >> name;
        std::vector<int32_t>& values = m_values[name];
        for (int32_t value = 0; words >> value;) values.push_back(value);
        // Reading stops early at a word that isn't a number, and then the end of the text isn't
        // reached.
        if (values.empty() || !words.eof()) line.refuse("only a number, or a list of them, can be a value");
    }
}

int32_t Constants::number(const std::string& name, int32_t builtIn) const {
    // front() needs a list that isn't empty: the constructor refuses names without values.
    return numbers(name, {builtIn}).front();
}

std::vector<int32_t> Constants::numbers(const std::string& name, const std::vector<int32_t>& builtIn) const {
    const auto found = m_values.find(name);
    return found == m_values.end() ? builtIn : found->second;
}

}  // namespace services
