using SkiaSharp;

namespace Velvetine;

public sealed record SharedContent(string Text, byte[]? Jpeg);

/// <summary>The desktop's share sheet: the text goes to the clipboard and the picture into the data folder.</summary>
public sealed class DesktopShareSheet(string picturePath) : IShareSheet
{
    const int JpegQuality = 90;

    /// <summary>While it is set, the sheet ends that way without asking.</summary>
    public ShareResult? Outcome { get; set; }

    public List<SharedContent> Shared { get; } = [];

    public async Task<ShareResult> Show(string text, Sprite? image)
    {
        var result = Outcome ?? await Ask(text, image);
        if (result == ShareResult.Cancelled)
            return result;

        var jpeg = image?.Picture is { } picture ? await Work.Run(() => SaveAsJpeg(picture)) : null;
        Keyboard.Clipboard = text;
        Shared.Add(new(text, jpeg));
        return result;
    }

    static Task<ShareResult> Ask(string text, Sprite? image) => SystemDialog.Ask<ShareResult>(answer => [
        image is null ? Ui.Sign(Icons.Export) : Ui.CenteredRow(0, [Ui.Photo(image, Look.TabCorner).Sized(440, 520)]),
        Ui.PopupTitle("share_sheet_title"),
        Ui.Plate(Tone.Paper2, Ui.Small().Showing(Markup.Escape(text)).Clipped(8), Look.Margin, Look.TabCorner),
        Ui.Small(image is null ? "share_sheet_text" : "share_sheet_text_and_picture").Soft().Centered(),
        Ui.Buttons([
            Ui.QuietButton("cancel_button", () => answer(ShareResult.Cancelled)).AsWayOut(),
            Ui.Button("share_sheet_copy", () => answer(ShareResult.Done)),
        ]),
    ]);

    byte[] SaveAsJpeg(SKImage picture)
    {
        using var encoded = picture.Encode(SKEncodedImageFormat.Jpeg, JpegQuality);
        var jpeg = encoded.ToArray();
        SafeFile.Write(picturePath, jpeg);
        return jpeg;
    }
}
