import styled from 'app/theme/styled';
import { Database } from '../Components/Database';
import type { MiniAppMetadata } from '../Utils/miniApps';

interface DatabaseInfoControllerProps {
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
