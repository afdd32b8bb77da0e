/*
 * Builds the bytes of a list of 100 equal players and times reading them into TAVMapPlayer
 * records, against copying the same bytes into a fresh vector. The small builders nest: skills go
 * into a pet, and the pet, a helper and a guild into a player.
 */
#include <vector>

#include "benchmarks/support/Compared.h"
#include "engine/util/QVDataBlock.h"
#include "game/data/TAVMapPlayer.h"
#include "tests/support/WireBytes.h"

// The 100 players who stand on a map that the player enters, each with a pet, a helper and a guild: read into
// records, beside a plain copy of the same bytes.

namespace {

WireBytes pet() {
    const WireBytes skill = WireBytes().i32(1603).i8(1).i8(1);
    return WireBytes().i32(1).text("小火龙").i16(30).zeros(119).list({skill, skill, skill}).i16(0).i8(1);
}

WireBytes playerOnMap() {
    const WireBytes look = WireBytes().zeros(14 * 4);
    const WireBytes helper =
        WireBytes().i32(1).i32(2).text("卫兵").i8(1).i32(3).i8(4).i32(5).i32(6).text("").i64(0);
    const WireBytes guild = WireBytes().i32(1).text("雄狮").i8(2);
    // The order and width of these values are the wire format that TAVMapPlayer reads. A change
    // there needs the same change here, or the values after it are read from the wrong place.
    return WireBytes()
        .i32(10001)
        .text("玩家")
        .i8(1)
        .i16(30)
        .i8(1)
        .i64(1)
        .i8(12)
        .i8(12)
        .object(look)
        .i8(0)
        .i32(-1)
        .list({helper})
        .object(pet())
        .object(guild);
}

const WireBytes& playersOnMap() {
    // Built at the first call and kept; the player is encoded once and then copied 100 times.
    static const WireBytes bytes = WireBytes().list(std::vector<WireBytes>(100, playerOnMap()));
    return bytes;
}

void MapPlayersRead(benchmark::State& state) {
    for (auto _ : state) {
        // A new block for each round, so that reading starts at the first byte again.
        QVDataBlock in(playersOnMap().data(), playersOnMap().size());
        benchmark::DoNotOptimize(in.readObjectList<TAVMapPlayer>());
    }
}

void MapPlayersCopied(benchmark::State& state) {
    for (auto _ : state) {
        const uint8_t* bytes = playersOnMap().data();
        benchmark::DoNotOptimize(std::vector<uint8_t>(bytes, bytes + playersOnMap().size()));
    }
}

}  // namespace

BENCHMARK(MapPlayersRead)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(MapPlayersCopied)->Apply(compared)->Unit(benchmark::kMicrosecond);
