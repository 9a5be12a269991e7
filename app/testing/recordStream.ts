/*
 * Records a drawn canvas and an oscillator's tone side by side and turns both into an HLS stream
 * made of blob URLs. `record` collects one track as fragmented MP4, `toPlaylist` cuts it into
 * segments, and `recordStream` joins the two playlists under a main one. The URLs work only as
 * long as the document that created them.
 */
import { drawFrames } from './recordClip';

/**
 * In milliseconds. It sets both the key frame interval and the segment length, since a segment can
 * be decoded by itself only if it starts with a key frame.
 */
const PIECE = 500;

/** Records a track in segments of half a second. Returns its playlist. */
async function record(track: MediaStream, mimeType: string) {
  const options = { mimeType, videoKeyFrameIntervalDuration: PIECE };
  const recorder = new MediaRecorder(track, options);
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  // The recorder delivers its last data before it fires `stop`, so `parts` is complete once this
  // resolves.
  const recorded = new Promise((stopped) => {
    recorder.onstop = stopped;
  });
  recorder.start(PIECE);
  await new Promise((over) => setTimeout(over, 4 * PIECE));
  recorder.stop();
  await recorded;
  // Joins the parts before parsing, because a box may be spread over two of them.
  return toPlaylist(await new Blob(parts).arrayBuffer());
}

/** Splits the recording at the start of each segment. The first part describes the track. */
function toPlaylist(file: ArrayBuffer) {
  const view = new DataView(file);
  const cuts: number[] = [];
  let end = 0;
  // An MP4 box starts with its size in four bytes, followed by four letters for its type. Adding
  // the size skips the contents, so only top-level boxes are seen: a box of 24 bytes at 0 leads to
  // offset 24.
  for (let offset = 0; offset < file.byteLength; offset += view.getUint32(offset)) {
    const box = new TextDecoder().decode(file.slice(offset + 4, offset + 8));
    if (box === 'moof') cuts.push(offset);
    // Ends up behind the last media data, which keeps any closing index out of the last segment.
    if (box === 'mdat') end = offset + view.getUint32(offset);
  }
  const addressOf = (from: number, to = end) => URL.createObjectURL(new Blob([file.slice(from, to)]));
  // With cuts at 800, 5000 and 9000 and an end of 13000, the segments are 800–5000, 5000–9000 and
  // 9000–13000. The last one has no next cut, so `to` takes its default, `end`. Bytes 0–800 become
  // the map.
  const pieces = cuts.map((from, index) => `#EXTINF:${PIECE / 1000},\n${addressOf(from, cuts[index + 1])}`);
  return publish(
    '#EXT-X-TARGETDURATION:1',
    '#EXT-X-PLAYLIST-TYPE:VOD',
    `#EXT-X-MAP:URI="${addressOf(0, cuts[0])}"`,
    ...pieces,
    '#EXT-X-ENDLIST',
  );
}

/**
 * Adds the header that main and track playlists share.
 */
const publish = (...lines: string[]) =>
  URL.createObjectURL(new Blob([['#EXTM3U', '#EXT-X-VERSION:7', ...lines].join('\n')]));

/** Two seconds of streamed video, with a separate playlist for the sound. */
export async function recordStream() {
  const canvas = document.createElement('canvas');
  const sound = new AudioContext();
  const speaker = sound.createMediaStreamDestination();
  const tone = sound.createOscillator();
  tone.connect(speaker);
  tone.start();
  const stopDrawing = drawFrames(canvas);
  // Recording both at once gives sound and picture the same time span. The canvas must be drawn on
  // until both are done.
  const [film, music] = await Promise.all([
    record(canvas.captureStream(30), 'video/mp4;codecs=vp9'),
    record(speaker.stream, 'audio/mp4;codecs=opus'),
  ]);
  stopDrawing();
  await sound.close();
  // `AUDIO` must repeat the `GROUP-ID`, and the film's URL must directly follow its `STREAM-INF`
  // line.
  return publish(
    `#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="sound",NAME="Sound",DEFAULT=YES,URI="${music}"`,
    '#EXT-X-STREAM-INF:BANDWIDTH=500000,CODECS="vp09.00.10.08,opus",AUDIO="sound"',
    film,
  );
}
