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
 * The only module that imports the code of the editing library. Connects it to a text that the member may already be
 * editing. From then on the library handles formats, lists, the edges of blocks, and undo.
 */
export function createEngine(text: EditableText, onImageInsert: (images: HTMLImageElement[]) => void) {
  const { element, selection, change, leaveMark, elementAtCaret } = text;
  const field = document.createElement('textarea');
  /** Uses the existing element instead of the one that the library would create. */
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
      // Deferred until a sent message has painted.
      forgetSteps = afterPaint(() => editor.history.clear());
    },
  });
  if (text.isTouched()) {
    // The text as it was opened is the first undo step, so that everything typed before the library loaded can be
    // undone.
    editor.editor = document.createElement('div');
    editor.editor.innerHTML = text.readOpened();
    editor.history.clear();
    editor.editor = element;
    editor.value = element.innerHTML;
  }
  // Separates a command from the typing before and after it, as its own undo step.
  editor.e.on('beforeCommand.steps afterCommand.steps', (command: string) => {
    const isPart = editor.history.snapshot.isBlocked;
    if (!isPart && !/^(enter|.+button)$/.test(command)) endStep();
  });

  followKeys({ editor, change, leaveMark });

  /** Puts the caret into a new code block, in place of the space that keeps it open. */
  const enterCode = () => {
    const code = elementAtCaret('pre')?.querySelector('code');
    if (code && !elementAtCaret('code')) selection.selectContents(code, Boolean(code.textContent.trim()));
  };
  /** Replaces the selection with HTML. */
  const insertHTML = (markup: string) =>
    change(() => {
      editor.s.insertHTML(sanitizeEditable(markup));
      enterCode();
    });

  return {
    ...text,
    insertHTML,
    /** The same for pasted text, which continues the current line. */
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
    /** Inserts a line break, like Shift+Enter. */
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
  // Pasted and dropped content has its own handlers.
  enableDragAndDropFileToEditor: false,
  wrapNodes: {
    exclude: new Set(['hr', 'style', 'br', 'center', 'htmlcode', 'kept-code']),
    emptyBlockAfterInit: false,
  },
} satisfies Parameters<typeof Jodit.make>[1];
