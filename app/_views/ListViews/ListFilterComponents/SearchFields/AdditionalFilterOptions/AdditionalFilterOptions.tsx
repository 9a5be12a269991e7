/*
 * Shows a switch that reveals the general filters for attachments, members, rooms, dates and
 * archived content. Their values live in the shared search state, not in this component. Single
 * values go through `onFieldChange`, while the attachment choice dispatches one update for several
 * fields, and `EntityField` also stores the picked entities.
 */
import { keyframes } from '@emotion/react';
import { SearchType } from '__generated__/globalTypes';
import { Checkbox, CheckboxVariant, Select } from 'app/_components/FormElements';
import { SearchActionType, useSearchContextState } from 'app/_components/Search/SearchContext';
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { EntityField } from 'app/_views/ListViews/ListFilterComponents/SearchFields/FieldTypes/EntityField';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { DateRangeFilter } from './DateRangeFilter';

/**
 * Each attachment kind is the ending of a field name: "image" belongs to `adv_has_image`. A new
 * kind also needs its field in `NO_ATTACHMENTS`, or it would be neither recognized as selected nor
 * reset by another choice.
 */
export const attachmentOptions = [
  { label: "Don't filter by attachments", value: 0 },
  { label: 'files', value: 'file' },
  { label: 'images', value: 'image' },
  { label: 'video', value: 'video' },
];

/**
 * Serves both as the list of attachment fields and as the update that resets them.
 */
const NO_ATTACHMENTS = { adv_has_file: 0, adv_has_image: 0, adv_has_video: 0 };

/** The filters that every search has, whichever form is chosen. */
export function AdditionalFilterOptions() {
  const { dispatch } = useSearchContextState();
  const { showMoreOptions, onShowMoreOptions, onFieldChange, activeFields } = useSearchViewContextState();
  // Finds the attachment field that is switched on. Fields reset to 0 may remain in
  // `activeFields`, so the name alone isn't enough. The select then gets the name without its
  // prefix, or 0 if none is on.
  const attachment = Object.keys(activeFields).find((name) => name in NO_ATTACHMENTS && activeFields[name]);
  // Makes the choice exclusive by writing all three fields in one update. The chosen field is
  // spread last to override its 0: "image" gives file 0, image 1 and video 0.
  const chooseAttachment = (kind: string | number) => {
    const chosen = kind ? { [`adv_has_${kind}`]: 1 } : {};
    dispatch({ type: SearchActionType.updateFields, fieldUpdates: { ...NO_ATTACHMENTS, ...chosen } });
  };
  return (
    <>
      <Checkbox
        variant={CheckboxVariant.switch}
        inlineLabel
        noBorder
        label={<Translate id="additional_filter_options" />}
        checked={showMoreOptions}
        onChange={onShowMoreOptions}
      />
      {showMoreOptions && (
        <StyledOptions>
          <Select
            padded
            label={<Translate id="attachments" />}
            options={attachmentOptions}
            value={attachment?.replace('adv_has_', '') ?? 0}
            onChange={({ target }) => chooseAttachment(target.value)}
          />
          <EntityField
            name="adv_members"
            label={<Translate id="search_from_member" />}
            type={SearchType.user}
            separator=","
          />
          <EntityField
            name="adv_loops"
            label={<Translate id="loops" />}
            type={SearchType.room}
            separator=","
            multiple
          />
          <DateRangeFilter />
          <Checkbox
            inlineLabel
            label={<Translate id="include_archived_content" />}
            checked={Boolean(activeFields.adv_include_archived)}
            onChange={(_event, checked) => onFieldChange({ name: 'adv_include_archived', value: checked })}
          />
        </StyledOptions>
      )}
    </>
  );
}

/**
 * Has no end state, so the animation runs to the element's normal opacity and position. It must be
 * declared before `StyledOptions`, whose template reads it when the module loads.
 */
const open = keyframes`
  from {
    opacity: 0;
    transform: translateY(-0.5rem);
  }
`;

/**
 * The animation is opt-in through the media query, so members who prefer reduced motion see the
 * options at once.
 */
const StyledOptions = styled.div`
  padding-top: 0.5rem;
  @media (prefers-reduced-motion: no-preference) {
    animation: ${open} 350ms;
  }
`;
