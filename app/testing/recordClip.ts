/** Animates the canvas, so that there is something to record. Returns a function that stops it. */
export function drawFrames(canvas: HTMLCanvasElement) {
  Object.assign(canvas, { width: 320, height: 180 });
  const pen = canvas.getContext('2d');
  let frame = 0;
  const timer = setInterval(() => {
    if (!pen) return;
    frame += 1;
    pen.fillStyle = `hsl(${frame * 12} 40% 50%)`;
    pen.fillRect(0, 0, canvas.width, canvas.height);
  }, 33);
  return () => clearInterval(timer);
}

/** Records one second of video, so that the repository needs no video file. */
export async function recordClip() {
  const canvas = document.createElement('canvas');
  const stopDrawing = drawFrames(canvas);
  const recorder = new MediaRecorder(canvas.captureStream(30), { mimeType: 'video/webm' });
  const pieces: Blob[] = [];
  recorder.ondataavailable = ({ data }) => pieces.push(data);
  const recorded = new Promise((stopped) => {
    recorder.onstop = stopped;
  });
  recorder.start();
  await new Promise((over) => setTimeout(over, 1000));
  recorder.stop();
  await recorded;
  stopDrawing();
  return URL.createObjectURL(new Blob(pieces, { type: 'video/webm' }));
}
