#pragma once

#include <string>
#include <vector>

/// What an answer has brought the player: pairs of item and count.
using Gains = std::vector<std::vector<int>>;

std::string textOf(const Gains& gains);  ///< A line for each.
void showGains(const Gains& gains);      ///< In a popup over the running scene.
void toastGains(const Gains& gains);     ///< Where the window that would show them may not open any more.
