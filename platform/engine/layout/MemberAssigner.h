#pragma once

namespace engine {

class Node;
class Object;

/// Implemented by a view, or by the owner of a layout, that needs nodes of the layout.
class MemberAssigner {
public:
    virtual ~MemberAssigner() = default;
    /// Called for each node with a `member`. The node's properties are already set, but it has no children
    /// yet. `target` is this object. False when this object doesn't know the name; reading goes on.
    virtual bool assignMember(Object* target, const char* name, Node* node) = 0;
};

}  // namespace engine
