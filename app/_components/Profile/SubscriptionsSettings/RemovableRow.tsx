/*
 * Adds a remove button to the item passed as children. A click opens a confirmation dialog, and
 * confirming it sends the request and then shows a success message. The type decides which kind of
 * subscription is removed, so members, rooms and saved searches can share this row.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { SubscriptionType } from '__generated__/globalTypes';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRemoveSubscription } from 'app/graphql/hooks/subscriptions/mutations/useRemoveSubscription';
import { useSnackbar } from 'notistack';
import type { ReactNode } from 'react';
import { StyledRelativeContainer, StyledRemoveButtonContainer } from './styledComponents';

interface RemovableRowProps {
  userId: number;
  type: SubscriptionType;
  subscriptionId: number;
  name: string;
  children: ReactNode;
}

/** A subscription with a button to remove it, after a confirmation. */
export function RemovableRow({ userId, type, subscriptionId, name, children }: RemovableRowProps) {
  const { unsubscribe } = useRemoveSubscription({ userId, type });
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const label = useTranslate({ id: 'unsubscribe_from_name', extraProps: { name } });
  // The message is queued only after the request has succeeded. If it fails, the rejection goes on
  // to whoever called confirmAction.
  const remove = async () => {
    await unsubscribe({ subscriptionId });
    enqueueSnackbar(<Translate id="unsubscribe_success_name_message" extraProps={{ name }} />);
  };
  // The translated label, which contains the name, serves both as the icon's label and as the
  // question in the dialog.
  const ask = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="unsubscribe" /> },
      { message: label, confirmAction: remove },
    );
  return (
    <StyledRelativeContainer>
      {children}
      <StyledRemoveButtonContainer>
        <Icon icon={faXmark} label={label} onClick={ask} />
      </StyledRemoveButtonContainer>
    </StyledRelativeContainer>
  );
}
