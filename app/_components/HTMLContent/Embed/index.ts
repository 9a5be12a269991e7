/*
 * Maps each `provider` of a `VideoInfo` to the component that plays it.
 */
import { VimeoEmbed } from './VimeoEmbed';
import { YouTubeEmbed } from './YouTubeEmbed';

export const embedMap = { youtube: YouTubeEmbed, vimeo: VimeoEmbed };
