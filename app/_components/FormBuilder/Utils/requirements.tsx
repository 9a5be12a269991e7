import { openModal } from 'app/_actions/modalActions';
import { phrase } from 'app/_helpers/phrase';
import { findFormType, type RequiredFieldRule } from './FormTypeTemplate';
import type { FormDefinition } from './formDefinition';

/** A requirement that the form doesn't meet, or a missing name. */
type Requirement = RequiredFieldRule | { formName: 1 };

const choicesIn = (values: unknown) =>
  String(values ?? '')
    .split(',')
    .map((choice) => choice.trim());

/** Finds the unmet requirements of the form's type. The form can be saved in spite of them. */
export function requirementsCheck({ form_type_name, fields, name: formName }: FormDefinition) {
  const missing: Requirement[] = [];
  for (const rule of findFormType(form_type_name)?.required ?? []) {
    const { name, type, values } = rule;
    const candidates = fields.filter(
      (field) => (!type || field.type === type) && (!name || field.name === name),
    );
    const isMet = candidates.some((field) =>
      choicesIn(values).every((choice) => !choice || choicesIn(field.values).includes(choice)),
    );
    if (!isMet) missing.push(rule);
    // Missing options are reported on their own first.
    if (!isMet && name && candidates.length > 0) break;
  }
  if (!formName && findFormType(form_type_name)) missing.push({ formName: 1 });
  return missing;
}

/** A dialog with the unmet requirements. */
export const showRequirements = (missing: Requirement[]) =>
  openModal('CONFIRM', {
    showButton: false,
    body: (
      <>
        {phrase('requirements_unmet_smart_count', { smart_count: missing.length })}
        <ul>
          {missing.map((rule) => (
            <li key={JSON.stringify(rule)}>{describe(rule)}</li>
          ))}
        </ul>
      </>
    ),
  });

function describe(rule: Requirement) {
  if ('formName' in rule) return 'Missing Form Name';
  const { type, name, values } = rule;
  return [type && `type: ${type}`, name && `name: ${name}`, values && `value: ${values}`]
    .filter(Boolean)
    .join(' ');
}
