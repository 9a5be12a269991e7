import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Button } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import { type ReactNode, useState } from 'react';

interface MemberActionProps {
  label: ReactNode;
  icon: IconDefinition;
  /** Asks for confirmation first. */
  question?: ReactNode;
  /** Resolves to whether the server has done it. */
  run: () => Promise<boolean | undefined>;
  /** The text of the toast after success. */
  success: ReactNode;
  onDone?: () => void;
}

/** An action on a member's account. Confirms it only once the server has done it. */
export function MemberAction({ label, icon, question, run, success, onDone }: MemberActionProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const [isRunning, setRunning] = useState(false);
  const refusal = useTranslate({ id: 'member_action_failed' });

  const act = async () => {
    if (!(await run())) throw new Error(refusal);
    enqueueSnackbar(success);
  };
  const actAtOnce = async () => {
    setRunning(true);
    await act().then(onDone, (error: Error) => enqueueError(error.message));
    setRunning(false);
  };
  const ask = () =>
    openModal(
      ModalType.confirmAction,
      { title: 'Confirm' },
      { message: question, confirmAction: act, onDone },
    );
  return (
    <Button
      tertiary
      withBorder
      padded
      text={label}
      rightIcon={icon}
      loading={isRunning}
      disabled={isRunning}
      onClick={() => (question ? ask() : void actAtOnce())}
    />
  );
}
