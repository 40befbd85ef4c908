using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>
/// Everything the server remembers, in one SQLite file: documents by kind and key, and the answers already given. One request at a time;
/// it is kept whole or not at all. Whatever document it was given, and changed, is stored at its end: nobody saves by hand.
/// </summary>
public sealed class Store : IDisposable
{
    private const int PATIENCE = 5;     // seconds for another program that holds the file

    private static readonly JsonSerializerOptions JSON = new() { IncludeFields = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };

    private readonly string? file_;
    private readonly SqliteConnection connection_;
    private readonly Dictionary<(string Kind, string Key), (object Document, byte[] Stored)> lent_ = [];      // during a request
    private SqliteTransaction? transaction_;
    private bool is_untouched_;     // nobody has an account yet

    /// <summary>Throws <see cref="Trouble"/> when the file cannot be used; a damaged one is put aside for its copy.</summary>
    public Store(string? file)
    {
        file_ = file;
        if (file == null)
        {
            connection_ = Open(":memory:");
            return;
        }
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            if (!File.Exists(file))
            {
                File.Delete(file + "-wal");     // the last changes of a lost file, which would garble its copy
            }
            SafeFile.Exists(file);
        }
        catch (Exception error) when (Trouble.Is(error))
        {
            throw new Trouble(error, file);
        }
        while (true)
        {
            try
            {
                connection_ = Open(file);
                if (IsEmptied(connection_, file))
                {
                    connection_.Dispose();
                    throw new SqliteException("All players are gone", SQLitePCL.raw.SQLITE_CORRUPT);
                }
                KeepCopy();     // sound, as was just seen; a game that gets killed leaves none
                is_untouched_ = !HasPlayers(connection_);
                return;
            }
            catch (SqliteException error) when (ToTrouble(error) is { } trouble)
            {
                if (trouble.Kind != TroubleKind.DAMAGED)
                {
                    throw trouble;
                }
                Damage = SafeFile.PutAside(file, "-wal", "-shm");
            }
        }
    }

    /// <summary>The file was damaged: the player has to hear of it. Whoever tells it clears this.</summary>
    public Trouble? Damage { get; set; }

    /// <summary>Runs one request; what throws leaves no trace.</summary>
    public T Transact<T>(Func<T> work)
    {
        lock (connection_)
        {
            T result;
            try
            {
                using var transaction = transaction_ = connection_.BeginTransaction();
                result = work();
                KeepChanges();
                transaction.Commit();
            }
            catch (SqliteException error) when (ToTrouble(error) is { } trouble)
            {
                throw trouble;
            }
            finally
            {
                transaction_ = null;
                lent_.Clear();
            }
            if (is_untouched_ && HasPlayers(connection_))
            {
                is_untouched_ = false;
                KeepCopy();     // the first account is worth one at once
            }
            return result;
        }
    }

    /// <summary>During a request always the same object, and what changes in it is kept.</summary>
    public T? Get<T>(string kind, string key)
        where T : class
    {
        lock (connection_)
        {
            return lent_.TryGetValue((kind, key), out var known) ? (T)known.Document
                : Execute("SELECT value FROM documents WHERE kind = $0 AND key = $1", kind, key) is byte[] value ? Lend<T>(kind, key, value)
                : null;
        }
    }

    /// <summary>The same for what begins with its first use.</summary>
    public T Get<T>(string kind, string key, Func<T> make)
        where T : class
    {
        if (Get<T>(kind, key) is not { } document)
        {
            Put(kind, key, document = make());
        }
        return document;
    }

    /// <summary>Enters a new document, or another one in place of the old.</summary>
    public void Put<T>(string kind, string key, T document)
        where T : class
    {
        lock (connection_)
        {
            var value = JsonSerializer.SerializeToUtf8Bytes(document, JSON);
            Write(kind, key, value);
            if (transaction_ != null)
            {
                lent_[(kind, key)] = (document, value);
            }
        }
    }

    public void Remove(string kind, string key)
    {
        lock (connection_)
        {
            lent_.Remove((kind, key));
            Execute("DELETE FROM documents WHERE kind = $0 AND key = $1", kind, key);
        }
    }

    public List<T> All<T>(string kind)
        where T : class
    {
        lock (connection_)
        {
            using var command = Command("SELECT key, value FROM documents WHERE kind = $0 ORDER BY key", kind);
            using var reader = command.ExecuteReader();
            var documents = new List<T>();
            while (reader.Read())
            {
                var key = reader.GetString(0);
                documents.Add(lent_.TryGetValue((kind, key), out var known) ? (T)known.Document : Lend<T>(kind, key, (byte[])reader[1]));
            }
            return documents;
        }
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

    /// <summary>A clean end leaves a copy of everything.</summary>
    public void Dispose()
    {
        KeepCopy();
        connection_.Dispose();
    }

    private T Lend<T>(string kind, string key, byte[] value)
        where T : class
    {
        var document = JsonSerializer.Deserialize<T>(value, JSON)!;
        if (transaction_ != null)
        {
            lent_.Add((kind, key), (document, value));
        }
        return document;
    }

    private void KeepChanges()
    {
        foreach (var ((kind, key), (document, stored)) in lent_)
        {
            var value = JsonSerializer.SerializeToUtf8Bytes(document, document.GetType(), JSON);
            if (!value.AsSpan().SequenceEqual(stored))
            {
                Write(kind, key, value);
            }
        }
    }

    private void Write(string kind, string key, byte[] value) => Execute("REPLACE INTO documents VALUES ($0, $1, $2)", kind, key, value);

    private void KeepCopy()
    {
        if (file_ == null)
        {
            return;
        }
        try
        {
            var written = file_ + ".new";
            File.Delete(written);       // of an end that was cut off
            CheckDocuments(connection_);        // damage since the start
            try
            {
                Execute("VACUUM INTO $0", written);
                SafeFile.ReplaceCopy(file_, written);
            }
            catch
            {
                File.Delete(written);       // half a copy would take the last room of a full disk
                throw;
            }
        }
        catch (Exception error) when (Trouble.Is(error) || error is SqliteException)
        {
            Console.Error.WriteLine($"The copy of {file_} stays as it was: {error.Message}");
        }
    }

    private static SqliteConnection Open(string source)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = source, Pooling = false, DefaultTimeout = PATIENCE }.ToString());
        try
        {
            connection.Open();
            using var command = connection.CreateCommand();
            command.CommandText = "PRAGMA quick_check(1)";
            if (command.ExecuteScalar() is not "ok")
            {
                throw new SqliteException("The check finds damage", SQLitePCL.raw.SQLITE_CORRUPT);
            }
            foreach (var sql in (ReadOnlySpan<string>)
                [
                    "PRAGMA journal_mode = WAL",
                    "PRAGMA synchronous = FULL",        // a device keeps the key to an account for good: so must we, after a power cut too
                    "PRAGMA wal_autocheckpoint = 1",    // the log never holds the only copy of anything: nobody notices when it gets damaged or lost
                    "CREATE TABLE IF NOT EXISTS documents (kind TEXT, key TEXT, value BLOB, PRIMARY KEY (kind, key)) WITHOUT ROWID",
                    "CREATE TABLE IF NOT EXISTS answers (wish TEXT PRIMARY KEY, given INTEGER, value BLOB) WITHOUT ROWID",
                    "CREATE INDEX IF NOT EXISTS answers_given ON answers (given)",
                    "CREATE TABLE IF NOT EXISTS counters (name TEXT PRIMARY KEY, value INTEGER) WITHOUT ROWID",
                ])
            {
                command.CommandText = sql;      // one by one: of several at once, a full disk stops the later ones without a word
                command.ExecuteNonQuery();
            }
            CheckDocuments(connection);
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>To SQLite a document may end in a page that went lost. Its player could never log in again, and the copy would be the next to go.</summary>
    private static void CheckDocuments(SqliteConnection connection)
    {
        using var command = connection.CreateCommand();
        command.CommandText = "SELECT EXISTS (SELECT 1 FROM documents WHERE NOT json_valid(CAST(value AS TEXT)))";
        if (command.ExecuteScalar() is not 0L)
        {
            throw new SqliteException("A document is damaged", SQLitePCL.raw.SQLITE_CORRUPT);
        }
    }

    /// <summary>Nobody is left who could log in, but the copy knows somebody: a crash, or a tool that syncs folders, has put an empty file there.</summary>
    private static bool IsEmptied(SqliteConnection connection, string file)
    {
        if (HasPlayers(connection) || SafeFile.CopyOf(file) is not { } copy)
        {
            return false;
        }
        try
        {
            using var earlier = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = copy, Pooling = false, Mode = SqliteOpenMode.ReadOnly }.ToString());
            earlier.Open();
            return HasPlayers(earlier);
        }
        catch (SqliteException)
        {
            return false;       // a copy that cannot be read is no better
        }
    }

    private static bool HasPlayers(SqliteConnection connection)
    {
        using var command = connection.CreateCommand();
        command.CommandText = $"SELECT EXISTS (SELECT 1 FROM documents WHERE kind = '{Players.KEY}')";
        return command.ExecuteScalar() is not 0L;
    }

    /// <summary>Null for a mistake of ours.</summary>
    private Trouble? ToTrouble(SqliteException error) => error.SqliteErrorCode switch
    {
        SQLitePCL.raw.SQLITE_FULL => new(TroubleKind.FULL, file_!, error),
        SQLitePCL.raw.SQLITE_IOERR when error.SqliteExtendedErrorCode == SQLitePCL.raw.SQLITE_IOERR_SHMSIZE => new(TroubleKind.FULL, file_!, error),     // no room beside it
        SQLitePCL.raw.SQLITE_READONLY or SQLitePCL.raw.SQLITE_PERM or SQLitePCL.raw.SQLITE_CANTOPEN => new(TroubleKind.REFUSED, file_!, error),
        SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB => new(TroubleKind.DAMAGED, file_!, error),
        SQLitePCL.raw.SQLITE_BUSY => new(TroubleKind.HELD, file_!, error),
        SQLitePCL.raw.SQLITE_IOERR => new(TroubleKind.OTHER, file_!, error),
        _ => null,
    };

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
