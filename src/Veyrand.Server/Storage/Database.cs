using Microsoft.Data.Sqlite;
using Veyrand.Server.Accounts;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Storage;

/// <summary>The server's state in SQLite. What is interpolated into a statement becomes a parameter of it, never part of its text.</summary>
internal sealed class Database : IDisposable
{
    /// <summary>Beyond its end the database keeps this part of its size for the players who are there: their tickets, scores and letters.</summary>
    private const int PartInReserve = 8;

    private readonly Lock gate = new();
    private readonly Dictionary<string, SqliteCommand> commands = [];
    private readonly SqliteConnection connection;
    private readonly TimeProvider time;
    private readonly long mostPages;
    private bool isWriting;

    public Database(ServerOptions options)
    {
        time = options.Time;
        var file = Path.Combine(Directory.CreateDirectory(options.DataPath).FullName, "server.db");
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            connection.Open();
            connection.CreateFunction<string?, string?>("fold_name", Names.Fold, isDeterministic: true);
            using var schema = connection.CreateCommand();
            schema.CommandText = Schema.Statements;
            schema.ExecuteNonQuery();
            Write(Update);
            mostPages = options.MostDatabaseBytes / GetNumber($"PRAGMA page_size");
            schema.CommandText = FormattableString.Invariant($"PRAGMA max_page_count = {mostPages + (mostPages / PartInReserve)}");
            schema.ExecuteNonQuery();
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>True when every page can be read and holds what it should.</summary>
    public bool IsSound => GetText($"PRAGMA quick_check(1)") == "ok";

    public DateTimeOffset Now => time.GetUtcNow();

    public long NowMs => Now.ToUnixTimeMilliseconds();

    public static string NewId() => Guid.NewGuid().ToString("N");

    /// <summary>Answers how many rows the statement has changed.</summary>
    public int Run(FormattableString statement)
    {
        lock (gate)
        {
            return Prepare(statement).ExecuteNonQuery();
        }
    }

    public List<T> List<T>(FormattableString statement, Func<SqliteDataReader, T> read)
    {
        lock (gate)
        {
            using var reader = Prepare(statement).ExecuteReader();
            var rows = new List<T>();
            while (reader.Read())
            {
                rows.Add(read(reader));
            }

            return rows;
        }
    }

    public string? GetText(FormattableString statement) => List(statement, row => row[0] as string).FirstOrDefault();

    /// <summary>The first number of the first row; 0 when there is none.</summary>
    public long GetNumber(FormattableString statement) => List(statement, row => row[0] as long? ?? 0).FirstOrDefault();

    /// <summary>All of it or nothing, and nobody else in between, not even another process on the same folder.</summary>
    public T Write<T>(Func<T> work)
    {
        lock (gate)
        {
            if (isWriting)
            {
                return work();
            }

            Run($"BEGIN IMMEDIATE");
            isWriting = true;
            try
            {
                var result = work();
                Run($"COMMIT");
                return result;
            }
            finally
            {
                isWriting = false;
                if (SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0)
                {
                    Run($"ROLLBACK");
                }
            }
        }
    }

    /// <summary>Like Write, and what it has written outlasts a power cut. Elsewhere the last half minute may be lost, which is far faster.</summary>
    public T WriteToDisk<T>(Func<T> work)
    {
        lock (gate)
        {
            SetSynchronous("FULL");
            try
            {
                return Write(work);
            }
            finally
            {
                SetSynchronous("NORMAL");
            }
        }
    }

    public void Write(Action work) => Write(() =>
    {
        work();
        return true;
    });

    /// <summary>Asked before anything is written that somebody could fill the database with.</summary>
    public void RequireRoom()
    {
        var used = GetNumber($"PRAGMA page_count") - GetNumber($"PRAGMA freelist_count");
        Refusal.Unless(used < mostPages, "no_room", StatusCodes.Status507InsufficientStorage);
    }

    public void Dispose()
    {
        lock (gate)
        {
            connection.Dispose();
        }
    }

    private void Update()
    {
        if (GetNumber($"PRAGMA user_version") < 1)
        {
            using var step = connection.CreateCommand();
            step.CommandText = Schema.FirstStep;
            step.ExecuteNonQuery();
        }

        // What counts as the same name may have been decided anew since.
        Run($"""
            UPDATE players SET tag_key = fold_name(tag), name_key = fold_name(display_name)
            WHERE tag_key IS NOT fold_name(tag) OR name_key IS NOT fold_name(display_name)
            """);
    }

    // A prepared statement would set it only once, when it is prepared.
    private void SetSynchronous(string level)
    {
        using var command = connection.CreateCommand();
        command.CommandText = "PRAGMA synchronous = " + level;
        command.ExecuteNonQuery();
    }

    private SqliteCommand Prepare(FormattableString statement)
    {
        if (!commands.TryGetValue(statement.Format, out var command))
        {
            var names = Enumerable.Range(0, statement.ArgumentCount).Select(index => "$p" + index).ToList();
            commands[statement.Format] = command = connection.CreateCommand();
            command.CommandText = string.Format(CultureInfo.InvariantCulture, statement.Format, names.ToArray<object>());
            names.ForEach(name => command.Parameters.Add(new SqliteParameter { ParameterName = name }));
        }

        for (var i = 0; i < statement.ArgumentCount; i++)
        {
            command.Parameters[i].Value = statement.GetArgument(i) ?? DBNull.Value;
        }

        return command;
    }
}
