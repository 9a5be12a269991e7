/*
 * Takes the place of the progress bar when an upload has failed. Both buttons only call back:
 * UploadProgress asks its upload hook to try again, while cancelling ends in the card's onRemove
 * with the item's id.
 */
import { faRepeat } from '@fortawesome/free-solid-svg-icons/faRepeat';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Error as ErrorBox } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import styled from 'app/theme/styled';

interface UploadProgressManagementProps {
  error: Error;
  retry: () => void;
  onCancel: () => void;
}

/** Shows a failed upload with buttons to retry and cancel. */
export function UploadProgressManagement({ error, retry, onCancel }: UploadProgressManagementProps) {
  // Cancelling removes the item, so it is wrapped in onFirstClick like the card's other remove
  // buttons. Retry is passed directly and can be used after each further failure.
  return (
    <StyledBox>
      <ErrorBox error={error} />
      <StyledButtons>
        <Button tertiary width="auto" text="Retry upload" rightIcon={faRepeat} onClick={retry} />
        <Button
          tertiary
          width="auto"
          text="Cancel upload"
          rightIcon={faXmark}
          onClick={onFirstClick(onCancel)}
        />
      </StyledButtons>
    </StyledBox>
  );
}

const StyledBox = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.25rem;
`;

const StyledButtons = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: center;
`;
