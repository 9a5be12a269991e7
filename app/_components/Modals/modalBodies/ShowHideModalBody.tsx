/*
 * Edits one element's visibility lists and custom CSS, and merges the edits into the latest stored
 * setting on saving. Three versions take part: `opened` is the state at the start, `value`
 * collects the edits, and `save` fetches the current one from the server. `toValue` gives the
 * versions from outside the same shape, so that they can be compared. The fields only receive
 * default values; afterwards they report their changes through `change`.
 */
import { useApolloClient } from '@apollo/client/react';
import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons/faFloppyDisk';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { Button } from 'app/_components/FormElements';
import { CustomEditor } from 'app/_components/FormElements/RichTextEditor';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { byPart } from 'app/_helpers/mergeVersions';
import { stripTags } from 'app/_helpers/stripTags';
import { mergeUsersAndGroups, readUsersAndGroups, toUsersAndGroups } from 'app/graphql/hooks/search';
import { useSetShowHideSetting } from 'app/graphql/hooks/settings/mutations/useSetShowHideSetting';
import { GET_SHOW_HIDE_SETTINGS } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { capitalize, escape } from 'es-toolkit/string';
import { type SubmitEvent, useState } from 'react';
import { StyledActions } from './StyledActions';

/**
 * The lists have their own merge functions, so additions from two people are combined. If this
 * dialog adds user 1 while a colleague adds user 5, `showExclude` ends up with both.
 */
const mergeSettings = byPart<Required<ShowHideSetting>>({
  merges: { showExclude: mergeUsersAndGroups, showInclude: mergeUsersAndGroups },
});

interface ShowHideProps {
  /** The id of the element. */
  id: string;
  setting?: ShowHideSetting;
  closeModal: () => void;
}

/** Lets administrators choose who doesn't see an element, and how it looks. */
export default function ShowHideModalBody({ id, setting, closeModal }: ShowHideProps) {
  const client = useApolloClient();
  const { setShowHideSetting } = useSetShowHideSetting();
  const [isSaving, setSaving] = useState(false);
  const toastFailure = useFailureToast();
  // Computed once, because the fields take it as their default. The editor works with HTML, so the
  // CSS is first reduced to plain text and then escaped: `a > b` becomes `a &gt; b` and is
  // displayed as typed instead of being parsed as markup.
  const [shownAtFirst] = useState(() => ({
    showExclude: toUsersAndGroups(setting?.showExclude),
    showInclude: toUsersAndGroups(setting?.showInclude),
    customCSS: escape(readDeclarations(setting?.customCSS ?? '')),
  }));
  // The base of the merge must stay as it was at opening, even if the `setting` prop changes
  // later. `value` starts as the same object, so a part that nobody edits here still equals its
  // base and doesn't look like an edit.
  const [opened] = useState(() => toValue(setting));
  const [value, setValue] = useState(opened);
  // Builds on the current state, not on that of the last render, so changes to different parts in
  // quick succession don't overwrite each other.
  const change = (part: ShowHideSetting) => setValue((current) => ({ ...current, ...part }));

  const save = async () => {
    // A colleague may have changed the setting since the dialog was opened.
    const { data } = await client.query({ query: GET_SHOW_HIDE_SETTINGS, fetchPolicy: 'network-only' });
    const settings = data?.getShowHideSettings?.settings as Record<string, ShowHideSetting> | undefined;
    // An element without a stored setting gives `undefined`, which `toValue` turns into empty
    // lists and empty CSS.
    const merged = mergeSettings({ base: opened, edited: value, now: toValue(settings?.[id]) });
    await setShowHideSetting({ name: id, value: merged });
  };
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    setSaving(true);
    // If the query or the mutation fails, the dialog stays open with the edits, and the button is
    // enabled again.
    toastFailure(save()).then(closeModal, () => setSaving(false));
  };

  return (
    <StyledForm onSubmit={submit}>
      <T6>Component: "{id.split('-').map(capitalize).join(' ')}"</T6>
      <AsyncSearchAutoComplete
        type="userAndGroup"
        multiple
        label="Hide this element for:"
        defaultValue={shownAtFirst.showExclude}
        onStateChange={(chosen) => change({ showExclude: readUsersAndGroups(chosen) })}
      />
      <AsyncSearchAutoComplete
        type="userAndGroup"
        multiple
        label="except for:"
        defaultValue={shownAtFirst.showInclude}
        onStateChange={(chosen) => change({ showInclude: readUsersAndGroups(chosen) })}
      />
      <CustomEditor
        label="Custom CSS"
        placeholder="customize your css here"
        defaultValue={shownAtFirst.customCSS}
        onChange={(html) => change({ customCSS: readDeclarations(html) })}
        disableAutocomplete
        pluginConfig={{ imageEnabled: false, emojiEnabled: true }}
      />
      <StyledActions>
        <Button type="submit" width="auto" text="Save" rightIcon={faFloppyDisk} disabled={isSaving} />
      </StyledActions>
    </StyledForm>
  );
}

/**
 * Fills in missing parts. The lists take the same path through `toUsersAndGroups` and
 * `readUsersAndGroups` as a choice in the fields, so entries from the server and from the dialog
 * have the same form when they are merged.
 */
const toValue = (setting: ShowHideSetting = {}): Required<ShowHideSetting> => ({
  showExclude: readUsersAndGroups(toUsersAndGroups(setting.showExclude)),
  showInclude: readUsersAndGroups(toUsersAndGroups(setting.showInclude)),
  customCSS: setting.customCSS ?? '',
});

/** Converts the editor's HTML to CSS. Non-breaking spaces would make a declaration invalid. */
function readDeclarations(html: string) {
  return stripTags(html).replaceAll('\u00a0', ' ');
}

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 25rem;
  max-width: 100%;
`;
