/*
 * Renders a development page from the modules that the glob below finds. Each module's default
 * export becomes an entry with a name taken from its file, and that list feeds both the links and
 * the sections. The path decides which sections remain, so choosing a link only changes the URL
 * and keeps no state here.
 */
import { faMoon } from '@fortawesome/free-solid-svg-icons/faMoon';
import { faSun } from '@fortawesome/free-solid-svg-icons/faSun';
import { Icon } from 'app/_components/Icon';
import { useDarkMode } from 'app/theme/DarkModeContext';
import styled from 'app/theme/styled';
import { T3, T6 } from 'app/theme/typography';
import type { ComponentType } from 'react';
import { Link, matchPath, useLocation } from 'react-router';

/**
 * With `eager`, the modules are imported together with this page, so the list is complete before
 * the first render. Each needs a component as its default export.
 */
const modules = import.meta.glob<{ default: ComponentType }>('./families/*.tsx', { eager: true });

/**
 * The pattern removes everything up to the last slash and the extension: `./families/Buttons.tsx`
 * becomes `Buttons`, which serves as heading, key and URL segment.
 */
const families = Object.entries(modules).map(([path, { default: Family }]) => ({
  name: path.replace(/^.*\/|\.tsx$/g, ''),
  Family,
}));

/**
 * Shows every shared component in its states, for development: `/kit` shows all, `/kit/NAME` one family. New modules
 * in `families` are added automatically.
 */
export default function KitView() {
  // On `/kit` nothing matches, so `chosen` is undefined and the filter below keeps all families. A
  // name that no family has leaves only the navigation.
  const chosen = matchPath('/kit/:family', useLocation().pathname)?.params.family;
  // Without a dark mode value, the page counts as light and the button does nothing.
  const [isDark, setDark] = useDarkMode() ?? [false, () => undefined];
  return (
    <StyledPage>
      <StyledNavigation aria-label="Families">
        <Link to="/kit">
          <T6>All</T6>
        </Link>
        {families.map(({ name }) => (
          <Link key={name} to={`/kit/${name}`}>
            <T6>{name}</T6>
          </Link>
        ))}
        <Icon
          icon={isDark ? faSun : faMoon}
          label={isDark ? 'Light' : 'Dark'}
          onClick={() => setDark(isDark ? 0 : 1)}
        />
      </StyledNavigation>
      {families
        .filter(({ name }) => !chosen || name === chosen)
        .map(({ name, Family }) => (
          <StyledFamily key={name}>
            <T3 as="h2">{name}</T3>
            <StyledSpecimens>
              <Family />
            </StyledSpecimens>
          </StyledFamily>
        ))}
    </StyledPage>
  );
}

const StyledPage = styled.main`
  box-sizing: border-box;
  height: 100%;
  padding: 1rem;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.white};
`;

const StyledNavigation = styled.nav`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0 1rem;
  a {
    color: ${({ theme }) => theme.color.neutral[600]};
  }
`;

const StyledFamily = styled.section`
  margin-bottom: 2rem;
`;

const StyledSpecimens = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: flex-start;
  gap: 2rem;
`;
