/*
 * Starts an upload when it mounts and follows the mutation's loading and error state until the
 * toast can go. An upload without an error closes the toast by its uuid; a failed one leaves it in
 * place with the error and a button that sends the same file again. The loading flag also marks
 * the container, which the styles of the toast place use to let uploads overlap.
 */
import { InlineFile } from 'app/_components/File';
import { Button } from 'app/_components/FormElements/NewButton';
import { useAskBeforeUnload } from 'app/_helpers/hooks/useAskBeforeUnload';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useSendChatAttachment } from 'app/graphql/hooks/chat/mutations';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';
import { useEffect, useRef } from 'react';
import { DefaultToast } from './DefaultToast';
import { ToastVariant } from './StyledContainer';

interface FileUploadToastProps {
  roomId: number;
  /** The `uuid` is also the key of the toast. */
  uniqueFile: { file: UploadableFile; uuid: string };
}

/** Uploads a file to a chat room while the toast is shown, and closes when the upload has finished. */
export function FileUploadToast({ roomId, uniqueFile: { file, uuid } }: FileUploadToastProps) {
  const { closeSnackbar } = useSnackbar();
  const { sendChatAttachment, loading, error } = useSendChatAttachment({ roomId });
  useAskBeforeUnload(loading);
  // Effects can run again, for example on mount in React's Strict Mode or when a dependency
  // changes identity. Without this ref, the same file would then be sent twice.
  const hasStarted = useRef(false);

  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    void sendChatAttachment(file);
  }, [file, sendChatAttachment]);

  // Loading is also false before the upload starts, so only the step from true to false counts as
  // finished. If that step comes with an error, the toast stays; a retry sets loading to true
  // again, and its end is judged in the same way.
  const wasLoading = useRef(false);
  useEffect(() => {
    if (wasLoading.current && !loading && !error) closeSnackbar(uuid);
    wasLoading.current = loading;
  }, [loading, error, closeSnackbar, uuid]);

  return (
    <StyledInlineFileContainer data-behind-dialogs data-uploading={loading || undefined}>
      <InlineFile file={file} uploading={loading} />
      {Boolean(error) && (
        <>
          <DefaultToast
            id={uuid}
            text={typeof error === 'string' ? error : 'Error: attachment failed to upload.'}
            variant={ToastVariant.error}
          />
          <Button
            quaternary
            center
            text={<Translate id="try_again" />}
            onClick={() => void sendChatAttachment(file)}
          />
        </>
      )}
    </StyledInlineFileContainer>
  );
}

/**
 * Takes clicks again, which the place around the toasts turns off. The doubled selector outranks
 * the children's own width, so the file and the error box fill the same column.
 */
const StyledInlineFileContainer = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
  width: 37.5rem;
  max-width: calc(100vw - 1rem);
  margin-top: 6rem;
  pointer-events: auto;
  @media ${({ theme }) => theme.mediaBreakpoints.tablet} {
    margin-top: calc(6rem - ${({ theme }) => theme.dimensions.headerHeight});
  }
  && > * {
    width: 100%;
    max-width: none;
    margin: 0;
  }
  /* Only the first toast needs space above it. */
  .toast-stack-root > * ~ * & {
    margin-top: 0;
  }
`;
