/*
 * Combines a button with an ActionMenu that is mounted only while it is open. useMenuAnchor holds
 * the clicked element, which serves both as the menu's anchor and as the sign that it is open. The
 * flags for the position concern only the wrapper around the button.
 */
import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons/faEllipsisVertical';
import { Button } from 'app/_components/FormElements';
import { ActionMenu, type ActionMenuItem } from 'app/_components/MenuDropdowns/ActionMenu';
import styled from 'app/theme/styled';
import { useMenuAnchor } from './useMenuAnchor';

/**
 * With absolute, right and top, the button sits in the upper right corner of its nearest
 * positioned ancestor. Without absolute, it stays in the flow.
 */
interface Place {
  absolute?: boolean;
  right?: boolean;
  left?: boolean;
  top?: boolean;
  bottom?: boolean;
  margined?: boolean;
}

/** A button with three dots that opens a menu of actions. */
export function MoreButton({ items, ...place }: Place & { items?: readonly ActionMenuItem[] }) {
  const { anchorEl, openMenu, closeMenu } = useMenuAnchor();
  return (
    <>
      <StyledPlace place={place}>
        <Button
          tertiary
          center
          width="2.5rem"
          title="More"
          rightIcon={faEllipsisVertical}
          active={anchorEl !== null}
          onClick={openMenu}
        />
      </StyledPlace>
      {anchorEl && <ActionMenu items={items} anchorEl={anchorEl} onClose={closeMenu} />}
    </>
  );
}

/**
 * The place prop is an object for styling only, so it is kept from reaching the div as an
 * attribute.
 */
const StyledPlace = styled('div', { shouldForwardProp: (name) => name !== 'place' })<{ place: Place }>(
  ({ place }) => ({
    position: place.absolute ? 'absolute' : 'relative',
    right: place.right ? 0 : 'auto',
    left: place.left ? 0 : 'auto',
    top: place.top ? 0 : 'auto',
    bottom: place.bottom ? 0 : 'auto',
    margin: place.margined ? '0.5rem' : 'auto',
  }),
);
