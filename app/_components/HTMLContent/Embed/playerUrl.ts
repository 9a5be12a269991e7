/*
 * Builds the iframe URL of a video by putting its id into its provider's pattern.
 */
import type { VideoInfo } from './readVideoLink';

const PLAYERS = {
  youtube: (id: string) => `https://www.youtube-nocookie.com/embed/${id}?rel=0&showinfo=0?ecver=1`,
  vimeo: (id: string) => `https://player.vimeo.com/video/${id}`,
};

export const playerUrl = ({ provider, id }: VideoInfo) => PLAYERS[provider](id);
