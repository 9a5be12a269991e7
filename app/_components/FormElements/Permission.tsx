/*
 * Lets the user pick a permission type and then an admin level, users or groups with the picker
 * for that type. The type and the level are kept in state, while the selected users and groups
 * only go to the caller. Changing the type just swaps the picker, and `onChange` runs with the
 * next choice in it. The value reported on mount has a shape of its own, which callers must be
 * able to tell from the later ones.
 */
import { GroupSelect } from 'app/_components/MaterialSelect/Async/GroupSelect';
import { UserSelect } from 'app/_components/MaterialSelect/Async/UserSelect';
import styled from 'app/theme/styled';
import { useLayoutEffect, useState } from 'react';
import { Label } from './Label';
import { Select } from './Select';

/**
 * An empty object stands for no selection, and a picker's selection arrives as a list.
 */
type Records = readonly object[] | Record<string, never>;

/** Who has a permission: members of an admin level, selected members or selected groups. */
export type PermissionValue =
  | { permissionType: 'admin'; permissionValue: 'super' }
  | { permissionType: string; adminLevelSelected: string; usersSelected: Records; groupsSelected: Records };

interface PermissionProps {
  title?: string;
  onChange: (value: PermissionValue) => void;
}

/**
 * Each word is key, label and value at once, so changing a word here also changes the reported
 * value.
 */
const toOptions = (words: readonly string[]) =>
  words.map((word) => ({ key: word, label: word, value: word }));
const permissionTypeOptions = toOptions(['admin', 'group', 'user']);
const adminLevelOptions = toOptions(['super', 'app', 'team', 'all']);

/**
 * @deprecated A field for permissions on the legacy screens. It always starts with super administrators, and reports
 * that when it mounts.
 */
export function Permission({ title, onChange }: PermissionProps) {
  const [permissionType, setPermissionType] = useState('admin');
  const [adminLevelSelected, setAdminLevel] = useState('super');

  // biome-ignore lint/correctness/useExhaustiveDependencies: reports the initial value once
  useLayoutEffect(() => onChange({ permissionType: 'admin', permissionValue: 'super' }), []);

  // Reports a complete record in which only the chosen part is filled. With the type "admin",
  // choosing "team" gives `adminLevelSelected: 'team'` and empty objects for users and groups.
  const choose = (chosen: {
    adminLevelSelected?: string;
    usersSelected?: Records;
    groupsSelected?: Records;
  }) => {
    // Choosing users or groups empties the level, so the level field has no selection when the
    // type returns to "admin".
    setAdminLevel(chosen.adminLevelSelected ?? '');
    // `chosen` is spread last so that it replaces the empty default of its own part.
    onChange({ permissionType, adminLevelSelected: '', usersSelected: {}, groupsSelected: {}, ...chosen });
  };
  return (
    <StyledPanel>
      <StyledTitle>
        <Label htmlFor="security_type" styles={{ fontSize: '.8rem' }}>
          {title}
        </Label>
      </StyledTitle>
      <Select
        label="Security Type"
        name="security_type"
        placeholder="Select Taluvren Security Type"
        options={permissionTypeOptions}
        value={permissionType}
        onChange={({ target }) => setPermissionType(target.value)}
        style={{ width: '100%', marginBottom: 10 }}
      />
      {permissionType === 'admin' && (
        <Select
          label="Admin Level"
          name="admin"
          placeholder="Select Taluvren Security Level"
          options={adminLevelOptions}
          value={adminLevelSelected}
          onChange={({ target }) => choose({ adminLevelSelected: target.value })}
          style={{ width: '100%', marginBottom: 10 }}
        />
      )}
      {permissionType === 'user' && (
        <UserSelect multiple onChange={(users) => choose({ usersSelected: listOf(users) })} />
      )}
      {permissionType === 'group' && (
        <GroupSelect multiple onChange={(groups) => choose({ groupsSelected: listOf(groups) })} />
      )}
    </StyledPanel>
  );
}

/** Multiple pickers always return a list. */
const listOf = (chosen: object | '') => (Array.isArray(chosen) ? chosen : []);

const StyledPanel = styled.div`
  box-sizing: border-box;
  width: 100%;
  padding: 8px;
  border-radius: 6px;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledTitle = styled.div`
  margin-bottom: 10px;
  text-transform: uppercase;
`;
