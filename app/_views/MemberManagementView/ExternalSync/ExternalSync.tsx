/*
 * Lists the authentication and sync settings in two boxes, both fed by a single query. The two
 * lists therefore load and fail together, and fill chooses what each box shows in place of its
 * rows. The plus icon opens the external sync modal.
 */
import { faCirclePlus } from '@fortawesome/free-solid-svg-icons/faCirclePlus';
import { Error as ErrorBox, Loader } from 'app/_components/elements';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import { useExternalSyncSettings } from 'app/graphql/hooks/settings/query/useExternalSyncSettings';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { AuthSetting } from './AuthSetting';
import { SyncSetting } from './SyncSetting';

/** The sign-in methods and directories outside the app. */
export function ExternalSync() {
  const { data, loading, error } = useExternalSyncSettings();
  const { openModal } = useModal();
  // Both lists are mapped before fill looks at loading or error, so the hook has to supply arrays
  // even when nothing has arrived yet.
  const { authSettings, syncSettings } = data;
  // The order matters: loading comes first, then the error, and the empty text last. An empty list
  // thus reads as "No auth settings yet" only once the query has finished without an error.
  const fill = (rows: ReactNode[], emptyText: string) => {
    if (loading) return <Loader isRelative size={60} />;
    if (error) return <ErrorBox error={error} />;
    return rows.length > 0 ? rows : <T6>{emptyText}</T6>;
  };
  return (
    <StyledColumn>
      <T6>For setting up new sync/auth connection, please create your authentication method first</T6>
      <StyledBox>
        <StyledTitleRow>
          <div>
            <StyledTitle as="h2">Authentication</StyledTitle>
            <T6>Setup authentication using LDAP, Google, Okta, OneLogin or ADFS </T6>
          </div>
          <Icon
            icon={faCirclePlus}
            label="Create new Auth"
            onClick={() => openModal(ModalType.externalSync)}
          />
        </StyledTitleRow>
        {fill(
          authSettings.map((setting) => <AuthSetting key={setting.id} setting={setting} />),
          'No auth settings yet',
        )}
      </StyledBox>
      <StyledBox>
        <StyledTitle as="h2">Sync</StyledTitle>
        <T6>Automatically sync users from Active Directory or Google</T6>
        {fill(
          syncSettings.map((setting) => <SyncSetting key={setting.id} setting={setting} />),
          'No sync settings yet',
        )}
      </StyledBox>
    </StyledColumn>
  );
}

/**
 * With border-box, the 26rem include the padding, and the column shrinks on narrower screens.
 */
const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  box-sizing: border-box;
  width: 26rem;
  max-width: 100%;
  margin: 0 auto;
  padding: 0.75rem 0.5rem;
`;

const StyledBox = styled.section`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  padding: 0.75rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
`;

/**
 * Aligned to the top, so the icon stays level with the title when the text beside it wraps.
 */
const StyledTitleRow = styled.div`
  display: flex;
  align-items: flex-start;
  justify-content: space-between;
`;

/**
 * Removes the default margin of the h2 it is rendered as, leaving the spacing to the gap of the
 * box.
 */
const StyledTitle = styled(T4)`
  margin: 0;
`;
