/*
 * Walks the JSON forward once and flattens its nested containers into one array of instructions,
 * with the strings they need gathered in one array of characters. Read rents the buffers,
 * ReadStory handles the outermost object, and ReadContainer and TryReadElement call each other as
 * deep as the arrays nest. They all advance the one _json reader, so each method relies on the
 * token at which the one before it stopped. _current is the container being read, which gives new
 * instructions their Owner and error messages their place.
 */
using System.Buffers;
using System.Text;
using System.Text.Json;

namespace Velvetine.Ink;

/// <summary>Turns the compiled JSON into a script in one pass, and refuses what can't be played.</summary>
ref struct ScriptReader
{
    const int FormatVersion = 21;

    readonly List<Container> _containers = [];
    readonly Instruction[] _code;
    readonly char[] _characters;
    Utf8JsonReader _json;
    Container? _current;
    int _codeLength;
    int _charactersLength;

    ScriptReader(ReadOnlySpan<byte> json, Instruction[] code, char[] characters)
    {
        _json = new Utf8JsonReader(json, new JsonReaderOptions { MaxDepth = 512 });
        _code = code;
        _characters = characters;
    }

    public static Script Read(ReadOnlySpan<char> json)
    {
        json = json.TrimStart('\uFEFF');
        var bytes = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetByteCount(json));
        // No UTF-8 byte decodes to more than one character, so an array as long as the bytes has
        // room for the kept strings and the one being peeked at.
        var characters = ArrayPool<char>.Shared.Rent(bytes.Length);

        // An element takes at least two characters with its comma.
        var code = ArrayPool<Instruction>.Shared.Rent(json.Length / 2 + 2);
        var reader = new ScriptReader(bytes.AsSpan(0, Encoding.UTF8.GetBytes(json, bytes)), code, characters);
        try
        {
            return reader.ReadStory();
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException)
        {
            // The reader still stands where it failed, so the message can name the byte and the
            // container.
            throw reader.Damaged(e.Message);
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(bytes);
            ArrayPool<char>.Shared.Return(characters);
            ArrayPool<Instruction>.Shared.Return(code);
        }
    }

    Script ReadStory()
    {
        int? version = null;
        Expect(JsonTokenType.StartObject);
        while (Next() == JsonTokenType.PropertyName)
        {
            switch (_json.GetString())
            {
                case "inkVersion":
                    version = NextInteger();
                    if (version != FormatVersion)
                        throw new StoryException($"The story has format version {version}; only {FormatVersion} can be played");
                    break;
                case "root":
                    Expect(JsonTokenType.StartArray);
                    ReadContainer(name: null);
                    break;
                case "listDefs":
                    Expect(JsonTokenType.StartObject);
                    if (Next() != JsonTokenType.EndObject)
                        throw Unsupported("lists");
                    break;
                default:
                    _json.Skip();
                    break;
            }
        }

        // The properties may come in either order, so a missing one shows only at the end.
        if (version is null || _containers.Count == 0)
            throw Damaged("it needs an \"inkVersion\" and a \"root\"");
        // Slicing an array copies it, so the script holds no part of the rented arrays that Read
        // gives back.
        return new Script(_code[.._codeLength], _containers, _characters[.._charactersLength]);
    }

    /// <summary>
    /// Lays a container out as Enter, its content, Leave and then its named children, with End
    /// behind them all. The opening bracket must have been read already. At address 0,
    /// ["^a",{"b":[null]}] gives Enter 0, Text 1, Leave 2, the child's Enter 3 and Leave 4, and End
    /// 5 for both.
    /// </summary>
    void ReadContainer(string? name)
    {
        var parent = _current;
        // Settled by whether the container was reached by position or by key; a name that "#n"
        // gives later doesn't change it.
        var isInline = parent is not null && name is null;
        var container = new Container(_containers.Count, parent, _codeLength) { Name = name, IsInline = isInline };
        _containers.Add(container);
        parent?.Add(container);
        // _current is still the parent here, so Enter belongs to the parent, while Leave belongs
        // to the container itself.
        Emit(Op.Enter).Operand = container.Number;

        _current = container;
        while (TryReadElement())
        {
        }
        Emit(Op.Leave);
        // After null only the bracket is left. Otherwise the reader stands on the first attribute
        // or, for {}, on the closing brace, where ReadAttributes does nothing.
        if (_json.TokenType != JsonTokenType.Null)
            ReadAttributes(container);
        Expect(JsonTokenType.EndArray);

        container.End = _codeLength;
        _current = parent;
    }

    void ReadAttributes(Container container)
    {
        for (; _json.TokenType == JsonTokenType.PropertyName; Next())
        {
            switch (PeekText())
            {
                case "#f":
                    container.Counting = (Counting)NextInteger();
                    break;
                case "#n":
                    Expect(JsonTokenType.String);
                    container.Name = _json.GetString();
                    break;
                case var key:
                    // Copied because key lies in the free characters, which the child's strings
                    // overwrite.
                    var name = key.ToString();
                    Expect(JsonTokenType.StartArray);
                    ReadContainer(name);
                    break;
            }
        }
    }

    /// <summary>False at the container's last element: null, or its attributes.</summary>
    bool TryReadElement()
    {
        switch (Next())
        {
            case JsonTokenType.Null:
                return false;
            case JsonTokenType.StartObject:
                return Next() != JsonTokenType.EndObject && TryReadObject();
            case JsonTokenType.String:
                ReadWord();
                break;
            case JsonTokenType.StartArray:
                ReadContainer(name: null);
                break;
            case JsonTokenType.Number when _json.TryGetInt32(out var integer):
                Emit(Op.Integer).Operand = integer;
                break;
            case JsonTokenType.Number:
                // Numbers beyond the range of int, and those with a point such as 1.0, are kept as
                // their digits and parsed when evaluated.
                KeepText(ref Emit(Op.Fraction), Encoding.UTF8.GetChars(_json.ValueSpan, _characters.AsSpan(_charactersLength)));
                break;
            case JsonTokenType.True or JsonTokenType.False:
                Emit(_json.GetBoolean() ? Op.True : Op.False);
                break;
            default:
                throw Damaged("a container must end with null or with its attributes");
        }
        return true;
    }

    void ReadWord()
    {
        var word = PeekText();
        if (word.StartsWith('^'))
        {
            // PeekText put the word right behind the kept characters, so moving on by one drops
            // the '^'. With 10 characters kept, "^Hi" is stored from 11 with length 2, and the
            // next string goes to 13.
            _charactersLength++;
            KeepText(ref Emit(Op.Text), word.Length - 1);
            return;
        }

        ref var instruction = ref Emit(Vocabulary.OpOfWord(word) ?? throw Unknown(word));
        // Many operators share these two ops, so the word must be kept to tell them apart.
        if (instruction.Op is Op.Unary or Op.Binary)
            KeepText(ref instruction, word.Length);
    }

    /// <summary>
    /// Tells by the first key whether the object is an instruction or the container's attributes.
    /// For attributes it returns false with the reader still on that key, where ReadAttributes
    /// takes over.
    /// </summary>
    bool TryReadObject()
    {
        var kind = PeekText();
        if (Vocabulary.OpOfKey(kind) is not { } op)
            return kind is "x()" || (kind is "list" && !IsBeforeContainer()) ? throw Unknown(kind) : false;

        ref var instruction = ref Emit(op);
        Expect(JsonTokenType.String);
        KeepText(ref instruction, PeekText().Length);

        while (Next() == JsonTokenType.PropertyName)
        {
            var key = PeekText();
            Next();
            // A flag that is false falls through to None. One that is no boolean throws, which
            // Read reports as damage.
            instruction.Modifiers |= key switch
            {
                "flg" => (Modifiers)_json.GetByte(),
                "c" when _json.GetBoolean() => Modifiers.Conditional,
                "var" when _json.GetBoolean() => Modifiers.TargetInVariable,
                "re" when _json.GetBoolean() => Modifiers.Reassignment,
                _ => Modifiers.None,
            };
            // Passes over the array or object of an unknown key, which would otherwise upset the
            // loop; on a plain value it does nothing.
            _json.Skip();
        }
        return true;
    }

    // A knot may be called "list" too.
    readonly bool IsBeforeContainer()
    {
        // The reader is a struct, so reading ahead in a copy leaves _json on the key.
        var ahead = _json;
        return ahead.Read() && ahead.TokenType == JsonTokenType.StartArray;
    }

    /// <summary>
    /// The reference points into an array that is never replaced, so callers can go on reading and
    /// still fill in the instruction.
    /// </summary>
    ref Instruction Emit(Op op)
    {
        _code[_codeLength] = new Instruction { Op = op, Owner = _current?.Number ?? 0 };
        return ref _code[_codeLength++];
    }

    /// <summary>Decodes the current string behind the kept characters, where the next one overwrites it.</summary>
    readonly ReadOnlySpan<char> PeekText()
    {
        // Most strings are a few plain letters or a line break, and the general decoder is slow to start.
        var free = _characters.AsSpan(_charactersLength);
        if (_json.ValueSpan.SequenceEqual(@"\n"u8))
            return "\n";
        // ToUtf16 stops at the first byte that isn't ASCII; CopyString then decodes the whole
        // string again over what it wrote.
        if (_json.ValueIsEscaped || Ascii.ToUtf16(_json.ValueSpan, free, out var length) != OperationStatus.Done)
            length = _json.CopyString(free);
        return free[..length];
    }

    /// <summary>
    /// Makes characters that already lie at the end of the kept part permanent, by moving that end
    /// past them.
    /// </summary>
    void KeepText(ref Instruction instruction, int length)
    {
        instruction.TextStart = _charactersLength;
        instruction.TextLength = length;
        _charactersLength += length;
    }

    JsonTokenType Next() => _json.Read() ? _json.TokenType : throw Damaged("it ends too early");

    int NextInteger()
    {
        Expect(JsonTokenType.Number);
        return _json.GetInt32();
    }

    void Expect(JsonTokenType token)
    {
        if (Next() != token)
            throw Damaged($"expected {token}, found {_json.TokenType}");
    }

    readonly StoryException Unknown(ReadOnlySpan<char> word) =>
        Vocabulary.UnsupportedFeatureOf(word) is { } feature ? Unsupported(feature) : Damaged($"'{word}' means nothing");

    readonly StoryException Unsupported(string feature) => new($"The story uses {feature} {Place()}, which are not supported");

    readonly StoryException Damaged(string reason) => new($"The story is damaged {Place()}: {reason}");

    /// <summary>
    /// Climbs from the innermost container outwards. A stack is read from its top, so the names
    /// come out outermost first, as in 'knot.stitch'.
    /// </summary>
    readonly string Place()
    {
        var names = new Stack<string>();
        for (var container = _current; container is not null; container = container.Parent)
            if (container.Name is not null)
                names.Push(container.Name);
        return $"at byte {_json.BytesConsumed}" + (names.Count > 0 ? $" in '{string.Join('.', names)}'" : "");
    }
}
