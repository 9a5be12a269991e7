/*
 * Renders the expanded panel of one app: the state of its containers, and buttons that open
 * dialogs for reading or changing it. The dialogs opened here hand their result to a confirm
 * function, which goes through `act`; only the display form sends its own request. `act` closes
 * the dialog, sends the request, refetches the list and reports errors, while a counter drives the
 * busy signs. For the endpoint and the groups, `send` wraps `act` and remembers the submitted
 * values until the server has accepted them.
 */
import { hideModal, openGenericModal } from 'app/_actions/modalActions';
import { refreshPlatformApps } from 'app/_actions/platformActions';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Loader } from 'app/_components/elements/NewLoader';
import { Button } from 'app/_components/FormElements/NewButton';
import {
  getAppEndPoint,
  getAppInfo,
  groupsOf,
  type MiniAppGroup,
  type MiniAppRow,
} from 'app/_components/Platform/Utils/miniApps';
import { requestMiniAppDetail, useMiniAppDetail } from 'app/_components/Platform/Utils/useMiniAppDetail';
import { DatabaseInfoController } from 'app/_components/Platform/Views/DatabaseInfoController';
import { RoomsInfo } from 'app/_components/Platform/Views/RoomsInfo';
import { errorMsg } from 'app/_helpers/errorMsg';
import { byEntry } from 'app/_helpers/mergeVersions';
import { checkedRequest } from 'app/_helpers/request';
import { goTo } from 'app/_helpers/router/goTo';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import { CONFIG } from 'app/config';
import styled from 'app/theme/styled';
import { type ReactNode, useState } from 'react';
import { useDispatch } from 'react-redux';
import { DeleteQuestion, DeployInfo, EndpointForm, GroupsForm } from './actionDialogs';
import DockerDetails from './DockerDetails';
import MiniAppInfo from './MiniAppInfo';
import { DangerButton, RED } from './styledComponents';

interface MiniAppsDetailsProps {
  row: MiniAppRow;
  account_id: string;
}

/** The last sent values, so that the member doesn't have to type them again if the server rejects them. */
interface Sent {
  endpoint?: string;
  /**
   * `base` is the selection that the edits started from. It is stored with them because a second
   * attempt has to be merged against the same starting point.
   */
  groups?: { base: MiniAppGroup[]; edited: MiniAppGroup[] };
}

/**
 * Ids can arrive as numbers or strings. Converting them makes "7" and 7 the same entry in the
 * merge.
 */
const idsOf = (groups: MiniAppGroup[]) => groups.map(({ group_id }) => Number(group_id));
const mergeIds = byEntry<number>();

