/*
 * Shows one custom profile field with an icon, a label and its value, which is read from the
 * member by the field's name. Nothing is rendered for a field without a value or one that has its
 * place elsewhere. The icon is looked up by name first, then by type, and is a dot if neither has
 * an entry.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faAddressBook } from '@fortawesome/free-solid-svg-icons/faAddressBook';
import { faAt } from '@fortawesome/free-solid-svg-icons/faAt';
import { faBriefcase } from '@fortawesome/free-solid-svg-icons/faBriefcase';
import { faCircleDot } from '@fortawesome/free-solid-svg-icons/faCircleDot';
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { faFile } from '@fortawesome/free-solid-svg-icons/faFile';
import { faFileImage } from '@fortawesome/free-solid-svg-icons/faFileImage';
import { faGlobe } from '@fortawesome/free-solid-svg-icons/faGlobe';
import { faLocationDot } from '@fortawesome/free-solid-svg-icons/faLocationDot';
import { faMobileScreenButton } from '@fortawesome/free-solid-svg-icons/faMobileScreenButton';
import { faPhone } from '@fortawesome/free-solid-svg-icons/faPhone';
import { faTag } from '@fortawesome/free-solid-svg-icons/faTag';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { bareRecord } from 'app/_helpers/bareRecord';
import type { FormField } from 'app/graphql/hooks/forms/getForm';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import dayjs from 'dayjs';
import { UserProfileAttribute } from './UserProfileAttribute';
import { valueOf } from './valueOf';

/**
 * The names to look up come from the form. On a plain object literal, a name such as "constructor"
 * would find an inherited function instead of no icon.
 */
const fieldNameIconMap: Partial<Record<string, IconDefinition>> = bareRecord({
  office_number: faPhone,
  mobile_number: faMobileScreenButton,
  company: faBriefcase,
  location: faLocationDot,
  biography: faAddressBook,
  alias: faTag,
  email: faEnvelope,
  external_user: faGlobe,
});

/**
 * The second choice, for names without an icon of their own: a mention field named "manager" gets
 * the at sign, but one named "location" keeps the location icon.
 */
const fieldTypeIconMap: Partial<Record<string, IconDefinition>> = {
  atoms: faFile,
  images: faFileImage,
  mention: faAt,
};

/** Fields that another part of the page shows. */
const SHOWN_ELSEWHERE = ['job_title', 'email'];

interface CustomFieldProps {
  field: FormField;
  user: MemberProfile;
}

/** The value of a profile field, if there is one. */
export function CustomFieldUserProfileAttribute({ field: { name, type, label }, user }: CustomFieldProps) {
  const value = valueOf(user, name);
  if (!value || SHOWN_ELSEWHERE.includes(name)) return null;
  // Dates are stored as Unix seconds and shown in the browser's time zone, month first: 129600 is
  // noon UTC on the second of January 1970 and gives 01/02/1970 in a zone near UTC. Other types
  // pass their value on unchanged.
  return (
    <ShowHideWrapper id={`profile-field-${name}`}>
      <UserProfileAttribute
        icon={fieldNameIconMap[name] ?? fieldTypeIconMap[type] ?? faCircleDot}
        label={label?.post}
        type={type}
        value={type === 'date' ? dayjs.unix(Number(value)).format('MM/DD/YYYY') : value}
      />
    </ShowHideWrapper>
  );
}
