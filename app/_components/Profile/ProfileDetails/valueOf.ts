/*
 * Looks up a custom field by name, giving undefined if the fields, the entry or its value is
 * missing.
 */
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';

/** The value of a profile field. */
export function valueOf({ customFormFields }: Pick<MemberProfile, 'customFormFields'>, fieldName: string) {
  return (customFormFields as Partial<Record<string, { value?: unknown }>> | null)?.[fieldName]?.value;
}
