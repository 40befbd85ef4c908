using System;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

/// <summary>
/// Makes the constants by which code addresses assets, layers, sections, pictures, texts and tunable numbers (Id, AeId, AtlasId)
/// from the same files from which the content is made: the two cannot differ.
/// </summary>
[Generator]
public sealed class IdGenerator : IIncrementalGenerator
{
    private static readonly DiagnosticDescriptor Broken = new DiagnosticDescriptor(
        "ID0001", "Content description", "{0}", "Content", DiagnosticSeverity.Error, true);

    // members of an enumeration whose table has no row for "none"
    private static readonly HashSet<string> WithoutNone = new HashSet<string>
    {
        "Ae", "Atlas", "Bgm", "Bytes", "Prefab", "Se", "Texture", "Voice", "PkgAe", "PkgAtlas", "PkgBytes", "PkgPrefab", "Shader",
    };

    private sealed class Member
    {
        public string Group = "", Name = "", Note = "";
        public int Number;
    }

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.AdditionalTextsProvider
            .Where(file => file.Path.EndsWith(".ui") || file.Path.EndsWith(".tsv") || Path.GetFileName(file.Path) == "pictures.txt")
            .Select((file, cancel) => (file.Path, Text: file.GetText(cancel)?.ToString() ?? ""))
            .Collect();
        context.RegisterSourceOutput(files, Write);
    }

    private static void Write(SourceProductionContext context, ImmutableArray<(string Path, string Text)> files)
    {
        try
        {
            var members = new List<Member>();
            var screens = new List<ScreenFile.Block>();
            var pictures = new List<ScreenFile.Block>();
            foreach (var (path, text) in files.OrderBy(file => file.Path, StringComparer.Ordinal))
            {
                if (path.EndsWith(".ui")) screens.AddRange(ScreenFile.Parse(text, path));
                else if (path.EndsWith(".txt")) pictures.AddRange(ScreenFile.Parse(text, path));
                else members.AddRange(Table(Path.GetFileNameWithoutExtension(path), text));
            }
            members.AddRange(Assets(screens, "Ae"));
            members.AddRange(Assets(pictures, "Atlas"));
            context.AddSource("Id.g.cs", SourceText.From(Enumerations(members), Encoding.UTF8));
            context.AddSource("AeId.g.cs", SourceText.From(Tables("AeId", screens), Encoding.UTF8));
            context.AddSource("AtlasId.g.cs", SourceText.From(Tables("AtlasId", pictures), Encoding.UTF8));
        }
        catch (FormatException wrong)
        {
            context.ReportDiagnostic(Diagnostic.Create(Broken, null, wrong.Message));
        }
    }

    private static IEnumerable<Member> Table(string table, string text)
    {
        string[] lines = text.Split('\n');
        string[] head = lines[0].Trim().Split('\t');
        int number = Array.IndexOf(head, "number"), note = Array.IndexOf(head, "note"), type = Array.IndexOf(head, "type");
        int name = Math.Max(Array.IndexOf(head, "name"), Array.IndexOf(head, "member"));
        for (int i = 1; i < lines.Length; i++)
        {
            if (lines[i].Trim().Length == 0) continue;
            string[] cells = lines[i].Split('\t');
            if (cells.Length <= name || cells[name].Length == 0 || !int.TryParse(cells[number], out int value)) throw new FormatException($"{table}.tsv({i + 1}): expected a number and a name");
            yield return new Member
            {
                Group = table switch
                {
                    "enums" or "assets" => cells[0],
                    "constants" => cells[type] == "float" ? "CONSTANTSFLOAT" : "CONSTANTS",
                    "flags" => "FLAGS",
                    "texts" => "SYSTEM_TEXT",
                    "user-texts" => "USER_TEXT",
                    _ => throw new FormatException($"{table}.tsv: no enumeration is made from this table"),
                },
                Name = cells[name],
                Number = value,
                Note = table.EndsWith("texts") ? cells[Array.IndexOf(head, "ja")] : note < cells.Length ? cells[note] : "",
            };
        }
    }

    private static IEnumerable<Member> Assets(List<ScreenFile.Block> blocks, string group)
    {
        foreach (ScreenFile.Block block in blocks)
        {
            int download = block.Number("download"), package = block.Number("package");
            if (download >= 0) yield return new Member { Group = group, Name = block.Name, Number = download, Note = block.Note };
            if (package >= 0) yield return new Member { Group = "Pkg" + group, Name = block.Name, Number = package, Note = block.Note };
        }
    }

    private static string Enumerations(List<Member> members)
    {
        var code = Start("public static partial class Id");
        foreach (var group in members.GroupBy(member => member.Group).OrderBy(group => group.Key, StringComparer.Ordinal))
        {
            var numbers = new Dictionary<int, string>();
            var names = new HashSet<string>();
            code.Append("    public enum ").Append(group.Key).Append("\n    {\n");
            if (!WithoutNone.Contains(group.Key) && group.All(member => member.Name != "UNDEFINE")) code.Append("        UNDEFINE = -1,\n");
            foreach (Member member in group.OrderBy(member => member.Number))
            {
                if (numbers.TryGetValue(member.Number, out string? other)) throw new FormatException($"Id.{group.Key}: {member.Name} and {other} have the same number {member.Number}");
                if (!names.Add(member.Name)) throw new FormatException($"Id.{group.Key}: {member.Name} stands there twice");
                numbers.Add(member.Number, member.Name);
                Constant(code, "", member.Name, member.Number, ",", member.Note);
            }
            code.Append("    }\n\n");
        }
        if (members.All(member => member.Group != "Texture")) code.Append("    public enum Texture { }\n");
        return code.Append("}\n").ToString();
    }

    private static string Tables(string space, List<ScreenFile.Block> blocks)
    {
        var code = Start("namespace " + space);
        foreach (ScreenFile.Block block in blocks.OrderBy(block => block.Name, StringComparer.Ordinal))
        {
            if (block.Note.Length > 0) code.Append("    /// <summary>").Append(Xml(block.Note)).Append("</summary>\n");
            code.Append("    public static class ").Append(Name(block.Name)).Append("\n    {\n");
            var names = new HashSet<string>();
            foreach (ScreenFile.Row row in block.Sections.Concat(block.Rows))
            {
                string name = row.Name == block.Name ? row.Name + "_" : Name(row.Name);
                if (!names.Add(name)) throw new FormatException($"{block.Name}: {name} stands there twice");
                Constant(code, "public const int ", name, row.Number, ";", row.Note);
            }
            code.Append("    }\n\n");
        }
        return code.Append("}\n").ToString();
    }

    private static StringBuilder Start(string space) =>
        new StringBuilder("// made by src/IdGenerator from src/Content\n#nullable enable\n\n").Append(space).Append("\n{\n");

    private static void Constant(StringBuilder code, string type, string name, int number, string end, string note)
    {
        if (note.Length > 0) code.Append("        /// <summary>").Append(Xml(note)).Append("</summary>\n");
        code.Append("        ").Append(type).Append(Name(name)).Append(" = ").Append(number).Append(end).Append('\n');
    }

    private static string Name(string name)
    {
        var letters = name.ToCharArray();
        for (int i = 0; i < letters.Length; i++)
        {
            if (!char.IsLetterOrDigit(letters[i])) letters[i] = '_';
        }
        return char.IsDigit(letters[0]) ? "_" + new string(letters) : new string(letters);
    }

    private static string Xml(string text) => text.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");
}
