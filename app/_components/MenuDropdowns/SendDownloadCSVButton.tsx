import { faCloudArrowDown } from '@fortawesome/free-solid-svg-icons/faCloudArrowDown';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSendPostViewsReport } from 'app/graphql/hooks/posts/mutations/useSendPostViewsReport';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { memo } from 'react';

/** Has the whole list of a post's readers mailed to an address that the member gives. */
export const SendDownloadCSVButton = memo(function SendDownloadCSVButton({ postId }: { postId: number }) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { sendPostViewsReport } = useSendPostViewsReport({ postId });
  const onSubmit = async ({ email }: { email: string }) => {
    try {
      const { data } = await sendPostViewsReport(email);
      if (data?.sendPostViewsReport) enqueueSnackbar(`${email} will receive email shortly`);
    } catch (error) {
      enqueueError(error);
      // Keeps the dialog open for another try.
      throw error;
    }
  };
  return (
    <StyledButton type="button" onClick={() => openModal(ModalType.sendReport, {}, { onSubmit })}>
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
