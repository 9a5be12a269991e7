import { decodeString } from 'app/_helpers/decodeString';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { ViewLabel } from '../../ViewLabel';
import { type PostFieldProps, readOptions } from '../PostFieldProps';

export function DropdownViewMode({ label, options, savedValue }: PostFieldProps) {
  const value = savedValue ?? readOptions(options).default_value ?? '';
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <StyledText as="div">{decodeString(String(value))}</StyledText>
    </>
  );
}

const StyledText = styled(T6)`
  margin: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
  line-height: 1rem;
`;
