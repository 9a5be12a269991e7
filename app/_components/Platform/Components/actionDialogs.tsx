/*
 * Supplies the bodies of the dialogs for deploying, setting the endpoint, choosing groups and
 * deleting. None of them sends a request or closes its dialog: they keep at most a draft and pass
 * the decision to a callback from the caller.
 */
import { Input } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import { Label } from 'app/_components/FormElements/NewLabel';
import type { MiniAppDetail, MiniAppGroup } from 'app/_components/Platform/Utils/miniApps';
import styled from 'app/theme/styled';
import { type SubmitEvent, useState } from 'react';
import { GroupSelection } from './GroupSelection';
import { DangerButton } from './styledComponents';

/* The contents of dialogs that confirm an action on an app. */

interface DeployInfoProps {
  status: string;
  /**
   * Null and undefined are excluded, so the caller has to replace missing tasks with an empty
   * object. Each count may still be missing and is then shown as 0.
   */
  tasks: NonNullable<MiniAppDetail['tasks']>;
  onDeploy: (taskCount: 0 | 1) => void;
}

export const DeployInfo = ({ status, tasks, onDeploy }: DeployInfoProps) => (
  <StyledBody>
    <div>App Status: {status}</div>
    <div>Latest Event: {tasks.lastEvent || 'No recent Events'}</div>
    <StyledRule />
    <div>Desired Tasks: {tasks.desiredCount ?? 0}</div>
    <div>Pending Tasks: {tasks.pendingCount ?? 0}</div>
    <div>Running Tasks: {tasks.runningCount ?? 0}</div>
    <StyledButtons>
      <Button center text="Deploy new Containers" onClick={() => onDeploy(1)} />
      <Button center quaternary withBorder text="Stop Tasks" onClick={() => onDeploy(0)} />
    </StyledButtons>
  </StyledBody>
);

interface EndpointFormProps {
  endpoint: string;
  onConfirm: (endpoint: string) => void;
}

export function EndpointForm({ endpoint, onConfirm }: EndpointFormProps) {
  // `endpoint` is only the initial text. A later change of the prop doesn't overwrite what the
  // member is typing.
  const [text, setText] = useState(endpoint);
  const submit = (event: SubmitEvent) => {
    // Without this, the browser would submit the form itself and load a new page.
    event.preventDefault();
    // " /shop " is passed on as "/shop". An empty text is passed on as well, and the caller
    // decides what it means.
    onConfirm(text.trim());
  };
  return (
    <StyledBody as="form" onSubmit={submit}>
      <Input
        label="Enter desired endpoint"
        name="endpoint"
        value={text}
        onChange={({ target }) => setText(target.value)}
      />
      <Button type="submit" center text="Set Endpoint" />
    </StyledBody>
  );
}

interface GroupsFormProps {
  groups: MiniAppGroup[];
  onConfirm: (groups: MiniAppGroup[]) => void;
}

export function GroupsForm({ groups, onConfirm }: GroupsFormProps) {
  // Starts with the given groups, so submitting without a change confirms the same selection
  // instead of an empty one.
  const [chosen, setChosen] = useState(groups);
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    onConfirm(chosen);
  };
  // `GroupSelection` gets the initial `groups`, not `chosen`, which only records what it reports
  // through `onChange`.
  return (
    <StyledBody as="form" onSubmit={submit}>
      <Label>Groups</Label>
      <GroupSelection groups={groups} onChange={setChosen} />
      <Button type="submit" center text="Set Permissions" />
    </StyledBody>
  );
}

/**
 * There is no button for cancelling. Closing the dialog leaves the app alone, as only the button
 * calls `onConfirm`.
 */
export const DeleteQuestion = ({ name, onConfirm }: { name: string; onConfirm: () => void }) => (
  <StyledBody>
    <div>Are you sure you would like to delete {name} ?</div>
    <DangerButton center text="Confirm Delete" onClick={onConfirm} />
  </StyledBody>
);

/**
 * A `div` by default. The two forms render it with `as="form"`, so that their submit buttons and
 * the Enter key work.
 */
const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 420px;
  max-width: 100%;
  overflow-wrap: anywhere;
`;

const StyledRule = styled.hr`
  width: 100%;
  border: none;
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

/**
 * The buttons share a line equally and wrap if their texts don't fit.
 */
const StyledButtons = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
  margin-top: 1rem;
  button {
    flex: 1;
    width: auto;
  }
`;
