/*
 * Shows the room's settings as lines of icon and text in a shaded box. Icons are looked up by name
 * and labels are translated, both from what the context holds.
 */
import { Icon } from 'app/_components/Icon';
import { useRoomInfoContext } from 'app/_views/ListViews/ListTypes/RoomInfo/Context/RoomInfoContext';
import { serverPhrase, Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { NamedIcon } from './NamedIcon';

/** Facts about the room: its visibility, the number of its members, and who may post. */
export function Settings() {
  const { settings = [] } = useRoomInfoContext();
  // A count of 12 is passed to the phrase as smart_count: 12. A count that is undefined or 0
  // passes no extra props.
  return (
    <StyledBox>
      {settings.map(({ key, icon, label, count }) => (
        <StyledLine key={key}>
          <Icon iconComponent={<NamedIcon name={icon} />} />
          <T6>
            <Translate id={serverPhrase(label)} extraProps={count ? { smart_count: count } : undefined} />
          </T6>
        </StyledLine>
      ))}
    </StyledBox>
  );
}

/**
 * The browser's list spacing and bullets are reset, as the icons take the place of the bullets.
 */
const StyledBox = styled.ul`
  margin: 0;
  padding: 0.25rem 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  list-style: none;
`;

const StyledLine = styled.li`
  display: flex;
  align-items: center;
`;
