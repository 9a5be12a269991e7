import type { Jodit } from 'jodit';
import { BLOCKS } from './blocks';
import { dropFillers } from './fillers';
import { hasMark, widenOverMarks } from './mentionMarks';

/** Keys that the browser handles better than the editing library. */
export const UNBOUND_KEYS = Object.fromEntries(
  ['delete', 'backspace'].flatMap((key) =>
    ['Button', 'WordButton', 'SentenceButton'].map((unit) => [`${key}${unit}`.toLowerCase(), []]),
  ),
);

interface Options {
  editor: Jodit;
  /** Runs a change as one undo step. */
  change: (action: () => void) => void;
  /** Moves the caret out of a mention or emoji. */
  leaveMark: () => void;
}

/** Handles keys that neither the library nor the browser handles correctly alone. */
export function followKeys({ editor, change, leaveMark }: Options) {
  const element: HTMLElement = editor.editor;
  const handleKeyDown = ({ key }: KeyboardEvent) => {
    if (/^(Arrow|Backspace|Delete)/.test(key)) dropFillers(element);
    if (key === 'Enter') leaveMark();
  };
  const handleInput = (event: InputEvent) => {
    const { inputType, isComposing } = event;
    // Undo from the browser's menu would only know the browser's own steps.
    const isHistory = inputType === 'historyUndo' || inputType === 'historyRedo';
    if (isHistory) editor.execCommand(inputType === 'historyUndo' ? 'undo' : 'redo');
    const isDeletion = !isComposing && /^delete.*(Back|For)ward$/.test(inputType);
    if (isHistory || (isDeletion && handleDeletion(event))) event.preventDefault();
  };

  /**
   * Within a line, the browser deletes characters and words. The library handles selections and the edges of blocks,
   * where browsers would copy the styles of one block into the other. Returns whether the event was handled.
   */
  const handleDeletion = (event: InputEvent) => {
    const [target] = event.getTargetRanges();
    if (!target) return false;
    const range = document.createRange();
    range.setStart(target.startContainer, target.startOffset);
    range.setEnd(target.endContainer, target.endOffset);
    widenOverMarks(range);
    const isSelected = !document.getSelection()?.isCollapsed;
    const isInLine = !range.collapsed && blockOf(range.startContainer) === blockOf(range.endContainer);
    const isMark = isInLine && hasMark(range);
    if (isInLine && !isSelected && !isMark && !isLastCharacter(range)) return false;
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
  // Without a line break, an empty line has no height.
  if (block && !block.textContent && !block.firstElementChild) block.append(document.createElement('br'));
  document.getSelection()?.collapse(range.startContainer, range.startOffset);
}

const elementOf = (node?: Node | null) => (node instanceof Element ? node : node?.parentElement);
const blockOf = (node?: Node | null) => elementOf(node)?.closest(BLOCKS);

/**
 * The library keeps the format of a word after its last character was deleted. Browsers would recreate it
 * differently.
 */
function isLastCharacter(range: Range) {
  const word = elementOf(range.startContainer);
  return word !== blockOf(range.startContainer) && word?.textContent === range.toString();
}

/** Removes the line break that kept an empty line open, once the line has text. */
function dropIdleBreak(line?: Element | null) {
  const last = line?.lastChild;
  const isIdle = line?.textContent.trim() && line.querySelectorAll('br, img').length === 1;
  if (isIdle && last instanceof HTMLBRElement) last.remove();
}
