#include "platform/engine/audio/SoundFile.h"

#include <cmath>

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
#include <libavutil/opt.h>
#include <libswresample/swresample.h>
}

namespace engine {

namespace {

/// The sample rates of real recordings. A broken header may give any other rate, with which the converter
/// would work for minutes or fill the memory.
bool isRate(int rate) {
    return rate >= 4000 && rate <= 192000;
}

}  // namespace

std::unique_ptr<SoundFile> SoundFile::open(const std::string& path) {
    av_log_set_level(AV_LOG_QUIET);  // the loader says what is wrong with a file
    std::unique_ptr<SoundFile> file(new SoundFile);
    return file->openStream(path) ? std::move(file) : nullptr;
}

SoundFile::~SoundFile() {
    av_packet_free(&m_packet);
    av_frame_free(&m_frame);
    swr_free(&m_converter);
    avcodec_free_context(&m_decoder);
    avformat_close_input(&m_file);
}

bool SoundFile::openStream(const std::string& path) {
    if (avformat_open_input(&m_file, ("file:" + path).c_str(), nullptr, nullptr) < 0) return false;
    if (avformat_find_stream_info(m_file, nullptr) < 0) return false;
    const AVCodec* codec = nullptr;
    m_stream = av_find_best_stream(m_file, AVMEDIA_TYPE_AUDIO, -1, -1, &codec, 0);
    if (m_stream < 0) return false;
    m_decoder = avcodec_alloc_context3(codec);
    m_converter = swr_alloc();
    m_frame = av_frame_alloc();
    m_packet = av_packet_alloc();
    const AVCodecParameters* parameters = m_file->streams[m_stream]->codecpar;
    // A mono sound plays on both sides at its full volume. The converter would make it quieter.
    if (parameters->ch_layout.nb_channels == 1) av_opt_set_double(m_converter, "rematrix_volume", M_SQRT2, 0);
    return avcodec_parameters_to_context(m_decoder, parameters) >= 0 &&
           avcodec_open2(m_decoder, codec, nullptr) >= 0;
}

std::vector<SoundSample> SoundFile::read() {
    while (decodeFrame() && isRate(m_frame->sample_rate)) {
        std::vector<SoundSample> samples = convert(m_frame);
        if (!samples.empty()) return samples;
    }
    return convert(nullptr);
}

bool SoundFile::decodeFrame() {
    while (true) {
        const int result = avcodec_receive_frame(m_decoder, m_frame);
        if (result >= 0) return true;
        if (result == AVERROR_EOF) return false;
        if (av_read_frame(m_file, m_packet) < 0) {
            if (avcodec_send_packet(m_decoder, nullptr) < 0) return false;  // asks for the last frames
        } else if (m_packet->stream_index == m_stream) {
            avcodec_send_packet(m_decoder, m_packet);  // a damaged packet is left out
        }
        av_packet_unref(m_packet);
    }
}

std::vector<SoundSample> SoundFile::convert(AVFrame* frame) {
    if (frame && frame->ch_layout.order == AV_CHANNEL_ORDER_UNSPEC) {
        av_channel_layout_default(&frame->ch_layout, frame->ch_layout.nb_channels);
    }
    AVFrame* converted = av_frame_alloc();
    converted->format = AV_SAMPLE_FMT_S16;
    converted->sample_rate = kSamplesPerSecond;
    converted->ch_layout = AV_CHANNEL_LAYOUT_STEREO;
    int result = swr_convert_frame(m_converter, converted, frame);
    if (result == AVERROR_INPUT_CHANGED) {  // some streams change their rate after the first frame
        swr_config_frame(m_converter, converted, frame);
        result = swr_convert_frame(m_converter, converted, frame);
    }
    std::vector<SoundSample> samples;
    if (result >= 0 && converted->data[0]) {
        const auto* first = reinterpret_cast<const SoundSample*>(converted->data[0]);
        samples.assign(first, first + converted->nb_samples);
    }
    av_frame_free(&converted);
    return samples;
}

}  // namespace engine