export function MiniAppsDetails({ row, account_id }: MiniAppsDetailsProps) {
  const dispatch = useDispatch<LegacyDispatch>();
  const { detail, failure, fetchDetails } = useMiniAppDetail(row, account_id);
  // A count instead of a flag, because actions can overlap: if two are running and one ends, 1 is
  // left and the panel stays busy.
  const [actions, setActions] = useState(0);
  const [sent, setSent] = useState<Sent>({});

  // The early returns have to stay below the hooks, since React needs the same hooks in the same
  // order on every render. A failure is checked first, so it replaces the panel even if a detail
  // is there.
  if (failure) return <FailedLoad error={failure} onRetry={fetchDetails} />;
  if (!detail) return <Loader isRelative size={80} />;
  const { id, name, status } = row;
  const { metadata } = detail;
  // The server may send null or nothing here. With an empty object, the counts below show 0, and
  // the desired and running counts are both undefined and thus equal, so no deployment is
  // announced.
  const tasks = detail.tasks ?? {};
  const { ecr_url, rooms, mysql_database_info, postgresql_database_info, initial_build_error } = metadata;

  // The body is an element created at the click, so its props keep the values of that moment, even
  // if this panel renders again while the dialog is open.
  const open = (title: string, body: ReactNode, isTall = false) =>
    dispatch(openGenericModal({ title, body, showButton: false }, isTall));
  /** Open panels update with the list, so only the list is refetched. */
  const refresh = () => dispatch(refreshPlatformApps(account_id));
  // Runs one action and resolves to whether it succeeded. Errors from the request are shown here
  // and not thrown, which is why callers can drop the promise with `void`.
  const act = async (
    method: string,
    segment: string,
    { query = '', getBody }: { query?: string; getBody?: () => Promise<object> } = {},
  ) => {
    // The dialog goes away before the request starts, so progress and errors have to be shown
    // outside it.
    dispatch(hideModal());
    errorMsg();
    setActions((count) => count + 1);
    let isDone = false;
    try {
      const address = `/${segment}/${account_id}/platform/${id}.json${query}`;
      // The body is built inside the `try`, because `getBody` may send a request of its own, and
      // its failure has to be reported and counted down like any other.
      const body = getBody && JSON.stringify(await getBody());
      await checkedRequest(address, { method, body });
      // Success includes the refetch: if it rejects, the error is shown and `act` returns false,
      // although the request before it went through.
      await refresh();
      isDone = true;
    } catch (error) {
      errorMsg(error);
    }
    setActions((count) => count - 1);
    return isDone;
  };
  const send = async (changed: Sent, segment: string, getBody: () => Promise<object>) => {
    // Stored before the request, so that a dialog reopened during it or after a failure starts
    // with these values. After a success they are cleared, and the dialogs read the app's metadata
    // again.
    setSent(changed);
    if (await act('POST', segment, { getBody })) setSent({});
  };

  // 1 starts new containers and 0 stops the running ones, as the two buttons in `DeployInfo` pass
  // them.
  const confirmDeploy = (taskCount: 0 | 1) =>
    void act('PUT', 'deploy_service', { query: `?task_count=${taskCount}` });
  const confirmEndpoint = (endpoint: string) => {
    // The form trims its text, so an input of only spaces arrives here as '' and just closes the
    // dialog without a request.
    if (!endpoint) {
      dispatch(hideModal());
      return;
    }
    void send({ endpoint }, 'set_app_endpoint', async () => ({ app_endpoint: endpoint }));
  };
  const confirmGroupPermissions = (edited: MiniAppGroup[]) => {
    // After a rejected attempt the dialog shows the edited groups, not the stored ones. Say the
    // app had groups 1 and 2 and the member sent 1 and 3: the next attempt still compares with 1
    // and 2, so that 3 counts as added and 2 as removed.
    const base = sent.groups?.base ?? groupsOf(metadata);
    void send({ groups: { base, edited } }, 'add_mini_app_permission', async () => {
      // Fetched right before sending, because `metadata` may be older than a change that somebody
      // else has made to the groups.
      const now = groupsOf((await requestMiniAppDetail(account_id, id)).metadata);
      return { group_ids: mergeIds({ base: idsOf(base), edited: idsOf(edited), now: idsOf(now) }) };
    });
  };
  // Returns a click handler instead of navigating at once. A 'loop' room opens on its posts: room
  // 12 leads to `/rooms/12/posts`, or to `/rooms/12/chat` for 'chat'.
  const navigateToRoom = (roomId: number | string, kind: 'chat' | 'loop') => () => {
    dispatch(hideModal());
    goTo(`/rooms/${roomId}/${kind === 'chat' ? 'chat' : 'posts'}`);
  };

  const button = (text: string, onClick: () => void) => (
    <Button quaternary withBorder center text={text} onClick={onClick} />
  );
  return (
    <StyledPanel role="group" aria-label={name} aria-busy={actions > 0}>
      {status === 'error' && initial_build_error && (
        <StyledFailure>
          <span>
            Error in deployment [{initial_build_error}] check your aws configuration and attempt to redeploy.
          </span>
          <Button
            center
            width="auto"
            text="Redeploy"
            loading={actions > 0}
            onClick={() => {
              // Ignores clicks while any action of this panel is running, so that a double click
              // doesn't start the creation twice.
              if (actions === 0) void act('PUT', 'process_app_creation');
            }}
          />
        </StyledFailure>
      )}
      <StyledState>
        <div>Tasks Running: {tasks.runningCount ?? 0}</div>
        <div>Latest Event: {tasks.lastEvent || 'No recent Events'}</div>
        {tasks.desiredCount !== tasks.runningCount && <div>Processing Deployment...</div>}
        {actions > 0 && <StyledProgress isRelative noPadding size={40} />}
      </StyledState>
      <StyledColumns>
        <StyledColumn>
          {(mysql_database_info || postgresql_database_info) &&
            button('Database Credentials', () =>
              open(
                'Database Information',
                <DatabaseInfoController databases={{ mysql_database_info, postgresql_database_info }} />,
              ),
            )}
          {ecr_url && button('Docker Details', () => open('Docker', <DockerDetails info={{ ecr_url }} />))}
          {row.room_count > 0 &&
            button('Rooms', () => open('Rooms', <RoomsInfo rooms={rooms ?? {}} action={navigateToRoom} />))}
          {button('MiniApp Display Details', () =>
            open(
              'MiniApp Display Details',
              <MiniAppInfo
                appInfo={getAppInfo(detail)}
                appName={name}
                account_id={account_id}
                mini_app_id={id}
                refreshDetails={refresh}
              />,
            ),
          )}
          {button('MiniApp Tracking Docs', () =>
            open(
              'Documentation',
              <StyledFrame title="Documentation" src={`${CONFIG.documentationUrl}/`} />,
              true,
            ),
          )}
        </StyledColumn>
        <StyledColumn>
          {status === 'ready' &&
            button('Deploy MiniApp', () =>
              open(`Deploy ${name}`, <DeployInfo status={status} tasks={tasks} onDeploy={confirmDeploy} />),
            )}
          {button('Set MiniApp Endpoint', () =>
            open(
              name,
              <EndpointForm
                endpoint={sent.endpoint ?? getAppEndPoint(metadata)}
                onConfirm={confirmEndpoint}
              />,
            ),
          )}
          {button('Group Permissions', () =>
            open(
              name,
              <GroupsForm
                groups={sent.groups?.edited ?? groupsOf(metadata)}
                onConfirm={confirmGroupPermissions}
              />,
            ),
          )}
          <DangerButton
            center
            text="Delete MiniApp"
            onClick={() =>
              open(
                `Delete ${name}`,
                <DeleteQuestion name={name} onConfirm={() => void act('DELETE', 'apps')} />,
              )
            }
          />
        </StyledColumn>
      </StyledColumns>
    </StyledPanel>
  );
}

const StyledPanel = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
`;

const StyledFailure = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
  gap: 0.5rem 1rem;
  color: ${RED};
  > span {
    padding: 0.25rem 0.5rem;
    border-radius: 6px;
    /* The red text is only readable on white, in dark mode, too. */
    background: #ffffff;
  }
`;

/** A fixed height, so that the buttons below don't move away from the pointer. */
const StyledState = styled.div`
  position: relative;
  min-height: 3.75rem;
  padding: 0 2rem;
  text-align: center;
`;

/**
 * Placed in the top corner of `StyledState`, its nearest positioned ancestor. Being out of the
 * flow, it can come and go without moving the text.
 */
const StyledProgress = styled(Loader)`
  position: absolute;
  inset: 0 0.5rem auto auto;
`;

/**
 * The two columns of 300px stand side by side while they fit and wrap below each other otherwise.
 */
const StyledColumns = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
  gap: 0.5rem;
`;

const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 300px;
  max-width: 100%;
`;

const StyledFrame = styled.iframe`
  width: 100%;
  height: calc(100vh - 200px);
  border: none;
`;
