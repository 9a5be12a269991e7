/*
 * Maps one authentication setting to a SettingCard with a key icon.
 */
import { faKey } from '@fortawesome/free-solid-svg-icons/faKey';
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import type { GetExternalSyncSettingsQuery } from '__generated__/operations';
import { Icon } from 'app/_components/Icon';
import { SettingCard } from './SettingCard';

interface AuthSettingProps {
  setting: GetExternalSyncSettingsQuery['getExternalSyncSettings']['authSettings'][number];
}

/** A sign-in method and the number of members who use it. */
export function AuthSetting({ setting: { name, type, userCount } }: AuthSettingProps) {
  // A null count gives no details, while 0 gives "0 users"; neither counts as in use. With 3, the
  // text is "3 users" and the edge is highlighted.
  return (
    <SettingCard
      icon={faKey}
      name={name}
      details={userCount === null ? '' : `${userCount} users`}
      isInUse={userCount > 0}
    >
      {type === 'ldap' && <Icon icon={faPencil} />}
    </SettingCard>
  );
}
