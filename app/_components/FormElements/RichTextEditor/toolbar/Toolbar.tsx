import { css } from '@emotion/react';
import { faCode } from '@fortawesome/free-solid-svg-icons/faCode';
import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons/faEllipsisVertical';
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import type {
  ButtonGroup,
  Toolbar as Layout,
} from 'app/_components/FormElements/RichTextEditor/getEditorConfig';
import styled from 'app/theme/styled';
import { type KeyboardEvent, memo, useEffect, useRef, useState } from 'react';
import type { PopupChoices } from './Command';
import { CommandButton } from './CommandButton';
import { commands } from './commands';
import { ToolbarButton } from './ToolbarButton';
import { useActiveFormats } from './useActiveFormats';

interface ToolbarProps {
  layout: Layout;
  engine: Engine;
  isCodeView: boolean;
  onToggleCodeView: () => void;
  choices?: PopupChoices;
}

/** The toolbar: groups of common buttons, and below them the rest of the open group. */
export const Toolbar = memo(function Toolbar({
  layout,
  engine,
  isCodeView,
  onToggleCodeView,
  choices,
}: ToolbarProps) {
  const [openGroup, setOpenGroup] = useState<string | null>(null);
  const activeFormats = useActiveFormats(engine);
  const rest = openGroup ? (layout[openGroup]?.buttons.slice(layout[openGroup].buttonsVisible) ?? []) : [];

  const renderButton = (name: string) => {
    const command = commands[name];
    if (name === 'html')
      return (
        <ToolbarButton
          key={name}
          title="Code View"
          icon={faCode}
          isActive={isCodeView}
          onClick={onToggleCodeView}
        />
      );
    return (
      command && (
        <CommandButton
          key={name}
          command={command}
          engine={engine}
          isActive={Boolean(command.format && activeFormats.has(command.format))}
          disabled={isCodeView}
          choices={choices}
        />
      )
    );
  };

  const renderGroup = ([key, { buttons, buttonsVisible, align }]: [string, ButtonGroup]) => (
    <StyledGroup key={key} isRight={align === 'right'}>
      {buttons.slice(0, buttonsVisible).map(renderButton)}
      {buttons.length > buttonsVisible && (
        <ToolbarButton
          title={MORE[key] ?? 'More'}
          icon={faEllipsisVertical}
          isActive={openGroup === key}
          aria-expanded={openGroup === key}
          onClick={() => setOpenGroup(openGroup === key ? null : key)}
        />
      )}
    </StyledGroup>
  );

  const toolbar = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const buttons = buttonsOf(toolbar.current);
    keepTabStop(buttons, buttons.find(({ tabIndex }) => tabIndex === 0) ?? buttons[0]);
  });

  return (
    <StyledToolbar
      ref={toolbar}
      role="toolbar"
      aria-label="Formatting"
      onKeyDown={(event) => (event.key === 'Escape' ? engine.selection.restore() : moveFocus(event))}
    >
      <StyledRow>{Object.entries(layout).map(renderGroup)}</StyledRow>
      {rest.length > 0 && <StyledRest>{rest.map(renderButton)}</StyledRest>}
    </StyledToolbar>
  );
});

const MORE: Partial<Record<string, string>> = {
  moreText: 'More Text',
  moreRich: 'More Rich',
  moreParagraph: 'More Paragraph',
  moreMisc: 'More Misc',
};

const buttonsOf = (toolbar: Element | null) =>
  Array.from(toolbar?.querySelectorAll<HTMLButtonElement>('button:enabled') ?? []);

/** The toolbar is one stop of the Tab key. The arrow keys move between its buttons. */
function keepTabStop(buttons: readonly HTMLButtonElement[], stop?: HTMLButtonElement) {
  for (const button of buttons) button.tabIndex = button === stop ? 0 : -1;
}

function moveFocus(event: KeyboardEvent<HTMLElement>) {
  const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
  const buttons = buttonsOf(event.currentTarget);
  const at = buttons.indexOf(event.target as HTMLButtonElement);
  if (!step || at < 0) return;
  event.preventDefault();
  const next = buttons[(at + step + buttons.length) % buttons.length];
  keepTabStop(buttons, next);
  next?.focus();
}

const StyledToolbar = styled.div`
  flex: none;
  container-type: inline-size;
`;

/** Reduces the gaps if the usual buttons wouldn't fit into one row. */
const StyledRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  @container (width < 20rem) or (35rem <= width < 36rem) {
    button {
      margin-inline: 0.125rem;
    }
  }
  @container (width < 18rem) {
    button {
      margin-inline: 0;
    }
  }
`;

const StyledGroup = styled('div', { shouldForwardProp: (name) => name !== 'isRight' })<{ isRight: boolean }>`
  display: flex;
  ${({ theme, isRight }) =>
    isRight
      ? css`
          margin-inline-start: auto;
        `
      : css`
          & + & {
            border-inline-start: 2px solid ${theme.color.neutral[300]};
          }
        `}
`;

const StyledRest = styled.div`
  display: flex;
  flex-wrap: wrap;
  background: ${({ theme }) => theme.color.neutral[200]};
`;
