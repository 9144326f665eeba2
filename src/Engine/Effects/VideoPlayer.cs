namespace Velvetine.Engine;

/// <summary>Plays an animated WebP file. Each frame is decoded on a worker while the one before is shown.</summary>
public sealed class VideoPlayer : Image
{
    Decoder? _decoder;
    Routine? _playing;
    int _next;

    public VideoPlayer() => Fit = ImageFit.Cover;

    /// <summary>The last frame has had its time; raised after each round of a loop too.</summary>
    public event Action? Ended;

    /// <summary>A frame could not be decoded, and the clip has stopped.</summary>
    public event Action<Exception>? Failed;

    public bool Loop { get; set; }

    public bool IsPlaying => _playing is { IsDone: false };

    /// <summary>Shows the first frame. Bytes that are no clip fail with an <see cref="InvalidDataException"/>.</summary>
    public async Task Prepare(byte[] file)
    {
        Stop();
        var decoder = await Work.Run(() => new Decoder(file));
        Sprite = await Work.Run(() => decoder.Decode(0));
        _decoder = decoder;
    }

    /// <summary>Goes on from a pause; otherwise from the start.</summary>
    public void Play()
    {
        if (!IsPlaying && _decoder != null)
            _playing = StartRoutine(ShowFrames(_decoder));
    }

    public void Pause() => _playing?.Stop();

    public void Stop()
    {
        Pause();
        _next = 0;
    }

    IEnumerator ShowFrames(Decoder decoder)
    {
        var due = Time.Real;
        do
        {
            while (_next < decoder.Durations.Length)
            {
                var index = _next;
                Sprite? frame = null;
                var decoding = Work.Run(() => frame = decoder.Decode(index));
                yield return Task.WhenAny(decoding);
                if (decoding.Exception is { } failure)
                {
                    _next = 0;
                    Failed?.Invoke(failure.GetBaseException());
                    yield break;
                }

                yield return Seconds(due - Time.Real);
                Sprite = frame;
                due += decoder.Durations[_next++];
            }

            yield return Seconds(due - Time.Real);
            _next = 0;
            Ended?.Invoke();
        }
        while (Loop);
    }

    sealed class Decoder
    {
        readonly Lock _lock = new();
        readonly SKCodec _codec;
        readonly SKBitmap _canvas;
        int _decoded = -1;

        public Decoder(byte[] file)
        {
            using var data = SKData.CreateCopy(file);
            _codec = SKCodec.Create(data) is { FrameCount: > 0 } codec
                ? codec
                : throw new InvalidDataException("The file is no clip");
            _canvas = new SKBitmap(new SKImageInfo(_codec.Info.Width, _codec.Info.Height));
            Durations = [.. _codec.FrameInfo.Select(frame => frame.Duration / 1000.0)];
        }

        public double[] Durations { get; }

        public Sprite Decode(int index)
        {
            lock (_lock)
            {
                // Without the frame before it, the codec would start again from the last whole one.
                var options = new SKCodecOptions(index, index == _decoded + 1 ? _decoded : -1);
                if (index != _decoded && _codec.GetPixels(_canvas.Info, _canvas.GetPixels(), options) != SKCodecResult.Success)
                    throw new InvalidDataException($"Frame {index} of the clip is damaged");
                _decoded = index;
                return new Sprite(SKImage.FromPixelCopy(_canvas.Info, _canvas.GetPixels()));
            }
        }
    }
}
