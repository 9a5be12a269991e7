/*
 * Loads the folders of a room and lists them as links. The spinner needs both a running request
 * and missing folders, so folders that are already known stay visible during a reload.
 */
import { Loader } from 'app/_components/elements';
import { useRoom } from 'app/graphql/hooks/rooms';
import styled from 'app/theme/styled';
import { Folder } from './Folder';

export function Folders({ roomId }: { roomId: number }) {
  const { loading, data } = useRoom({ roomId });
  return (
    <StyledFolders>
      {loading && !data.folders && <Loader isRelative size={50} />}
      {data.folders?.map((folder) => (
        <Folder key={folder.id} roomId={roomId} folder={folder} />
      ))}
    </StyledFolders>
  );
}

const StyledFolders = styled.div`
  padding: 0.25rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;
