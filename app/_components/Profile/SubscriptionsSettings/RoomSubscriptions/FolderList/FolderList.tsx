/*
 * Stacks one switch row per folder in a padded, tinted box. It has no empty state, so RoomSection
 * leaves it out for rooms without folders.
 */
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import styled from 'app/theme/styled';
import { FolderItem } from './FolderItem';

interface FolderListProps {
  userId: number;
  folders: SubscriptionsDetailsFieldsFragment['rooms'][number]['folders'];
}

export function FolderList({ userId, folders }: FolderListProps) {
  return (
    <StyledBox>
      {folders.map((folder) => (
        <FolderItem key={folder.id} userId={userId} folder={folder} />
      ))}
    </StyledBox>
  );
}

const StyledBox = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
  padding: 0.5rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
