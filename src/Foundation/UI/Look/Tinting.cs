namespace Velvetine;

/// <summary>Chooses the colour of a text, an icon or a plate.</summary>
public static class Tinting
{
    extension<T>(T node) where T : Node
    {
        /// <summary>The second colour of the surface it stands on.</summary>
        public T Soft() => node.Colored(tone => tone.Soft);

        /// <summary>One colour, whatever it stands on.</summary>
        public T Colored(Color color)
        {
            node.Get<FollowsTone>()?.Destroy();
            Paint(node, color);
            return node;
        }

        /// <summary>Follows the surface it stands on, until somebody gives it a colour of their own.</summary>
        public T Colored(Func<Tone, Color> pick)
        {
            var given = ColorOf(node);
            return node.Dressed(tone =>
            {
                if (ColorOf(node) == given)
                    Paint(node, given = pick(tone));
            });
        }

        public T Dressed(Action<Tone> dress)
        {
            node.Get<FollowsTone>()?.Destroy();
            return node.With(new FollowsTone(dress));
        }
    }

    static Color ColorOf(Node node) => node switch
    {
        Text text => text.Color,
        Image image => image.Color,
        Shape shape => shape.Color,
        _ => throw new ArgumentException($"{node} has no colour"),
    };

    static void Paint(Node node, Color color)
    {
        (node as Text)?.Color = color;
        (node as Image)?.Color = color;
        (node as Shape)?.Color = color;
    }
}
