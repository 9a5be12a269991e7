/*
 * Switches the post to edit mode. It doesn't check any rights, so the header and the floating bar
 * render it only for members who may edit.
 */
import { faPen } from '@fortawesome/free-solid-svg-icons/faPen';
import { Button } from 'app/_components/FormElements';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

export function EditButton({ withText }: { withText: boolean }) {
  const { setMode, setShouldScrollUp } = usePostContextState();
  const label = useTranslate({ id: 'edit' });
  // The floating copy can be pressed far down the page, while the title field is in the header, so
  // the change of mode comes with a request to scroll up.
  const edit = () => {
    setMode(PostContextMode.edit);
    setShouldScrollUp();
  };
  // Without text, the button has a fixed width of 2.5rem and a centred icon, and the title still
  // names it.
  return (
    <ShowHideWrapper id="post-edit-button">
      <Button
        secondary
        width={withText ? undefined : '2.5rem'}
        center={!withText}
        rightIcon={faPen}
        text={withText && label}
        title={label}
        onClick={edit}
      />
    </ShowHideWrapper>
  );
}
