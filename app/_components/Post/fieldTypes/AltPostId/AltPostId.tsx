/*
 * Lets the member pick or type the ids of a post, and stores them as one comma-separated text.
 * That text is split into search entities once for the picker's initial selection, and each change
 * joins the picked entities back into text. After that the picker owns the selection, and the
 * value only flows outwards.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { InformationLabel } from 'app/_components/FormElements';
import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import { type PostFieldProps, readOptions } from 'app/_components/Post/fieldTypes/PostFieldProps';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchAltPostIdEntity } from 'app/graphql/hooks/search/utils';
import { useState } from 'react';

const INFORMATION_MODAL_PROPS = {
  title: 'Assigning a unique ID',
  paragraphs: [
    'Add an ID to a post to add it to the list of available prerequisites for other training/events.',
    `The same ID can be assigned to multiple training/events. In the case of multiple events with \n\t\tthe same ID it is evaluated as an 'OR' when determining if a person has completed the training/events.`,
    `If you want to make multiple posts required (AND) you can assign different ID's \n\t\tto the requirements and then have those multiple IDs as prerequisites for the gated content`,
  ],
};

/** Ids by which other posts can refer to this one as a prerequisite. Only visible while editing. */
export const AltPostId = inTwoModes(() => null, AltPostIdAddEditMode);

function AltPostIdAddEditMode({ label, options, savedValue, editedValue, onChange }: PostFieldProps) {
  // The initializer runs on the first render only, so later values don't reset the picker. Empty
  // parts are dropped: "A1,,B2" gives two entities, and an empty text gives none instead of one
  // with an empty id.
  const [startingSelection] = useState(() =>
    String(editedValue ?? savedValue ?? '')
      .split(',')
      .filter(Boolean)
      .map((altPostId) => getSearchAltPostIdEntity({ altPostId })),
  );
  // Only a limit of 1, as a number or as text, restricts the picker to one id. Without a limit,
  // Number gives NaN, which isn't 1, so several are allowed.
  return (
    <>
      <AsyncSearchAutoComplete
        label={label.input}
        type={SearchType.altPostId}
        multiple={Number(readOptions(options).limit) !== 1}
        allowCreateOption
        padded
        defaultValue={startingSelection}
        onStateChange={(entities) => onChange(entities.map(toId).join(','))}
      />
      <InformationLabel padded text="Learn about unique IDs" modalProps={INFORMATION_MODAL_PROPS} />
    </>
  );
}

/** Typed text becomes a new id. */
function toId({ type, label, typeSpecificProps }: SearchEntity) {
  // An entity of type "unknown" has no id of its own yet, so its label is the id. For the others
  // the label is only for display.
  return type === 'unknown' ? label : String(typeSpecificProps.altPostId ?? '');
}
