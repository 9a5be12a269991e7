/*
 * A bar in place of a removed file, which hands the file's id to its parent when clicked. It holds
 * no state, so the parent has to restore the file and show its card again.
 */
import { css } from '@emotion/react';
import { faRotateLeft } from '@fortawesome/free-solid-svg-icons/faRotateLeft';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import type { FileItem } from './FileItem';

interface UndoProps {
  item: FileItem;
  onClick: (id: FileItem['id']) => void;
}

/** Replaces a removed file with a button to restore it. */
export function Undo({ item, onClick }: UndoProps) {
  // The visible text is the same for every file, so the title tells which one it is. The explicit
  // type keeps a click from submitting a surrounding form.
  return (
    <StyledBar type="button" title={item.saved?.name} onClick={() => onClick(item.id)}>
      <T5>
        <Translate id="attachment_removed" />
      </T5>
      <Glyph icon={faRotateLeft} />
    </StyledBar>
  );
}

/**
 * With border-box, padding and border count toward the full width, so the bar doesn't stick out of
 * the list.
 */
const StyledBar = styled.button`
  display: flex;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  width: 100%;
  height: 2.5rem;
  margin-bottom: 0.5rem;
  padding: 0 0.75rem;
  border-radius: 0.375rem;
  background: none;
  cursor: pointer;
  ${focusRing}
  ${({ theme }) => css`
    border: 2px solid ${theme.color.neutral[200]};
    color: ${theme.color.neutral[600]};
  `}
`;
