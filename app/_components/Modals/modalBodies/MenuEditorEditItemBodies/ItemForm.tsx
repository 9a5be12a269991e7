/*
 * Renders the form that the dialogs for menu items share. It keeps no state: values, options and
 * handlers come from useEditMenuItem, which the dialogs call themselves, and submitting leads to
 * that hook's onSave.
 */
import { Button, Input, Select } from 'app/_components/FormElements';
import styled from 'app/theme/styled';
import type { ReactNode, SubmitEvent } from 'react';
import type { useEditMenuItem } from './hooks/useEditMenuItem';

interface ItemFormProps {
  form: ReturnType<typeof useEditMenuItem>;
  isNameFixed?: boolean;
  /**
   * Hides the choice of a parent, so the item is saved under the parent it had.
   */
  isParentFixed?: boolean;
  canSave?: boolean;
  /** Further actions for the item. */
  children?: ReactNode;
}

/** The name and position of a menu item. */
export function ItemForm({
  form,
  isNameFixed = false,
  isParentFixed = false,
  canSave = true,
  children,
}: ItemFormProps) {
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    // Hiding the button isn't enough, since pressing Enter in a text field can submit a form that
    // has no submit button.
    if (canSave) form.onSave();
  };
  return (
    <StyledForm onSubmit={submit}>
      <Input label="Name" value={form.nameValue} disabled={isNameFixed} onChange={form.onInputChange} />
      {!isParentFixed && (
        <Select
          label="Parent"
          options={form.parentsOptions}
          value={form.parentValue}
          onChange={form.onParentChange}
        />
      )}
      <Select
        label="Sort After"
        options={form.sortAfterOptions}
        value={form.sortAfterValue}
        onChange={form.onSortAfterChange}
      />
      {canSave && <Button type="submit" center text="Save" />}
      {children}
    </StyledForm>
  );
}

export const SecondButton = (props: { text: string; onClick: () => void }) => (
  <Button center secondary {...props} />
);

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  padding-top: 0.5rem;
`;
