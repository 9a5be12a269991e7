import type HlsEngine from 'hls.js';
import type { LoaderCallbacks, LoaderConfiguration, LoaderContext } from 'hls.js';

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

/** Plays the stream, asking for each of its files at the signed address. Undefined where the browser lacks what it takes. */
export async function playStream(
  video: HTMLVideoElement,
  { playlist, signedAddresses }: SignedStream,
  onFailure: () => void,
): Promise<HlsEngine | undefined> {
  const { default: Hls } = await import('hls.js/light');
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

  const engine = new Hls({ loader: SignedLoader });
  engine.on(Hls.Events.ERROR, (_event, { fatal }) => fatal && onFailure());
  engine.loadSource(playlist);
  engine.attachMedia(video);
  return engine;
}
