/*
 * Shows an address as selectable text in a box and copies it when the button in the corner is
 * clicked. The click copies at once, while the toast that confirms it goes through a throttle.
 */
import { faCopy } from '@fortawesome/free-regular-svg-icons/faCopy';
import { Button } from 'app/_components/FormElements';
import { useCopyToClipboard } from 'app/_helpers/hooks/useCopyToClipboard';
import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';

/** An email address or URL with a copy button. */
export function AddressBox({ address }: { address: string }) {
  const { copy } = useCopyToClipboard({ string: address });
  const { enqueueSnackbar } = useSnackbar();
  const copied = useTranslate({ id: 'copied_to_clipboard' });
  const label = useTranslate({ id: 'copy' });
  // Shows one toast for several quick clicks.
  const showToast = useThrottle(() => enqueueSnackbar(copied), 1000);
  // Each click copies, even when the throttle holds its toast back.
  const copyWithToast = () => {
    copy();
    showToast();
  };
  return (
    <StyledBox>
      <StyledAddress>{address}</StyledAddress>
      <StyledCopyButton tertiary width="auto" title={label} rightIcon={faCopy} onClick={copyWithToast} />
    </StyledBox>
  );
}

/**
 * Anchors the copy button, and the larger padding at the top keeps the text below it.
 */
const StyledBox = styled.div`
  position: relative;
  margin: 0.5rem 0 1rem;
  padding: 2.25rem 0.75rem 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;

/**
 * One click selects the whole address, and a long one without spaces wraps inside the box.
 */
const StyledAddress = styled.pre`
  margin: 0;
  font-weight: bold;
  text-align: center;
  overflow-wrap: anywhere;
  white-space: pre-wrap;
  user-select: all;
`;

const StyledCopyButton = styled(Button)`
  position: absolute;
  top: 0;
  right: 0;
`;
