#pragma once

class TAVAction;

/// The running scene hears of each action before and after it. The work of a plain action is done in the
/// second call.
class TAVActionListener {
public:
    virtual ~TAVActionListener() = default;
    virtual void actionWillExecute(TAVAction* action) = 0;
    virtual void actionDidExecute(TAVAction* action) = 0;
};
