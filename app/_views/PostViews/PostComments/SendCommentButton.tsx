/*
 * Puts an upload check between a click and the caller's publish function. One guard hook supplies
 * both the check and the warning element beside the button.
 */
import { faPaperPlane } from '@fortawesome/free-solid-svg-icons/faPaperPlane';
import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements';
import { useUploadGuard } from 'app/_views/PostViews/useUploadGuard';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface SendCommentButtonProps {
  label: PhraseId;
  disabled: boolean;
  onClick: () => Promise<void>;
}

/** Publishes the comment, or warns the member while its files are still uploading. */
export function SendCommentButton({ label, disabled, onClick }: SendCommentButtonProps) {
  const { mustWait, warning } = useUploadGuard();
  return (
    <>
      {warning}
      <Button
        width="auto"
        rightIcon={faPaperPlane}
        text={<Translate id={label} />}
        disabled={disabled}
        onClick={() => {
          // Checked at the click, not during render. The promise is dropped, so `onClick` has to
          // handle its own failures.
          if (!mustWait()) void onClick();
        }}
      />
    </>
  );
}
