/*
 * Writes and reads flat JSON objects of texts, leaving the escaping and the parsing to Poco.
 */
#include "game/data/phone/JsonHelper.h"

#include <Poco/Exception.h>
#include <Poco/JSON/Object.h>
#include <Poco/JSON/Parser.h>
#include <Poco/JSONString.h>

std::string JsonHelper::createJsonByMap(const std::map<std::string, std::string>& map) {
    std::string json;
    for (const auto& [key, value] : map) {
        // While the text is still empty this is the first member, which takes the brace; later
        // ones take a comma.
        json += (json.empty() ? "{" : ",") + Poco::toJSON(key) + ":" + Poco::toJSON(value);
    }
    return json.empty() ? "{}" : json + "}";
}

std::string JsonHelper::parseJsonByKey(const std::string& json, const std::string& key) {
    try {
        const auto root = Poco::JSON::Parser().parse(json);
        if (root.type() != typeid(Poco::JSON::Object::Ptr)) return {};
        const auto member = root.extract<Poco::JSON::Object::Ptr>()->get(key);
        // A number isn't converted: "a" in {"a":1} gives "".
        return member.isString() ? member.extract<std::string>() : std::string();
    } catch (const Poco::Exception&) {
        return {};
    }
}
