import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type KeyboardEvent, useCallback, useEffect, useRef, useState } from 'react';
import type { Engine } from '../engine/createEngine';
import { findTrigger, type TriggerMatch } from './findTrigger';
import type { Collection, Suggestion } from './Suggestion';
import { TriggerMenu } from './TriggerMenu';

interface OpenMenu extends TriggerMatch {
  found: Promise<Suggestion[]>;
}

/**
 * Opens a menu when a trigger is typed. What is open is known at once and not with the next render, so that a key
 * typed right after the trigger already belongs to the menu.
 */
export function useTriggerMenu(engine: Engine | null, collections: readonly Collection[]) {
  const open = useRef<OpenMenu | null>(null);
  const [shown, setShown] = useState<{ menu: OpenMenu; suggestions: Suggestion[] } | null>(null);
  const [index, setIndex] = useState(0);
  const latest = useLatest({ collections, shown, index });

  const close = useCallback(() => {
    // Called with every key, so it does nothing where nothing is open.
    if (open.current) setShown(null);
    open.current = null;
  }, []);

  const follow = useCallback(() => {
    if (!engine) return;
    const match = findTrigger(latest.current.collections, engine.selection.read());
    if (!match) return close();
    const { collection, typed, range } = match;
    if (open.current?.collection === collection && open.current.typed === typed) {
      open.current.range = range;
      return;
    }
    const menu: OpenMenu = { ...match, found: collection.find(typed).catch(() => []) };
    open.current = menu;
    void menu.found.then((suggestions) => {
      // The member has typed on meanwhile.
      if (open.current !== menu) return;
      setIndex(0);
      setShown({ menu, suggestions });
    });
  }, [engine, latest, close]);

  useEffect(() => {
    if (!engine) return;
    const { element, selection } = engine;
    // A caret that is only moved opens nothing.
    const stop = selection.onChange(() => open.current && follow());
    element.addEventListener('input', follow);
    element.addEventListener('blur', close);
    if (engine.goesOn()) follow();
    return () => {
      stop();
      element.removeEventListener('input', follow);
      element.removeEventListener('blur', close);
      close();
    };
  }, [engine, follow, close]);

  const pick = async (at: number) => {
    const menu = open.current;
    if (!menu || !engine) return;
    const suggestion = (await menu.found)[at];
    if (open.current !== menu) return;
    close();
    // Nothing was found, so what was typed stays.
    if (!suggestion) return;
    suggestion.onPick?.();
    engine.selection.select(menu.range);
    engine.insertHTML(suggestion.markup);
  };

  /** Takes the keys that belong to the open menu; tells whether it did. */
  const handleKeyDown = ({ key }: KeyboardEvent) => {
    if (!open.current) return false;
    const count = latest.current.shown?.suggestions.length ?? 0;
    const step = { ArrowDown: 1, ArrowUp: -1 }[key];
    if (step && count > 0) setIndex((at) => (at + step + count) % count);
    else if (key === 'Enter' || key === 'Tab') void pick(latest.current.index);
    else if (key === 'Escape') close();
    else return false;
    return true;
  };

  const triggerMenu = shown && engine && (
    <TriggerMenu
      suggestions={shown.suggestions}
      index={index}
      textbox={engine.element}
      // Code grows line by line, and the menu would move with it.
      anchor={shown.menu.collection.allowSpaces ? engine.element : shown.menu.range}
      onPoint={setIndex}
      onPick={(at) => void pick(at)}
    />
  );
  return { triggerMenu, handleKeyDown };
}
