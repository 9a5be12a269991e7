/*
 * Renders a whole post's inputs or values from the form that belongs to it. The form definition is
 * loaded by id and decides which fields appear and in what order, while the post context supplies
 * the mode and the saved post. A form that may be outdated is fetched again, and rendering goes on
 * with the loaded one as long as there is one. Mentions, hashtags and notifications are left out
 * of private posts.
 */
import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { useForm, useRefetchForm } from 'app/graphql/hooks/forms';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { useEffect } from 'react';
import { FieldComponent } from './FieldComponent';
import { PostFileAttachments } from './fieldTypes/FileAttachments/PostFileAttachments';
import {
  GlobalHashtag,
  GlobalMention,
  GlobalMentionAndHashtagContextProvider,
} from './GlobalMentionAndHashtags';
import { NotificationsSection, withNotificationsSectionContextProvider } from './NotificationsSection';
import { PostContextMode } from './PostContext/types';
import { usePostContextState } from './PostContext/usePostContextState';
import { TitleInput } from './TitleInput';

interface PostFormFieldsProps {
  formId: number;
  /** The room of a new post. */
  roomId?: number;
}

/** The fields of a post, read-only or editable. */
export const PostFormFields = withNotificationsSectionContextProvider(function PostFormFields({
  formId,
  roomId,
}: PostFormFieldsProps) {
  const { mode, isPrivate, saved } = usePostContextState();
  const { loading, error, data: form, refetch } = useForm({ formId });
  const refetchForm = useRefetchForm();
  const isWriting = mode !== PostContextMode.view;
  // A field that isn't in the loaded form: an administrator has changed the form since.
  const unknownField =
    form &&
    Object.keys(saved?.content?.form ?? {}).find((name) => !form.fields.some((field) => field.name === name));
  // The name is a dependency as a plain string. If the form still lacks the field after fetching,
  // the string is unchanged and doesn't trigger another fetch, so this can't loop on its account.
  useEffect(() => {
    if (isWriting || unknownField) refetchForm(formId);
  }, [isWriting, unknownField, formId, refetchForm]);
  if (loading) return <Loader size={30} isRelative text="Loading post details" />;
  // A form that did load wins over an error, so a failed refetch doesn't replace fields that can
  // still be shown.
  if (!form) return error && <FailedLoad error={error} onRetry={refetch} />;
  const { fields, options } = form;
  // Goes by the field's name, not its type, and every field gets the result.
  const showReminders = fields.some(({ name }) => name === 'viewer_input');
  // The title has an input here only for a new post. Each field has its own error boundary, so one
  // that throws while rendering leaves the others usable. A saved post's own privacy takes
  // precedence over the one in the editor's state.
  return (
    <StyledFields>
      <GlobalMentionAndHashtagContextProvider>
        {mode === PostContextMode.add && <TitleInput formId={formId} />}
        {fields.map((field) => (
          <ErrorBoundary key={field.id}>
            <FieldComponent field={field} showReminders={showReminders} />
          </ErrorBoundary>
        ))}
        {!(saved?.isPrivate ?? isPrivate) && (
          <>
            {!options?.disableMentions && <GlobalMention />}
            {!options?.disableHashtags && <GlobalHashtag />}
            <NotificationsSection roomId={roomId} />
          </>
        )}
        <PostFileAttachments />
      </GlobalMentionAndHashtagContextProvider>
    </StyledFields>
  );
});

const StyledFields = styled.div`
  animation: ${fadeIn} 500ms;
`;
