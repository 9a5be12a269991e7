import { readdirSync, readFileSync } from 'node:fs';

const IMPORT = /^(?:(?:import|export) (?!type\b).*|\} )from '(.+)'|^import '(.+)'|\bimport\('(.+?)'\)/gm;
const OWN_OR_UNPREPARED = /^(?:\.|app\/|__generated__\/|virtual:|vitest|@emoji-mart\/data$)|\.(?:css|json)$/;

/**
 * The packages that the app imports. Vite bundles them again when this list changes. A package that it only discovers
 * during a test run would bring a second copy of React.
 */
export function importedPackages() {
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' });
  const names = files
    .filter((file) => /\.tsx?$/.test(file))
    .flatMap((file) => [...readFileSync(`app/${file}`, 'utf8').matchAll(IMPORT)])
    .map(([, from, bare, lazy]) => from ?? bare ?? lazy ?? '');
  return [...new Set(names)].filter((name) => !OWN_OR_UNPREPARED.test(name));
}
