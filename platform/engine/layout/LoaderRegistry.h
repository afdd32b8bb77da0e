#pragma once

#include <string>
#include <unordered_map>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/layout/NodeLoader.h"

namespace engine {

/// Knows the loader for each class in a layout file. Several view classes may use the same file, so every
/// read gets a registry of its own.
class LoaderRegistry : public Object {
public:
    static LoaderRegistry* create();  ///< Knows the elements of layout files.

    /// Makes `loader` responsible for nodes with this `class`, in place of any earlier one.
    void add(const std::string& className, NodeLoader* loader);
    NodeLoader* find(const std::string& className) const;  ///< Null when there is none.

private:
    std::unordered_map<std::string, Ref<NodeLoader>> m_loaders;
};

}  // namespace engine
