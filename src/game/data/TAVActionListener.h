#pragma once

class TAVAction;

/// The running scene is told before and after each action; for plain actions the second call is where the
/// work is done.
class TAVActionListener {
public:
    virtual ~TAVActionListener() = default;
    virtual void actionWillExecute(TAVAction* action) = 0;
    virtual void actionDidExecute(TAVAction* action) = 0;
};
