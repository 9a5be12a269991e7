/*
 * Unpacks a commit into a folder named after its hash, gives it dependencies, generates its types
 * and builds its client there. An existing `dist` folder skips all of this.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

/** Builds the client of another revision in its own folder, unless it exists already. Returns the folder. */
export function buildRevision(revision: string) {
  // Resolves a branch or tag to its commit, so that names for the same commit share a folder. An
  // unknown name throws.
  const commit = execFileSync('git', ['rev-parse', '--verify', `${revision}^{commit}`], { encoding: 'utf8' });
  const folder = join('.data', 'revisions', commit.trim());
  if (existsSync(join(folder, 'dist'))) return folder;

  const run = (program: string, ...args: string[]) =>
    execFileSync(program, args, { cwd: folder, stdio: ['ignore', 'ignore', 'inherit'] });
  mkdirSync(folder, { recursive: true });
  // The archive can exceed Node's default output limit, which would make the call throw.
  const files = execFileSync('git', ['archive', '--format=tar', commit.trim()], { maxBuffer: Infinity });
  execFileSync('tar', ['-x', '-C', folder], { input: files });
  const lock = 'package-lock.json';
  // Equal lock files mean equal dependencies, so a link replaces the slow install.
  if (readFileSync(lock, 'utf8') === readFileSync(join(folder, lock), 'utf8'))
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  else run('npm', 'ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error');
  run('node', '--import', 'tsx', 'tools/generate.ts');
  run('npx', 'vite', 'build', '--logLevel', 'error');
  return folder;
}
