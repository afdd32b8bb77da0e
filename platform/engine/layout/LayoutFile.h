#pragma once

#include <memory>
#include <string>

#include "platform/engine/layout/LayoutElement.h"

namespace engine {

/// Layout files, each parsed once and kept until it changes on disk.
class LayoutFile {
public:
    /// The root element. Null, with the reasons in the log, for a missing file or one with anything in it
    /// that layouts don't have.
    static std::shared_ptr<const LayoutElement> load(const std::string& path);
};

}  // namespace engine
