#include "services/Guilds.h"
#include "services/Newcomer.h"
#include "services/Records.h"
#include "services/Teams.h"
#include "services/parts/DaysWork.h"
#include "services/parts/GiftsTaken.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId {
    RegionList = 1,
    RegionLogin = 2,
    PlayerCreated = 3,
    GameLogin = 4,
    PlayerDeleted = 6,
    SessionIsOver = 119
};

constexpr const char* kLoginIsOver = "登录已失效，请重新登录。";

ByteWriter loginRecord(const Account& account) {
    ByteWriter out;
    out.text(userId(account.id));
    out.text(std::to_string(account.session));
    out.integer(account.session);
    out.byte(1);  // the server below
    out.text(kRegionCode);
    out.text(account.name);
    return out;
}

ByteWriter serverRecord(const World& world) {
    ByteWriter out;
    out.byte(1);
    out.text("风车");
    out.text("");
    out.text(world.gameAddress);
    return out;
}

/// Returns the session's id. A client asks again when it misses the answer: the same login leads into the
/// same session.
int32_t enter(const Player& player, std::pair<int32_t, int32_t> login, World& world) {
    const Session* session = world.playerInTheGame(player.id).session;
    if (session && session->login == login) return session->id;
    const int32_t id = world.enter(player);
    world.playerInTheGame(player.id).session->login = login;
    return id;
}

}  // namespace

void listRegions(const Request&, World& world, Reply& reply) {
    ByteWriter region;
    region.text(kRegionCode);
    region.text("晨风原野");
    region.text(world.regionUrl);
    region.text(world.gameAddress);
    region.byte(0);  // open

    ByteWriter& out = reply.add(RegionList);
    out.shortInt(1);
    out.section(region);
}

std::optional<Credentials> credentialsOf(const Request& request) {
    constexpr int32_t kRegionLogin = 2;
    if (request.type != kRegionLogin) return {};
    const Credentials typed{.name = request.hexText(2), .password = request.hexText(3)};
    return typed.name.empty() || typed.password.empty() ? std::nullopt : std::optional(typed);
}

void logIntoRegion(const Request& request, World& world, Reply& reply) {
    const std::optional<Credentials> typed = credentialsOf(request);
    if (!typed) return reply.fail(RegionLogin, "帐号密码都要填，新名字也行。");
    settleResidents(world);  // the first visitor finds them there
    const Account* account = world.accounts.logIn(typed->name, request.passwordCheck.value());
    if (!account) return reply.fail(RegionLogin, "密码不对。新来的请换个名字。");

    ByteWriter& out = reply.succeed(RegionLogin);
    out.section(loginRecord(*account));
    out.shortInt(1);
    out.section(serverRecord(world));
    addList(out, world.accounts.playersOf(*account),
            [&](const Player* player) { return playerRecord(*player, world); });
}

/// When the client asks again, the first answer was lost: then it gets the player that was made before.
void createPlayer(const Request& request, World& world, Reply& reply) {
    const std::string name = request.hexText(1);
    const auto job = request.integer<int32_t>(2);
    const auto sex = request.integer<int32_t>(3);
    const Account* account = world.accounts.find(request.text(7), request.integer<int32_t>(8));
    if (!isJob(job) || sex < 0 || sex > 1) throw Malformed("nobody has this job or sex");

    if (!account) return reply.fail(PlayerCreated, kLoginIsOver);
    if (const std::string fault = faultOfName(name); !fault.empty()) return reply.fail(PlayerCreated, fault);
    const Player* made = world.accounts.playerNamed(name);
    const bool isWanted =
        made && made->account == account->id && made->job == job && made->sex == sex && made->level == 1;
    if (made && !isWanted) return reply.fail(PlayerCreated, kNameIsTaken);
    constexpr size_t kMostPlayers = 5;  // who has more already keeps them
    if (!made && world.accounts.playersOf(*account).size() >= kMostPlayers)
        return reply.fail(PlayerCreated, "一个帐号最多只能有五个角色。");

    if (!made) {
        Player player = newcomer(world, name, job, sex);
        player.account = account->id;
        welcome(player);
        made = &world.accounts.add(std::move(player));
    }
    ByteWriter& out = reply.succeed(PlayerCreated);
    out.text("");
    out.section(playerRecord(*made, world));
}

void deletePlayer(const Request& request, World& world, Reply& reply) {
    Player* player = world.accounts.player(request.integer<int32_t>(1));
    const Account* account = world.accounts.find(request.text(2), request.integer<int32_t>(3));
    // The client believes that the player is deleted, whatever the reply says.
    if (!account || (player && player->account != account->id)) throw Malformed("this player is another's");
    if (player) remove(*player, world);  // or the answer to that was lost
    reply.succeed(PlayerDeleted);
}

void logIntoGame(const Request& request, World& world, Reply& reply) {
    Player* player = world.accounts.player(request.integer<int32_t>(1));
    const Account* account = world.accounts.find(request.text(2), request.integer<int32_t>(3));
    if (!player || !account || player->account != account->id) return reply.fail(GameLogin, kLoginIsOver);
    if (!world.map(player->map)) world.place(*player, world.firstMap(), world.firstMap().entry);
    if (!player->expedition) returnToEntrance(*player, world);  // the servers have ended meanwhile
    if (player->part<DaysWork>().day != today()) beginDay(*player, world.tables);

    welcomeBack(*player, world);
    ByteWriter login;
    login.integer(enter(*player, {account->session, request.number}, world));
    login.flag(player->part<GiftsTaken>().hasSignedIn(today()));
    login.flag(false);  // no gift for paying
    login.longInt(now());

    announceRewards(*player, world, reply);  // for the scene that opens with the world
    addWorld(*player, world, reply);         // so that the client knows who it is when it reports the login
    ByteWriter& out = reply.succeed(GameLogin);
    out.text("");
    out.section(login);
    if (player->fight) showBattle(*player, world);  // with the next reply: first comes the map
}

void sendToLogin(Reply& reply) {
    ByteWriter& out = reply.add(SessionIsOver);
    out.shortInt(0);                         // a code that nobody reads
    out.text("登录已失效。要退出游戏吗？");  // the title asks it: who says no can log in again
}

void remove(Player& player, World& world) {
    leaveTeam(player, world);
    leaveGuild(player, world);
    leaveLadder(player, world);
    showDeparture({&player}, world);
    world.forget(player);
    std::erase_if(world.accounts.commons.tradeHouse.goods,
                  [&](const TradeGood& good) { return good.seller == player.id; });
    world.accounts.remove(player);
}

}  // namespace services
