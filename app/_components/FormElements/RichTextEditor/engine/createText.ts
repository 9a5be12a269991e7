import { escape } from 'es-toolkit';
import { putCaretBehind } from '../images/putCaretBehind';
import { BLOCKS, findBlocks } from './blocks';
import { closeHTML, openHTML, sanitizeEditable } from './editableHTML';
import { FILLER } from './fillers';
import { followSelection } from './followSelection';
import { EMPTY_TEXT, isBlank } from './isBlank';
import { keepMarksWhole, widenOverMarks } from './wholeMarks';

/** What the editing library remembers of changes, so that they can be undone. */
interface Steps {
  /** What has changed since the last step is one. */
  end: () => void;
  /** What has changed since then belongs to no step. */
  pass: () => void;
  /** Nothing of what has changed can be undone any more. */
  forget: () => void;
}

interface TextEvents {
  /** Something in the text may have changed; `getHTML` tells what it is now. */
  onInput: () => void;
  /** An image has left the text by the member's hand. */
  onImageRemove: (source: string) => void;
}

export type EditableText = ReturnType<typeof createText>;

/**
 * The text in its field. The browser alone edits it until the editing library joins (`createEngine`), in the same
 * element, so that a word can be begun before and ended afterwards.
 */
export function createText(html: string) {
  const element = document.createElement('div');
  element.className = 'editable-text';
  element.contentEditable = 'true';
  element.tabIndex = 0;
  element.setAttribute('role', 'textbox');
  element.setAttribute('aria-multiline', 'true');
  element.addEventListener('click', ({ target }) => putCaretBehind(target));
  const selection = followSelection(element);
  const learnMarks = keepMarksWhole(element);
  let steps: Steps = { end: doNothing, pass: doNothing, forget: doNothing };

  // An untouched text is handed out as it came, not as the browser writes it.
  let stored = { source: '', shown: '' };
  let images: string[] = [];
  const listImages = () => Array.from(element.querySelectorAll('img'), (image) => image.src);
  const readShown = () => element.innerHTML.replaceAll(FILLER, '');
  const isTouched = () => readShown() !== stored.shown;
  const getHTML = () => {
    if (!isTouched()) return stored.source;
    return isBlank(element) ? '' : closeHTML(readShown());
  };

  const followContent = () => {
    element.toggleAttribute('data-empty', isBlank(element));
    learnMarks();
  };
  const show = (source: string, remember: () => void) => {
    element.innerHTML = openHTML(source) || EMPTY_TEXT;
    selection.forget();
    if (document.activeElement === element) selection.putAtEnd();
    remember();
    stored = { source, shown: readShown() };
    images = listImages();
    followContent();
  };
  show(html, doNothing);

  /** An emptied text is the same as a new one: the caret stands in a paragraph. */
  const keepParagraph = () => {
    if (!isBlank(element) || element.querySelector(BLOCKS)) return;
    touchUp(() => {
      element.innerHTML = EMPTY_TEXT;
      if (document.activeElement === element) selection.putAtEnd();
    });
  };

  /** Makes one step of a change by hand, which can be undone. */
  const changeInStep = (action: () => void) => {
    steps.end();
    action();
    steps.end();
  };
  /** Changes how the text looks, without a step of its own to undo. */
  const touchUp = (action: () => void) => {
    steps.end();
    action();
    steps.pass();
  };
  /** Nothing is put into a mention or emoji. */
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
    // Firefox puts paragraphs before an empty line, not in its place.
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
    /** The editable element. */
    element,
    selection,
    /** Whether the member has changed anything. */
    isTouched,
    /** What the field showed before the member changed anything. */
    readOpened: () => stored.shown,
    getHTML,
    setHTML,
    /** Puts a text before what stands there, which stays as it is, with the caret in it. */
    prependHTML(source: string) {
      if (isBlank(element)) return setHTML(source);
      const text = document.createRange().createContextualFragment(sanitizeEditable(openHTML(source)));
      touchUp(() => element.prepend(text));
    },
    /** Empties the text and forgets what could be undone. */
    clear: () => show('', steps.forget),
    /** Makes one step of what the member does, who goes on in the text. */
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
    /** Lets the editing library write the text in its own way; that is no change of the member's. */
    rewrite<Result>(action: () => Result) {
      const wasTouched = isTouched();
      const result = action();
      if (!wasTouched) stored.shown = readShown();
      return result;
    },
    remember(memory: Steps) {
      steps = memory;
    },
    /** Tells of changes until it is told to stop. */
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
    /** The innermost element around the caret that fits. */
    elementAtCaret,
    /** The blocks whose words are selected, or the one at the caret. */
    selectedBlocks: () => findBlocks(element, selection.read()),
  };
}

const doNothing = () => {};

export const writeImages = (sources: string[]) =>
  sources.map((source) => `<img src="${escape(source)}" alt="">`).join('');
