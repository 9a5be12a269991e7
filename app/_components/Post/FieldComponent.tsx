/*
 * Looks up the input component for a field's type and feeds it the saved, prefilled and edited
 * values from the post context. Input travels back as updateForm actions under the field's name.
 * Fields that shouldShow rejects render nothing, and unknown types render a notice.
 */
import type { FormField } from 'app/graphql/hooks/forms/getForm';
import { useMemo } from 'react';
import { DefaultFieldType } from './DefaultFieldType';
import { fieldTypeMap } from './fieldTypeMap';
import { holdsFiles } from './fieldTypes/FileAttachments/holdsFiles';
import { savedValueOf } from './PostContext/savedValueOf';
import { PostContextActionType } from './PostContext/types';
import { usePostContextState } from './PostContext/usePostContextState';
import { shouldShow } from './shouldShow';
import { TextConflict } from './TextConflict';
import { useSavedTextKey } from './useSavedTextKey';

interface FieldComponentProps {
  field: FormField;
  showReminders: boolean;
}

/** Connects a field of the form to the post that is shown or edited. */
export function FieldComponent({ field, showReminders }: FieldComponentProps) {
  const { dispatch, mode, state, saved, preFilledPost, isAdmin } = usePostContextState();
  const { id, name, type, label, values, options, required, security } = field;
  // The two handlers differ in the isDefault flag alone, which lets the reducer tell a default
  // from the member's input. They are memoized so that their identity changes only with the
  // dispatch function or the field name.
  const { onChange, onDefault } = useMemo(() => {
    const write = (isDefault: boolean) => (value: unknown) =>
      dispatch({ type: PostContextActionType.updateForm, formUpdates: { [name]: { value } }, isDefault });
    return { onChange: write(false), onDefault: write(true) };
  }, [dispatch, name]);
  const savedValue = savedValueOf(saved, name);
  // Files are merged one by one, and the server recounts responses in every result, so these fields don't need a new
  // key.
  const isFollowed = !holdsFiles(type) && type !== 'viewer_input';
  // React remounts an input whose key changes, which makes it start again from the saved value.
  // This hook has to stay above the early returns, as hooks must run in the same order on each
  // render.
  const key = useSavedTextKey(isFollowed && savedValue, ({ content }) => content.form?.[name]?.value);
  if (!shouldShow({ saved, mode, name, type, security, isAdmin })) return null;
  const Type = fieldTypeMap[type];
  if (!Type) return <DefaultFieldType type={type} />;
  const input = (
    <Type
      key={key}
      id={id}
      name={name}
      label={label ?? {}}
      values={values}
      options={options}
      required={required}
      padded
      savedValue={savedValue}
      preFilledValue={savedValueOf(preFilledPost, name)}
      editedValue={state.content.form?.[name]?.value}
      onChange={onChange}
      onDefault={onDefault}
      showReminders={showReminders}
    />
  );
  return (
    <>
      {input}
      <TextConflict name={name}>{input}</TextConflict>
    </>
  );
}
