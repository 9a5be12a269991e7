/*
 * Maps one sync setting to a SettingCard and formats the time of its last activity.
 */
import { faArrowsRotate } from '@fortawesome/free-solid-svg-icons/faArrowsRotate';
import type { GetExternalSyncSettingsQuery } from '__generated__/operations';
import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { SettingCard } from './SettingCard';

// The "lll" format below comes from this plug-in, so it has to be registered before the first
// render.
dayjs.extend(localizedFormat);

interface SyncSettingProps {
  /**
   * The timestamp is read as Unix seconds, not milliseconds. Both null and 0 count as no activity.
   */
  setting: GetExternalSyncSettingsQuery['getExternalSyncSettings']['syncSettings'][number];
}

/** A directory from which members are synced automatically. */
export function SyncSetting({ setting: { name, active, lastActivityTimestamp } }: SyncSettingProps) {
  // A new directory has no activity yet.
  const lastActivity = lastActivityTimestamp ? dayjs.unix(lastActivityTimestamp).format('lll') : '';
  return (
    <SettingCard
      icon={faArrowsRotate}
      name={name}
      details={`Last activity: ${lastActivity}`}
      isInUse={active}
    />
  );
}
