import type { Jodit } from 'jodit';
import { BLOCKS } from './blocks';
import { dropFillers } from './fillers';
import { hasMark, widenOverMarks } from './wholeMarks';

/** Keys that the library would take although the browser does better. */
export const UNBOUND_KEYS = Object.fromEntries(
  ['delete', 'backspace'].flatMap((key) =>
    ['Button', 'WordButton', 'SentenceButton'].map((unit) => [`${key}${unit}`.toLowerCase(), []]),
  ),
);

interface Options {
  editor: Jodit;
  /** Changes the text as one step that can be undone. */
  change: (action: () => void) => void;
  /** Takes the caret out of a mention or emoji. */
  leaveMark: () => void;
}

/** What keys do to the text where the library and the browser alone would do it wrong. */
export function followKeys({ editor, change, leaveMark }: Options) {
  const element: HTMLElement = editor.editor;
  const handleKeyDown = ({ key }: KeyboardEvent) => {
    if (/^(Arrow|Backspace|Delete)/.test(key)) dropFillers(element);
    if (key === 'Enter') leaveMark();
  };
  const handleInput = (event: InputEvent) => {
    const { inputType, isComposing } = event;
    // The browser's own menus know only its own steps.
    const isHistory = inputType === 'historyUndo' || inputType === 'historyRedo';
    if (isHistory) editor.execCommand(inputType === 'historyUndo' ? 'undo' : 'redo');
    const isDeletion = !isComposing && /^delete.*(Back|For)ward$/.test(inputType);
    if (isHistory || (isDeletion && takeAway(event))) event.preventDefault();
  };

  /**
   * Within a line the browser takes letters and words away, as it does anywhere else. Selections, and the edges of
   * blocks, are the library's; browsers leave the looks of one block in the other. Answers whether it is done.
   */
  const takeAway = (event: InputEvent) => {
    const [target] = event.getTargetRanges();
    if (!target) return false;
    const range = document.createRange();
    range.setStart(target.startContainer, target.startOffset);
    range.setEnd(target.endContainer, target.endOffset);
    widenOverMarks(range);
    const isSelected = !document.getSelection()?.isCollapsed;
    const isInLine = !range.collapsed && blockOf(range.startContainer) === blockOf(range.endContainer);
    const isMark = isInLine && hasMark(range);
    if (isInLine && !isSelected && !isMark && !isLastLetter(range)) return false;
    if (isSelected) {
      editor.s.selectRange(range);
      editor.execCommand('delete');
    } else if (isMark) change(() => deleteWithin(range));
    else editor.execCommand(event.inputType.endsWith('Backward') ? 'backspacebutton' : 'deletebutton');
    return true;
  };

  element.addEventListener('keydown', handleKeyDown, true);
  element.addEventListener('beforeinput', handleInput);
  element.addEventListener('input', () => dropIdleBreak(blockOf(document.getSelection()?.focusNode)));
}

function deleteWithin(range: Range) {
  range.deleteContents();
  const block = blockOf(range.startContainer);
  // An empty line has no height of its own.
  if (block && !block.textContent && !block.firstElementChild) block.append(document.createElement('br'));
  document.getSelection()?.collapse(range.startContainer, range.startOffset);
}

const elementOf = (node?: Node | null) => (node instanceof Element ? node : node?.parentElement);
const blockOf = (node?: Node | null) => elementOf(node)?.closest(BLOCKS);

/** The library keeps the formatting of a word whose letters are all gone; browsers write it anew in their own way. */
function isLastLetter(range: Range) {
  const word = elementOf(range.startContainer);
  return word !== blockOf(range.startContainer) && word?.textContent === range.toString();
}

/** The line break that kept an empty line open is not needed once there are words in it. */
function dropIdleBreak(line?: Element | null) {
  const last = line?.lastChild;
  const isIdle = line?.textContent.trim() && line.querySelectorAll('br, img').length === 1;
  if (isIdle && last instanceof HTMLBRElement) last.remove();
}
