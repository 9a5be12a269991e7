/*
 * Switches a member between external and internal. The switch never changes the account directly:
 * it opens a dialog, and the mutation is handed over as the action to confirm. The position shown
 * comes from `user.external`, so it stays as it was until the profile passed in changes.
 */
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSetUserAsExternal } from 'app/graphql/hooks/user/mutations/useSetUserAsExternal';
import { useSetUserAsInternal } from 'app/graphql/hooks/user/mutations/useSetUserAsInternal';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';

export function SetMemberExternal({ user }: { user: MemberProfile }) {
  const { setUserAsExternal } = useSetUserAsExternal({ userId: user.id });
  const { setUserAsInternal } = useSetUserAsInternal({ userId: user.id });
  const { openModal } = useModal();
  if (user.adminLevel === 'super') return null;
  // `isExternal` is the wanted state, not the present one. For a member whose `external` is null
  // the switch is off, so a click passes true, the question says "External" and
  // `setUserAsExternal` is chosen.
  const ask = (isExternal: boolean) =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="confirm" /> },
      {
        message: `Are you sure you want to set this member as "${isExternal ? 'External' : 'Internal'}"`,
        confirmAction: isExternal ? setUserAsExternal : setUserAsInternal,
      },
    );
  return (
    <Checkbox
      variant={CheckboxVariant.switch}
      inlineLabel
      padded
      label={<Translate id="set_member_external" />}
      checked={user.external ?? false}
      onChange={(_event, checked) => ask(checked)}
    />
  );
}
