import type { VideoInfo } from './readVideoLink';

const PLAYERS = {
  youtube: (id: string) => `https://www.youtube-nocookie.com/embed/${id}?rel=0&showinfo=0?ecver=1`,
  vimeo: (id: string) => `https://player.vimeo.com/video/${id}`,
};

/** The page that plays a video inside another page. */
export const playerAddress = ({ provider, id }: VideoInfo) => PLAYERS[provider](id);
