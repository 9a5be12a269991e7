import { savedEntryOf } from './PostContext/savedValueOf';
import { PostContextMode, type SavedPost } from './PostContext/types';

interface Field {
  name: string;
  type: string;
  security: string;
}

/** Readers see the fields that the post was saved with. Authors see all fields except those for administrators. */
export function shouldShow({
  saved,
  mode,
  name,
  type,
  security,
  isAdmin,
}: Field & { saved?: SavedPost | null; mode: PostContextMode; isAdmin: boolean }) {
  if (mode !== PostContextMode.view) return security !== 'owners_only' || isAdmin;
  if (type === 'label' || name === 'viewer_input' || !saved) return true;
  return savedEntryOf(saved, name) !== undefined;
}
