import { existsSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import Libsql from 'libsql';

const DOMAINS = join(import.meta.dirname, 'domains');

type Value = string | number | Uint8Array | null;

/** Reads and writes the platform's one file. Rows come back as the caller types them. */
export interface Database {
  all<Row>(sql: string, ...values: Value[]): Row[];
  one<Row>(sql: string, ...values: Value[]): Row | undefined;
  /** Answers the id of an inserted row. */
  run(sql: string, ...values: Value[]): number;
  /** All of it or nothing. */
  together<Result>(work: () => Result): Result;
  close(): void;
}

/** Opens the file, or makes it with every domain's tables; `isNew` tells that it still needs its content. */
export function openDatabase(file: string): { database: Database; isNew: boolean } {
  const isNew = !existsSync(file);
  mkdirSync(dirname(file), { recursive: true });
  const libsql = new Libsql(file);
  libsql.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;');
  if (isNew) {
    for (const domain of readdirSync(DOMAINS)) {
      const tables = join(DOMAINS, domain, 'tables.sql');
      if (existsSync(tables)) libsql.exec(readFileSync(tables, 'utf8'));
    }
  }

  const statements = new Map<string, Libsql.Statement<unknown[]>>();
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
    together: (work) => libsql.transaction(work)(),
    close: () => libsql.close(),
  };
  return { database, isNew };
}
