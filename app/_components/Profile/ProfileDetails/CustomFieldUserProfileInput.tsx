/*
 * Renders the editor for one custom profile field, chosen by the field's type. The editor gets the
 * saved value and the unsaved one side by side, and each change goes to the profile context under
 * the field's name, without a request from here. Most editors are shared with posts, so the props
 * follow what those accept.
 */
import { Label } from 'app/_components/FormElements';
import { CheckboxAddEditMode } from 'app/_components/Post/fieldTypes/Checkbox/CheckboxAddEditMode';
import { DatasetSelectAddEditMode } from 'app/_components/Post/fieldTypes/DatasetSelect/DatasetSelectAddEditMode';
import { DateFieldAddEditMode } from 'app/_components/Post/fieldTypes/DateField/DateFieldAddEditMode';
import { InputFormFieldAddEditMode } from 'app/_components/Post/fieldTypes/InputFormField';
import { MentionAddEditMode } from 'app/_components/Post/fieldTypes/Mention/MentionAddEditMode';
import type { FieldLabel } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { TextareaAddEditMode } from 'app/_components/Post/fieldTypes/PostTextarea/TextareaAddEditMode';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import { ProfileContextActionType, useProfileContext } from 'app/_components/Profile/ProfileContext';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import type { FormField } from 'app/graphql/hooks/forms/getForm';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ComponentType } from 'react';
import { ProfileFileAttachmentsEditMode } from './ProfileFileAttachmentsEditMode';
import { valueOf } from './valueOf';

/**
 * The props that each entry of the table has to accept. Values are unknown because their format
 * depends on the editor.
 */
interface EditorProps {
  name: string;
  label: FieldLabel;
  options: unknown;
  savedValue: unknown;
  /** The unsaved value, which is kept when the member switches tabs. */
  editedValue: unknown;
  onChange: (value: unknown) => void;
}

/**
 * Defined outside the component so that each type keeps the same editor between renders. An editor
 * created while rendering would be remounted after each change and lose its focus.
 */
const editors: Partial<Record<string, ComponentType<EditorProps>>> = {
  input: InputFormFieldAddEditMode,
  // Leaves out the options, and passes on just the html if the textarea calls back with further
  // arguments.
  textarea: ({ onChange, options: _options, ...field }) => (
    <TextareaAddEditMode {...field} onChange={(html) => onChange(html)} />
  ),
  checkbox: CheckboxAddEditMode,
  mention: MentionAddEditMode,
  dataset_select: DatasetSelectAddEditMode,
  atoms: ProfileFileAttachmentsEditMode,
  images: ProfileFileAttachmentsEditMode,
  date: DateFieldAddEditMode,
};

/** Fields that another part of the page edits. */
const CHANGED_ELSEWHERE = ['email', 'external_user'];

interface CustomFieldProps {
  field: FormField;
  user: MemberProfile;
}

export function CustomFieldUserProfileInput({ field, user }: CustomFieldProps) {
  const { state, dispatch } = useProfileContext();
  const { name, type, label, options } = field;
  // Stays below useProfileContext, since hooks have to run in every render.
  if (CHANGED_ELSEWHERE.includes(name)) return null;
  // A type without an editor still shows its label with a notice, and never calls onChange.
  const Editor = editors[type] ?? MissingEditor;
  // The unsaved value is undefined until the first change. An update carries a single key, such as
  // { alias: "Al" }, and the reducer combines it with the edits of other fields. A missing label
  // becomes an empty object, so editors can read label.input without a check.
  return (
    <ShowHideWrapper id={`profile-field-${name}`}>
      <ValidationWrapper inputName={name}>
        <Editor
          name={name}
          label={label ?? {}}
          options={options}
          savedValue={valueOf(user, name)}
          editedValue={state.customFormFields?.[name]}
          onChange={(value) =>
            dispatch({
              type: ProfileContextActionType.setCustomFormFiled,
              customFormFieldUpdates: { [name]: value },
            })
          }
        />
      </ValidationWrapper>
    </ShowHideWrapper>
  );
}

/**
 * A const below its use works here, because it is read when a field renders and by then the module
 * has run to its end.
 */
const MissingEditor = ({ label }: EditorProps) => (
  <StyledNotice>
    <Label>{label.input}</Label>
    <StyledText>not defined yet</StyledText>
  </StyledNotice>
);

const StyledNotice = styled.div`
  padding-bottom: 0.5rem;
`;

const StyledText = styled(T6)`
  display: block;
  padding: 0.25rem;
`;
