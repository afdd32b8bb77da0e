#pragma once

#include <string>

/// Labels and portraits of characters.
class ModelInfoText {
public:
    static std::string getJobText(int job);
    static std::string getAttackTypeText(int type);
    static std::string getPlayerIconPath(int job, int sex);  ///< "" for an unknown job.
};
