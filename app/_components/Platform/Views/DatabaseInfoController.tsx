/*
 * Stacks a MySQL card and a PostgreSQL card, and passes each its part of the app's metadata. Both
 * are rendered whatever that part holds.
 */
import { Database } from 'app/_components/Platform/Components/Database';
import type { MiniAppMetadata } from 'app/_components/Platform/Utils/miniApps';
import styled from 'app/theme/styled';

interface DatabaseInfoControllerProps {
  /**
   * Just these two entries are needed, so callers can pass the whole metadata object.
   */
  databases: Pick<MiniAppMetadata, 'mysql_database_info' | 'postgresql_database_info'>;
}

/** The connection details of an app's databases. */
export const DatabaseInfoController = ({ databases }: DatabaseInfoControllerProps) => (
  <StyledCards>
    <Database type="mysql" info={databases.mysql_database_info} />
    <Database type="postgresql" info={databases.postgresql_database_info} />
  </StyledCards>
);

const StyledCards = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1.5rem;
  width: 400px;
  max-width: 100%;
`;
