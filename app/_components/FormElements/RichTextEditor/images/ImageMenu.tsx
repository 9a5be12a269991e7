/*
 * Shows a toolbar above the image that was clicked in the editor, to align it, edit its
 * alternative text or remove it. Everything hangs on the image in state: a click in the editor
 * sets it, and a pointer press or key press elsewhere clears it, as does ImageFrame once the image
 * has left the document. Changes made from the toolbar and the form go through engine.change.
 * While the info popover is open, the listeners that close the menu are off.
 */
import 'app/theme/kitTheme';
import { faAlignCenter } from '@fortawesome/free-solid-svg-icons/faAlignCenter';
import { faAlignLeft } from '@fortawesome/free-solid-svg-icons/faAlignLeft';
import { faAlignRight } from '@fortawesome/free-solid-svg-icons/faAlignRight';
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { faGripLines } from '@fortawesome/free-solid-svg-icons/faGripLines';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import Popper from '@mui/material/Popper';
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { EditorPopover } from 'app/_components/FormElements/RichTextEditor/toolbar/EditorPopover';
import {
  StyledActions,
  StyledForm,
  StyledSubmit,
} from 'app/_components/FormElements/RichTextEditor/toolbar/popups/menuElements';
import { ToolbarButton } from 'app/_components/FormElements/RichTextEditor/toolbar/ToolbarButton';
import styled from 'app/theme/styled';
import { memo, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { ImageFrame } from './ImageFrame';

/**
 * The empty style of In Line is enough, because align clears the earlier placement first.
 */
const PLACES = [
  { title: 'In Line', icon: faGripLines, style: {} },
  { title: 'Align Left', icon: faAlignLeft, style: { float: 'left', margin: '0 1rem 0.5rem 0' } },
  { title: 'Align Center', icon: faAlignCenter, style: { display: 'block', margin: '0.5rem auto' } },
  { title: 'Align Right', icon: faAlignRight, style: { float: 'right', margin: '0 0 0.5rem 1rem' } },
];

/** The menu of the clicked image. */
export const ImageMenu = memo(function ImageMenu({ engine }: { engine: Engine }) {
  const [image, setImage] = useState<HTMLImageElement | null>(null);
  const [isInfoOpen, setInfoOpen] = useState(false);

  useEffect(() => {
    const choose = ({ target }: Event) => {
      // Clicks on other things are ignored here, since the pointerdown before them has already
      // closed the menu. A click on a second image closes the menu and then opens it for that
      // image.
      if (target instanceof HTMLImageElement) setImage(target);
    };
    engine.element.addEventListener('click', choose);
    return () => engine.element.removeEventListener('click', choose);
  }, [engine]);

  useEffect(() => {
    // Typing the alternative text would otherwise count as a key press outside the image and close
    // the menu along with the form.
    if (!image || isInfoOpen) return;
    // Clicks inside the image's menu don't get here.
    const close = ({ target }: Event) => target !== image && setImage(null);
    // Has to stay in the bubble phase. The toolbar and the handles of ImageFrame stop the event on
    // its way up, which would be too late for a capturing listener.
    document.addEventListener('pointerdown', close);
    // Captures, so that a handler further in can't keep the menu open by stopping the event.
    document.addEventListener('keydown', close, true);
    return () => {
      document.removeEventListener('pointerdown', close);
      document.removeEventListener('keydown', close, true);
    };
  }, [image, isInfoOpen]);

  if (!image) return null;
  // Resets all three properties before setting the new ones. Going from Align Left to Align Center
  // thus drops the float and leaves only display block and margin 0.5rem auto.
  const align = (style: object) =>
    engine.change(() => Object.assign(image.style, { float: '', display: '', margin: '', ...style }));
  const remove = () => {
    setImage(null);
    engine.change(() => image.remove());
  };
  const closeInfo = () => {
    // The popover would keep the focus until it has closed.
    flushSync(() => setInfoOpen(false));
    engine.selection.restore();
  };
  return (
    <>
      <ImageFrame image={image} engine={engine} onGone={() => setImage(null)} />
      <StyledPopper
        open
        anchorEl={image}
        placement="top"
        role="toolbar"
        aria-label="Image"
        onPointerDown={(event) => event.stopPropagation()}
      >
        {PLACES.map(({ title, icon, style }) => (
          <ToolbarButton key={title} title={title} icon={icon} onClick={() => align(style)} />
        ))}
        <ToolbarButton title="Image Info" icon={faCircleInfo} onClick={() => setInfoOpen(true)} />
        <ToolbarButton title="Remove" icon={faTrash} onClick={remove} />
      </StyledPopper>
      {isInfoOpen && (
        <EditorPopover title="Image Info" anchor={image} onClose={closeInfo}>
          <StyledForm
            onSubmit={(event) => {
              event.preventDefault();
              // React passes a submit on through the component tree, even out of a portal, so a
              // form around the editor would receive it too.
              event.stopPropagation();
              const text = new FormData(event.currentTarget).get('alt');
              // Comes before the change, so that the popover is gone and the selection restored by
              // the time the text is edited.
              closeInfo();
              engine.change(() => {
                image.alt = String(text);
              });
            }}
          >
            <label>
              Alternative text
              <input name="alt" defaultValue={image.alt} />
            </label>
            <StyledActions>
              <StyledSubmit type="submit">Update</StyledSubmit>
            </StyledActions>
          </StyledForm>
        </EditorPopover>
      )}
    </>
  );
});

const StyledPopper = styled(Popper)`
  z-index: 1300;
  display: flex;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  box-shadow: ${({ theme }) => theme.shadow.big};
`;
