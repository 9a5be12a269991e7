/** The app's own controls. Modules marked as deprecated belong to the legacy administration screens. */
import { Container as PlainContainer } from './NewContainer';
import { Radio as PlainRadio } from './NewRadio';
import { Select as PlainSelect } from './NewSelect';
import { withWrapper } from './withWrapper';

export { InformationLabel } from './InformationLabel';
export { LabelField } from './LabelField';
export { Button } from './NewButton';
export { Checkbox, CheckboxVariant, SwitchControl } from './NewCheckbox';
export { Input } from './NewInput';
export { Label } from './NewLabel';
export { DatePicker, DateTimePicker } from './Pickers';
export { Progress } from './Progress';
export { CustomEditor } from './RichTextEditor';

/**
 * Wrapped once as the module loads, not during a render, so React sees the same component type
 * each time and keeps the state below it. The imports have aliases to leave the public names free
 * for the wrapped versions.
 */
export const Container = withWrapper(PlainContainer);
export const Radio = withWrapper(PlainRadio);
/**
 * Comes from `NewSelect`, not from the deprecated `Select` module.
 */
export const Select = withWrapper(PlainSelect);
