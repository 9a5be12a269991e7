/*
 * Edits the access rule in the settings context: a switch reveals a select for the security level,
 * and the custom level adds two pickers of members and groups. Each change goes through setACL as
 * a function of the previous rule, so a picker replaces its own list and leaves the rest as it is.
 * Nothing is sent from here; the rule stays in the context until the form is saved.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { Checkbox, CheckboxVariant, Container, Select } from 'app/_components/FormElements';
import { readUsersAndGroups, toUsersAndGroups } from 'app/graphql/hooks/search';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { useState } from 'react';
import { type AccessRule, usePluginSettings } from './PluginSettingsContext';

const SECURITY_OPTIONS = [
  { value: 'all', label: 'All members' },
  { value: 'superAdmin', label: 'Super Admin' },
  { value: 'appAdmin', label: 'App Admin' },
  { value: 'teamAdmin', label: 'Team Admin' },
  { value: 'internal', label: 'Only internal' },
  { value: 'external', label: 'Only external' },
  { value: 'custom', label: 'Custom user and group mapping' },
];

/** Lets administrators choose who sees the plug-in. */
export function ACLSettings() {
  const { acl, setACL } = usePluginSettings();
  const [isShown, setShown] = useState(false);
  // Choosing custom empties both lists, while the other levels leave them in the rule. The pickers
  // mount at that moment, so they start empty too, in step with the rule.
  const choose = (security: string) =>
    setACL((rule) => ({
      ...rule,
      security,
      ...(security === 'custom' && { includeUserGroupIds: [], excludeUserGroupIds: [] }),
    }));
  return (
    <>
      <Checkbox
        inlineLabel
        label="Show security settings"
        variant={CheckboxVariant.switch}
        checked={isShown}
        onChange={(_event, checked) => setShown(checked)}
      />
      {/* Hidden instead of unmounted, since the pickers keep the names of the selected members. An invalid picker shows itself again. */}
      <StyledRule hidden={!isShown} onInvalidCapture={() => setShown(true)}>
        <Container label="Security settings">
          <Select
            label="Who can see this plugin"
            options={SECURITY_OPTIONS}
            value={acl.security}
            onChange={({ target }) => choose(String(target.value))}
          />
          {acl.security === 'custom' && (
            <StyledRule>
              <AudiencePicker label="Turn this plugin on for" list="includeUserGroupIds" />
              <AudiencePicker label="except for:" list="excludeUserGroupIds" />
            </StyledRule>
          )}
        </Container>
      </StyledRule>
    </>
  );
}

/**
 * Leaves out security, so that a picker can't write a list of ids there.
 */
type List = Exclude<keyof AccessRule, 'security'>;

function AudiencePicker({ label, list }: { label: string; list: List }) {
  const { acl, setACL } = usePluginSettings();
  // Computed once, when the picker mounts, since a default value only sets the start. Later
  // changes to the rule, including the picker's own, don't feed back into it.
  const [shownAtFirst] = useState(() => toUsersAndGroups(acl[list]));
  return (
    <AsyncSearchAutoComplete
      type={SearchType.userAndGroup}
      multiple
      label={label}
      defaultValue={shownAtFirst}
      onStateChange={(chosen) => setACL((rule) => ({ ...rule, [list]: readUsersAndGroups(chosen) }))}
    />
  );
}

/**
 * The hidden attribute needs its own rule, since display: flex would otherwise win over the
 * browser's default and keep the block visible.
 */
const StyledRule = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  animation: ${fadeIn} 350ms;
  &[hidden] {
    display: none;
  }
`;
