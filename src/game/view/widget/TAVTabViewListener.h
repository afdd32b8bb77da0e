#pragma once

class TAVTabViewListener {
public:
    virtual ~TAVTabViewListener() = default;
    virtual void onTabPressed(int index) = 0;  ///< Its page shows already.
};
