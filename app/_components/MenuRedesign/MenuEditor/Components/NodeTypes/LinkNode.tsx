/*
 * Shows a link of the editor with its icon and label inside one button. Unlike in the member's
 * menu, a click calls `edit` instead of opening the page. The `title` repeats the label's text,
 * and an item without a value gets an empty text for both.
 */
import { LinkNodeIcon } from 'app/_components/MenuRedesign/Menu/Components/NodeTypes/LinkNodeIcon';
import type { PlacedMenuItem } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useMenuItemsCleaned';
import {
  StyledContainer,
  StyledInnerContainer,
  StyledLabel,
} from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledLinkComponents';
import { StyledEditIcon } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import { StyledRowButton } from './StyledRowButton';

interface LinkNodeProps {
  item: PlacedMenuItem;
  /**
   * Already bound to this item by the row that renders it.
   */
  edit: () => void;
}

/** A link. A click edits it. */
export function LinkNode({ item: { value = '', iconName, iconUrl }, edit }: LinkNodeProps) {
  return (
    <StyledContainer>
      <StyledRowButton type="button" title={value} onClick={edit}>
        <StyledInnerContainer>
          <LinkNodeIcon isExpanded iconName={iconName} iconUrl={iconUrl} />
          <StyledLabel isexpanded>{value}</StyledLabel>
        </StyledInnerContainer>
      </StyledRowButton>
      <StyledEditIcon />
    </StyledContainer>
  );
}
