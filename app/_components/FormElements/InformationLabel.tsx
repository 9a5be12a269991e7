import { css } from '@emotion/react';
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useModal } from 'app/_components/Modals';
import { ModalType } from 'app/_components/Modals/ModalType';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { rowBox } from './fieldLook';

interface InformationLabelProps {
  text?: ReactNode;
  padded?: boolean;
  /** The content of the dialog that opens when the row is clicked. */
  modalProps?: { title: string; paragraphs: string[] };
}

export function InformationLabel({ text, padded = false, modalProps }: InformationLabelProps) {
  const { openModal } = useModal();
  const content = (
    <>
      <StyledText>{text}</StyledText>
      <StyledGlyph icon={faCircleInfo} />
    </>
  );
  if (!modalProps) return <StyledRow padded={padded}>{content}</StyledRow>;
  const { title, paragraphs } = modalProps;
  return (
    <StyledButton
      as="button"
      type="button"
      padded={padded}
      onClick={() => openModal(ModalType.information, { title }, { paragraphs })}
    >
      {content}
    </StyledButton>
  );
}

const StyledRow = styled('div', { shouldForwardProp: (name) => name !== 'padded' })<{ padded: boolean }>`
  ${rowBox}
  background: none;
  text-align: start;
  ${({ theme, padded }) => css`
    margin: 0 0 ${padded ? '0.5rem' : 0};
    border: 2px solid ${theme.color.neutral[200]};
    color: ${theme.color.neutral[600]};
  `}
`;

const StyledButton = styled(StyledRow)<{ type: 'button' }>`
  cursor: pointer;
  ${focusRing}
`;

const StyledText = styled(T5)`
  min-width: 0;
  overflow-wrap: anywhere;
`;

const StyledGlyph = styled(Glyph)`
  font-size: 1.25rem;
`;
