/*
 * Edits the choices of a dropdown field in a list, where a click turns a choice into a text input.
 * The choices aren't kept in state: they are read from the field on each render, and changes go to
 * onChange in their stored form. The parent must therefore pass the changed field back for an edit
 * to show. Only the place of the open row is local state.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { readChoices, writeChoices } from 'app/_components/FormBuilder/Utils/dropdownChoices';
import type { FormField } from 'app/_components/FormBuilder/Utils/formDefinition';
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { Icon } from 'app/_components/Icon/Icon';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type KeyboardEvent, useState } from 'react';

interface DropdownProps {
  field: FormField;
  /** Choices that can't be changed. */
  locked?: readonly string[];
  onChange: (changes: Partial<FormField>) => void;
}

/** The choices of a dropdown field, one of which can be edited at a time. */
export default function Dropdown({ field: { values, options }, locked = [], onChange }: DropdownProps) {
  const { translate } = useTranslation();
  // Whether the row holds the default is settled when editing starts. If it were compared at each
  // keystroke, typing "Redwood" into another row would match a default of "Red" halfway and then
  // rename the default as well.
  const [editing, setEditing] = useState<{ index: number; isDefault: boolean }>();
  const choices = readChoices(values);
  const [defaultChoice] = readChoices(options?.default_value);

  const write = (changed: readonly string[]) => onChange({ values: writeChoices(changed) });
  // Sends the choices and the default in a single change, so that the two stay in step. If "Red"
  // is the default and becomes "Reds", the default becomes "Reds" too.
  const rename = (index: number, text: string) => {
    const changed = { values: writeChoices(choices.with(index, text)) };
    const renamed = { ...options, default_value: writeChoices([text]) };
    onChange(editing?.isDefault ? { ...changed, options: renamed } : changed);
  };
  // The new choice goes to the end, so its index equals the old length: after three choices, the
  // row with index 3 opens.
  const add = () => {
    write([...choices, '']);
    setEditing({ index: choices.length, isDefault: false });
  };
  // Editing ends as well, because later rows move up by one. If row 1 were removed while row 2 was
  // open, the input would jump to the former row 3.
  const remove = (index: number) => {
    setEditing(undefined);
    write(choices.toSpliced(index, 1));
  };
  // Enter would otherwise submit a form around the input. The text was already passed on while
  // typing, so Escape closes the input but doesn't bring back the old text.
  const closeOnKey = (event: KeyboardEvent<HTMLInputElement>) => {
    if (event.key !== 'Enter' && event.key !== 'Escape') return;
    event.preventDefault();
    // Keeps the focus in the same row.
    const row = event.currentTarget.closest('li');
    setEditing(undefined);
    // Waits a frame for the input to be replaced by the text button, the first button of the row.
    // The row is looked up beforehand, as the event's currentTarget is reset after the handler.
    requestAnimationFrame(() => row?.querySelector('button')?.focus());
  };

  return (
    <div>
      <StyledChoices>
        {choices.map((choice, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: equal choices can only be told apart by their places
          <StyledChoice key={index}>
            {locked.includes(choice.trim()) ? (
              <StyledLocked>{choice}</StyledLocked>
            ) : (
              <>
                {editing?.index === index ? (
                  <Input
                    fullWidth
                    autoFocus
                    aria-label="Choice"
                    value={choice}
                    onChange={({ target }) => rename(index, target.value)}
                    onBlur={() => setEditing(undefined)}
                    onKeyDown={closeOnKey}
                  />
                ) : (
                  <StyledText
                    type="button"
                    data-empty={!choice}
                    onClick={() =>
                      setEditing({ index, isDefault: Boolean(choice) && choice === defaultChoice })
                    }
                  >
                    {choice || 'Enter a label...'}
                  </StyledText>
                )}
                <StyledRemove
                  icon={faXmark}
                  label={`${translate('remove')} ${choice}`}
                  onClick={onFirstClick(() => remove(index))}
                />
              </>
            )}
          </StyledChoice>
        ))}
      </StyledChoices>
      <Button tertiary width="auto" leftIcon={faPlus} text="Add New Option" onClick={add} />
    </div>
  );
}

const StyledChoices = styled.ul`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
  margin: 0 0 0.25rem;
  padding: 0;
  list-style: none;
`;

const StyledChoice = styled.li`
  display: flex;
  align-items: center;
`;

const StyledLocked = styled(T6)`
  padding: 0.625rem 0.75rem;
`;

const StyledText = styled.button`
  ${bareButton}
  flex: 1;
  min-width: 0;
  min-height: 2.5rem;
  padding: 0.625rem 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  text-align: start;
  overflow-wrap: anywhere;
  cursor: text;
  ${focusRing}
  &[data-empty='true'] {
    color: ${({ theme }) => theme.color.fadedText};
  }
`;

const StyledRemove = styled(Icon)`
  color: light-dark(#c62828, #ff8a80);
  font-size: 1rem;
`;
