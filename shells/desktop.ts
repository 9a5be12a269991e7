import { showPanel } from './panel';

const { log } = showPanel('Desktop shell');

window.desktopShell = {
  send: (name, payload) => {
    log(`${name} ${JSON.stringify(payload)}`);
    if (name === 'download-btn' && 'url' in payload) download(payload.url);
    // Restores the parameter that enables this shell, which the app has removed from the URL.
    if (name === 'refresh-app') window.location.replace(`${window.location.pathname}?shell=desktop`);
  },
};

function download(url: string) {
  const link = document.createElement('a');
  link.href = url;
  link.download = '';
  link.click();
}
