import { keepTrying, nextTry } from 'app/_helpers/nextTry';
import type HlsEngine from 'hls.js';
import type { LoaderCallbacks, LoaderConfiguration, LoaderContext, LoadPolicy } from 'hls.js';

/** A video as a playlist of short files, each of which the server gives out only at its signed address. */
export interface SignedStream {
  playlist: string;
  /** The signed address of each file by the address that the playlists name it by. */
  signedAddresses: ReadonlyMap<string, string>;
}

export interface StreamProps {
  hlsUrl?: string | null;
  hlsFiles?: readonly string[] | null;
}

/** The attachment's stream; none where it has no playlist or no signed files. */
export function readStream({ hlsUrl, hlsFiles }: StreamProps = {}): SignedStream | undefined {
  if (!hlsUrl || !hlsFiles?.length) return undefined;
  const signedAddresses = new Map(hlsFiles.map((address) => [address.split('?', 1)[0] ?? address, address]));
  return { playlist: hlsUrl, signedAddresses };
}

interface StreamEvents {
  /** The film can't be played. */
  onFailure: () => void;
  /** It can't be had at the moment, or can be had again; the engine keeps trying. */
  onCutOff: (isCutOff: boolean) => void;
}

/** Loads the stream, asking for each of its files at the signed address. Undefined where the browser lacks what it takes. */
export async function loadStream(
  video: HTMLVideoElement,
  { playlist, signedAddresses }: SignedStream,
  { onFailure, onCutOff }: StreamEvents,
): Promise<HlsEngine | undefined> {
  const { default: Hls } = await keepTrying(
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
      context.url = signedAddresses.get(context.url) ?? context.url;
      super.load(context, config, callbacks);
    }
  }

  const { fragLoadPolicy, playlistLoadPolicy, manifestLoadPolicy } = Hls.DefaultConfig;
  // It would give up, and not hear that the line is back.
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
    await nextTry(failures);
    if (!engine.media) return;
    if (engine.levels.length > 0) engine.startLoad();
    else engine.loadSource(playlist);
  });
  engine.loadSource(playlist);
  engine.attachMedia(video);
  return engine;
}
