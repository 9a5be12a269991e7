import { Error as ErrorBox } from 'app/_components/elements';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { usePrompt } from 'app/_helpers/router/leavingPrompts';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useState } from 'react';

/**
 * Holds back what is to be published while its files are still on their way; `warning` says so until they are there. Who
 * leaves the page meanwhile is asked, since it would take the files along.
 */
export function useUploadGuard() {
  const isUploading = useInFlightAttachments()?.hasPendingFileUploads ?? false;
  usePrompt(useTranslate({ id: 'pending_comment_uploads_error' }), isUploading);
  const [hasWarned, setWarned] = useState(false);
  if (hasWarned && !isUploading) setWarned(false);
  const mustWait = () => {
    setWarned(isUploading);
    return isUploading;
  };
  const warning = hasWarned && (
    <ErrorBox error={{ message: <Translate id="pending_comment_uploads_error" /> }} />
  );
  return { mustWait, warning };
}
