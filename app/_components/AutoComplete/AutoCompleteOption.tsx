/*
 * Draws a picker option, both as a row of the open list and as a chip in the field.
 * `AutoCompleteOption` looks up a component by the option's type and falls back to the plain
 * label, and `renderOption` wraps the result in the list item that Material UI expects.
 */
import { faBan } from '@fortawesome/free-solid-svg-icons/faBan';
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import { ProfileIcon } from 'app/_components/elements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';
import { LinkNodeIcon } from 'app/_components/MenuRedesign/Menu/Components/NodeTypes/LinkNodeIcon';
import styled from 'app/theme/styled';
import type { ComponentType, HTMLAttributes, Key, ReactNode } from 'react';
import type { PickerOption } from './getDynamicOptions';

interface OptionProps {
  option: PickerOption;
  /** Whether this is a row of the list, not a chip. */
  listOption: boolean;
}

/** The properties of an option that its row shows. They depend on the option's type. */
interface ShownProps {
  id?: number;
  name?: string;
  avatarSrc?: string;
  displayName?: string;
  alias?: string;
  iconUrl?: string;
  iconName?: string;
  visibility?: string;
}

/**
 * Options without such properties give an empty object, so the components can destructure the
 * result without a check.
 */
const propsOf = (option: PickerOption): ShownProps =>
  'typeSpecificProps' in option ? option.typeSpecificProps : {};

function UserOption({ option }: OptionProps) {
  return (
    <>
      <ProfileIcon user={propsOf(option)} size={25} />
      <Name>{option.label}</Name>
    </>
  );
}

/**
 * Shows the name from the group's own properties, not the option's label.
 */
function GroupOption({ option }: OptionProps) {
  return (
    <>
      <Glyph icon={faUsers} />
      <Name>{propsOf(option).name}</Name>
    </>
  );
}

function RoomOption({ option }: OptionProps) {
  const { id, iconUrl, name, visibility } = propsOf(option);
  return (
    <>
      <LinkNodeIcon id={id} iconUrl={iconUrl} formType={visibility} showOnlineStatus={false} />
      <Name>{name}</Name>
    </>
  );
}

function LinkOption({ option }: OptionProps) {
  const { id, iconUrl, iconName } = propsOf(option);
  // A hook has to run on every render, so it is called even without an `iconName`. While it
  // returns no icon, the link's `iconUrl` is passed to `LinkNodeIcon` instead.
  const icon = useNamedIcon(iconName, 'solid');
  return (
    <>
      {icon ? <Glyph icon={icon} /> : <LinkNodeIcon id={id} iconUrl={iconUrl} showOnlineStatus={false} />}
      <Name>{option.label}</Name>
    </>
  );
}

/**
 * The id tells the placeholders apart: 'loader' gets the turning spinner, any other id the ban
 * sign.
 */
function PlaceholderOption({ option }: OptionProps) {
  const isLoader = option.id === 'loader';
  return (
    <>
      <Glyph icon={isLoader ? faSpinner : faBan} spin={isLoader} />
      <Name>{option.label}</Name>
    </>
  );
}

/**
 * Typed text such as Ann is offered in the list as Create "Ann", where the growing name pushes the
 * plus to the end of the row. Its chip shows just Ann.
 */
function UnknownOption({ option, listOption }: OptionProps) {
  if (!listOption) return <Name>{option.label}</Name>;
  return (
    <>
      <Name grow>Create "{option.label}"</Name>
      <Glyph icon={faPlus} />
    </>
  );
}

/**
 * Partial, because a type without an entry is still shown by its label.
 */
export const optionComponentMap: Partial<
  Record<NonNullable<PickerOption['type']>, ComponentType<OptionProps>>
> = {
  user: UserOption,
  group: GroupOption,
  room: RoomOption,
  hashtag: ({ option }) => <Name># {option.label}</Name>,
  link: LinkOption,
  'menu-placeholder': PlaceholderOption,
  unknown: UnknownOption,
};

/** An option, shown as its type requires, in the list or in a chip. */
export function AutoCompleteOption({
  option,
  listOption,
}: Omit<OptionProps, 'option'> & { option?: PickerOption }) {
  if (!option) return <Name>[Missing option.label]</Name>;
  // The capital letter matters: JSX would take a lowercase name for an HTML tag.
  const Content = option.type && optionComponentMap[option.type];
  return Content ? <Content option={option} listOption={listOption} /> : <Name>{option.label}</Name>;
}

/** The `renderOption` function for Material UI's autocomplete. */
export function renderOption(
  { key, ...row }: HTMLAttributes<HTMLLIElement> & { key: Key },
  option: PickerOption,
) {
  // React wants `key` passed directly, not inside a spread, hence its separate parameter.
  return (
    <li key={key} {...row}>
      <AutoCompleteOption option={option} listOption />
    </li>
  );
}

function Name({ children, grow = false }: { children: ReactNode; grow?: boolean }) {
  return (
    <StyledName dir="auto" style={grow ? { flex: 1 } : undefined}>
      {children}
    </StyledName>
  );
}

/**
 * A flex item doesn't shrink below its text by default. `min-width: 0` allows that, so a long name
 * ends in an ellipsis instead of overflowing the row or chip.
 */
const StyledName = styled.span`
  min-width: 0;
  overflow: hidden;
  font-size: 0.875rem;
  text-align: start;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
