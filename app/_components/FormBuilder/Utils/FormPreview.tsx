/*
 * Turns a form's field definitions into a mock-up of the form, without saving or reporting any
 * input. `FormPreview` filters the fields and hands each one to `PreviewedField`, which normalizes
 * the labels and picks a drawing by type. Most drawings are a `Labelled` group around plain boxes;
 * only the dropdown uses a real control, so that its choices can be looked through. The mention
 * and hashtag inputs come last and depend on the options of the form, not on its fields.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faCaretDown } from '@fortawesome/free-solid-svg-icons/faCaretDown';
import { faFile } from '@fortawesome/free-solid-svg-icons/faFile';
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faVideo } from '@fortawesome/free-solid-svg-icons/faVideo';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Glyph } from 'app/_components/Icon/Glyph';
import { phrase } from 'app/_helpers/phrase';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { readChoices } from './dropdownChoices';
import type { FieldLabels, FormDefinition, FormField } from './formDefinition';
import { optionsOf } from './formPayload';

/**
 * Compared with the type of a field, not its name. A field that is merely named `ticket_id` passes
 * this filter and is handled in the switch below.
 */
const NOT_SHOWN = ['viewer_input', 'ticket_id'];

interface FormPreviewProps {
  /**
   * Drawn in array order. The names serve as React keys, so they have to be unique within the
   * form.
   */
  fields: FormField[];
  options?: FormDefinition['options'];
}

/** A read-only preview of a form as authors see it. */
export function FormPreview({ fields, options }: FormPreviewProps) {
  // Only the exact value 'disable' hides one of these inputs; any other value, undefined included,
  // shows it.
  const { mentions, hashtags } = optionsOf({ options });
  return (
    <StyledForm>
      {fields
        .filter(({ type }) => !NOT_SHOWN.includes(type))
        .map((field) => (
          <PreviewedField key={field.name} field={field} />
        ))}
      {mentions !== 'disable' && <Labelled label={phrase('mention_teammate')} />}
      {hashtags !== 'disable' && <Labelled label={phrase('add_a_hashtag')} />}
    </StyledForm>
  );
}

function PreviewedField({ field }: { field: FormField }) {
  const { type, name, values } = field;
  const labels = labelsOf(field);
  // Types that look the same share a case. A type that isn't listed draws nothing, so a new type
  // needs a case here to show up in the preview.
  switch (type) {
    case 'checkbox':
      return <Ticked>{labels.input}</Ticked>;
    case 'label':
      return <StyledNote>{labels.input}</StyledNote>;
    case 'title':
    case 'input':
      // The help desk template has a field of type `input` named `ticket_id`, which is dropped
      // here so that authors see no input for it.
      return name === 'ticket_id' ? null : <Labelled label={labels.input} />;
    case 'textarea':
      return (
        <Labelled label={labels.input}>
          <StyledBox style={{ minHeight: '6rem' }} />
        </Labelled>
      );
    case 'mention':
    case 'input_long':
    case 'input_double':
    case 'price':
      return <Labelled label={labels.input} />;
    case 'date':
      return (
        <Labelled label={labels.input}>
          <StyledBox style={{ width: '10rem' }} />
        </Labelled>
      );
    case 'dropdown':
      // The visible label isn't tied to the select, hence the aria-label. It falls back to the
      // field's name when the label is empty or absent.
      return (
        <Labelled label={labels.input}>
          <StyledSelect aria-label={labels.input || name}>
            {readChoices(values).map((choice, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a form may have equal options
              <option key={index}>{choice}</option>
            ))}
          </StyledSelect>
        </Labelled>
      );
    case 'atoms':
    case 'files':
      return <Upload label={labels.input} icon={faFile} text={phrase('upload_files')} />;
    case 'images':
      return <Upload label={labels.input} icon={faImage} text={phrase('upload_photos')} />;
    case 'video':
    case 'video_private':
      return (
        <Labelled label={labels.input}>
          <StyledBox style={{ minHeight: '8rem', placeContent: 'center' }}>
            Select video to upload or drop a video here
          </StyledBox>
          <StyledButton>
            <Glyph icon={faVideo} /> Upload Video
          </StyledButton>
        </Labelled>
      );
    // Draws the search and button labels but not `input`. The policy form's contact field thus
    // shows 'Select Person/Room to handle request' and 'Label for contact button', while 'Policy
    // Contact' doesn't appear.
    case 'contact':
      return (
        <StyledGroup>
          <Labelled label={labels.input_search}>
            <Closed />
          </Labelled>
          <Labelled label={labels.button_label_label} />
        </StyledGroup>
      );
    // Apart from the heading, everything here is fixed sample text, so the preview looks the same
    // whatever the field's other settings are.
    case 'event_datetime':
      return (
        <Labelled label={labels.input}>
          <Row texts={['21 April, 2038', '1:00 PM']} />
          to
          <Row texts={['21 April, 2038', '3:00 PM']} />
          <Ticked>All Day Event</Ticked>
          <Ticked>Prevent cancellations within 24 hours of event start time.</Ticked>
          Reminder Alerts:
          <StyledLine>
            <Closed />
            <Glyph icon={faXmark} />
          </StyledLine>
          <StyledLine>
            <Glyph icon={faPlus} /> Add an alert
          </StyledLine>
        </Labelled>
      );
    default:
      return null;
  }
}

