#pragma once

class TAVTabViewListener {
public:
    virtual ~TAVTabViewListener() = default;
    virtual void onTabPressed(int index) = 0;  ///< The tab's page is already visible.
};
