/*
 * Asks whether to keep or discard a draft, or to cancel. Keeping closes the dialog at once, while
 * discarding waits for the server. Closing in any other way counts as cancelling, which is
 * detected when the component unmounts: both choices first set a shared ref that the unmount
 * cleanup reads.
 */
import { Error } from 'app/_components/elements/Error';
import { Button } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useDiscardDraft } from 'app/graphql/hooks/posts/drafts/useDiscardDraft';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type MouseEvent, useEffect, useRef, useState } from 'react';
import { StyledActions } from './StyledActions';

interface ManageDraftProps {
  postId: number;
  /** Files of the draft are still uploading, and would be missing. */
  isUploading?: boolean;
  /** Called when the dialog closes without a choice. */
  onCancelCallback?: () => void;
  onDiscardCallback?: (event: MouseEvent) => void;
  onKeepCallback?: (event: MouseEvent) => void;
  closeModal: () => void;
}

/** Asks what to do with a draft when the composer closes. */
export function ManageDraftModalBody({
  postId,
  isUploading = false,
  onCancelCallback,
  onDiscardCallback,
  onKeepCallback,
  closeModal,
}: ManageDraftProps) {
  const discardDraft = useDiscardDraft();
  const [isDiscarding, setDiscarding] = useState(false);
  const toastFailure = useFailureToast();

  // A ref, because the cleanup needs the value at the time of unmounting and a change needs no new
  // render.
  const isAnswered = useRef(false);
  // Read through a ref so that a new callback doesn't rerun the effect below. Its cleanup would
  // then report a cancellation while the dialog is still open.
  const cancel = useLatest(onCancelCallback);
  useEffect(
    () => () => {
      // Covers the cancel button too, which only closes the dialog.
      if (!isAnswered.current) cancel.current?.();
    },
    [cancel],
  );

  const keep = (event: MouseEvent) => {
    // Has to come before `closeModal`, or the unmount would be reported as a cancellation.
    isAnswered.current = true;
    closeModal();
    onKeepCallback?.(event);
  };
  const discard = (event: MouseEvent) => {
    isAnswered.current = true;
    onDiscardCallback?.(event);
    setDiscarding(true);
    // The dialog closes only after the draft is discarded. If that is rejected, it stays open and
    // the buttons work again, so the member can retry.
    toastFailure(discardDraft({ postId })).then(closeModal, () => setDiscarding(false));
  };

  return (
    <StyledBody>
      {isUploading && (
        <Error>
          <Translate id="pending_comment_uploads_error" />
        </Error>
      )}
      <T6>
        <Translate id="discard_draft_message" />
      </T6>
      <StyledActions>
        <Button tertiary width="auto" text={<Translate id="cancel" />} onClick={closeModal} />
        <Button
          secondary
          width="auto"
          text={<Translate id="keep_draft" />}
          onClick={keep}
          disabled={isDiscarding}
        />
        <Button
          width="auto"
          text={<Translate id="discard_draft" />}
          onClick={discard}
          loading={isDiscarding}
          disabled={isDiscarding}
        />
      </StyledActions>
    </StyledBody>
  );
}

export default ManageDraftModalBody;

const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 25rem;
  max-width: 100%;
`;
