import { Checkbox } from 'app/_components/FormElements';
import type { PostFieldProps } from '../PostFieldProps';
import { isTicked } from './isTicked';

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue'>>;

export function CheckboxAddEditMode({ label, savedValue, editedValue, onChange }: Props) {
  return (
    <Checkbox
      inlineLabel
      padded
      label={label.input}
      defaultChecked={isTicked(editedValue ?? savedValue)}
      onChange={(_event, checked) => onChange(checked)}
    />
  );
}
