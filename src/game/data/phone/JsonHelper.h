#pragma once

#include <map>
#include <string>

/// The JSON that the phone's Java side is given: objects of texts.
class JsonHelper {
public:
    static std::string createJsonByMap(const std::map<std::string, std::string>& map);  ///< {"a":"1","b":"x"}
    /// A text member of an object; "" when there is none, or no object.
    static std::string parseJsonByKey(const std::string& json, const std::string& key);
};
