/*
 * Renders a search button that shows only an icon, so the translated label is passed as its title.
 * Without a handler, a click does nothing.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Button } from 'app/_components/FormElements';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

export function SearchButton({ onClick = () => undefined }: { onClick?: () => void }) {
  const label = useTranslate({ id: 'search' });
  return <StyledButton center title={label} rightIcon={faMagnifyingGlass} onClick={onClick} />;
}

const StyledButton = styled(Button)`
  padding: 0;
`;
