/*
 * Renders the tick box of a field and reports changes as booleans. An edited value comes before a
 * saved one, and the form's default applies only to a new post that has neither.
 */
import { Checkbox } from 'app/_components/FormElements';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useEffect } from 'react';
import { isTicked } from './isTicked';

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue' | 'values' | 'onDefault'>>;

export function CheckboxAddEditMode({ label, savedValue, editedValue, values, onChange, onDefault }: Props) {
  const { mode } = usePostContextState();
  // An edited false isn't replaced by the saved value or the default, so a box that the member has
  // unticked stays unticked. Null counts as no value.
  const value = editedValue ?? savedValue ?? undefined;
  // Only for new posts, since older ones were published without the default.
  const startsTicked = value === undefined && mode === PostContextMode.add && isTicked(values);
  // Ticking by default fires no change event, so the parent has to be told, or the box would look
  // ticked while the post has no value.
  useEffect(() => {
    if (startsTicked) onDefault?.(true);
  }, [startsTicked, onDefault]);
  return (
    <Checkbox
      inlineLabel
      padded
      label={label.input}
      defaultChecked={startsTicked || isTicked(value)}
      onChange={(_event, checked) => onChange(checked)}
    />
  );
}
