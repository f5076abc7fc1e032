namespace Veyrand.Server.Storage;

/// <summary>The tables. Times are Unix milliseconds; a "hash" is all that is kept of a secret.</summary>
internal static class Schema
{
    public const string Statements = """
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = NORMAL;
        PRAGMA fullfsync = ON;
        BEGIN IMMEDIATE;
        CREATE TABLE IF NOT EXISTS tickets (hash TEXT PRIMARY KEY, kind INTEGER NOT NULL, owner TEXT NOT NULL, expires INTEGER NOT NULL);
        CREATE INDEX IF NOT EXISTS tickets_by_end ON tickets (expires);
        CREATE TABLE IF NOT EXISTS users (id TEXT PRIMARY KEY, device_hash TEXT UNIQUE, account TEXT UNIQUE COLLATE NOCASE, password_hash TEXT, name TEXT);
        CREATE TABLE IF NOT EXISTS players (
            id TEXT PRIMARY KEY, device_hash TEXT NOT NULL UNIQUE, tag TEXT UNIQUE COLLATE NOCASE, display_name TEXT,
            language TEXT, avatar TEXT, user_id TEXT, diamonds INTEGER NOT NULL DEFAULT 0, referrer TEXT);
        CREATE TABLE IF NOT EXISTS player_data (player TEXT NOT NULL, key TEXT NOT NULL, value TEXT NOT NULL, PRIMARY KEY (player, key));
        CREATE TABLE IF NOT EXISTS items (id TEXT PRIMARY KEY, player TEXT NOT NULL, item TEXT NOT NULL);
        CREATE INDEX IF NOT EXISTS items_by_player ON items (player);
        CREATE TABLE IF NOT EXISTS claims (
            player TEXT NOT NULL, id TEXT NOT NULL, item TEXT NOT NULL, diamonds INTEGER NOT NULL, PRIMARY KEY (player, id));
        CREATE TABLE IF NOT EXISTS letters (
            id TEXT PRIMARY KEY, player TEXT NOT NULL, kind TEXT NOT NULL, contest INTEGER, details TEXT NOT NULL, date INTEGER NOT NULL,
            is_read INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX IF NOT EXISTS letters_by_player ON letters (player);
        CREATE TABLE IF NOT EXISTS statistics (
            name TEXT NOT NULL, period TEXT NOT NULL, player TEXT NOT NULL, value INTEGER NOT NULL, date INTEGER NOT NULL,
            PRIMARY KEY (name, period, player));
        CREATE INDEX IF NOT EXISTS statistics_by_rank ON statistics (name, period, value DESC, date, player);
        CREATE INDEX IF NOT EXISTS statistics_by_player ON statistics (player);
        CREATE TABLE IF NOT EXISTS contest_entries (
            player TEXT NOT NULL, contest INTEGER NOT NULL, legend TEXT, clan INTEGER NOT NULL DEFAULT -1, points INTEGER NOT NULL DEFAULT 0,
            is_settled INTEGER NOT NULL DEFAULT 0, PRIMARY KEY (player, contest));
        CREATE TABLE IF NOT EXISTS contest_scores (contest INTEGER NOT NULL, side TEXT NOT NULL, points INTEGER NOT NULL, PRIMARY KEY (contest, side));
        CREATE TABLE IF NOT EXISTS weekly_tasks (event TEXT NOT NULL, player TEXT NOT NULL, points INTEGER NOT NULL, PRIMARY KEY (event, player));
        CREATE INDEX IF NOT EXISTS weekly_tasks_by_player ON weekly_tasks (player);
        CREATE TABLE IF NOT EXISTS files (
            owner TEXT NOT NULL, shelf INTEGER NOT NULL, key TEXT NOT NULL, blob TEXT NOT NULL UNIQUE, size INTEGER NOT NULL,
            PRIMARY KEY (owner, shelf, key));
        CREATE INDEX IF NOT EXISTS files_by_size ON files (size);
        UPDATE OR REPLACE files SET shelf = 3 WHERE shelf = 0 AND instr(key, 'debug_vey_') > 0;
        CREATE TRIGGER IF NOT EXISTS player_gone AFTER DELETE ON players BEGIN
            DELETE FROM tickets WHERE owner = OLD.id;
            DELETE FROM files WHERE owner = OLD.id;
            DELETE FROM player_data WHERE player = OLD.id;
            DELETE FROM items WHERE player = OLD.id;
            DELETE FROM claims WHERE player = OLD.id;
            DELETE FROM letters WHERE player = OLD.id;
            DELETE FROM statistics WHERE player = OLD.id;
            DELETE FROM contest_entries WHERE player = OLD.id;
            DELETE FROM weekly_tasks WHERE player = OLD.id;
            DELETE FROM telemetry WHERE sender = OLD.id;
        END;
        CREATE TABLE IF NOT EXISTS telemetry (id INTEGER PRIMARY KEY, date INTEGER NOT NULL, sender TEXT, channel TEXT, name TEXT, parameters TEXT);
        CREATE TABLE IF NOT EXISTS reports (
            id INTEGER PRIMARY KEY, date INTEGER NOT NULL, metadata TEXT NOT NULL, dimensions TEXT, screenshot BLOB, thumbnail BLOB);
        COMMIT;
        """;

    /// <summary>
    /// What older data lack, and a new file gets too. It runs once for each file, which keeps the number of its last such step.
    /// A player's "owner" is the first account that was signed in on his computer: he stays that account's when others come and go there.
    /// A name with letters that nobody sees was made to look like another's.
    /// </summary>
    public const string FirstStep = """
        ALTER TABLE players ADD COLUMN joined INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE players ADD COLUMN owner TEXT;
        ALTER TABLE players ADD COLUMN tag_key TEXT;
        ALTER TABLE players ADD COLUMN name_key TEXT;
        ALTER TABLE users ADD COLUMN joined INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE users ADD COLUMN tag TEXT COLLATE NOCASE;
        UPDATE players SET
            joined = ifnull((SELECT date FROM letters WHERE player = players.id AND kind = 'welcome'), 0),
            owner = (SELECT id FROM users WHERE id = user_id AND account IS NOT NULL);
        UPDATE players SET display_name = NULL WHERE display_name GLOB '*[' || char(0x115F, 0x1160, 0x3164, 0xFFA0) || ']*';
        CREATE INDEX players_by_tag_key ON players (tag_key);
        CREATE INDEX players_by_name_key ON players (name_key);
        CREATE INDEX players_by_user ON players (user_id);
        CREATE INDEX players_by_owner ON players (owner);
        CREATE INDEX tickets_by_owner ON tickets (owner);
        CREATE INDEX telemetry_by_sender ON telemetry (sender);
        DROP TRIGGER IF EXISTS user_gone;
        CREATE TRIGGER user_gone AFTER DELETE ON users BEGIN
            DELETE FROM tickets WHERE owner = OLD.id;
            DELETE FROM files WHERE owner = OLD.id;
            UPDATE players SET owner = NULL WHERE owner = OLD.id;
            UPDATE players SET user_id = owner WHERE user_id = OLD.id AND owner IS NOT NULL;
            DELETE FROM players WHERE user_id = OLD.id;
        END;
        PRAGMA user_version = 1;
        """;
}
