/*
 * Offers a button for each sample dialog and opens it through the app's own modal hook. The
 * samples are functions in a table at module level, where no hook can be called, so the component
 * hands them openModal on a click. Adding an entry to the table is enough to add a specimen.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Button } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import type { ModalActions } from 'app/_components/Modals/useModal';
import { Specimen } from 'app/_views/KitView/Specimen';

/**
 * Fails after one second, so the confirm dialog can be seen first waiting and then with an error.
 */
const refuse = async () => {
  await new Promise((over) => setTimeout(over, 1000));
  throw new Error('The server says no.');
};

/**
 * Derived from the hook's type, so the samples are checked against the real signature.
 */
type Open = ModalActions['openModal'];

/**
 * The key names the specimen and serves as its React key. The arguments are the dialog type, its
 * frame options and its content props; those without need of the latter omit them.
 */
const DIALOGS: Record<string, (open: Open) => void> = {
  Confirm: (open) =>
    open(
      ModalType.confirmAction,
      { title: 'Delete post' },
      { message: 'Delete this post?', confirmAction: refuse },
    ),
  Information: (open) =>
    open(
      ModalType.information,
      { title: 'Good to know', width: '25rem' },
      {
        paragraphs: ['Only members of this room see the post.', 'You can move it later.'],
        leftIcon: faCircleInfo,
      },
    ),
  'Idle member': (open) => open(ModalType.autoLogout),
  Capture: (open) => open(ModalType.captureFile, { width: '14rem' }, { callback: () => undefined }),
  // Only an id is passed here and for the profile, so the dialog has to get the content itself.
  Post: (open) => open(ModalType.viewPost, { noPadding: true }, { postId: 7 }),
  Profile: (open) => open(ModalType.userProfile, { noPadding: true }, { userId: 2 }),
  'Calendar address': (open) =>
    open(
      ModalType.linkClipboard,
      {},
      { icsUrl: 'https://harbourpine.example/loops/13/calendars.ics', roomName: 'Company Calendar' },
    ),
  // One prerequisite is met and one is not, to show both states side by side.
  Prerequisites: (open) =>
    open(
      ModalType.prerequisites,
      { title: 'Prerequisites' },
      {
        prerequisites: [
          { prereq_id: 1, alt_post_id: 'SAFETY-1', completed: true },
          { prereq_id: 2, alt_post_id: 'SAFETY-2', completed: false },
        ],
      },
    ),
  'Phone app': (open) => open(ModalType.downloadOverlay, { fullScreen: true }),
};

export default function Dialogs() {
  const { openModal } = useModal();
  // Returns an array without a wrapper, hence the key on each specimen.
  return Object.entries(DIALOGS).map(([name, open]) => (
    <Specimen key={name} name={name}>
      <Button text="Open" width="auto" onClick={() => open(openModal)} />
    </Specimen>
  ));
}
