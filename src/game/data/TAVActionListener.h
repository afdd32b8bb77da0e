#pragma once

class TAVAction;

/// The running scene is called before and after each action is executed. It does the work of a plain action
/// in the second call.
class TAVActionListener {
public:
    virtual ~TAVActionListener() = default;
    virtual void actionWillExecute(TAVAction* action) = 0;
    virtual void actionDidExecute(TAVAction* action) = 0;
};
