/*
 * Searches for the apps that belong to the username in the login context and lists them as
 * buttons. The search hook holds the loading, error and result state, from which the form picks a
 * loader, an empty message or the list. Longer lists also get a text filter, which works on the
 * loaded results without a new request. Choosing an entry is left to SelectAppButton.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Loader } from 'app/_components/elements/NewLoader';
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { FormContainer } from 'app/_views/LoginView/forms/FormContainer';
import { FormDescription } from 'app/_views/LoginView/forms/FormDescription';
import { FormError } from 'app/_views/LoginView/forms/FormError';
import { UsernameField } from 'app/_views/LoginView/forms/fields';
import { Link } from 'app/_views/LoginView/forms/Link';
import { useFindMyApp } from 'app/graphql/hooks/session';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import type { FoundApp } from 'app/graphql/hooks/session/query/useFindMyApp';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { deburr, lowerCase } from 'es-toolkit/string';
import { useState } from 'react';
import { SelectAppButton } from './SelectAppButton';

const FILTER_DELAY = 500;
/**
 * Compared with the unfiltered count: 3 apps show no search field, 4 do. The field therefore stays
 * when the filter leaves fewer entries.
 */
const MAX_UNFILTERED = 3;

/** Finds the organizations of a member, for the phone app that serves all of them. */
export function FindAppForm() {
  const { username } = useLoginContext();
  const { findMyApp, loading, error, data } = useFindMyApp();
  return (
    <FormContainer>
      <StyledForm
        onSubmit={(event) => {
          event.preventDefault();
          // Takes the username from the context instead of the form's data. The outcome arrives
          // through the hook's state, so the returned promise isn't needed.
          void findMyApp({ username });
        }}
      >
        <UsernameField name="username" phrase="login_msg_email_or_usr" />
        <Button
          type="submit"
          padded
          text={<Translate id="find_my_app" />}
          rightIcon={faMagnifyingGlass}
          disabled={loading}
        />
        <FormError error={error} />
        {loading && <Loader size={30} isRelative text="Loading apps..." />}
        {data?.length === 0 && (
          <StyledEmptyText>
            <Translate id="find_app_empty_list" />
          </StyledEmptyText>
        )}
        {data && data.length > 0 && <FoundApps apps={data} />}
      </StyledForm>
      <Link to={loginRoutes.main}>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}

/**
 * Gets non-empty lists only; the form itself shows the message for an empty one.
 */
function FoundApps({ apps }: { apps: FoundApp[] }) {
  // Stored with its search results, so that new results start unfiltered.
  const [filter, setFilter] = useState<{ apps: FoundApp[]; text: string } | null>(null);
  // Stores the text together with the array it was typed for, which the check below relies on.
  const filterSoon = useDebounce((text: string) => setFilter({ apps, text }), FILTER_DELAY);
  // Compares the arrays by identity. A filter stored for an earlier result no longer matches, even
  // if the new result has equal entries, and the full list is shown.
  const filteredDomains = filter?.apps === apps ? apps.filter((app) => matches(app, filter.text)) : apps;
  return (
    <StyledResults>
      <FormDescription>
        <Translate id="find_app_list_label" />
      </FormDescription>
      {apps.length > MAX_UNFILTERED && (
        <Input
          padded
          placeholder="Search associated apps"
          onChange={({ target }) => filterSoon(target.value)}
        />
      )}
      <StyledList>
        {filteredDomains.map((domain) => (
          <SelectAppButton key={domain.id} domain={domain} />
        ))}
      </StyledList>
    </StyledResults>
  );
}

/**
 * Makes spelling variants comparable: "Café-Bar" loses its accent and becomes "cafe bar".
 * Apostrophes are removed before lowerCase splits the text into words, so "Joe's" becomes "joes"
 * and not "joe s". An undefined name counts as empty text.
 */
const normalize = (text = '') => lowerCase(deburr(text).replace(/['’]/g, ''));

function matches({ app_name, domain_name }: FoundApp, text: string) {
  // Text without letters or digits, such as a single space, becomes empty. Every string includes
  // the empty string, so clearing the field brings back all apps.
  const wanted = normalize(text);
  return normalize(app_name).includes(wanted) || normalize(domain_name).includes(wanted);
}

/** As high as its longest content, so that the card doesn't move when results appear or disappear. */
const StyledForm = styled.form`
  min-height: 23rem;
`;

const StyledEmptyText = styled(T6)`
  display: block;
  color: ${({ theme }) => theme.color.fadedText};
  text-align: center;
`;

const StyledResults = styled.div`
  margin-top: 0.5rem;
  animation: ${fadeIn} 500ms;
`;

/**
 * Long lists scroll inside this height instead of stretching the card.
 */
const StyledList = styled.div`
  max-height: 10rem;
  overflow-y: auto;
`;
