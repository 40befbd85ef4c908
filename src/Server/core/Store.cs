using System.Text.Json;
using System.Text.Json.Serialization;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>
/// Everything the server remembers, in one SQLite file: documents by kind and key, and the answers already given. One request at a time;
/// it is kept whole or not at all.
/// </summary>
public sealed class Store : IDisposable
{
    private static readonly JsonSerializerOptions JSON = new() { IncludeFields = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };

    private readonly SqliteConnection connection_;
    private SqliteTransaction? transaction_;

    public Store(string? file)
    {
        if (file != null)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        }
        connection_ = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file ?? ":memory:", Pooling = false }.ToString());
        connection_.Open();
        Execute("""
            PRAGMA journal_mode = WAL;
            PRAGMA synchronous = NORMAL;
            CREATE TABLE IF NOT EXISTS documents (kind TEXT, key TEXT, value BLOB, PRIMARY KEY (kind, key)) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS answers (wish TEXT PRIMARY KEY, given INTEGER, value BLOB) WITHOUT ROWID;
            CREATE INDEX IF NOT EXISTS answers_given ON answers (given);
            CREATE TABLE IF NOT EXISTS counters (name TEXT PRIMARY KEY, value INTEGER) WITHOUT ROWID;
            """);
    }

    /// <summary>Runs one request; what throws leaves no trace.</summary>
    public T Transact<T>(Func<T> work)
    {
        lock (connection_)
        {
            using var transaction = transaction_ = connection_.BeginTransaction();
            try
            {
                var result = work();
                transaction.Commit();
                return result;
            }
            finally
            {
                transaction_ = null;
            }
        }
    }

    public T? Get<T>(string kind, string key)
        where T : class
        => Execute("SELECT value FROM documents WHERE kind = $0 AND key = $1", kind, key) is byte[] value
            ? JsonSerializer.Deserialize<T>(value, JSON)
            : null;

    public void Put<T>(string kind, string key, T document)
        => Execute("REPLACE INTO documents VALUES ($0, $1, $2)", kind, key, JsonSerializer.SerializeToUtf8Bytes(document, JSON));

    public void Remove(string kind, string key) => Execute("DELETE FROM documents WHERE kind = $0 AND key = $1", kind, key);

    public List<T> All<T>(string kind)
    {
        using var command = Command("SELECT value FROM documents WHERE kind = $0 ORDER BY key", kind);
        using var reader = command.ExecuteReader();
        var documents = new List<T>();
        while (reader.Read())
        {
            documents.Add(JsonSerializer.Deserialize<T>((byte[])reader[0], JSON)!);
        }
        return documents;
    }

    /// <summary>1, 2, 3, ... for each name, never the same twice.</summary>
    public long Next(string name)
        => (long)Execute("INSERT INTO counters VALUES ($0, 1) ON CONFLICT DO UPDATE SET value = value + 1 RETURNING value", name)!;

    /// <summary>The answer that a request got when it came before.</summary>
    public byte[]? FindAnswer(string wish) => Execute("SELECT value FROM answers WHERE wish = $0", wish) as byte[];

    public void KeepAnswer(string wish, byte[] answer, DateTime now)
    {
        Execute("REPLACE INTO answers VALUES ($0, $1, $2)", wish, now.Ticks, answer);
        Execute("DELETE FROM answers WHERE given < $0", now.AddDays(-1).Ticks);
    }

    public void Dispose() => connection_.Dispose();

    private object? Execute(string sql, params object[] values)
    {
        using var command = Command(sql, values);
        return command.ExecuteScalar();
    }

    private SqliteCommand Command(string sql, params object[] values)
    {
        var command = connection_.CreateCommand();
        command.CommandText = sql;
        command.Transaction = transaction_;
        for (var i = 0; i < values.Length; i++)
        {
            command.Parameters.AddWithValue("$" + i, values[i]);
        }
        return command;
    }
}
