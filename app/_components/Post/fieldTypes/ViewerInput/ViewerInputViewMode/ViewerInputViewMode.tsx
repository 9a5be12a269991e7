/*
 * Lets a reader answer a post and shows the answer that is currently selected. The choices come
 * from `getOptions`, `getControl` picks the input for them, and a click goes through
 * `setViewerInput` to the server. Before the input is shown, a chain of early returns checks in a
 * fixed order for an undefined field, an override message, missing permission or prerequisites,
 * and required material that is still open.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Error as ErrorBox } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Button, LabelField } from 'app/_components/FormElements';
import { CheckboxInput } from 'app/_components/Post/fieldTypes/ViewerInput/CheckboxInput';
import { RadioInput } from 'app/_components/Post/fieldTypes/ViewerInput/RadioInput';
import { TwoOptionsRadio } from 'app/_components/Post/fieldTypes/ViewerInput/TwoOptionsRadio';
import { useIsEditable } from 'app/_components/Post/fieldTypes/ViewerInput/useIsEditable';
import type {
  Answer,
  ViewerInputOptions,
  ViewerInputValue,
} from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import { useRequiredFieldsContext } from 'app/_components/Post/RequiredFieldsContext';
import { useAskBeforeUnload } from 'app/_helpers/hooks/useAskBeforeUnload';
import { useSetViewerInput } from 'app/graphql/hooks/posts/mutations/useSetViewerInput';
import { useZFrameTriggerTrainingComplete } from 'app/plugins/zFrame/useZFrameTriggerTrainingComplete';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { memo, type ReactNode } from 'react';
import { getOptions } from './getOptions';

export interface ViewerInputViewModeProps {
  options: ViewerInputOptions;
  savedValue: ViewerInputValue;
  /** The id of the field in its form. */
  id: number;
  postId: number;
  /** Whether the member has viewed the post's required files. */
  requirementsMet: boolean;
  /** Whether the member has completed the prerequisites. */
  prerequisitesCompleted: boolean;
  /** Replaces the response options. */
  overrideMessage?: ReactNode;
}

/** The response field for readers. */
export const ViewerInputViewMode = memo(function ViewerInputViewMode({
  options,
  savedValue,
  id,
  postId,
  requirementsMet,
  prerequisitesCompleted,
  overrideMessage,
}: ViewerInputViewModeProps) {
  const { setViewerInput, loading, error } = useSetViewerInput({ postId, formFieldId: id });
  // The optimistic update would hide that the response wasn't saved.
  useAskBeforeUnload(loading);
  // `enableInput` decides below between the input and the button that points to the required
  // material.
  const { enableInput } = useZFrameTriggerTrainingComplete({ requirementsMet });
  const { editable } = useIsEditable({ fieldOptions: options });
  const requiredFields = useRequiredFieldsContext();
  // `??` keeps a saved response of 0, which `||` would replace with the default. A reader without
  // a response sees the default selected, or 0 if the form has none.
  const selectedValue = savedValue.viewer_input ?? options.defaultValue ?? 0;
  // The promise is dropped here, so a refusal by the server reaches the reader through `error`
  // below.
  const control = getControl(options, selectedValue, (value) => void setViewerInput(value));

  // This comes before the override message, so a field without a usable input shows the notice
  // even when its options would be replaced.
  if (!control) return <StyledNotice>Viewer Input not defined</StyledNotice>;
  // The message is shown even to readers who can't respond, since it is returned before that
  // check.
  if (overrideMessage) return <LabelField label={overrideMessage} />;
  if (!editable || !prerequisitesCompleted) return null;
  // The button takes the place of the input, so no response can be sent from here until
  // `enableInput` is true.
  if (!enableInput)
    return (
      <Button
        padded
        text="Please complete required material"
        rightIcon={faCircleInfo}
        onClick={requiredFields?.notifyRequiredFields}
      />
    );
  // Errors thrown while the input renders stay inside the boundary. Only GraphQL errors are shown
  // under the input, and the input stays usable for another try.
  return (
    <ErrorBoundary>
      {control}
      {CombinedGraphQLErrors.is(error) && <StyledRefusal error={error} />}
    </ErrorBoundary>
  );
});

/**
 * Picks the input by type and number of choices: a radio with 3 values gets `RadioInput`, one with
 * 2 gets `TwoOptionsRadio`. A radio with fewer than 2, or an unknown type, gives undefined, which
 * the caller turns into the notice.
 */
function getControl(options: ViewerInputOptions, selectedValue: Answer, onClick: (value: Answer) => void) {
  const choices = getOptions({ fieldOptions: options });
  const shared = { selectedValue, onClick };
  if (options.type === 'radio' && choices.length > 2) return <RadioInput options={choices} {...shared} />;
  if (options.type === 'radio' && choices.length === 2)
    return <TwoOptionsRadio options={choices} {...shared} />;
  if (options.type !== 'checkbox') return undefined;
  // The checkbox looks its choices up by value as text: the values 0 and 1 become the keys "0" and
  // "1". Values with the same text share a key, and the last one wins.
  const byValue = Object.fromEntries(choices.map((choice) => [String(choice.value), choice]));
  return <CheckboxInput options={byValue} {...shared} />;
}

const StyledNotice = styled(T7)`
  display: block;
  margin-bottom: 0.5rem;
  color: light-dark(#c62828, #ff8a80);
`;

const StyledRefusal = styled(ErrorBox)`
  max-width: 100%;
  margin: 0.5rem 0 0;
`;
