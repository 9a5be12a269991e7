/*
 * Renders a minimal editor around `usePostDraft`, with a stub queue that records titles, to check
 * that a `pagehide` right after a render still saves the new title.
 */
import { useLayoutEffect } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { getInitialState } from './reducer';
import { type EditorState, PostContextMode } from './types';
import { usePostDraft } from './usePostDraft';

interface EditorProps {
  title?: string;
  save: (input: EditorState) => void;
  /** Called when the page has closed, right after the title has been rendered. */
  onClose?: () => void;
}

function Editor({ title, save, onClose }: EditorProps) {
  // A new object for each render. The hook compares states by identity, so the second render
  // counts as not yet queued.
  const state = { ...getInitialState(), content: { title } };
  usePostDraft({
    draft: { draft: { id: null, queue: { save, getUnsaved: () => undefined } }, status: {} } as never,
    state,
    getState: () => state,
    mode: PostContextMode.add,
    isPrivate: false,
  });
  useLayoutEffect(() => {
    if (!onClose) return;
    queueMicrotask(() => {
      window.dispatchEvent(new Event('pagehide'));
      onClose();
    });
  }, [onClose]);
  return null;
}

test('text that was rendered just before the page closes is saved', async () => {
  const saved: unknown[] = [];
  const save = ({ content }: EditorState) => saved.push(content.title);
  const root = createRoot(document.createElement('div'));
  flushSync(() => root.render(<Editor save={save} />));
  // Rendered without `flushSync`, so that the page closes before the hook's passive effect runs.
  // The copy of `saved` leaves out anything that this effect or the unmount saves later.
  const savedOnClose = await new Promise((resolve) =>
    root.render(<Editor title="Open day" save={save} onClose={() => resolve([...saved])} />),
  );
  root.unmount();
  expect(savedOnClose).toEqual(['Open day']);
});
