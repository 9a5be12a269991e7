/*
 * Renders the publish button and decides on each click whether to publish or to explain what is in
 * the way. The button stays clickable despite an obstacle, because the click is what reveals the
 * message. Once publishing starts, a toast shows its progress until loading ends, and onSuccess is
 * handed on to the publishing hook.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import type { PhraseId } from '__generated__/phrases';
import { Error } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { keepToastsAbove } from 'app/_components/ToastNotifications/keepToastsAbove';
import { PublishingToast } from 'app/_components/ToastNotifications/PublishingToast';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { stickyAtBottom } from 'app/theme/stickyAtBottom';
import styled from 'app/theme/styled';
import { useState } from 'react';
import { type OnPublished, usePublishPostWithinPostContext } from './usePublishPostWithinPostContext';

interface PublishControlProps {
  disabled?: boolean;
  /** The phrase that explains what is missing before the post can be published. */
  obstacle?: PhraseId;
  onSuccess: OnPublished;
}

/** The publish button, with the reason why the post can't be published yet. */
export function PublishControl({ disabled = false, obstacle, onSuccess }: PublishControlProps) {
  const { publishPostWithinContext, loading, isUnknown } = usePublishPostWithinPostContext();
  const isUploading = useInFlightAttachments()?.hasPendingFileUploads;
  // Pending uploads take precedence over the caller's obstacle, which is shown only after they
  // finish.
  const current = isUploading ? 'pending_comment_uploads_error' : obstacle;
  const [reported, setReported] = useState<{ phrase: PhraseId; isSettled: boolean }>();
  // Settles the message once its phrase is no longer the current one. For example, when uploads
  // end, current becomes undefined and the reported upload message is hidden. The isSettled check
  // stops this from setting state on every render, and a settled message returns only with another
  // click.
  if (reported && !reported.isSettled && reported.phrase !== current)
    setReported({ ...reported, isSettled: true });
  const publishing = useTranslate({ id: 'publishing_post' });
  return (
    <StyledControl ref={keepToastsAbove}>
      {loading && <PublishingToast message={publishing} isUnknown={isUnknown} />}
      {reported && (
        // The message keeps its place once it is resolved, or the button would move away from under the pointer.
        <Error style={{ visibility: reported.isSettled ? 'hidden' : 'visible' }}>
          <Translate id={reported.phrase} />
        </Error>
      )}
      <Button
        text={<Translate id="publish" />}
        rightIcon={faChevronRight}
        disabled={disabled}
        onClick={(event) => {
          // Nothing is published while an obstacle remains; the member has to click again after
          // resolving it.
          if (current) setReported({ phrase: current, isSettled: false });
          else void publishPostWithinContext(event, onSuccess);
        }}
      />
    </StyledControl>
  );
}

/**
 * Sticks to the bottom while the form scrolls, so it needs an opaque background to cover the
 * fields beneath.
 */
const StyledControl = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-top: 0.5rem;
  ${stickyAtBottom}
  background: ${({ theme }) => theme.color.neutral[50]};
`;
