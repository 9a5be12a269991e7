/*
 * Shows a list of paragraphs beside an optional icon, with a button that closes the notice and
 * then reports the confirmation. The component keeps no state; whoever opens it supplies the
 * content and `closeModal`.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Button } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useTheme } from 'app/theme/useTheme';
import type { ReactNode } from 'react';
import { StyledActions } from './StyledActions';

interface InformationProps {
  paragraphs?: ReactNode[];
  leftIcon?: IconDefinition;
  /** For notices that close by themselves. */
  hideShowButton?: boolean;
  /** Called after the member has confirmed the notice and it has closed. */
  onConfirm?: () => void;
  closeModal: () => void;
}

/** A notice with several paragraphs. */
export default function InformationModalBody({
  paragraphs = [],
  leftIcon,
  hideShowButton = false,
  onConfirm,
  closeModal,
}: InformationProps) {
  const { accentText } = useTheme().color;
  // Only the button calls this, so `onConfirm` is not called from here when `hideShowButton` is
  // set.
  const acknowledge = () => {
    closeModal();
    onConfirm?.();
  };
  return (
    <StyledNotice>
      {leftIcon && <StyledIcon icon={leftIcon} color={accentText} />}
      <StyledColumn>
        {paragraphs.map((paragraph, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the paragraphs never change
          <StyledParagraph key={index}>{paragraph}</StyledParagraph>
        ))}
        {!hideShowButton && (
          <StyledActions>
            <Button width="auto" text="Got it" onClick={acknowledge} />
          </StyledActions>
        )}
      </StyledColumn>
    </StyledNotice>
  );
}

/**
 * The notice is 23rem wide, but shrinks with a narrower container.
 */
const StyledNotice = styled.div`
  display: flex;
  align-items: flex-start;
  width: 23rem;
  max-width: 100%;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledIcon = styled(Icon)`
  margin-top: 0.375rem;
`;

/**
 * Without `min-width: 0` a flex item can't become narrower than its longest word, which could push
 * the notice beyond its width.
 */
const StyledColumn = styled.div`
  flex: 1;
  min-width: 0;
  margin-inline-start: 1rem;
`;

/**
 * Vertical margins have no effect on inline text, hence the block display.
 */
const StyledParagraph = styled(T6)`
  display: block;
  margin: 1rem 0;
`;
