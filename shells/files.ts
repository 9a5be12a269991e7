/*
 * Keeps the phone's files in memory and builds the shell's file system, opener and uploads on that
 * map. Importing it also patches how src is set on page elements, so that a device path shows the
 * stored content.
 */
import type { HybridShell, ShellFile } from '../app/native/shell';

/** The phone's files by path. They are lost when the page closes. */
export const deviceFiles = new Map<string, Blob>();

const pathOf = (location: string) => location.replace(/^file:\/\//, '');

function contentOf(location: string) {
  const content = deviceFiles.get(pathOf(location));
  if (!content) throw new Error(`No file at ${location}`);
  return content;
}

// A phone's web view can show local images and videos. A browser can't, so it gets blob URLs instead.
function asShown(source: string) {
  const file = deviceFiles.get(pathOf(source));
  return file ? URL.createObjectURL(file) : source;
}

/**
 * Held on to before the replacement below, which would otherwise call itself endlessly.
 */
const { setAttribute } = Element.prototype;
Element.prototype.setAttribute = function (name, value) {
  setAttribute.call(this, name, name === 'src' ? asShown(value) : value);
};
// Assigning the src property doesn't go through setAttribute, so the property needs its own patch.
// The getter is kept and returns the blob URL after such an assignment.
for (const { prototype } of [HTMLImageElement, HTMLMediaElement]) {
  const source = Object.getOwnPropertyDescriptor(prototype, 'src');
  Object.defineProperty(prototype, 'src', {
    ...source,
    set(value: string) {
      source?.set?.call(this, asShown(value));
    },
  });
}

export const fileSystem: HybridShell['fileSystem'] = {
  request: async (type) => ({
    root: {
      getFile: async (name): Promise<ShellFile> => {
        const path = `/${type}/${name}`;
        return {
          localURL: `local://localhost${path}`,
          nativeURL: `file://${path}`,
          // Writing again replaces the content. Asking for a file stores nothing, so opening or
          // uploading it before a write throws in contentOf.
          write: async (content) => void deviceFiles.set(path, content),
        };
      },
    },
  }),
};

export const fileOpener: HybridShell['fileOpener'] = {
  open: async (location, mimeType) => {
    const content = contentOf(location.replace('local://localhost', ''));
    window.open(URL.createObjectURL(new Blob([content], { type: mimeType })));
  },
};

export const fileTransfer: HybridShell['fileTransfer'] = {
  upload: (source, target, { httpMethod, fileKey, fileName, mimeType, headers, onProgress }) =>
    new Promise((resolve, reject) => {
      const form = new FormData();
      // If the file is missing, contentOf throws inside the promise's executor, which rejects the
      // upload.
      form.append(fileKey, new File([contentOf(source)], fileName, { type: mimeType }));
      const request = new XMLHttpRequest();
      request.open(httpMethod, target);
      for (const [name, value] of Object.entries(headers)) {
        // Browsers don't allow scripts to set this header.
        if (name.toLowerCase() !== 'connection') request.setRequestHeader(name, value);
      }
      request.upload.onprogress = ({ loaded, total }) => onProgress?.({ loaded, total });
      request.onload = () =>
        request.status < 300 ? resolve(request.responseText) : reject({ http_status: request.status });
      // No response arrived, so the error has a code instead of the http_status that a refused
      // upload gets.
      request.onerror = () => reject({ code: 3 });
      request.send(form);
    }),
};
