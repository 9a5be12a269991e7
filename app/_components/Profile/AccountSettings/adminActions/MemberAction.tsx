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
  /** Asked first. */
  question?: ReactNode;
  /** Answers whether the server has done it. */
  run: () => Promise<boolean | undefined>;
  /** Said once it is done. */
  success: ReactNode;
  onDone?: () => void;
}

/** Does one thing to a member's account, and says so only when it is done. */
export function MemberAction({ label, icon, question, run, success, onDone }: MemberActionProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const [isRunning, setRunning] = useState(false);
  const refusal = useTranslate({ id: 'member_action_failed' });

  const act = async () => {
    if (!(await run())) throw new Error(refusal);
    enqueueSnackbar(success);
    onDone?.();
  };
  const actAtOnce = async () => {
    setRunning(true);
    await act().catch((error: Error) => enqueueError(error.message));
    setRunning(false);
  };
  const ask = () =>
    openModal(ModalType.confirmAction, { title: 'Confirm' }, { message: question, confirmAction: act });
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
