#pragma once

/// True when the player can choose his own way. When he follows the leader of a team, he can't, and a toast
/// tells him so.
bool mayWalk();
