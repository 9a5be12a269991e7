/*
 * Shows the wizard's button bar and decides from the page, isNew and the two allow flags which
 * buttons appear. All buttons except the question mark go through a local helper, which renders
 * text in a wide window and an icon in a compact one. The loading flag comes from the redux store,
 * while the page and the handlers come from props.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faAnglesLeft } from '@fortawesome/free-solid-svg-icons/faAnglesLeft';
import { faAnglesRight } from '@fortawesome/free-solid-svg-icons/faAnglesRight';
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import { faQuestion } from '@fortawesome/free-solid-svg-icons/faQuestion';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements/NewButton';
import { Glyph } from 'app/_components/Icon/Glyph';
import { COMPACT_WIDTH } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { useFocusAfterSave } from 'app/_helpers/hooks/useFocusAfterSave';
import type { LegacyState } from 'app/_reducers/reducers';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import { absorbSecondClick } from 'app/theme/absorbSecondClick';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { Ref } from 'react';
import { useSelector } from 'react-redux';

interface NavigationControllerProps {
  /**
   * Counts from 1: page 1 has no back button, and LAST_PAGE has no continue button.
   */
  page: number;
  isNew: boolean;
  /**
   * When false, a hint replaces the continue button on the pages before the last.
   */
  allowContinue: boolean;
  /**
   * When false, the save button disappears. On the last page a question mark button that calls
   * onRequired stands in for it; on earlier pages nothing does.
   */
  allowSave: boolean;
  onCancel: () => void;
  onBack: () => void;
  onContinue: () => void;
  onSave: () => void;
  onRequired: () => void;
}

/**
 * Has to equal the number of steps in ProgressNavigator, which lists four.
 */
const LAST_PAGE = 4;

/** The buttons of the wizard. A new room is saved in the last step, an existing one in any step. */
export function NavigationController({
  page,
  isNew,
  allowContinue,
  allowSave,
  onCancel,
  onBack,
  onContinue,
  onSave,
  onRequired,
}: NavigationControllerProps) {
  const { translate } = useTranslation();
  const saveButton = useFocusAfterSave(useSelector((state: LegacyState) => state.roomCreator.loading));
  // The comparison is strict: a window 799 pixels wide is compact, one of 800 isn't. The native
  // app is compact at any width.
  const isCompact = isNative() || window.innerWidth < COMPACT_WIDTH;
  const isLast = page === LAST_PAGE;

  // In compact mode the phrase moves from text to title, so a button that shows only an icon still
  // has a name.
  const button = (
    id: PhraseId,
    icon: IconDefinition,
    onClick: () => void,
    { isQuiet = false, ref }: { isQuiet?: boolean; ref?: Ref<HTMLButtonElement> } = {},
  ) => (
    <Button
      key={id}
      ref={ref}
      center
      width="auto"
      quaternary={isQuiet}
      title={isCompact ? translate(id) : undefined}
      text={isCompact ? undefined : translate(id)}
      onClick={onClick}
    >
      {isCompact ? <Glyph icon={icon} /> : undefined}
    </Button>
  );
  const Bar = isCompact ? StyledFloatingBar : StyledBar;
  return (
    <Bar>
      {button('cancel', faXmark, onCancel, { isQuiet: true })}
      {page > 1 && button('back_arrows', faAnglesLeft, onBack)}
      {!isLast && allowContinue && button('continue_arrows', faAnglesRight, onContinue)}
      {!isLast && !allowContinue && <StyledHint>{translate('room_creator_name_first')}</StyledHint>}
      {(isLast || !isNew) && allowSave && button('save', faCheck, onSave, { ref: saveButton })}
      {isLast && !allowSave && (
        <Button
          center
          quaternary
          width="auto"
          title={translate('required_before_saving')}
          onClick={onRequired}
        >
          <Glyph icon={faQuestion} />
        </Button>
      )}
      {/* On a phone, the save button appears where the button to this step was. */}
      {isLast && <StyledThreshold />}
    </Bar>
  );
}

/**
 * The auto margin after the first button pushes the others to the far end, so cancel has to stay
 * first in the markup.
 */
const StyledBar = styled.div`
  display: flex;
  align-items: center;
  gap: 10px;
  width: 100%;
  max-width: 600px;
  margin: 1.5rem auto 45px;
  button {
    min-width: 100px;
  }
  button:first-of-type {
    margin-inline-end: auto;
  }
`;

/**
 * Sticks 2rem above the bottom edge while the step scrolls beneath it; the z-index keeps it in
 * front of the step's content.
 */
const StyledFloatingBar = styled.div`
  position: sticky;
  bottom: 2rem;
  z-index: 100;
  display: flex;
  align-items: center;
  justify-content: space-evenly;
  width: 100%;
  max-width: 600px;
  margin: auto auto 1rem;
  padding-top: 1.5rem;
  button {
    min-width: 50px;
    font-size: 1.25rem;
  }
`;

const StyledThreshold = styled.div`
  ${absorbSecondClick}
`;

const StyledHint = styled(T6)`
  padding: 0.25rem 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
