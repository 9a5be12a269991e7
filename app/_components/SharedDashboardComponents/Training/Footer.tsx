/*
 * Renders a strip that expands and collapses optional content beneath a row. One state value,
 * `opened`, drives the bottom padding, the `Collapse`, the prop of the content and the choice of
 * label, so they can't disagree. Only a click on the strip changes it: a parent hears of the click
 * through `callback`, but can't open or close the section itself.
 */
import 'app/theme/kitTheme';
import { faAngleDown } from '@fortawesome/free-solid-svg-icons/faAngleDown';
import { faAngleUp } from '@fortawesome/free-solid-svg-icons/faAngleUp';
import Collapse from '@mui/material/Collapse';
import type { PhraseId } from '__generated__/phrases';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type ComponentType, type MouseEvent, useState } from 'react';

export interface FooterProps {
  showLabelId?: PhraseId;
  hideLabelId?: PhraseId;
  /** Called when the section opens or closes. */
  callback?: (event: MouseEvent) => void;
  /** The content, which mounts when it is first opened. */
  Component?: ComponentType<{ opened: boolean }>;
}

/** A strip below a row that expands further details. */
export function Footer({ showLabelId, hideLabelId, callback, Component }: FooterProps) {
  const [opened, setOpened] = useState(false);
  const toggle = (event: MouseEvent) => {
    // Keeps the click from reaching handlers on React ancestors, such as a clickable row around
    // the footer.
    event.stopPropagation();
    setOpened(!opened);
    // The callback receives just the event, not whether the section is now open or closed.
    callback?.(event);
  };
  // `mountOnEnter` delays the first mount, but closing doesn't unmount the content. It keeps its
  // state and receives `opened` as false.
  return (
    <StyledFooter style={{ paddingBottom: opened ? '0.5rem' : 0 }}>
      <Collapse in={opened} mountOnEnter>
        <StyledContent>{Component && <Component opened={opened} />}</StyledContent>
      </Collapse>
      <StyledStrip type="button" aria-expanded={opened} onClick={toggle}>
        {opened ? <Hide labelId={hideLabelId} /> : <Show labelId={showLabelId} />}
      </StyledStrip>
    </StyledFooter>
  );
}

const Show = ({ labelId }: { labelId?: PhraseId }) => (
  <StyledLabel>
    {labelId && <Translate id={labelId} />}
    <Glyph icon={faAngleDown} />
  </StyledLabel>
);

const Hide = ({ labelId }: { labelId?: PhraseId }) => (
  <StyledFramedLabel>
    {labelId && <Translate id={labelId} />}
    <Glyph icon={faAngleUp} />
  </StyledFramedLabel>
);

const StyledFooter = styled.div`
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const StyledContent = styled.div`
  padding: 0.5rem 0.5rem 0;
`;

const StyledStrip = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  min-height: 2.5rem;
  border-radius: 0 0 0.375rem 0.375rem;
  ${innerFocusRing}
`;

const StyledLabel = styled(T6)`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.125rem 0.5rem;
`;

/**
 * The border of 0.125rem replaces as much padding on each side (0.125 to 0 and 0.5 to 0.375rem),
 * so the label takes up the same space in both states.
 */
const StyledFramedLabel = styled(StyledLabel)`
  padding: 0 0.375rem;
  border: 0.125rem solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
`;
