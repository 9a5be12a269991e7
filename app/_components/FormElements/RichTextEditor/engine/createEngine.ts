import { escape } from 'es-toolkit';
import { Jodit } from 'jodit';
import 'jodit/esm/plugins/hr/hr.js';
import 'jodit/esm/plugins/justify/justify.js';
import 'jodit/esm/plugins/select/select.js';
import 'jodit/esm/plugins/tab/tab.js';
import 'jodit/esm/plugins/table-keyboard-navigation/table-keyboard-navigation.js';
import { closeHTML, openHTML, sanitizeEditable } from './editableHTML';
import { followSelection } from './followSelection';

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

  const isEmpty = () => !element.textContent.trim() && !element.querySelector(CONTENT);
  // An empty text holds a paragraph for the caret.
  const readShown = () => (isEmpty() ? '' : editor.value);
  const getHTML = () => {
    const shown = readShown();
    return shown === stored.shown ? stored.source : closeHTML(shown);
  };
  const setHTML = (source: string) => {
    editor.value = openHTML(source);
    stored = { source, shown: readShown() };
    images = listImages();
  };
  setHTML(html);
  editor.history.clear();

  element.setAttribute('role', 'textbox');
  element.setAttribute('aria-multiline', 'true');
  const markEmpty = () => element.toggleAttribute('data-empty', isEmpty());
  markEmpty();

  const observer = new MutationObserver(() => {
    markEmpty();
    const left = listImages();
    const removed = images.filter((source) => !left.includes(source));
    images = left;
    for (const source of removed) onImageRemove(source);
    onInput();
  });
  observer.observe(element, { childList: true, subtree: true, characterData: true, attributes: true });

  /** Changes the text by hand, as one step that can be undone. */
  const change = (action: () => void) => {
    selection.restore();
    endStep();
    action();
    endStep();
  };
  const endStep = () => {
    editor.setEditorValue();
    editor.e.fire('internalChange');
  };

  /** Puts markup in place of the selection. */
  const insertHTML = (markup: string) =>
    change(() => {
      editor.s.insertHTML(sanitizeEditable(markup));
      const code = elementAtCaret('pre')?.querySelector('code');
      // A new code block is there to be written into, in place of the blank that keeps it open.
      if (code && !elementAtCaret('code')) selection.selectContents(code, Boolean(code.textContent.trim()));
    });

  const elementAtCaret = (selector: string) => {
    const node = selection.read()?.startContainer;
    const found = (node instanceof Element ? node : node?.parentElement)?.closest<HTMLElement>(selector);
    return found && found !== element && element.contains(found) ? found : null;
  };

  element.addEventListener('input', () => dropIdleBreak(elementAtCaret(BLOCKS)));
  // The browser's own menus know only its own steps.
  element.addEventListener('beforeinput', (event) => {
    const { inputType } = event as InputEvent;
    if (inputType !== 'historyUndo' && inputType !== 'historyRedo') return;
    event.preventDefault();
    editor.execCommand(inputType === 'historyUndo' ? 'undo' : 'redo');
  });

  return {
    /** The editable element. */
    element,
    /** The box in which the text scrolls. */
    scroller: editor.workplace,
    selection,
    getHTML,
    setHTML,
    change,
    /** Empties the text and forgets what could be undone. */
    reset() {
      setHTML('');
      editor.history.clear();
    },
    insertHTML,
    insertImages(sources: string[]) {
      const known = new Set(element.querySelectorAll('img'));
      insertHTML(sources.map((source) => `<img src="${escape(source)}" alt="">`).join(''));
      onImageInsert(Array.from(element.querySelectorAll('img')).filter((image) => !known.has(image)));
    },
    removeImage(source: string) {
      const images = Array.from(element.querySelectorAll('img')).filter((image) => image.src === source);
      if (images.length === 0) return;
      change(() => {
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
        if (around instanceof Element && !around.matches(BLOCKS)) {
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
    blockAtCaret: () => elementAtCaret(BLOCKS),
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
      observer.disconnect();
      selection.destroy();
      editor.destruct();
      host.replaceChildren();
    },
  };
}

/** The line break that kept an empty line open is not needed once there are words in it. */
function dropIdleBreak(line: Element | null) {
  const last = line?.lastChild;
  const isIdle = line?.textContent.trim() && line.querySelectorAll('br, img').length === 1;
  if (isIdle && last instanceof HTMLBRElement) last.remove();
}

const BLOCKS = 'p, h1, h2, h3, h4, h5, h6, li, blockquote, pre, td, th, div';

/** What fills a text without a word in it. */
const CONTENT = 'img, table, hr, li, pre, iframe, video, audio, input, kept-code';

const OPTIONS = {
  toolbar: false,
  showXPathInStatusbar: false,
  showCharsCounter: false,
  showWordsCounter: false,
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
