/*
 * Provides two commands that move the left margin of the selected blocks by one step in either
 * direction, as a single engine change for all blocks.
 */
import { faIndent } from '@fortawesome/free-solid-svg-icons/faIndent';
import { faOutdent } from '@fortawesome/free-solid-svg-icons/faOutdent';
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import type { Command } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';

const STEP = 20;

/** Indents the selected blocks with a left margin, as existing texts do. */
export const legacyIndentPlugin: Record<string, Command> = {
  legacyIndentButton: { title: 'Indent', icon: faIndent, run: (engine) => moveBlocks(engine, STEP) },
  legacyOutdentButton: { title: 'Outdent', icon: faOutdent, run: (engine) => moveBlocks(engine, -STEP) },
};

function moveBlocks(engine: Engine, distance: number) {
  engine.change(() => {
    for (const block of engine.selectedBlocks()) {
      // A block without a margin parses to NaN and counts as 0. Indenting 30px gives 50px;
      // outdenting 20px gives 0, which removes the margin, so it never turns negative.
      const margin = (Number.parseInt(block.style.marginLeft, 10) || 0) + distance;
      block.style.marginLeft = margin > 0 ? `${margin}px` : '';
      // Clearing the last property leaves an empty style attribute behind.
      if (!block.getAttribute('style')) block.removeAttribute('style');
    }
  });
}
