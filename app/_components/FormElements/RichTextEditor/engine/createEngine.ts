import { afterPaint } from 'app/_helpers/afterPaint';
import { escape } from 'es-toolkit';
import { Jodit } from 'jodit';
import 'jodit/esm/plugins/hr/hr.js';
import 'jodit/esm/plugins/justify/justify.js';
import 'jodit/esm/plugins/select/select.js';
import 'jodit/esm/plugins/tab/tab.js';
import 'jodit/esm/plugins/table-keyboard-navigation/table-keyboard-navigation.js';
import { BLOCKS, findBlocks } from './blocks';
import { closeHTML, openHTML, sanitizeEditable } from './editableHTML';
import { dropIdleFillers } from './fillers';
import { findSelectionIn } from './findSelectionIn';
import { followKeys, UNBOUND_KEYS } from './followKeys';
import { followSelection } from './followSelection';
import { insertPasted } from './insertPasted';
import { EMPTY_TEXT, isBlank } from './isBlank';
import { keepMarksWhole, widenOverMarks } from './wholeMarks';

/** Commands of the editing library, under its own names. */
export type EngineCommand =
  | 'bold'
  | 'italic'
  | 'underline'
  | 'strikethrough'
  | 'subscript'
  | 'superscript'
  | 'fontsize'
  | 'forecolor'
  | 'background'
  | 'removeformat'
  | 'insertorderedlist'
  | 'insertunorderedlist'
  | 'justifyleft'
  | 'justifycenter'
  | 'justifyright'
  | 'justifyfull'
  | 'inserthorizontalrule'
  | 'createlink'
  | 'delete'
  | 'undo'
  | 'redo';

interface EngineOptions {
  /** The stored text to start with. */
  html: string;
  /** Something in the text may have changed; `getHTML` tells what it is now. */
  onInput: () => void;
  onImageInsert: (images: HTMLImageElement[]) => void;
  /** An image has left the text by the member's hand. */
  onImageRemove: (source: string) => void;
}

export type Engine = ReturnType<typeof createEngine>;

