#pragma once

#include <cstddef>
#include <string>

#include "platform/engine/base/Dictionary.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/base/XmlEvents.h"

/// A table of texts by key, read from XML: `<string name="KEY">text</string>`, at any depth.
class TAVTextLoader : public engine::Object, public engine::XmlEvents::Handler {
public:
    // Null when the source is missing or malformed
    static TAVTextLoader* loadWithFile(const std::string& name);
    static TAVTextLoader* loadWithString(const std::string& xml);
    bool initWithFile(const std::string& name);
    bool initWithString(const std::string& xml);

    engine::Text* getString(const std::string& key) const;  ///< Null for an unknown key.
    const char* getCString(const std::string& key) const;

    void startElement(const char* name, const char** attributes) override;
    void endElement(const char* name) override;
    void text(const char* characters, size_t length) override;

private:
    engine::Ref<engine::Dictionary> m_texts;
    std::string m_key;
};
