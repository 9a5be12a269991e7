import { ReadOnlyInput } from 'app/_components/FormElements/ReadOnlyInput';
import styled from 'app/theme/styled';
import type { MiniAppDatabaseInfo } from '../Utils/miniApps';

/** The connection data of one database, to copy. */
export function Database({ type, info }: { type: string; info?: MiniAppDatabaseInfo }) {
  if (!info) return null;
  // Both databases of an app can be open, and a label finds its field by an id.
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
