/*
 * Decides where the story goes on: it sets State.Position, keeps the call frames and gathers
 * choices. Move receives the flow instructions from Execute. Divert, Follow and StartOverAt jump
 * through GoTo, which counts visits to the containers that a jump enters, while a container
 * reached by running on is counted by its Enter instruction. Step has already moved Position past
 * the current instruction, whose own address is in _address.
 */
namespace Velvetine.Ink;

// Diverts, calls and choices, and the visits that they count.
sealed partial class Interpreter
{
    public void Choose(Offer offer)
    {
        // The turn goes up first, so that visits counted on the way to the branch carry the new
        // number.
        State.Turn++;
        Follow(offer);
    }

    public void StartOverAt(Container target)
    {
        End();
        State.Turn++;
        GoTo(target.FirstContent, from: script.Root.Start);
    }

    void Move(in Instruction instruction)
    {
        switch (instruction.Op)
        {
            case Op.Enter:
                CountVisit(script.ContainerAt(_address), atStart: true);
                break;
            case Op.Leave:
                Leave(script.OwnerOf(_address));
                break;
            case Op.Divert or Op.CallFunction or Op.CallTunnel:
                Divert(in instruction);
                break;
            case Op.ReturnFromFunction:
                Return(FrameKind.Function);
                break;
            case Op.ReturnFromTunnel:
                // Taken off before the frame goes. A divert target overrides the return address
                // that Return sets; with any other value the story resumes behind the call.
                var onwards = State.Pop();
                Return(FrameKind.Tunnel);
                if (onwards is DivertTarget target)
                    GoTo(target.Address, from: _address);
                break;
            case Op.Choice:
                OfferChoice(instruction.Modifiers);
                break;
            case Op.Done:
                State.Position = StoryState.Stopped;
                break;
            case Op.End:
                End();
                break;
        }
    }

    void Leave(Container container)
    {
        if (container.IsInline)
        {
            // The named children lie between Leave and End, and this jump passes over them.
            State.Position = container.End;
        }
        else if (State.Frames[^1].Kind == FrameKind.Function)
        {
            // A function that ends without a return still leaves a value for its caller.
            State.Push(NoValue.Instance);
            Return(FrameKind.Function);
        }
        else
        {
            State.Position = StoryState.Stopped;
            _hasRunOutOfContent = true;
        }
    }

    void Divert(in Instruction divert)
    {
        if (divert.Modifiers.HasFlag(Modifiers.Conditional) && !Values.IsTrue(State.Pop()))
            return;

        // Resolved before Call adds a frame, since temporaries belong to the depth of a frame.
        var target = divert.Modifiers.HasFlag(Modifiers.TargetInVariable) ? TargetInVariable() : FixedTarget(_address);
        if (divert.Op != Op.Divert)
            Call(divert.Op == Op.CallFunction ? FrameKind.Function : FrameKind.Tunnel);
        GoTo(target, from: _address);
    }

    int TargetInVariable() =>
        ReadVariable() is DivertTarget target
            ? target.Address
            : throw new StoryException($"The variable '{script.TextAt(_address)}' holds no divert target");

    // A path to a named container leads inside it: a knot that diverts to its own top is not visited anew.
    int FixedTarget(int address)
    {
        var target = script.TargetOf(address);
        // Skipping Enter leaves the counting to GoTo, which can tell whether the jump began inside
        // the container. An unnamed container keeps its Enter and is counted by it.
        return script[target].Op == Op.Enter && script.ContainerAt(target).Name is not null ? target + 1 : target;
    }

    void Call(FrameKind kind)
    {
        if (State.Frames.Length == Limits.Nesting)
            throw new StoryException($"Functions or tunnels are nested {Limits.Nesting} deep");

        // Position already lies behind the divert, so it is the address to return to.
        State.Frames = State.Frames.Add(new Frame(kind, State.Position, []));
        if (kind == FrameKind.Function)
            _output.Current.BeginFunction();
    }

    void Return(FrameKind kind)
    {
        var frame = State.Frames[^1];
        if (frame.Kind != kind)
            throw new StoryException(kind == FrameKind.Tunnel ? "'->->' outside a tunnel" : "'~ return' outside a function");

        State.Frames = State.Frames.RemoveAt(State.Frames.Length - 1);
        State.Position = frame.ReturnTo;
        if (kind == FrameKind.Function)
            _output.Current.EndFunction();
    }

    void OfferChoice(Modifiers choice)
    {
        // Values come off in this order: condition, choice-only text, start text. They and the
        // tags are taken even for a choice that is then dropped, or they would be left for
        // whatever comes next.
        var isOpen = !choice.HasFlag(Modifiers.Conditional) || Values.IsTrue(State.Pop());
        var ending = choice.HasFlag(Modifiers.HasChoiceOnlyText) ? State.Pop<string>("the text of a choice") : "";
        var start = choice.HasFlag(Modifiers.HasStartText) ? State.Pop<string>("the text of a choice") : "";
        var tags = _output.TakeChoiceTags();
        var branch = script.ContainerAt(script.TargetOf(_address));
        if (!isOpen || (choice.HasFlag(Modifiers.OnceOnly) && VisitsOf(branch).Count > 0))
            return;
        if (State.Offers.Length >= Limits.Offers)
            throw new StoryException($"The story loops: it offers more than {Limits.Offers} choices at once");

        var text = (start + ending).Trim(' ', '\t');
        State.Offers = State.Offers.Add(new Offer(_address, text, tags, choice.HasFlag(Modifiers.Fallback), State.Frames));
    }

    void Follow(Offer offer)
    {
        State.Offers = [];
        State.Frames = offer.Frames;
        GoTo(FixedTarget(offer.Source), from: offer.Source);
    }

    void End()
    {
        State.Position = StoryState.Stopped;
        State.Frames = [Frame.Outermost];
        State.Stack = [];
        State.Offers = [];
    }

    /// <summary>Counts a visit to each container that the move enters.</summary>
    void GoTo(int target, int from)
    {
        State.Position = target;
        var atStart = true;
        var inner = target;
        for (var container = script.OwnerOf(target); container is not null; container = container.Parent)
        {
            // A container that also holds the starting point was not left, so the walk ends there.
            // One that counts only at its start is still looked at, because a jump back to its top
            // is a new visit.
            if (container.Contains(from) && !container.Counting.HasFlag(Counting.AtStartOnly))
                break;

            // Stays true while each level is the first thing in the one around it. If an outer
            // container has its first content at 11, and an inner one starts at 11 with first
            // content at 12, a jump to 12 is at the start of both, a jump to 13 of neither.
            atStart &= inner == container.FirstContent;
            CountVisit(container, atStart);
            inner = container.Start;
        }
    }

    void CountVisit(Container container, bool atStart)
    {
        var isCounted = (container.Counting & (Counting.Visits | Counting.Turns)) != Counting.None;
        // SetItem makes a new map, so a snapshot taken at a line break keeps the old counts.
        if (isCounted && (atStart || !container.Counting.HasFlag(Counting.AtStartOnly)))
            State.Visits = State.Visits.SetItem(container.Number, new Visits(VisitsOf(container).Count + 1, State.Turn));
    }

    Visits VisitsOf(Container container) => State.Visits.GetValueOrDefault(container.Number);
}
