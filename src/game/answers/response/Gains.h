#pragma once

#include <string>
#include <vector>

#include "platform/engine/tree/Scene.h"

/// What an answer has brought the player: pairs of item and count.
using Gains = std::vector<std::vector<int>>;

std::string textOf(const Gains& gains);                          ///< A line for each.
void showGains(const engine::Scene* place, const Gains& gains);  ///< In a popup there, or else in a toast.
void toastGains(const Gains& gains);  ///< Where the window that would show them may not open any more.
