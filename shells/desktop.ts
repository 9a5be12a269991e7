import { showPanel } from './panel';

const { log } = showPanel('Desktop shell');

window.desktopShell = {
  send: (name, payload) => {
    log(`${name} ${JSON.stringify(payload)}`);
    if (name === 'download-btn' && 'url' in payload) download(payload.url);
    // The app has moved on from the address that asks for this shell, so it is asked for again.
    if (name === 'refresh-app') window.location.replace(`${window.location.pathname}?shell=desktop`);
  },
};

function download(url: string) {
  const link = document.createElement('a');
  link.href = url;
  link.download = '';
  link.click();
}
