import { afterPaint } from 'app/_helpers/afterPaint';
import { Jodit } from 'jodit';
import 'jodit/esm/plugins/hr/hr.js';
import 'jodit/esm/plugins/justify/justify.js';
import 'jodit/esm/plugins/select/select.js';
import 'jodit/esm/plugins/tab/tab.js';
import 'jodit/esm/plugins/table-keyboard-navigation/table-keyboard-navigation.js';
import { BLOCKS } from './blocks';
import { type EditableText, writeImages } from './createText';
import { sanitizeEditable } from './editableHTML';
import { dropIdleFillers } from './fillers';
import { followKeys, UNBOUND_KEYS } from './followKeys';
import { insertPasted } from './insertPasted';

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

export type Engine = ReturnType<typeof createEngine>;

/**
 * The only module that knows the editing library. It joins a text in which the member may be writing already: formats,
 * lists, the edges of blocks, and undo are the library's from then on.
 */
export function createEngine(text: EditableText, onImageInsert: (images: HTMLImageElement[]) => void) {
  const { element, selection, change, leaveMark, elementAtCaret } = text;
  const field = document.createElement('textarea');
  /** Puts the member's element in place of one of the library's own. */
  const createEditor = (created: Jodit) => {
    created.editor = element;
    field.value = created.value;
    return false;
  };
  const editor = text.rewrite(() => Jodit.make(field, { ...OPTIONS, events: { createEditor } }));

  const endStep = () => {
    dropIdleFillers(element);
    editor.setEditorValue();
    editor.e.fire('internalChange');
  };
  let forgetSteps: (() => void) | undefined;
  text.remember({
    end: endStep,
    pass() {
      dropIdleFillers(element);
      editor.e.fire('internalUpdate');
    },
    forget() {
      // Once a message that was sent shows.
      forgetSteps = afterPaint(() => editor.history.clear());
    },
  });
  if (text.isTouched()) {
    // What was written until now is the first step: it begins with the text as it was opened.
    editor.editor = document.createElement('div');
    editor.editor.innerHTML = text.readOpened();
    editor.history.clear();
    editor.editor = element;
    editor.value = element.innerHTML;
  }
  // What was typed before a command is a step of its own, and what is typed after it.
  editor.e.on('beforeCommand.steps afterCommand.steps', (command: string) => {
    const isPart = editor.history.snapshot.isBlocked;
    if (!isPart && !/^(enter|.+button)$/.test(command)) endStep();
  });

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

  return {
    ...text,
    insertHTML,
    /** The same for text from elsewhere, which goes on in the line that it is put into. */
    paste: (markup: string) =>
      change(() => {
        insertPasted(editor, sanitizeEditable(markup), elementAtCaret(BLOCKS));
        enterCode();
      }),
    insertImages(sources: string[]) {
      const known = new Set(element.querySelectorAll('img'));
      insertHTML(writeImages(sources));
      onImageInsert(Array.from(element.querySelectorAll('img')).filter((image) => !known.has(image)));
    },
    run(command: EngineCommand, value?: string) {
      selection.restore();
      editor.execCommand(command, false, value);
    },
    enter: () => void editor.execCommand('enter'),
    /** What Shift and Enter do together. */
    insertLineBreak() {
      selection.restore();
      editor.execCommand('enter', false, { shiftKey: true });
    },
    destroy() {
      forgetSteps?.();
      editor.destruct();
    },
  };
}

const OPTIONS = {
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
