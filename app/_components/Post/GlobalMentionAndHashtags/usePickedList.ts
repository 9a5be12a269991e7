import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { isEqual } from 'es-toolkit';
import { useMemo, useState } from 'react';

type List = readonly SearchEntity[];

interface Options {
  /** The list of the saved post. */
  saved: List;
  /** The member's edits, merged with what others have changed since. */
  getEdited: () => List | false;
  isEditing: boolean;
  /** Returns a key that is equal for the same record. */
  keyOf: (record: SearchEntity) => string;
  /** Called with each change by the member. */
  onPick: (list: List) => void;
}

interface Picked {
  list: List;
  /** Every record that was in the list since editing started. A server response doesn't add these again. */
  known: ReadonlySet<string>;
}

/** Follows the saved post's list until the member changes it. Leaving the editor discards the change. */
export function usePickedList({ saved, getEdited, isEditing, keyOf, onPick }: Options) {
  const [picked, setPicked] = useState<Picked | null>(null);
  if (picked && !isEditing) setPicked(null);
  const edited = isEditing && getEdited();
  if (edited && !isEqual(edited.map(keyOf), picked?.list.map(keyOf))) {
    const savedOf = new Map(saved.map((record) => [keyOf(record), record]));
    const list = edited.map((record) => savedOf.get(keyOf(record)) ?? record);
    setPicked({ list, known: new Set([...edited, ...saved].map(keyOf)) });
  }

  const list = useMemo(
    () => (picked ? [...picked.list, ...saved.filter((record) => !picked.known.has(keyOf(record)))] : saved),
    [picked, saved, keyOf],
  );
  const latest = useLatest({ list, picked, onPick });

  return useMemo(() => {
    const reset = (next: List) => {
      const { current } = latest;
      const known = new Set([...(current.picked?.known ?? []), ...[...current.list, ...next].map(keyOf)]);
      const changed = { list: next, known };
      // Two changes can happen before the next render.
      latest.current = { ...current, list: next, picked: changed };
      setPicked(changed);
      current.onPick(next);
    };
    const add = (records: List) => {
      const before = latest.current.list;
      const savedKeys = new Set(before.map(keyOf));
      const added = records.filter((record) => !savedKeys.has(keyOf(record)) && savedKeys.add(keyOf(record)));
      if (added.length > 0) reset([...before, ...added]);
    };
    return { list, add, reset };
  }, [list, latest, keyOf]);
}
