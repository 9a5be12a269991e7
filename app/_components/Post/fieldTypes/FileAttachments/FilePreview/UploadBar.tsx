import { Progress } from 'app/_components/FormElements';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

interface UploadBarProps {
  loading: boolean;
  /** The upload progress in percent. */
  progressValue: number;
}

/** The progress of an upload. After the last byte, the server still processes the file. */
export function UploadBar({ loading, progressValue }: UploadBarProps) {
  const isSent = loading && progressValue === 100;
  return (
    <>
      {isSent && <StyledText>Processing...</StyledText>}
      <Progress
        aria-label="Upload"
        value={progressValue}
        variant={isSent ? 'indeterminate' : 'determinate'}
      />
    </>
  );
}

const StyledText = styled(T6)`
  display: block;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
