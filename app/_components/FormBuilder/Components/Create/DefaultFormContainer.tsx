import { Glyph } from 'app/_components/Icon/Glyph';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';
import type { FormTypeEntry } from '../../Utils/FormTypeTemplate';

interface DefaultFormContainerProps {
  entry: FormTypeEntry;
  handleClick: () => void;
}

/** The tile of a type of forms. */
export function DefaultFormContainer({ entry, handleClick }: DefaultFormContainerProps) {
  return (
    <StyledTile type="button" onClick={handleClick}>
      <T4>
        <Translate id={entry.nameId} />
      </T4>
      <StyledGlyph icon={entry.icon} />
      <T6>{entry.description}</T6>
    </StyledTile>
  );
}

const StyledTile = styled.button`
  ${bareButton}
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  width: 300px;
  height: 250px;
  margin: 0.5rem;
  padding: 1rem;
  border-top: 8px solid ${({ theme }) => theme.color.primary};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: center;
  ${focusRing}
`;

const StyledGlyph = styled(Glyph)`
  font-size: 2.5rem;
`;
