import { css } from '@emotion/react';
import { faAngleDown } from '@fortawesome/free-solid-svg-icons/faAngleDown';
import { faAngleRight } from '@fortawesome/free-solid-svg-icons/faAngleRight';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useToggleCategoryOpenState } from 'app/graphql/hooks/menu/mutations/useToggleCategoryOpenState';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { CreateButton } from './CreateButton';

interface CategoryNodeProps {
  item: MenuTreeItem;
  isOpen: boolean;
  toggle: (id: string, isOpen: boolean) => void;
}

export const getAngleIcon = ({ isOpen }: { isOpen: boolean }) => (isOpen ? faAngleDown : faAngleRight);

/** The title of a group of links, which opens and closes it. */
export function CategoryNode({ item, isOpen, toggle }: CategoryNodeProps) {
  const { id, value = '', allowCreate = false, creationType = 'room' } = item;
  const { isExpanded, isMenuConditionalStyleVisible } = useFrameDrawers();
  const { toggle: remember } = useToggleCategoryOpenState({ id, isOpen: !isOpen });
  const click = () => {
    // What the server doesn't hear of holds until the next start.
    void remember().catch(() => undefined);
    toggle(id, !isOpen);
  };
  return (
    <StyledHeader>
      <StyledTitle type="button" aria-expanded={isOpen} title={value} onClick={click}>
        <StyledAngle icon={getAngleIcon({ isOpen })} />
        <StyledLabel style={{ marginInlineStart: isExpanded ? '0.3rem' : '0.8rem' }}>{value}</StyledLabel>
      </StyledTitle>
      {allowCreate && isMenuConditionalStyleVisible && <CreateButton categoryId={id} type={creationType} />}
    </StyledHeader>
  );
}

const StyledHeader = styled.div`
  display: flex;
  align-items: center;
  flex: 1;
  min-width: 0;
  height: 100%;
  background: ${({ theme }) => theme.color.sidebar};
`;

const StyledTitle = styled.button`
  display: flex;
  align-items: center;
  flex: 1;
  min-width: 0;
  height: 100%;
  padding: 0 0.5rem 0 15px;
  border: none;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  text-align: start;
  cursor: pointer;
  ${innerFocusRing}
  ${hoverOnly(css`
    &:hover {
      text-decoration: underline;
      text-underline-offset: 0.2em;
    }
  `)}
`;

const StyledAngle = styled(Glyph)`
  width: 1.25rem;
  font-size: 1rem;
`;

const StyledLabel = styled(T5)`
  overflow: hidden;
  text-overflow: ellipsis;
  text-transform: uppercase;
  white-space: nowrap;
`;
