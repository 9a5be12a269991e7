/*
 * Pairs a button showing a count with a menu listing the members. The anchor element is the only
 * state: it marks the button as active, and the menu is mounted only while it is set, so the list
 * isn't requested before a click.
 */
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import type { Answer, AnswerOption } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import { ViewerInputListMenu } from './ViewerInputListMenu';
import { WidgetButton } from './WidgetButton';

interface StatusWidgetProps {
  option: AnswerOption;
  postId: number;
  renotifyOption: Answer;
}

/** How many members gave a response. A click shows who. */
export function StatusWidget({ option, postId, renotifyOption }: StatusWidgetProps) {
  const { anchorEl, openMenu, closeMenu } = useMenuAnchor();
  return (
    <>
      <WidgetButton option={option} postId={postId} active={anchorEl !== null} onClick={openMenu} />
      {anchorEl && (
        <ViewerInputListMenu {...{ option, postId, renotifyOption, anchorEl }} onClose={closeMenu} />
      )}
    </>
  );
}
