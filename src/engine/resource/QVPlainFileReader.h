#pragma once

#include "engine/resource/QVFileReader.h"

/// Reads resources that are files of their own, wherever `engine::Files` finds them.
class QVPlainFileReader : public QVFileReader {
public:
    const unsigned char* read(const std::string& name, size_t& length) override;
};
