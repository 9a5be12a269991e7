/*
 * Shows a landing zone of the editor as one wide button around a dashed label, with the pencil
 * beside it.
 */
import { StyledContainer } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledLinkComponents';
import { StyledEditIcon } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { StyledRowButton } from './StyledRowButton';

interface LandingZoneNodeProps {
  name: string;
  edit: () => void;
}

/** The place for new links. A click edits it. */
export function LandingZoneNode({ name, edit }: LandingZoneNodeProps) {
  return (
    <StyledContainer>
      <StyledRowButton type="button" title={name} onClick={edit}>
        <StyledZone>{name}</StyledZone>
      </StyledRowButton>
      <StyledEditIcon />
    </StyledContainer>
  );
}

/**
 * The label is as wide as its name, up to the row's width less 6rem: at most 14rem in a row of
 * 20rem, including padding and border.
 */
const StyledZone = styled(T6)`
  display: block;
  width: fit-content;
  max-width: calc(100% - 6rem);
  box-sizing: border-box;
  margin: 0 auto;
  padding: 0.25rem 8px;
  border: 2px dashed rgb(153, 153, 153);
  border-radius: 8px;
  overflow: hidden;
  text-overflow: ellipsis;
`;
