/*
 * Shows an account picker and, once an account is selected, its mini apps with buttons to create
 * one or refresh the list. Accounts and apps come from the platform slice of the store, while the
 * selection is local state. Selecting an account dispatches a load of its apps, and the table
 * appears when the store's appsAccountId matches the selection. Until then the previous account's
 * apps stay hidden. New accounts and apps are entered in forms that open in the generic modal.
 */
import { faArrowsRotate } from '@fortawesome/free-solid-svg-icons/faArrowsRotate';
import { faCirclePlus } from '@fortawesome/free-solid-svg-icons/faCirclePlus';
import { faDatabase } from '@fortawesome/free-solid-svg-icons/faDatabase';
import { openGenericModal } from 'app/_actions/modalActions';
import { getPlatformAccounts, getPlatformApps } from 'app/_actions/platformActions';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Select } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Icon } from 'app/_components/Icon/Icon';
import { WorkScreen } from 'app/_components/LegacyLayout/WorkScreen';
import { MiniAppsTable } from 'app/_components/Platform/Components/MiniAppsTable';
import { HeaderBar } from 'app/_components/RightPanelElements/HeaderBar';
import type { LegacyDispatch, LegacyState } from 'app/_reducers/reducers';
import styled from 'app/theme/styled';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AccountForm } from './AccountForm';
import { MiniAppForm } from './MiniAppForm';

/** The tenant's accounts at the cloud provider, and the mini apps of the selected one. */
export default function PlatformDashboard() {
  const dispatch = useDispatch<LegacyDispatch>();
  const { loading, appsLoading, accounts, apps, appsAccountId, error } = useSelector(
    (state: LegacyState) => state.platform,
  );
  // Evaluated on the first render alone. With no apps in the store and a first account whose id is
  // 4, the selection starts as "4"; otherwise it starts empty. Ids are turned into strings because
  // the select's options use string values, and because the selection is compared strictly with
  // appsAccountId.
  const [currentAccountId, setCurrentAccountId] = useState(() =>
    apps.length === 0 && accounts[0] ? String(accounts[0].platform_account_id) : '',
  );
  const refreshApps = () => void dispatch(getPlatformApps(currentAccountId));
  // An empty selection means that no account is chosen, so nothing is requested. Otherwise this
  // runs on mount and after each change of the selection.
  useEffect(() => {
    if (currentAccountId) void dispatch(getPlatformApps(currentAccountId));
  }, [currentAccountId, dispatch]);

  const addAccount = () =>
    dispatch(openGenericModal({ title: 'New Account', body: <AccountForm />, showButton: false }));
  const addMiniApp = () => {
    // The element is built on click and keeps the account that was selected at that moment.
    const body = <MiniAppForm accountId={currentAccountId} />;
    dispatch(openGenericModal({ title: 'New Mini App', body, showButton: false }));
  };

  // The error replaces the page just when there are no accounts to show. If accounts are present,
  // the picker stays usable despite an error.
  const hasFailed = accounts.length === 0 && error instanceof Error;
  return (
    <WorkScreen isWaiting={loading}>
      <HeaderBar title="MiniApp Management" icon={<StyledIcon icon={faDatabase} />} />
      {hasFailed ? (
        <FailedLoad error={error} onRetry={() => dispatch(getPlatformAccounts())} />
      ) : (
        <StyledContent className="scrollableContainer">
          <StyledAccountRow>
            <Select
              flexGrow
              label="Select Account"
              name="account"
              value={currentAccountId}
              options={[
                { value: '', label: 'Select Account', disabled: true },
                ...accounts.map(({ platform_account_id, account_name }) => ({
                  value: String(platform_account_id),
                  label: account_name,
                })),
              ]}
              onChange={({ target }) => setCurrentAccountId(String(target.value))}
            />
            <Icon icon={faCirclePlus} label="Create Account" onClick={addAccount} />
          </StyledAccountRow>
          {currentAccountId && (
            <section>
              <StyledButtonRow>
                <Button
                  quaternary
                  withBorder
                  width="auto"
                  text="Create App"
                  rightIcon={faCirclePlus}
                  onClick={addMiniApp}
                />
                <Button quaternary withBorder center width="auto" title="Refresh" onClick={refreshApps}>
                  <Glyph icon={faArrowsRotate} spin={appsLoading} />
                </Button>
              </StyledButtonRow>
              {appsAccountId === currentAccountId && apps.length > 0 && (
                <MiniAppsTable key={appsAccountId} apps={apps} account_id={appsAccountId} />
              )}
            </section>
          )}
        </StyledContent>
      )}
    </WorkScreen>
  );
}

const StyledIcon = styled(Icon)`
  width: auto;
  min-width: 0;
  font-size: 2rem;
`;

/**
 * The zero min-height lets this flex item become smaller than its content, so that it scrolls
 * instead of stretching the screen.
 */
const StyledContent = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  gap: 1.5rem;
  min-height: 0;
  padding: 1rem;
  overflow-y: auto;
`;

const StyledAccountRow = styled.div`
  display: flex;
  align-items: flex-end;
  gap: 0.5rem;
`;

const StyledButtonRow = styled.div`
  display: flex;
  justify-content: space-between;
  margin-bottom: 10px;
`;
