/*
 * Renders a category's name with an angle icon as one button that reports clicks. It holds no
 * state: the parent passes isOpen, which sets both the icon and aria-expanded, and has to change
 * it in onClick.
 */
import { css } from '@emotion/react';
import { faAngleDown } from '@fortawesome/free-solid-svg-icons/faAngleDown';
import { faAngleRight } from '@fortawesome/free-solid-svg-icons/faAngleRight';
import { Glyph } from 'app/_components/Icon/Glyph';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';

/**
 * Points down for an open category and to the right for a closed one.
 */
export const getAngleIcon = ({ isOpen }: { isOpen: boolean }) => (isOpen ? faAngleDown : faAngleRight);

interface CategoryTitleProps {
  name: string;
  isOpen: boolean;
  /** Whether the menu is wide enough for labels. */
  isExpanded: boolean;
  onClick: () => void;
}

/** A button that opens and closes a category. */
export function CategoryTitle({ name, isOpen, isExpanded, onClick }: CategoryTitleProps) {
  return (
    <StyledTitle type="button" aria-expanded={isOpen} title={name} onClick={onClick}>
      <StyledAngle icon={getAngleIcon({ isOpen })} />
      <StyledLabel style={{ marginInlineStart: isExpanded ? '0.3rem' : '0.8rem' }}>{name}</StyledLabel>
    </StyledTitle>
  );
}

/**
 * The minimum width of 0 lets the button become narrower than its text, so that long names are cut
 * off. An ancestor can reserve space for its own buttons at the end with --room-for-actions;
 * otherwise 0.5rem is used.
 */
const StyledTitle = styled.button`
  display: flex;
  align-items: center;
  flex: 1;
  min-width: 0;
  height: 100%;
  padding: 0 var(--room-for-actions, 0.5rem) 0 15px;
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

/**
 * The fixed width keeps the label in place when the icon changes.
 */
const StyledAngle = styled(Glyph)`
  width: 1.25rem;
  font-size: 1rem;
`;

/**
 * The ellipsis needs the hidden overflow and the single line. The button's title still has the
 * full name.
 */
const StyledLabel = styled(T5)`
  overflow: hidden;
  text-overflow: ellipsis;
  text-transform: uppercase;
  white-space: nowrap;
`;
