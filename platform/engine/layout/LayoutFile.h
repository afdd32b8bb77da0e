#pragma once

#include <memory>
#include <string>

#include "platform/engine/layout/LayoutElement.h"

namespace engine {

/// Layout files, each parsed once and kept until it changes on disk.
class LayoutFile {
public:
    /// The root element. Null when the file is missing, or when it has an element, an attribute or a value
    /// that layouts don't have. The log tells the reasons.
    static std::shared_ptr<const LayoutElement> load(const std::string& path);
};

}  // namespace engine
