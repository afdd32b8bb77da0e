/*
 * Encodes stereo samples as AAC and writes them to an M4A file through FFmpeg. One writer serves
 * one file: it opens the encoder, then the file that describes the encoder's stream, sends the
 * samples frame by frame, drains the encoder and ends with the trailer. A failed step throws, and
 * the destructor releases whatever had been opened by then.
 */
#include "tools/pack/sounds/M4aFile.h"

#include <algorithm>
#include <memory>
#include <stdexcept>

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
#include <libavutil/opt.h>
}

namespace fs = std::filesystem;

namespace pack {

namespace {

constexpr int kBitsPerSecond = 96000;

class M4aWriter {
public:
    explicit M4aWriter(const fs::path& file) : m_name(file) {}

    // Also runs after a failure halfway, when the file or the encoder can still be null. The
    // output must be closed before the context that holds its pointer is freed.
    ~M4aWriter() {
        av_packet_free(&m_packet);
        av_frame_free(&m_frame);
        avcodec_free_context(&m_encoder);
        if (m_file) avio_closep(&m_file->pb);
        avformat_free_context(m_file);
    }

    void write(const std::vector<Sample>& samples) {
        openEncoder();
        openFile();
        // The encoder sets its frame size when it opens. With 1024, 2500 samples go out as frames
        // of 1024, 1024 and 452 that start at 0, 1024 and 2048; only the last may be shorter.
        const size_t whole = static_cast<size_t>(m_encoder->frame_size);
        for (size_t start = 0; start < samples.size(); start += whole)
            encode(frameOf(&samples[start], std::min(whole, samples.size() - start), start));
        encode(nullptr);  // what the encoder still holds
        check(av_write_trailer(m_file));
    }

private:
    void check(int result) const {
        if (result < 0) throw std::runtime_error(m_name + ": can't be written as AAC");
    }

    void openEncoder() {
        m_encoder = avcodec_alloc_context3(avcodec_find_encoder(AV_CODEC_ID_AAC));
        m_encoder->sample_rate = kSampleRate;
        m_encoder->sample_fmt = AV_SAMPLE_FMT_FLTP;
        m_encoder->bit_rate = kBitsPerSecond;
        m_encoder->time_base = {1, kSampleRate};
        // The global header puts the encoder's setup into the context, from where openFile copies
        // it into the file's header, instead of into the packets.
        m_encoder->flags |= AV_CODEC_FLAG_GLOBAL_HEADER | AV_CODEC_FLAG_BITEXACT;
        av_channel_layout_default(&m_encoder->ch_layout, 2);
        av_opt_set(m_encoder->priv_data, "aac_coder", "fast", 0);  // and cleaner where a note begins
        check(avcodec_open2(m_encoder, nullptr, nullptr));
    }

    void openFile() {
        check(avformat_alloc_output_context2(&m_file, nullptr, "ipod", m_name.c_str()));
        AVStream* stream = avformat_new_stream(m_file, nullptr);
        check(avcodec_parameters_from_context(stream->codecpar, m_encoder));
        stream->time_base = m_encoder->time_base;
        m_file->flags |= AVFMT_FLAG_BITEXACT;
        check(avio_open(&m_file->pb, m_name.c_str(), AVIO_FLAG_WRITE));
        check(avformat_write_header(m_file, nullptr));
    }

    const AVFrame* frameOf(const Sample* samples, size_t count, size_t start) {
        // Gives up the last frame's buffer and resets its fields, so they are set anew below.
        // Format, sample count and channel layout must be known before av_frame_get_buffer can
        // size the new buffer.
        av_frame_unref(m_frame);
        m_frame->nb_samples = static_cast<int>(count);
        m_frame->format = m_encoder->sample_fmt;
        m_frame->sample_rate = kSampleRate;
        m_frame->pts = static_cast<int64_t>(start);
        check(av_channel_layout_copy(&m_frame->ch_layout, &m_encoder->ch_layout));
        check(av_frame_get_buffer(m_frame, 0));
        // The sample format is planar: each side has a buffer of its own, so the pairs are taken
        // apart.
        auto* left = reinterpret_cast<float*>(m_frame->data[0]);
        auto* right = reinterpret_cast<float*>(m_frame->data[1]);
        for (size_t i = 0; i < count; ++i) {
            left[i] = samples[i].left;
            right[i] = samples[i].right;
        }
        return m_frame;
    }

    void encode(const AVFrame* frame) {
        check(avcodec_send_frame(m_encoder, frame));
        // One frame can yield no packet or several. The loop ends when the encoder wants more
        // input or, after the null frame, has nothing left.
        while (avcodec_receive_packet(m_encoder, m_packet) >= 0) {
            // The muxer may choose another time base for the stream when it writes the header.
            av_packet_rescale_ts(m_packet, m_encoder->time_base, m_file->streams[0]->time_base);
            check(av_interleaved_write_frame(m_file, m_packet));
        }
    }

    std::string m_name;
    AVFormatContext* m_file = nullptr;
    AVCodecContext* m_encoder = nullptr;
    AVFrame* m_frame = av_frame_alloc();
    AVPacket* m_packet = av_packet_alloc();
};

}  // namespace

void writeM4a(const fs::path& file, const std::vector<Sample>& samples) {
    av_log_set_level(AV_LOG_ERROR);
    M4aWriter(file).write(samples);
}

}  // namespace pack
