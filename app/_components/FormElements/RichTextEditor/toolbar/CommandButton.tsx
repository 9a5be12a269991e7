/*
 * Shows a command as a toolbar button, which either runs it on the engine or opens its popup in a
 * popover anchored to the button. The popup gets a close callback that removes the popover and
 * then restores the selection in the text.
 */
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { Command, PopupChoices } from './Command';
import { EditorPopover } from './EditorPopover';
import { ToolbarButton } from './ToolbarButton';

interface CommandButtonProps {
  command: Command;
  engine: Engine;
  isActive: boolean;
  disabled: boolean;
  choices?: PopupChoices;
}

export function CommandButton({ command, engine, isActive, disabled, choices }: CommandButtonProps) {
  const { title, icon, run, Popup } = command;
  const button = useRef<HTMLButtonElement>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => {
    // The popover would keep the focus until it has closed.
    flushSync(() => setOpen(false));
    // Popups run their command right after calling close, so the selection has to be back by the
    // time it returns.
    engine.selection.restore();
  };
  return (
    <>
      <ToolbarButton
        ref={button}
        title={title}
        icon={icon}
        isActive={isActive || isOpen}
        disabled={disabled}
        aria-haspopup={Popup && 'dialog'}
        onClick={() => (Popup ? setOpen(true) : run?.(engine))}
      />
      {Popup && isOpen && (
        <EditorPopover title={title} anchor={button.current} onClose={close}>
          <Popup engine={engine} close={close} {...choices} />
        </EditorPopover>
      )}
    </>
  );
}
