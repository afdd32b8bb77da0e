#pragma once

/// Whether the player may walk somewhere of his own accord. Who follows the leader of a team is told that he
/// can't.
bool mayWalk();
