namespace Velvetine.Engine;

/// <summary>Places a node in the expression that builds it. Distances count inwards from the edge that is named.</summary>
public static class Placement
{
    extension<T>(T node) where T : Node
    {
        /// <summary>Fills the parent, less the margins.</summary>
        public T Fill(Insets margins = default)
        {
            node.Anchor(Vector2.Zero, Vector2.One, Align.Center,
                new(margins.Left, margins.Bottom), new(-margins.Right, -margins.Top));
            return node;
        }

        /// <summary>
        /// Sticks to a point of the parent, at its preferred size. Along an axis on which the point is in the middle,
        /// the distance counts to the right and downwards.
        /// </summary>
        public T Pin(Vector2 point, float x = 0, float y = 0)
        {
            var offset = new Vector2(point.X == 1 ? -x : x, point.Y == 0 ? y : -y);
            node.Anchor(point, point, point, offset, offset);
            return node;
        }

        /// <summary>Spans the parent's width at its top, at its preferred height.</summary>
        public T DockTop(float y = 0, float sides = 0)
        {
            node.Anchor(Align.TopLeft, Align.TopRight, Align.Top, new(sides, -y), new(-sides, -y));
            return node;
        }

        public T DockBottom(float y = 0, float sides = 0)
        {
            node.Anchor(Align.BottomLeft, Align.BottomRight, Align.Bottom, new(sides, y), new(-sides, y));
            return node;
        }

        /// <summary>Spans the parent's height at its left, at its preferred width.</summary>
        public T DockLeft(float x = 0, float ends = 0)
        {
            node.Anchor(Align.BottomLeft, Align.TopLeft, Align.Left, new(x, ends), new(x, -ends));
            return node;
        }

        public T DockRight(float x = 0, float ends = 0)
        {
            node.Anchor(Align.BottomRight, Align.TopRight, Align.Right, new(-x, ends), new(-x, -ends));
            return node;
        }

        /// <summary>Sets the preferred size; what is left out stays as it is.</summary>
        public T Sized(float? width = null, float? height = null)
        {
            node.PreferredWidth = width ?? node.PreferredWidth;
            node.PreferredHeight = height ?? node.PreferredHeight;
            return node;
        }

        public T Square(float side) => node.Sized(side, side);

        /// <summary>Takes a share of the room that is left in its row or column.</summary>
        public T Grow(float share = 1) => node.With(self => self.Flex = share);

        /// <summary>Follows its own anchors even in a group, like a badge on a corner.</summary>
        public T Floating() => node.With(self => self.IgnoresLayout = true);

        public T Hidden() => node.ShownIf(false);

        public T ShownIf(bool isShown) => node.With(self => self.IsActive = isShown);

        public T Named(string name) => node.With(self => self.Name = name);

        public T With(Component component) => node.With(self => self.Attach(component));

        public T With(Action<T> setUp)
        {
            setUp(node);
            return node;
        }

        /// <summary>Adds children to a node that a factory has made.</summary>
        public T Holding(params IEnumerable<Node> children)
        {
            foreach (var child in children)
                node.Add(child);
            return node;
        }
    }
}
