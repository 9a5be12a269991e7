/*
 * Lists the saved entries of a dataset field below its label, one per line. Saved values are read
 * by readSavedEntries first, and without entries the label is left out, too.
 */
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';
import { readSavedEntries } from './savedEntries';

export function DataSelectViewMode({ label, savedValue }: Pick<PostFieldProps, 'label' | 'savedValue'>) {
  const entries = readSavedEntries(savedValue);
  if (entries.length === 0) return null;
  // The value is both the text and the React key, so the entries of a field need distinct values.
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      {entries.map(({ value }) => (
        <StyledEntry key={value} as="div">
          {value}
        </StyledEntry>
      ))}
    </>
  );
}

const StyledEntry = styled(TContent)`
  margin: 0.25rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
