/*
 * Shows the label of a date field and, next to a calendar icon, its saved date as text. The stored
 * seconds go through `useFormatTimestamp`, and nothing can be edited here.
 */
import { faCalendarDay } from '@fortawesome/free-solid-svg-icons/faCalendarDay';
import { Glyph } from 'app/_components/Icon/Glyph';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';

export function DateFieldViewMode({ label, savedValue }: Pick<PostFieldProps, 'label' | 'savedValue'>) {
  // The conversion lets a numeric string work like a number. The pattern puts the month first, so
  // the last day of January 2027 reads 01/31/2027.
  const date = useFormatTimestamp(Number(savedValue), 'MM/DD/YYYY');
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <StyledRow>
        <StyledGlyph icon={faCalendarDay} />
        <TContent>{date}</TContent>
      </StyledRow>
    </>
  );
}

const StyledRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  margin: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledGlyph = styled(Glyph)`
  font-size: 1.25rem;
`;
