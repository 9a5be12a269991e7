/*
 * Shows a contact as a button that opens the composer with a prefilled post. A room gets a regular
 * post with just a title, and a member gets a private one that is addressed to them and has a link
 * to this post in its body.
 */
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { Button } from 'app/_components/FormElements';
import { AddPostType } from 'app/_components/Post/AddPostType';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useOpenComposer } from 'app/navigation/useOpenComposer';
import styled from 'app/theme/styled';
import { DEFAULT_BUTTON_LABEL, isRoom, type SavedContact } from './savedContact';

/** A button that starts a post to the contact, with a reference to this post. */
export function ContactViewMode({ savedValue }: Pick<PostFieldProps, 'savedValue'>) {
  const { saved } = usePostContextState();
  const { domain_name } = useAppSettings();
  const openComposer = useOpenComposer();
  const { type, id, name = '', image, button_label } = (savedValue ?? {}) as SavedContact;
  // Covers a contact that was never set as well as a cleared one that still has its button text.
  if (!id) return null;

  // For a post with id 5 titled "Paint", the title is "RE: Paint", and a private post's body ends
  // in "/posts/5".
  const title = `RE: ${saved?.content?.title ?? ''}`;
  const composition = isRoom(type)
    ? {
        type: AddPostType.Regular,
        preFilledPost: { room: { id, name, iconUrl: image }, content: { title } },
      }
    : {
        type: AddPostType.Private,
        preFilledPost: {
          privatePostRecipients: [{ id, displayName: name, avatarSrc: image }],
          content: {
            title,
            form: { body: { name: 'body', value: `RE: ${domain_name}/posts/${saved?.id}` } },
          },
        },
      };
  // An emptied button text falls back to the default here, although the editor shows it as empty,
  // because a button needs a readable text.
  return (
    <StyledContact>
      <Button
        secondary
        width="auto"
        text={button_label || DEFAULT_BUTTON_LABEL}
        rightIcon={faEnvelope}
        onClick={(event) => openComposer(composition, event)}
      />
    </StyledContact>
  );
}

const StyledContact = styled.div`
  margin: 0.5rem 0;
`;
