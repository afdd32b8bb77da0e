#include "engine/map/QVMapReader.h"

#include "engine/util/NotBuilt.h"

std::string QVMapReader::readMapName(const std::string& /*path*/) {
    notBuilt("QVMapReader::readMapName");
    return {};
}
