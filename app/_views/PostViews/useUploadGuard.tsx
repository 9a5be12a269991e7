import { Error as ErrorBox } from 'app/_components/elements';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { usePrompt } from 'app/_helpers/router/leaveBlockers';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useState } from 'react';

/**
 * Prevents publishing while files are uploading, and returns a warning to show until they are done. Also asks for
 * confirmation before the member leaves the page, since that would cancel the uploads.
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
