/*
 * Reads a resource from one file, whose path is prefix plus name.
 */
#include "engine/resource/QVPlainFileReader.h"

#include "platform/engine/base/Files.h"

const unsigned char* QVPlainFileReader::read(const std::string& name, size_t& length) {
    return keep(Buffer(engine::Files::read(m_prefix + name, "rb", length)));
}
