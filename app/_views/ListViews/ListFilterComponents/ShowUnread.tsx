/*
 * Shows a switch that keeps its own state and passes only the checked state to `onChange`.
 */
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/NewCheckbox';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface ShowUnreadProps {
  /**
   * Read only when the switch mounts; to apply a later value, the parent must change the key, as
   * `UnreadRow` does.
   */
  defaultValue?: boolean;
  onChange?: (isChecked: boolean) => void;
}

export function ShowUnread({ defaultValue = false, onChange }: ShowUnreadProps) {
  return (
    <Checkbox
      padded
      inlineLabel
      flexGrow
      variant={CheckboxVariant.switch}
      label={<Translate id="show_only_unread" />}
      defaultChecked={defaultValue}
      onChange={(_event, isChecked) => onChange?.(isChecked)}
    />
  );
}
