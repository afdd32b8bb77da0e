#pragma once

#include <string>

/// The pictures of a button, by state.
struct TAVButtonImageData {
    std::string normal;
    std::string highlighted;
    std::string disabled;
    std::string selected;
};
