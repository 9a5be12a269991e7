import { backoff, retryUntilSuccess } from 'app/_helpers/retry';
import type HlsEngine from 'hls.js';
import type { LoaderCallbacks, LoaderConfiguration, LoaderContext, LoadPolicy } from 'hls.js';

/** A video as a playlist of short files. The server only serves each file at its signed URL. */
export interface SignedStream {
  playlist: string;
  /** The signed URL of each file, by the URL in the playlist. */
  signedUrls: ReadonlyMap<string, string>;
}

export interface StreamProps {
  hlsUrl?: string | null;
  hlsFiles?: readonly string[] | null;
}

/** The attachment's stream. Undefined without a playlist or signed files. */
export function readStream({ hlsUrl, hlsFiles }: StreamProps = {}): SignedStream | undefined {
  if (!hlsUrl || !hlsFiles?.length) return undefined;
  const signedUrls = new Map(hlsFiles.map((address) => [address.split('?', 1)[0] ?? address, address]));
  return { playlist: hlsUrl, signedUrls };
}

interface StreamEvents {
  /** Called if the video can't be played. */
  onFailure: () => void;
  /** Called when the network connection is lost or restored. The player retries by itself. */
  onCutOff: (isCutOff: boolean) => void;
}

/** Loads the stream with the signed URL of each file. Resolves to undefined if the browser doesn't support it. */
export async function loadStream(
  video: HTMLVideoElement,
  { playlist, signedUrls }: SignedStream,
  { onFailure, onCutOff }: StreamEvents,
): Promise<HlsEngine | undefined> {
  const { default: Hls } = await retryUntilSuccess(
    () => import('hls.js'),
    () => onCutOff(true),
  );
  if (!Hls.isSupported()) return undefined;

  class SignedLoader extends Hls.DefaultConfig.loader {
    override load(
      context: LoaderContext,
      config: LoaderConfiguration,
      callbacks: LoaderCallbacks<LoaderContext>,
    ) {
      context.url = signedUrls.get(context.url) ?? context.url;
      super.load(context, config, callbacks);
    }
  }

  const { fragLoadPolicy, playlistLoadPolicy, manifestLoadPolicy } = Hls.DefaultConfig;
  // Turns off the library's retries, which would give up and don't notice when the network is back.
  const once = ({ default: policy }: LoadPolicy) => ({ default: { ...policy, errorRetry: null } });
  const engine = new Hls({
    loader: SignedLoader,
    fragLoadPolicy: once(fragLoadPolicy),
    playlistLoadPolicy: once(playlistLoadPolicy),
    manifestLoadPolicy: once(manifestLoadPolicy),
  });
  let failures = 0;
  engine.on(Hls.Events.FRAG_LOADED, () => {
    failures = 0;
    onCutOff(false);
  });
  engine.on(Hls.Events.ERROR, async (_event, { fatal, type, response: { code = 0 } = {} }) => {
    if (!fatal) return;
    const isLost = type === Hls.ErrorTypes.NETWORK_ERROR && (code === 0 || code >= 500);
    if (!isLost) return onFailure();
    onCutOff(true);
    failures += 1;
    await backoff(failures);
    if (!engine.media) return;
    if (engine.levels.length > 0) engine.startLoad();
    else engine.loadSource(playlist);
  });
  engine.loadSource(playlist);
  engine.attachMedia(video);
  return engine;
}
