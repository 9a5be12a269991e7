/*
 * Places two separate click targets side by side, so that editing a category with the pencil
 * doesn't also open or close it.
 */
import { CategoryTitle } from 'app/_components/MenuRedesign/Shared/CategoryTitle';
import { StyledContainer } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledLinkComponents';
import {
  StyledBackground,
  StyledEditIcon,
} from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';

/**
 * The row above owns the open state and binds the id and item, so both callbacks take no
 * arguments.
 */
interface CategoryNodeProps {
  name: string;
  isOpen: boolean;
  toggle: () => void;
  edit: () => void;
}

/** A category. A click opens or closes it, and the pencil edits it. */
export function CategoryNode({ name, isOpen, toggle, edit }: CategoryNodeProps) {
  return (
    <StyledContainer>
      <StyledBackground style={{ display: 'flex' }}>
        <CategoryTitle name={name} isOpen={isOpen} isExpanded onClick={toggle} />
      </StyledBackground>
      <StyledEditIcon onClick={edit} />
    </StyledContainer>
  );
}