/**
 * A label can be one string, a set of labels or absent. 'Priority' becomes an object with `input`
 * set to 'Priority', and an absent label becomes an empty object, so callers can read any label
 * without a check.
 */
function labelsOf({ label }: FormField): FieldLabels {
  return typeof label === 'string' ? { input: label } : (label ?? {});
}

/** Shows an empty text field if there are no children. */
const Labelled = ({ label, children }: { label?: string; children?: ReactNode }) => (
  <StyledGroup>
    <T6>{label}</T6>
    {children ?? <StyledBox />}
  </StyledGroup>
);

/**
 * The button is passed as a child, which keeps `Labelled` from adding its empty text field.
 */
const Upload = ({ label, icon, text }: { label?: string; icon: IconDefinition; text: string }) => (
  <Labelled label={label}>
    <StyledButton>
      <Glyph icon={icon} /> {text}
    </StyledButton>
  </Labelled>
);

const Ticked = ({ children }: { children?: ReactNode }) => (
  <StyledLine>
    <StyledSquare />
    {children}
  </StyledLine>
);

/**
 * Imitates a closed dropdown with a box and a caret; it can't be opened.
 */
const Closed = () => (
  <StyledBox style={{ justifyContent: 'flex-end' }}>
    <Glyph icon={faCaretDown} />
  </StyledBox>
);

/**
 * The texts are their own keys, so they must differ within one row, as a date and a time do.
 */
const Row = ({ texts }: { texts: string[] }) => (
  <StyledLine>
    {texts.map((text) => (
      <StyledBox key={text}>{text}</StyledBox>
    ))}
  </StyledLine>
);

const StyledForm = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  max-width: 31.25rem;
  padding: 1rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  font-size: 0.875rem;
  overflow-wrap: anywhere;
`;

const StyledGroup = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
`;

/**
 * In a line, the flex value makes neighbouring boxes share the width equally, such as the date and
 * time of an event.
 */
const StyledBox = styled.div`
  display: flex;
  flex: 1;
  align-items: center;
  box-sizing: border-box;
  width: 100%;
  min-height: 2.5rem;
  padding: 0.5rem 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;

const StyledButton = styled(StyledBox)`
  gap: 0.5rem;
  width: fit-content;
`;

const StyledSelect = styled.select`
  box-sizing: border-box;
  width: 100%;
  height: 2.5rem;
  padding: 0 0.5rem;
  border: none;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: inherit;
  font: inherit;
`;

const StyledLine = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

const StyledSquare = styled.span`
  flex: none;
  width: 1rem;
  height: 1rem;
  border-radius: 0.25rem;
  background: ${({ theme }) => theme.color.neutral[200]};
`;

const StyledNote = styled.div`
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;
