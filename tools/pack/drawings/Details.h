#pragma once

#include <map>
#include <set>
#include <string>
#include <vector>

#include "tools/pack/drawings/Sketch.h"

namespace drawings {

/// The details that a line of a list gives for its picture, behind the recipe: "blade=steel grip=red jewel".
/// A recipe asks for each detail by name, and says what it is when the line doesn't have it.
///
/// A value that doesn't fit throws a std::runtime_error with the reason.
class Details {
public:
    explicit Details(const std::vector<std::string>& words);

    Paint paint(const std::string& name, Paint otherwise);
    double number(const std::string& name, double otherwise);
    std::string word(const std::string& name, const std::string& otherwise);
    bool has(const std::string& flag);

    void expectAllUsed() const;  ///< Throws when the line names a detail that the recipe never asked for.

private:
    const std::string* find(const std::string& name);

    std::map<std::string, std::string> m_values;
    std::set<std::string> m_asked;
};

}  // namespace drawings
