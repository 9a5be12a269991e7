import { faAngleDown } from '@fortawesome/free-solid-svg-icons/faAngleDown';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type MouseEvent, type ReactNode, useState } from 'react';

interface ShowMoreListProps<Item> {
  data: readonly Item[];
  /** The number of items that are shown at first, and that each click adds. */
  chunkSize?: number;
  /** Called before more items are shown. If it fails, none are added. */
  onLoadMore?: (event: MouseEvent) => unknown;
  children: (shown: { items: readonly Item[] }) => ReactNode;
}

/** A list that shows a few items at first, and more on request. Starts again when `data` changes. */
export function ShowMoreList<Item>({ data, chunkSize = 5, onLoadMore, children }: ShowMoreListProps<Item>) {
  const [shown, setShown] = useState({ data, count: chunkSize });
  const count = shown.data === data ? shown.count : chunkSize;
  const showMore = async (event: MouseEvent) => {
    await onLoadMore?.(event);
    setShown((current) => ({ data, count: (current.data === data ? current.count : chunkSize) + chunkSize }));
  };
  return (
    <>
      {children({ items: data.slice(0, count) })}
      {count < data.length && (
        <StyledButton type="button" onClick={(event) => void showMore(event).catch(() => undefined)}>
          <T6>
            <Translate id="show_more" />
          </T6>
          <Glyph icon={faAngleDown} />
        </StyledButton>
      )}
    </>
  );
}

const StyledButton = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  width: 100%;
  min-height: 2.5rem;
  padding: 0 0.75rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  ${focusRing}
`;
