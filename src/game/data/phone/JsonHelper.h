#pragma once

#include <map>
#include <string>

/// The JSON for the phone's Java side: objects whose members are texts.
class JsonHelper {
public:
    static std::string createJsonByMap(const std::map<std::string, std::string>& map);  ///< {"a":"1","b":"x"}
    /// A text member of an object; "" when there is none, or no object.
    static std::string parseJsonByKey(const std::string& json, const std::string& key);
};
