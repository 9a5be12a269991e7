/*
 * Shows a gear icon that hands the panel's post and responses, merged with the management
 * settings, to the dialog.
 */
import { faGear } from '@fortawesome/free-solid-svg-icons/faGear';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import type { Management, PanelProps } from './panelSettings';

/** Opens the dialog in which administrators change members' responses. */
export function ManageButton({ management, ...panel }: PanelProps & { management: Management }) {
  const { openModal } = useModal();
  // The management settings are spread last, so they would win over a panel property of the same
  // name.
  const open = () =>
    openModal(ModalType.manageViewerInput, { secondary: true, noPadding: true }, { ...panel, ...management });
  return <Icon icon={faGear} label={management.title} onClick={open} />;
}