/** The only module that knows the editing library. It edits inside `host` until `destroy`. */
export function createEngine(
  host: HTMLElement,
  { html, onInput, onImageInsert, onImageRemove }: EngineOptions,
) {
  const field = document.createElement('textarea');
  host.append(field);
  const editor = Jodit.make(field, OPTIONS);
  const element = editor.editor;
  const selection = followSelection(element);

  // An untouched text is handed out as it came, not as the browser writes it.
  let stored = { source: '', shown: '' };
  let images: string[] = [];
  const listImages = () => Array.from(element.querySelectorAll('img'), (image) => image.src);

  const readShown = () => (isBlank(element) ? '' : editor.value);
  const getHTML = () => {
    const shown = readShown();
    return shown === stored.shown ? stored.source : closeHTML(shown);
  };
  const setHTML = (source: string) => {
    editor.value = openHTML(source) || EMPTY_TEXT;
    stored = { source, shown: readShown() };
    images = listImages();
    selection.forget();
  };
  setHTML(html);
  editor.history.clear();
  let forgetSteps: (() => void) | undefined;
  let goesOn = false;

  element.setAttribute('role', 'textbox');
  element.setAttribute('aria-multiline', 'true');
  const markEmpty = () => element.toggleAttribute('data-empty', isBlank(element));
  markEmpty();

  const learnMarks = keepMarksWhole(element);
  learnMarks();

  const observer = new MutationObserver(() => {
    markEmpty();
    learnMarks();
    const left = listImages();
    const removed = images.filter((source) => !left.includes(source));
    images = left;
    for (const source of removed) onImageRemove(source);
    onInput();
  });
  observer.observe(element, { childList: true, subtree: true, characterData: true, attributes: true });

  /** Makes one step of a change by hand, which can be undone. */
  const changeInStep = (action: () => void) => {
    endStep();
    action();
    endStep();
  };
  /** The same for what the member does, who goes on in the text. */
  const change = (action: () => void) => {
    selection.restore();
    leaveMark();
    changeInStep(action);
  };
  const endStep = () => {
    dropIdleFillers(element);
    editor.setEditorValue();
    editor.e.fire('internalChange');
  };
  /** Changes how the text looks, without a step of its own to undo. */
  const touchUp = (action: () => void) => {
    endStep();
    action();
    dropIdleFillers(element);
    editor.e.fire('internalUpdate');
  };
  // What was typed before a command is a step of its own, and what is typed after it.
  editor.e.on('beforeCommand.steps afterCommand.steps', (command: string) => {
    const isPart = editor.history.snapshot.isBlocked;
    if (!isPart && !/^(enter|.+button)$/.test(command)) endStep();
  });
  /** Nothing is put into a mention or emoji. */
  const leaveMark = () => {
    const range = selection.read();
    const isCaret = range?.collapsed;
    if (!range || !widenOverMarks(range)) return;
    if (isCaret) range.collapse();
    selection.select(range);
  };

  followKeys({ editor, change, leaveMark });

  /** A new code block is there to be written into, in place of the blank that keeps it open. */
  const enterCode = () => {
    const code = elementAtCaret('pre')?.querySelector('code');
    if (code && !elementAtCaret('code')) selection.selectContents(code, Boolean(code.textContent.trim()));
  };
  /** Puts markup in place of the selection. */
  const insertHTML = (markup: string) =>
    change(() => {
      editor.s.insertHTML(sanitizeEditable(markup));
      enterCode();
    });
  /** The same for text from elsewhere, which goes on in the line that it is put into. */
  const paste = (markup: string) =>
    change(() => {
      insertPasted(editor, sanitizeEditable(markup), elementAtCaret(BLOCKS));
      enterCode();
    });

  const elementAtCaret = (selector: string) => {
    const node = selection.read()?.startContainer;
    const found = (node instanceof Element ? node : node?.parentElement)?.closest<HTMLElement>(selector);
    return found && found !== element && element.contains(found) ? found : null;
  };

  return {
    /** The editable element. */
    element,
    /** The box in which the text scrolls. */
    scroller: editor.workplace,
    selection,
    getHTML,
    setHTML,
    /** Puts a text before what stands there, which stays as it is, with the caret in it. */
    prependHTML(source: string) {
      if (isBlank(element)) return setHTML(source);
      const text = document.createRange().createContextualFragment(sanitizeEditable(openHTML(source)));
      touchUp(() => element.prepend(text));
    },
    change,
    touchUp,
    /** Empties the text and forgets what could be undone, the latter once a message that was sent shows. */
    reset() {
      editor.history.snapshot.transaction(() => setHTML(''));
      forgetSteps = afterPaint(() => editor.history.clear());
    },
    /** Goes on with what was written into another element before, at its caret. */
    takeOver(early: HTMLElement) {
      const hadFocus = document.activeElement === early;
      // Ends the word that is being composed.
      early.blur();
      const isTouched = early.dataset.touched !== undefined;
      // Its owner may still read it there.
      if (isTouched) element.replaceChildren(...early.cloneNode(true).childNodes);
      const selected = findSelectionIn(element, early);
      if (hadFocus) element.focus({ preventScroll: true });
      if (hadFocus && selected) document.getSelection()?.setBaseAndExtent(...selected);
      if (isTouched) endStep();
      goesOn = isTouched && hadFocus;
    },
    /** Whether the member was in the middle of writing when it came. */
    goesOn: () => goesOn,
    insertHTML,
    paste,
    insertImages(sources: string[]) {
      const known = new Set(element.querySelectorAll('img'));
      insertHTML(sources.map((source) => `<img src="${escape(source)}" alt="">`).join(''));
      onImageInsert(Array.from(element.querySelectorAll('img')).filter((image) => !known.has(image)));
    },
    removeImage(source: string) {
      const images = Array.from(element.querySelectorAll('img')).filter((image) => image.src === source);
      if (images.length === 0) return;
      changeInStep(() => {
        for (const image of images) image.remove();
      });
    },
    /** The selection's markup, with the formatting around it. */
    selectedHTML() {
      const range = selection.read();
      if (!range || range.collapsed) return '';
      const box = document.createElement('div');
      box.append(range.cloneContents());
      let around = range.commonAncestorContainer;
      while (around !== element && around.parentElement) {
        const isCode = box.textContent.includes('\n') && around instanceof HTMLPreElement;
        if (around instanceof Element && (isCode || !around.matches(BLOCKS))) {
          const copy = around.cloneNode() as Element;
          copy.append(...box.childNodes);
          box.append(copy);
        }
        around = around.parentElement;
      }
      return box.innerHTML;
    },
    /** The innermost element around the caret that fits. */
    elementAtCaret,
    /** The blocks whose words are selected, or the one at the caret. */
    selectedBlocks: () => findBlocks(element, selection.read()),
    run(command: EngineCommand, value?: string) {
      selection.restore();
      editor.execCommand(command, false, value);
    },
    /** What Shift and Enter do together. */
    insertLineBreak() {
      selection.restore();
      editor.execCommand('enter', false, { shiftKey: true });
    },
    destroy() {
      forgetSteps?.();
      observer.disconnect();
      selection.destroy();
      editor.destruct();
      host.replaceChildren();
    },
  };
}

const OPTIONS = {
  // Left to itself, the library takes the text out of the way of the Tab key.
  tabIndex: 0,
  toolbar: false,
  showXPathInStatusbar: false,
  showCharsCounter: false,
  showWordsCounter: false,
  commandToHotkeys: UNBOUND_KEYS,
  disablePlugins: [
    'about',
    'iframe',
    'inline-popup',
    'placeholder',
    'powered-by-jodit',
    'size',
    'stat',
    'toolbar-navigation',
  ],
  // Pasted and dropped content has handlers of its own.
  enableDragAndDropFileToEditor: false,
  wrapNodes: {
    exclude: new Set(['hr', 'style', 'br', 'center', 'htmlcode', 'kept-code']),
    emptyBlockAfterInit: false,
  },
} satisfies Parameters<typeof Jodit.make>[1];
