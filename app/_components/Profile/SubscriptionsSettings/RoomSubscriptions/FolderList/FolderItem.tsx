/*
 * Shows a folder with a switch to subscribe to it or unsubscribe. The switch follows the flag in
 * the folder data and has no local state, so it changes when new data arrives.
 */
import { faFolder } from '@fortawesome/free-solid-svg-icons/faFolder';
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAddSubscription } from 'app/graphql/hooks/subscriptions/mutations/useAddSubscription';
import { useRemoveSubscription } from 'app/graphql/hooks/subscriptions/mutations/useRemoveSubscription';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';

interface FolderItemProps {
  userId: number;
  folder: SubscriptionsDetailsFieldsFragment['rooms'][number]['folders'][number];
}

export function FolderItem({ userId, folder: { id, name, subscribed } }: FolderItemProps) {
  const { subscribe } = useAddSubscription({ userId, type: 'folders' });
  const { unsubscribe } = useRemoveSubscription({ userId, type: 'folders' });
  const { enqueueSnackbar } = useSnackbar();
  // The request and the message are chosen by the same flag, captured at render, so they agree
  // even if the data changes in the meantime. A failed request throws at the await and skips the
  // success message.
  const toggle = async () => {
    await (subscribed ? unsubscribe({ subscriptionId: id }) : subscribe({ subscription: id }));
    enqueueSnackbar(
      <Translate
        id={subscribed ? 'unsubscribe_success_name_message' : 'subscribe_success_name_message'}
        extraProps={{ name }}
      />,
    );
  };
  // A missing flag counts as off, which matches toggle: it subscribes in that case. The catch
  // keeps a failed request from becoming an unhandled rejection.
  return (
    <StyledRow>
      <StyledIcon icon={faFolder} />
      <Checkbox
        variant={CheckboxVariant.switch}
        tertiary
        inlineLabel
        fullWidth
        label={name}
        checked={subscribed ?? false}
        // The hooks show errors themselves.
        onChange={() => void toggle().catch(() => undefined)}
      />
    </StyledRow>
  );
}

const StyledRow = styled.div`
  display: flex;
  gap: 0.25rem;
`;

const StyledIcon = styled(Icon)`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
`;
