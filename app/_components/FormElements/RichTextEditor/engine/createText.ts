import { putCaretAfter } from 'app/_components/FormElements/RichTextEditor/images/putCaretAfter';
import { escape } from 'es-toolkit';
import { BLOCKS, findBlocks } from './blocks';
import { sanitizeEditable, toEditableHTML, toStoredHTML } from './editableHTML';
import { FILLER } from './fillers';
import { followSelection } from './followSelection';
import { EMPTY_TEXT, isBlank } from './isBlank';
import { keepMarksWhole, widenOverMarks } from './mentionMarks';

/** The undo history of the editing library. */
interface Steps {
  /** Ends the current undo step. */
  end: () => void;
  /** Excludes the changes since the last step from the undo history. */
  pass: () => void;
  /** Clears the undo history. */
  forget: () => void;
}

interface TextEvents {
  /** Called when the text may have changed. `getHTML` returns the current text. */
  onInput: () => void;
  /** Called when the member has removed an image. */
  onImageRemove: (source: string) => void;
}

export type EditableText = ReturnType<typeof createText>;

/**
 * The editable text. Until the editing library has loaded (`createEngine`), the browser alone handles editing, in the
 * same element, so that typing isn't interrupted.
 */
export function createText(html: string) {
  const element = document.createElement('div');
  element.className = 'editable-text';
  element.contentEditable = 'true';
  element.tabIndex = 0;
  element.setAttribute('role', 'textbox');
  element.setAttribute('aria-multiline', 'true');
  element.addEventListener('click', ({ target }) => putCaretAfter(target));
  const selection = followSelection(element);
  const learnMarks = keepMarksWhole(element);
  let steps: Steps = { end: doNothing, pass: doNothing, forget: doNothing };

  // Returns an unchanged text exactly as it was set, not as the browser serializes it.
  let stored = { source: '', shown: '' };
  let images: string[] = [];
  const listImages = () => Array.from(element.querySelectorAll('img'), (image) => image.src);
  const readShown = () => element.innerHTML.replaceAll(FILLER, '');
  const isTouched = () => readShown() !== stored.shown;
  const getHTML = () => {
    if (!isTouched()) return stored.source;
    return isBlank(element) ? '' : toStoredHTML(readShown());
  };

  const followContent = () => {
    element.toggleAttribute('data-empty', isBlank(element));
    learnMarks();
  };
  const show = (source: string, remember: () => void) => {
    element.innerHTML = toEditableHTML(source) || EMPTY_TEXT;
    selection.forget();
    if (document.activeElement === element) selection.putAtEnd();
    remember();
    stored = { source, shown: readShown() };
    images = listImages();
    followContent();
  };
  show(html, doNothing);

  /** An emptied text gets a paragraph for the caret, like a new one. */
  const keepParagraph = () => {
    if (!isBlank(element) || element.querySelector(BLOCKS)) return;
    touchUp(() => {
      element.innerHTML = EMPTY_TEXT;
      if (document.activeElement === element) selection.putAtEnd();
    });
  };

  /** Runs a change as one undo step. */
  const changeInStep = (action: () => void) => {
    steps.end();
    action();
    steps.end();
  };
  /** Changes the appearance of the text without an undo step. */
  const touchUp = (action: () => void) => {
    steps.end();
    action();
    steps.pass();
  };
  /** Moves the caret out of a mention or emoji before something is inserted. */
  const leaveMark = () => {
    const range = selection.read();
    const isCaret = range?.collapsed;
    if (!range || !widenOverMarks(range)) return;
    if (isCaret) range.collapse();
    selection.select(range);
  };
  const insertHTML = (markup: string) => {
    const line = elementAtCaret(BLOCKS);
    document.execCommand('insertHTML', false, sanitizeEditable(markup));
    // Firefox inserts paragraphs before an empty line instead of replacing it.
    if (line && isBlank(line) && line !== elementAtCaret(BLOCKS)) line.remove();
  };

  const setHTML = (source: string) => {
    steps.end();
    show(source, steps.end);
  };
  const elementAtCaret = (selector: string) => {
    const node = selection.read()?.startContainer;
    const found = (node instanceof Element ? node : node?.parentElement)?.closest<HTMLElement>(selector);
    return found && found !== element && element.contains(found) ? found : null;
  };

  return {
    element,
    selection,
    /** Whether the member has changed anything. */
    isTouched,
    /** The content as it was shown before the member changed it. */
    readOpened: () => stored.shown,
    getHTML,
    setHTML,
    /** Inserts a text before the existing one, which keeps its content and caret. */
    prependHTML(source: string) {
      if (isBlank(element)) return setHTML(source);
      const text = document.createRange().createContextualFragment(sanitizeEditable(toEditableHTML(source)));
      touchUp(() => element.prepend(text));
    },
    /** Removes the text and its undo history. */
    clear: () => show('', steps.forget),
    /** Runs a change by the member as one undo step, and returns the focus to the text. */
    change(action: () => void) {
      selection.restore();
      leaveMark();
      changeInStep(action);
    },
    touchUp,
    leaveMark,
    insertLineBreak: () => void document.execCommand('insertLineBreak'),
    paste: insertHTML,
    insertImages: (sources: string[]) => insertHTML(writeImages(sources)),
    /** Lets the editing library rewrite the HTML. This doesn't count as a change by the member. */
    rewrite<Result>(action: () => Result) {
      const wasTouched = isTouched();
      const result = action();
      if (!wasTouched) stored.shown = readShown();
      return result;
    },
    remember(memory: Steps) {
      steps = memory;
    },
    /** Calls back on changes. Returns a function that stops it. */
    follow({ onInput, onImageRemove }: TextEvents) {
      const observer = new MutationObserver(() => {
        keepParagraph();
        followContent();
        const left = listImages();
        const removed = images.filter((source) => !left.includes(source));
        images = left;
        for (const source of removed) onImageRemove(source);
        onInput();
      });
      observer.observe(element, { childList: true, subtree: true, characterData: true, attributes: true });
      const stopSelection = selection.follow();
      return () => {
        observer.disconnect();
        stopSelection();
      };
    },
    removeImage(source: string) {
      const left = Array.from(element.querySelectorAll('img')).filter((image) => image.src === source);
      if (left.length === 0) return;
      changeInStep(() => {
        for (const image of left) image.remove();
      });
    },
    /** The innermost matching element around the caret. */
    elementAtCaret,
    /** The blocks with selected text, or the one at the caret. */
    selectedBlocks: () => findBlocks(element, selection.read()),
  };
}

const doNothing = () => {};

export const writeImages = (sources: string[]) =>
  sources.map((source) => `<img src="${escape(source)}" alt="">`).join('');
