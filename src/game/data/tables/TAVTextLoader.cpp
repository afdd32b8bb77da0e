/*
 * Fills a dictionary from the events of an XML parser, then answers lookups from it. startElement
 * remembers the key and text stores under it, so the two share m_key; the init methods create the
 * dictionary before parsing because text writes to it.
 */
#include "game/data/tables/TAVTextLoader.h"

#include <string_view>

TAVTextLoader* TAVTextLoader::loadWithFile(const std::string& name) {
    const auto loader = engine::adopt(new TAVTextLoader);
    if (!loader->initWithFile(name)) return nullptr;
    // The local reference ends on return, so this keeps the object alive until the caller can take
    // its own.
    loader->keepThisFrame();
    return loader;
}

TAVTextLoader* TAVTextLoader::loadWithString(const std::string& xml) {
    const auto loader = engine::adopt(new TAVTextLoader);
    if (!loader->initWithString(xml)) return nullptr;
    loader->keepThisFrame();
    return loader;
}

bool TAVTextLoader::initWithFile(const std::string& name) {
    m_texts = engine::Dictionary::create();
    return engine::XmlEvents::parseFile(name, *this);
}

bool TAVTextLoader::initWithString(const std::string& xml) {
    m_texts = engine::Dictionary::create();
    return engine::XmlEvents::parseText(xml.data(), xml.size(), *this);
}

engine::Text* TAVTextLoader::getString(const std::string& key) const {
    return static_cast<engine::Text*>(m_texts->get(key));
}

const char* TAVTextLoader::getCString(const std::string& key) const {
    return m_texts->textAt(key);
}

void TAVTextLoader::startElement(const char* name, const char** attributes) {
    if (std::string_view(name) != "string") return;
    for (; attributes && *attributes; attributes += 2) {
        if (std::string_view(attributes[0]) == "name") m_key = attributes[1];
    }
}

void TAVTextLoader::endElement(const char* /*name*/) {}

void TAVTextLoader::text(const char* characters, size_t length) {
    const std::string_view text(characters, length);
    // Blanks after a closing tag arrive while m_key still holds the last key, and would replace
    // its text.
    if (text.find_first_not_of(" \n\t") == std::string_view::npos) return;  // only the file's white space
    m_texts->set(m_key, engine::Text::create(characters, length));
}
