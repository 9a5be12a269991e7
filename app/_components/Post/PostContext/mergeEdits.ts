import { holdsImage } from 'app/_components/Post/fieldTypes/PostTextarea/imageSources';
import type { Rule } from 'app/_helpers/mergeVersions';
import { stripTags } from 'app/_helpers/stripTags';
import { isEqual } from 'es-toolkit';
import {
  type EditableValue,
  isMissing,
  lacksText,
  listValues,
  NOTHING,
  type PostEdits,
} from './editableValues';
import { copyText, isConflict } from './textConflicts';
import type { SavedPost } from './types';
import { text } from './valueKinds';

export interface Saves {
  /** The save that the server has responded to with this record. */
  answered?: PostEdits;
  /** An earlier save without a response, which may have reached the server. */
  unanswered?: PostEdits;
}

/**
 * Merges a newer record of the post into the edits, and returns them with their new base. What the member has changed
 * stays, and everything else follows the record. If somebody else has changed the same text, the base keeps its older
 * version until the member has chosen one.
 */
export function mergeEdits<Edits extends PostEdits>(edits: Edits, now: SavedPost, saves: Saves = {}): Edits {
  const base = findBase(edits, now);
  let merged = edits;
  let newBase = now;
  for (const value of listValues(edits, [base, now])) {
    const { name, kind, get, set, read } = value;
    const own = kind.fromEditor(get(edits));
    const before = countSaves(value, kind.fromSaved(read(base)), now, saves);
    const recent = lacksText(value, now) ? before : kind.fromSaved(read(now));
    const result = kind.merge({ base: before, edited: own, now: recent });
    if (!isEqual(result, own)) merged = set(merged, kind.toEditor?.(result));
    else if (kind === text && isConflict({ base: before, edited: own, now: recent }))
      newBase = copyText(base, newBase, name);
  }
  return { ...keepImages(merged, edits), base: newBase };
}

/** Edits that an earlier version has stored have only content as their base, or none. They replace what is there. */
function findBase({ base }: PostEdits, now: SavedPost): SavedPost {
  if (base === null) return NOTHING;
  return { ...now, ...base };
}

/**
 * The value that the edits are based on after earlier saves from this device. What those have changed isn't somebody
 * else's change.
 */
function countSaves(value: EditableValue, base: unknown, now: SavedPost, { answered, unanswered }: Saves) {
  const { kind, get, read } = value;
  const recent = kind.fromSaved(read(now));
  /** Each save has its own base. Otherwise, what others have added since would count as removed here. */
  const apply = (save: PostEdits | undefined, before: unknown) => {
    const sent = save && get(save);
    if (!save || sent === undefined) return before;
    const saveBase = kind.fromSaved(read(findBase(save, now)));
    return kind.merge({ base: saveBase, edited: kind.fromEditor(sent), now: before });
  };
  const before = unanswered
    ? kind.merge({ base, edited: apply(unanswered, base), now: recent }, keepConfirmed)
    : base;
  const after = apply(answered, before);
  // The server may have changed the text while saving it, and some servers leave values out.
  const isNormalized = kind === text && !isEqual(after, before);
  return isNormalized || (answered && isMissing(value, now)) ? recent : after;
}

/** A part of an unanswered save counts as saved if the server has it, perhaps with different markup. */
const keepConfirmed: Rule = ({ base, edited, now }) =>
  isEqual(withoutMarkup(edited), withoutMarkup(now)) ? now : base;

const withoutMarkup = (value: unknown) =>
  typeof value === 'string' && /[<&]/.test(value) ? stripTags(value).trim() : value;

/** Somebody else may have removed images that the member's text still contains. */
function keepImages<Edits extends PostEdits>(
  merged: Edits,
  { content: { attachments = [] } }: PostEdits,
): Edits {
  const { attachments: left, form = {} } = merged.content;
  if (!left) return merged;
  const lost = attachments.filter(
    (file) => file.inline && !left.some(({ id }) => id === file.id) && holdsImage(form, file.id),
  );
  return lost.length > 0
    ? { ...merged, content: { ...merged.content, attachments: [...left, ...lost] } }
    : merged;
}
