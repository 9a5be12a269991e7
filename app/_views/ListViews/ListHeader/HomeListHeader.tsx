/*
 * Fills the shared list header for the home feed with a translated name, a house icon and the
 * button that opens the settings.
 */
import { faHouse } from '@fortawesome/free-solid-svg-icons/faHouse';
import { Icon } from 'app/_components/Icon';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { HomePersonalizeButton } from './HomePersonalizeButton';
import { ListHeader } from './ListHeader';

export function HomeListHeader() {
  return (
    <ListHeader
      name={<Translate id="home" />}
      topLeftComponent={<StyledTile icon={faHouse} />}
      topRightComponent={<HomePersonalizeButton />}
    />
  );
}

/**
 * The styles reach the icon through the `className` that `styled` passes to `Icon`.
 */
const StyledTile = styled(Icon)`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.accentText};
`;
