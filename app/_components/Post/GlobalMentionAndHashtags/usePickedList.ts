import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { isEqual } from 'es-toolkit';
import { useMemo, useState } from 'react';

type List = readonly SearchEntity[];

interface Options {
  /** The list of the saved post. */
  saved: List;
  /** What the member has made of it, if anything, with what others have changed since. */
  getEdited: () => List | false;
  isEditing: boolean;
  /** What makes two records the same. */
  keyOf: (record: SearchEntity) => string;
  /** Hears every change that the member makes. */
  onPick: (list: List) => void;
}

interface Picked {
  list: List;
  /** Every record that the list has held since the member began; an answer brings none of them back. */
  known: ReadonlySet<string>;
}

/** A list of the saved post until the member changes it; leaving the editor gives the change up. */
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
      // Two picks can come before the next render.
      latest.current = { ...current, list: next, picked: changed };
      setPicked(changed);
      current.onPick(next);
    };
    const add = (records: List) => {
      const before = latest.current.list;
      const held = new Set(before.map(keyOf));
      const added = records.filter((record) => !held.has(keyOf(record)) && held.add(keyOf(record)));
      if (added.length > 0) reset([...before, ...added]);
    };
    return { list, add, reset };
  }, [list, latest, keyOf]);
}
