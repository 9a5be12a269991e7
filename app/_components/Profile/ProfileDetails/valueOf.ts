import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';

/** What the member's profile has in a field. */
export function valueOf({ customFormFields }: Pick<MemberProfile, 'customFormFields'>, fieldName: string) {
  return (customFormFields as Partial<Record<string, { value?: unknown }>> | null)?.[fieldName]?.value;
}
