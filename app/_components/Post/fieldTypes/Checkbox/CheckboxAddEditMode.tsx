import { Checkbox } from 'app/_components/FormElements';
import { useEffect } from 'react';
import { PostContextMode } from '../../PostContext/types';
import { usePostContextState } from '../../PostContext/usePostContextState';
import type { PostFieldProps } from '../PostFieldProps';
import { isTicked } from './isTicked';

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue' | 'values' | 'onDefault'>>;

export function CheckboxAddEditMode({ label, savedValue, editedValue, values, onChange, onDefault }: Props) {
  const { mode } = usePostContextState();
  const value = editedValue ?? savedValue ?? undefined;
  // Only for new posts, since older ones were published without the default.
  const startsTicked = value === undefined && mode === PostContextMode.add && isTicked(values);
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
