/*
 * Switches the profile to edit mode through the shared context. It is hidden from viewers who
 * can't edit and while edit mode is on, so leaving that mode is up to other components.
 */
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import { Button } from 'app/_components/FormElements';
import { ModeType, useProfileContext } from 'app/_components/Profile/ProfileContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

export function EditButton() {
  const { allowEdit, mode, setMode } = useProfileContext();
  const title = useTranslate({ id: 'edit' });
  if (!allowEdit || mode === ModeType.edit) return null;
  return (
    <Button
      quaternary
      width="auto"
      leftIcon={faPencil}
      title={title}
      onClick={() => setMode(ModeType.edit)}
    />
  );
}
