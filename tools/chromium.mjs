import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  const places = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return places.find((place) => {
    try {
      accessSync(place, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

/** How tests start their browser: the one named in CHROMIUM, else the one on the path, else Playwright's own. */
export const CHROMIUM = {
  executablePath: process.env.CHROMIUM ?? onPath(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
};
