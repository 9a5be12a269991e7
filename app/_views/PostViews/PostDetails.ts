import { preloadable } from 'app/_helpers/preloadable';

/** A post beside its list. Its code is preloaded while members look at the list. */
export const PostDetails = preloadable(async () => ({
  default: (await import('./PostDetailsComponent')).PostDetailsComponent,
}));
