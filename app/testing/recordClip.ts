/** A second of film, made here so that no file has to be kept. */
export async function recordClip() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 320, height: 180 });
  const pen = canvas.getContext('2d');
  const recorder = new MediaRecorder(canvas.captureStream(30), { mimeType: 'video/webm' });
  const pieces: Blob[] = [];
  recorder.ondataavailable = ({ data }) => pieces.push(data);
  const recorded = new Promise((stopped) => {
    recorder.onstop = stopped;
  });
  recorder.start();
  for (let frame = 0; pen && frame < 30; frame++) {
    pen.fillStyle = `hsl(${frame * 12} 40% 50%)`;
    pen.fillRect(0, 0, canvas.width, canvas.height);
    await new Promise((next) => setTimeout(next, 33));
  }
  recorder.stop();
  await recorded;
  return URL.createObjectURL(new Blob(pieces, { type: 'video/webm' }));
}
