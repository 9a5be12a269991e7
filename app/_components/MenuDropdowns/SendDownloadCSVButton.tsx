/*
 * Renders a full-width button that opens a dialog for sending the report. The dialog's hook gets a
 * callback that takes an email address, runs the mutation for this post and hands back its result.
 * In a `MenuList` footer, the same click also bubbles up and closes the menu.
 */
import { faCloudArrowDown } from '@fortawesome/free-solid-svg-icons/faCloudArrowDown';
import { Icon } from 'app/_components/Icon';
import { useOpenSendReport } from 'app/_components/Modals/hooks';
import { useSendPostViewsReport } from 'app/graphql/hooks/posts/mutations/useSendPostViewsReport';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { memo } from 'react';

/** Emails the complete list of a post's readers. */
export const SendDownloadCSVButton = memo(function SendDownloadCSVButton({ postId }: { postId: number }) {
  const { sendPostViewsReport } = useSendPostViewsReport({ postId });
  // Resolves to the mutation's own field, or to undefined if the response has no data.
  const { openSendReport } = useOpenSendReport(
    async (email) => (await sendPostViewsReport(email)).data?.sendPostViewsReport,
  );
  return (
    <StyledButton type="button" onClick={openSendReport}>
      <Icon icon={faCloudArrowDown} />
      <T6>CSV</T6>
    </StyledButton>
  );
});

const StyledButton = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  ${innerFocusRing}
`;
