/** Builds the web content of the phone app into `dist-phone`: `npm run phone`. */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';

const CONTENT_URL = process.env.CONTENT_URL ?? 'https://content.taluvren.example/client/mobile/redesign/';

/** "2027.01.31-09.46.26" */
function releaseStamp(time: Date) {
  const [day = '', clock = ''] = time.toISOString().slice(0, 19).split('T');
  return `${day.replaceAll('-', '.')}-${clock.replaceAll(':', '.')}`;
}

function filesWithHashes(folder: string) {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => statSync(join(folder, file)).isFile())
    .map((file) => ({
      file: file.replaceAll('\\', '/'),
      hash: createHash('sha256')
        .update(readFileSync(join(folder, file)))
        .digest('hex'),
    }));
}

/**
 * The shell loads local files, so paths are relative. The two lists tell the shell's update service which files it
 * has, and where to look for newer ones.
 */
export async function buildPhoneContent(folder: string) {
  await build({ base: './', logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } });
  const manifest = {
    content_url: CONTENT_URL,
    release: releaseStamp(new Date()),
    min_native_interface: 1,
    update: 'resume',
  };
  const files = filesWithHashes(folder);
  writeFileSync(join(folder, 'content.json'), JSON.stringify(manifest, null, 2));
  writeFileSync(join(folder, 'content-files.json'), JSON.stringify(files, null, 2));
}

if (process.argv[1] === import.meta.filename) await buildPhoneContent('dist-phone');
