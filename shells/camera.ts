/*
 * Simulates the phone's camera with a canvas drawing, saved as a PNG photo or recorded as a short
 * WebM video. Both kinds go through keep, which stores the content in deviceFiles and returns a
 * list with one description. Its fullPath is the key under which an upload finds the content
 * again.
 */
import type { HybridShell, MediaFile as MediaFileFields } from '../app/native/shell';
import { deviceFiles } from './files';

class MediaFile implements MediaFileFields {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly size: number,
    readonly fullPath: string,
  ) {}
}

function keep(content: Blob, extension: string) {
  // The number counts all device files, not just captures, so names stay unique as long as nothing
  // is removed from the map.
  const name = `capture-${deviceFiles.size + 1}.${extension}`;
  const fullPath = `/storage/DCIM/${name}`;
  deviceFiles.set(fullPath, content);
  return [new MediaFile(name, content.type, content.size, fullPath)];
}

/** Draws a test image: a sunset with the current time. */
function drawScene() {
  const canvas = document.createElement('canvas');
  canvas.width = 640;
  canvas.height = 480;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('The canvas has no 2D context');
  const sky = pen.createLinearGradient(0, 0, 0, 480);
  sky.addColorStop(0, '#1f6f78');
  sky.addColorStop(1, '#f68028');
  pen.fillStyle = sky;
  pen.fillRect(0, 0, 640, 480);
  pen.fillStyle = 'white';
  pen.font = '48px sans-serif';
  pen.fillText(new Date().toLocaleTimeString(), 40, 440);
  return canvas;
}

export const mediaCapture: HybridShell['mediaCapture'] = {
  captureImage: async () => {
    const photo = await new Promise<Blob | null>((taken) => drawScene().toBlob(taken, 'image/png'));
    if (!photo) throw new Error('The canvas could not be saved as a PNG');
    return keep(photo, 'png');
  },
  captureVideo: async () => {
    const recorder = new MediaRecorder(drawScene().captureStream(10), { mimeType: 'video/webm' });
    const video = new Promise<Blob>((taken) => {
      // Without an interval passed to start, the recorder hands over its data when it stops, so
      // the first event resolves the promise.
      recorder.ondataavailable = ({ data }) => taken(data);
    });
    recorder.start();
    setTimeout(() => recorder.stop(), 500);
    return keep(new Blob([await video], { type: 'video/webm' }), 'webm');
  },
};
