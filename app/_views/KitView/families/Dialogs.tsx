import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Button } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import type { FrameProps } from 'app/_components/Modals/useModal';
import { Specimen } from '../Specimen';

const refuse = async () => {
  await new Promise((over) => setTimeout(over, 1000));
  throw new Error('The server says no.');
};

const DIALOGS: [name: string, type: ModalType, frame: FrameProps, body: object][] = [
  [
    'Confirm',
    ModalType.confirmAction,
    { title: 'Delete post' },
    { message: 'Delete this post?', confirmAction: refuse },
  ],
  [
    'Information',
    ModalType.information,
    { title: 'Good to know', width: '25rem' },
    {
      paragraphs: ['Only members of this room see the post.', 'You can move it later.'],
      leftIcon: faCircleInfo,
    },
  ],
  ['Idle member', ModalType.autoLogout, {}, {}],
  ['Capture', ModalType.captureFile, { width: '14rem' }, { callback: () => undefined }],
  ['Post', ModalType.viewPost, { noPadding: true }, { postId: 7 }],
  ['Profile', ModalType.userProfile, { noPadding: true }, { userId: 2 }],
  ['Phone app', ModalType.downloadOverlay, { fullScreen: true }, {}],
];

export default function Dialogs() {
  const { openModal } = useModal();
  return DIALOGS.map(([name, type, frame, body]) => (
    <Specimen key={name} name={name}>
      <Button text="Open" width="auto" onClick={() => openModal(type, frame, body)} />
    </Specimen>
  ));
}
