/*
 * Renders the icon for a status, or nothing where getStatusIcon returns null.
 */
import { Icon } from 'app/_components/Icon';
import { getStatusIcon } from './PostFooterStatus';

export function StatusIcon({ status }: { status?: string }) {
  const icon = getStatusIcon(status);
  return icon && <Icon icon={icon} />;
}
