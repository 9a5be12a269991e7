import { StyledList } from 'app/_components/FormBuilder/Components/StyledList';
import { findFormType } from 'app/_components/FormBuilder/Utils/FormTypeTemplate';
import type { FormDefinition, FormField } from 'app/_components/FormBuilder/Utils/formDefinition';
import { useLayoutEffect, useRef } from 'react';
import { FieldBody } from './FieldBody';
import { type Direction, FieldWrapper } from './FieldWrapper';

interface FieldRowsProps {
  form: FormDefinition;
  onChange: (name: string, changes: Partial<FormField>) => void;
  onEdit: (name: string) => void;
  onRemove: (name: string) => void;
  onMove: (name: string, step: -1 | 1) => void;
}

/** The fields of the form in order, below its title. Only shows the actions that the form's type allows. */
export function FieldRows({ form, onChange, onEdit, onRemove, onMove }: FieldRowsProps) {
  const { fields, form_type_name } = form;
  const list = useRef<HTMLUListElement>(null);
  const moved = useRef<{ name: string; direction: Direction }>(undefined);

  // Returns the focus to a row that was moved: an element loses it when it moves within the page.
  useLayoutEffect(() => {
    if (!moved.current) return;
    const { name, direction } = moved.current;
    moved.current = undefined;
    const row = list.current?.querySelector<HTMLElement>(`[data-field="${CSS.escape(name)}"]`);
    const [up, down] = row?.querySelectorAll<HTMLElement>('[data-moves] button') ?? [];
    // In the first or last place, the row itself is focused. Only one of its buttons is left there, and another key
    // press on it would move the row back.
    (up && down ? { up, down }[direction] : row)?.focus();
    row?.scrollIntoView({ block: 'nearest' });
  });

  const entry = findFormType(form_type_name);
  const move = (name: string, direction: Direction) => () => {
    moved.current = { name, direction };
    onMove(name, direction === 'up' ? -1 : 1);
  };
  if (fields.length === 0) return null;
  return (
    <StyledList ref={list}>
      {form_type_name !== 'profile' && (
        <FieldWrapper name="title" onEdit={() => onEdit('title')}>
          <FieldBody field={TITLE} formType={form_type_name} isMutable onChange={() => undefined} />
        </FieldWrapper>
      )}
      {fields.map((field, index) => {
        const { name, required, hideRequired } = field;
        const isMutable = !entry?.immutableFields.includes(name);
        const isNeeded = entry?.required.some((rule) => rule.name === name);
        return (
          <FieldWrapper
            key={name}
            name={name}
            required={required === 1}
            onEdit={isMutable ? () => onEdit(name) : undefined}
            onRemove={isNeeded ? undefined : () => onRemove(name)}
            onRequire={
              hideRequired ? undefined : (isRequired) => onChange(name, { required: isRequired ? 1 : 0 })
            }
            onMove={{
              up: index > 0 ? move(name, 'up') : undefined,
              down: index < fields.length - 1 ? move(name, 'down') : undefined,
            }}
          >
            <FieldBody
              field={field}
              formType={form_type_name}
              isMutable={isMutable}
              onChange={(changes) => onChange(name, changes)}
            />
          </FieldWrapper>
        );
      })}
    </StyledList>
  );
}

const TITLE: FormField = { name: 'title', type: 'title' };
