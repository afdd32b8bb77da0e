#pragma once

namespace engine {

class Node;
class Object;

/// A view, or the owner of a layout, that wants to know the nodes its layout names.
class MemberAssigner {
public:
    virtual ~MemberAssigner() = default;
    /// Called for each node with a `member`, its properties set and its children still to come. `target` is
    /// the object that was asked: this one. False when the name means nothing here; reading goes on.
    virtual bool assignMember(Object* target, const char* name, Node* node) = 0;
};

}  // namespace engine
