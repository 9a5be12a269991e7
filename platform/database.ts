/*
 * Opens the platform's SQLite file and wraps it in a few synchronous calls that share one
 * connection and its prepared statements. The tables come from the `tables.sql` files of the
 * domains, joined into one text. A hash of that text is stored in a new file and compared at each
 * later opening, so any change to the text rules out existing files instead of migrating them.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import Libsql from 'libsql';

const DOMAINS = join(import.meta.dirname, 'domains');

type Value = string | number | Uint8Array | null;

function readTables() {
  const files = readdirSync(DOMAINS).map((domain) => join(DOMAINS, domain, 'tables.sql'));
  return files
    .filter((file) => existsSync(file))
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');
}

/** Reads and writes the platform's SQLite file. Rows have the type that the caller names. */
export interface Database {
  all<Row>(sql: string, ...values: Value[]): Row[];
  one<Row>(sql: string, ...values: Value[]): Row | undefined;
  /** Returns the id of the inserted row. */
  run(sql: string, ...values: Value[]): number;
  /** Runs the work in a transaction. */
  transaction<Result>(work: () => Result): Result;
  close(): void;
}

/** Opens the database file. A new file gets every domain's tables and its content in one transaction. */
export function openDatabase(file: string, fill: (database: Database) => void): Database {
  mkdirSync(dirname(file), { recursive: true });
  const libsql = new Libsql(file);
  libsql.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;');

  const statements = new Map<string, Libsql.Statement<unknown[]>>();
  // Statements are kept by their exact SQL text, so values belong in the parameters; otherwise the
  // map grows with every new value.
  const prepare = (sql: string) => {
    const known = statements.get(sql);
    if (known) return known;
    const statement = libsql.prepare(sql);
    statements.set(sql, statement);
    return statement;
  };

  const database: Database = {
    all: <Row>(sql: string, ...values: Value[]) => prepare(sql).all(values) as Row[],
    one: <Row>(sql: string, ...values: Value[]) => prepare(sql).get(values) as Row | undefined,
    run: (sql, ...values) => Number(prepare(sql).run(values).lastInsertRowid),
    // The work must be synchronous: the transaction ends when the function returns, and an
    // exception rolls it back.
    transaction: (work) => libsql.transaction(work)(),
    close: () => libsql.close(),
  };

  const tables = readTables();
  // SQLite keeps `user_version` as a signed 32-bit number, so the first four bytes of the hash are
  // used.
  const version = createHash('sha256').update(tables).digest().readInt32BE();
  if (!database.one('SELECT 1 FROM sqlite_master')) {
    // If `fill` throws, the tables vanish too, and the next opening starts again with an empty
    // file.
    database.transaction(() => {
      libsql.exec(tables);
      fill(database);
      libsql.exec(`PRAGMA user_version = ${version}`);
    });
  } else if (database.one<{ user_version: number }>('PRAGMA user_version')?.user_version !== version) {
    throw new Error(`${file} has the tables of another release. Delete it to start with a new organization.`);
  }
  return database;
}
