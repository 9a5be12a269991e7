/*
 * Loads the responses to a post, filtered by status and search text, and lists them for editing.
 * The status and the search are part of the query and so cause a new request, whereas disabled
 * users are filtered here from the data already loaded. The props collected in `answering` are
 * passed on unchanged to the list and its rows, which make the changes.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Checkbox, Input, Select } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import type { Management } from 'app/_components/Post/fieldTypes/ViewerInput/dashboards/panelSettings';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { usePostViewerInputStats } from 'app/graphql/hooks/posts/query/usePostViewerInputStats';
import styled from 'app/theme/styled';
import { T3, T6 } from 'app/theme/typography';
import { useMemo, useState } from 'react';
import { type Answering, toStatusOptions } from './answerOptions';
import { UserList } from './UserList';

const SEARCH_DELAY = 1000;
const ALL = { value: 'all', label: 'All' };

/** Lets administrators search the members who were asked to respond to a post, and change their responses. */
export function ManageViewerInputModalBody({
  title,
  placeholder,
  addDisabledFilter = false,
  ...answering
}: Answering & Pick<Management, 'title'>) {
  const { postId, options, addCheckIn } = answering;
  const [responseFilter, setResponseFilter] = useState(ALL.value);
  const [searchText, setSearchText] = useState('');
  // The text that is queried. It follows `searchText`, which the field shows at once, after a
  // pause of `SEARCH_DELAY`: typing three letters within a second sends one request, not three.
  const [searchQuery, setSearchQuery] = useState('');
  const search = useDebounce(setSearchQuery, SEARCH_DELAY);
  // Starts as true, so disabled users are listed unless the checkbox is offered and cleared.
  const [hasDisabled, setHasDisabled] = useState(true);
  // An empty search is left out of the variables instead of being sent as an empty string.
  const { data, loading, error, refetch } = usePostViewerInputStats(
    { postId, responseFilter, searchQuery: searchQuery || undefined },
    'no-cache',
  );
  const statusOptions = useMemo(() => toStatusOptions({ options, addCheckIn }), [options, addCheckIn]);
  const users = useMemo(
    () => data?.users.filter(({ user }) => hasDisabled || user.status !== 'disabled') ?? [],
    [data, hasDisabled],
  );

  // Choosing a status starts over without a search. The pending search has to be cancelled first,
  // or text typed within the last second would still become the query after the field was emptied.
  const filter = (value: string) => {
    search.cancel();
    setResponseFilter(value);
    setSearchText('');
    setSearchQuery('');
  };
  // The loader and the error replace the list only while there is no data. If data is present
  // during a later request, the list stays in place.
  return (
    <StyledBody>
      <StyledTitle>
        <Glyph icon={faUsers} />
        <T3>{title}</T3>
      </StyledTitle>
      <Input
        padded
        leftAdornment={<StyledLens icon={faMagnifyingGlass} />}
        placeholder={placeholder}
        aria-label={placeholder ?? 'Search'}
        value={searchText}
        onChange={({ target }) => {
          setSearchText(target.value);
          search(target.value);
        }}
      />
      <Select
        padded
        aria-label="Filter"
        options={[ALL, ...statusOptions]}
        value={responseFilter}
        onChange={({ target }) => filter(String(target.value))}
      />
      {addDisabledFilter && (
        <Checkbox
          padded
          inlineLabel
          label="Include disabled users who attended"
          checked={hasDisabled}
          onChange={(_event, checked) => setHasDisabled(checked)}
        />
      )}
      {loading && !data ? (
        <Loader isRelative size={40} text="Loading users" />
      ) : error && !data ? (
        <FailedLoad error={error} onRetry={refetch} />
      ) : users.length > 0 ? (
        <UserList users={users} {...answering} options={statusOptions} />
      ) : (
        <T6 role="status">No results found</T6>
      )}
    </StyledBody>
  );
}

const StyledBody = styled.div`
  box-sizing: border-box;
  width: 37.5rem;
  max-width: 100%;
  padding: 1rem;
`;

const StyledTitle = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  margin-bottom: 1rem;
  font-size: 1.5rem;
`;

const StyledLens = styled(Glyph)`
  margin-inline-start: 0.75rem;
`;
