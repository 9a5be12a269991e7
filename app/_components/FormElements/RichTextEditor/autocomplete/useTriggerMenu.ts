import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import { type KeyboardEvent, useCallback, useEffect, useRef, useState } from 'react';
import { findTrigger, type TriggerMatch } from './findTrigger';
import type { Collection, Suggestion } from './Suggestion';
import type { TriggerMenuProps } from './TriggerMenu';

interface OpenMenu extends TriggerMatch {
  found: Promise<Suggestion[]>;
}

/** Opens the suggestion menu when a trigger is typed and has results. */
export function useTriggerMenu(engine: Engine | null, collections: readonly Collection[]) {
  const open = useRef<OpenMenu | null>(null);
  const [shown, setShown] = useState<{ menu: OpenMenu; suggestions: Suggestion[] } | null>(null);
  const [index, setIndex] = useState(0);
  const latest = useLatest(collections);

  const close = useCallback(() => {
    // Called on every key press, so it avoids rendering if no menu is open.
    if (open.current) setShown(null);
    open.current = null;
  }, []);
  useCloseOnBack(close, shown !== null);

  const updateMenu = useCallback(() => {
    if (!engine) return;
    const match = findTrigger(latest.current, engine.selection.read());
    if (!match) return close();
    const { collection, typed, range } = match;
    if (open.current?.collection === collection && open.current.typed === typed) {
      open.current.range = range;
      return;
    }
    const menu: OpenMenu = { ...match, found: collection.find(typed).catch(() => []) };
    open.current = menu;
    void menu.found.then((suggestions) => {
      // The member has typed more in the meantime.
      if (open.current !== menu) return;
      if (suggestions.length === 0) return close();
      setIndex(0);
      setShown({ menu, suggestions });
    });
  }, [engine, latest, close]);

  useEffect(() => {
    if (!engine) return;
    const { element, selection } = engine;
    // Moving the caret updates an open menu, but doesn't open one.
    const stop = selection.onChange(() => open.current && updateMenu());
    element.addEventListener('input', updateMenu);
    element.addEventListener('blur', close);
    // The member may have typed a trigger before the editing library had loaded.
    if (engine.isTouched() && document.activeElement === element) updateMenu();
    return () => {
      stop();
      element.removeEventListener('input', updateMenu);
      element.removeEventListener('blur', close);
      close();
    };
  }, [engine, updateMenu, close]);

  const pick = (suggestion?: Suggestion) => {
    if (!open.current || !engine || !suggestion) return;
    const { range } = open.current;
    close();
    suggestion.onPick?.();
    engine.selection.select(range);
    engine.insertHTML(suggestion.markup);
  };

  /** Handles a key press for the open menu. Returns whether it did. `enter` is the normal action of the Enter key. */
  const handleKeyDown = ({ key }: KeyboardEvent, enter: () => void) => {
    const { current: menu } = open;
    // A menu without results must not capture keys.
    if (!menu || !shown || !engine) return false;
    const step = { ArrowDown: 1, ArrowUp: -1 }[key];
    if (step) setIndex((at) => (at + step + shown.suggestions.length) % shown.suggestions.length);
    else if (key === 'Enter' || key === 'Tab') {
      const before = engine.getHTML();
      // The visible suggestions may be those for an earlier character.
      void menu.found.then((found) => {
        if (engine.getHTML() !== before) return;
        if (found.length > 0) pick(found[shown.menu === menu ? index : 0]);
        else if (key === 'Enter') enter();
      });
    } else if (key === 'Escape') close();
    else return false;
    return true;
  };

  const menu: TriggerMenuProps | null = shown &&
    engine && {
      suggestions: shown.suggestions,
      index,
      textbox: engine.element,
      // Code can grow over several lines, and the menu would move with it.
      anchor: shown.menu.collection.allowSpaces ? engine.element : shown.menu.range,
      onPoint: setIndex,
      onPick: (at) => pick(shown.suggestions[at]),
    };
  return { menu, handleKeyDown };
}
