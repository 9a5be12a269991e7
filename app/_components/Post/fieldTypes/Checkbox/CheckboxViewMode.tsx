/*
 * Shows a saved yes/no value as a ticked or empty square below its label. A value that was never
 * set looks the same as a no, since the field isn't hidden without one.
 */
import { faSquare } from '@fortawesome/free-regular-svg-icons/faSquare';
import { faSquareCheck } from '@fortawesome/free-regular-svg-icons/faSquareCheck';
import { Glyph } from 'app/_components/Icon/Glyph';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { isTicked } from './isTicked';

export function CheckboxViewMode({ label, savedValue }: Pick<PostFieldProps, 'label' | 'savedValue'>) {
  // Goes through isTicked because the texts "0" and "false" are truthy in JavaScript but mean no.
  const isOn = isTicked(savedValue);
  const state = useTranslate({ id: isOn ? 'yes' : 'no' });
  // The icon alone says nothing to screen readers, so the box acts as an image named with the
  // translated yes or no.
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <StyledBox role="img" aria-label={state}>
        <Glyph icon={isOn ? faSquareCheck : faSquare} />
      </StyledBox>
    </>
  );
}

const StyledBox = styled.div`
  margin: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 1.25rem;
  line-height: 1;
`;
