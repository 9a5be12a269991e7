import { css, keyframes } from '@emotion/react';
import { Error as ErrorBox } from 'app/_components/elements/Error/Error';
import styled from 'app/theme/styled';
import { type ComponentType, type MouseEvent, type ReactNode, useId, useState } from 'react';
import { Label } from './NewLabel';

interface FrameLook {
  /** Adds a margin below. */
  padded?: boolean;
  fullWidth?: boolean;
  /** Fills the remaining space of a row. */
  flexGrow?: boolean;
  /** Expands when it is first shown. */
  grow?: boolean;
}

export interface FieldFrameProps extends FrameLook {
  label?: ReactNode;
  required?: boolean;
  /** The control renders the label itself. */
  inlineLabel?: boolean;
}

interface FieldError {
  message?: string;
}

/** The props that the wrapper passes to its control. */
export interface FramedControlProps {
  label?: ReactNode;
  required?: boolean;
  /** Shows an error below the control, or removes it. */
  onError?: (error?: FieldError) => void;
  'aria-labelledby'?: string;
}

/** Wraps a control with a label, spacing and a line for errors. */
export function withWrapper<Props extends object>(Control: ComponentType<Props & FramedControlProps>) {
  // The wrapper only knows the props that it passes itself.
  const Field = Control as ComponentType<FramedControlProps>;
  return function Framed({
    label,
    required = false,
    inlineLabel = false,
    padded = false,
    fullWidth = false,
    flexGrow = false,
    grow = false,
    ...props
  }: FieldFrameProps & Omit<Props, keyof FramedControlProps>) {
    const [error, setError] = useState<FieldError>();
    const labelId = useId();
    const isLabelAbove = Boolean(label) && !inlineLabel;
    return (
      <StyledFrame look={{ padded, fullWidth, flexGrow, grow }}>
        {isLabelAbove && (
          <StyledLabelRow id={labelId} onClick={focusNamed}>
            <Label required={required}>{label}</Label>
          </StyledLabelRow>
        )}
        <Field
          {...props}
          label={inlineLabel ? label : undefined}
          required={required}
          onError={setError}
          aria-labelledby={isLabelAbove ? labelId : undefined}
        />
        {error?.message && <StyledError className="field-error" error={{ message: error.message }} />}
      </StyledFrame>
    );
  };
}

/** Focuses the control when its label is clicked, also for controls that a `label` element can't refer to. */
const focusNamed = ({ currentTarget: { id, parentElement } }: MouseEvent<HTMLElement>) =>
  parentElement?.querySelector<HTMLElement>(`[aria-labelledby~="${id}"]`)?.focus();

const growIn = keyframes`
  from {
    opacity: 0;
    transform: scale(0.75);
  }
`;

const StyledFrame = styled('div', { shouldForwardProp: (name) => name !== 'look' })<{ look: FrameLook }>`
  position: relative;
  box-sizing: border-box;
  min-width: 0;
  ${({ look }) => css`
    flex-grow: ${look.flexGrow ? 1 : 'inherit'};
    width: ${look.fullWidth ? '100%' : 'auto'};
    padding-bottom: ${look.padded ? '0.5rem' : 0};
    @media (prefers-reduced-motion: no-preference) {
      animation: ${look.grow ? growIn : 'none'} 500ms;
    }
  `}
`;

const StyledLabelRow = styled.div`
  margin-bottom: 0.25rem;
  overflow-wrap: anywhere;
`;

const StyledError = styled(ErrorBox)`
  max-width: 100%;
  margin: 0.5rem 0 0;
  text-align: start;
`;
