import { CategoryTitle } from 'app/_components/MenuRedesign/Shared/CategoryTitle';
import { StyledContainer } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledLinkComponents';
import {
  StyledBackground,
  StyledEditIcon,
} from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';

interface CategoryNodeProps {
  name: string;
  isOpen: boolean;
  toggle: () => void;
  edit: () => void;
}

/** A category, which a click opens and closes; only its pencil changes it. */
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
