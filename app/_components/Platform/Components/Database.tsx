import { ReadOnlyInput } from 'app/_components/FormElements/ReadOnlyInput';
import type { MiniAppDatabaseInfo } from 'app/_components/Platform/Utils/miniApps';
import styled from 'app/theme/styled';

/** The connection details of a database, with copy buttons. */
export function Database({ type, info }: { type: string; info?: MiniAppDatabaseInfo }) {
  if (!info) return null;
  // The names are unique, since both databases of an app can be open and labels refer to ids.
  const field = (title: string, name: string, value: number | string, kind?: string) => (
    <ReadOnlyInput name={`${type}_${name}`} title={title} value={String(value)} type={kind} />
  );
  return (
    <section>
      <StyledHeading>{type} database</StyledHeading>
      {field('URL', 'url', info.database_url)}
      {field('Port', 'port', info.database_port)}
      {field('Username', 'username', info.username)}
      {field('Password', 'password', info.password, 'password')}
      {field('Database Name', 'name', info.database_name)}
    </section>
  );
}

const StyledHeading = styled.h3`
  margin: 0 0 0.5rem;
  font-size: 1rem;
  text-transform: uppercase;
`;
