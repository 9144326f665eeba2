using SkiaSharp;

namespace Velvetine;

/// <summary>Four bars, from low tones to high, that dance to what is playing.</summary>
public sealed class AudioWaveAnimation : Node
{
    const int Waves = 4, SamplesPerWave = 16;
    const float MaxValuesDropOffTime = 10, DampTimeUp = 0.05f, MinPeak = 0.001f, Stillness = 0.02f;

    static readonly float[] DampTimeDown = [0.25f, 0.2f, 0.15f, 0.1f];
    static readonly SKPaint Paint = new() { IsAntialias = true };

    readonly Band[] _bands = new Band[Waves];

    /// <summary>Without one the bars sink and vanish.</summary>
    public AudioSource? Source { get; set; }

    public Color Color { get; set; }

    protected override SKRect DrawBounds => Box;

    protected override void OnUpdate()
    {
        if (Source is null && Array.TrueForAll(_bands, band => band.Amplitude < Stillness))
            return;

        Span<float> spectrum = stackalloc float[Waves * SamplesPerWave];
        Source?.ReadSpectrum(spectrum);
        for (var wave = 0; wave < Waves; wave++)
        {
            var strength = 0f;
            foreach (var sample in spectrum.Slice(wave * SamplesPerWave, SamplesPerWave))
                strength += sample;
            _bands[wave].Follow(strength, DampTimeDown[wave]);
        }
        Invalidate();
        Stage.RequestFrame();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var width = Box.Width / (2 * Waves - 1);
        Paint.Color = Color;
        for (var wave = 0; wave < Waves; wave++)
        {
            var height = _bands[wave].Amplitude * Box.Height;
            if (_bands[wave].Amplitude >= Stillness)
                canvas.DrawRoundRect(2 * wave * width, Box.Height - height, width, height, width / 2, width / 2, Paint);
        }
    }

    struct Band
    {
        float _value, _valueSpeed, _peak, _peakSpeed;

        public readonly float Amplitude => Math.Min(1, _value / Math.Max(_peak, MinPeak));

        public void Follow(float strength, float dampTimeDown)
        {
            _peak = Easing.SmoothDamp(Math.Max(_peak, strength), 0, ref _peakSpeed, MaxValuesDropOffTime, Time.Delta);
            _value = Easing.SmoothDamp(_value, strength, ref _valueSpeed,
                strength > _value ? DampTimeUp : dampTimeDown, Time.Delta);
        }
    }
}
