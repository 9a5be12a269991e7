/*
 * Opens the post composer with the private type chosen and the member filled in as recipient.
 */
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { Button } from 'app/_components/FormElements';
import { AddPostType } from 'app/_components/Post/AddPostType';
import { useProfileContext } from 'app/_components/Profile/ProfileContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useOpenComposer } from 'app/navigation/useOpenComposer';

/** Starts a private post to the member. Closes the dialog if the profile is in one. */
export function SendMessageButton({ user }: { user: MemberProfile }) {
  const { data: viewer } = useUser();
  const { toggleRightDrawer } = useProfileContext();
  const openComposer = useOpenComposer(toggleRightDrawer);
  const title = useTranslate({ id: 'send_private_message' });
  // Hidden on the viewer's own profile. It stands below the hooks, so that their order doesn't
  // depend on whose profile is shown.
  if (viewer?.id === user.id) return null;
  const { id, displayName, avatarSrc } = user;
  // Picks three properties, so that the rest of the profile, such as emails and custom fields,
  // isn't handed to the composer. The recipients are a list, here with one entry.
  const preFilledPost = { privatePostRecipients: [{ id, displayName, avatarSrc }] };
  // The button has an icon and no text, so the translated title is what tells its purpose.
  return (
    <Button
      secondary
      width="auto"
      leftIcon={faEnvelope}
      title={title}
      onClick={(event) => openComposer({ type: AddPostType.Private, preFilledPost }, event)}
    />
  );
}
