/*
 * Supplies the shared image picker with an icon and text ids, and spreads into it whatever the
 * upload hook returns for this member.
 */
import { faCircleUser } from '@fortawesome/free-solid-svg-icons/faCircleUser';
import { useUploadProfileImage } from 'app/graphql/hooks/user/mutations/useUploadProfileImage';
import { SelectImage } from './SelectImage';

export function SelectProfileImage({ userId }: { userId: number }) {
  return (
    <SelectImage
      icon={faCircleUser}
      text="select_profile_image"
      savingText="updating_profile_image"
      {...useUploadProfileImage({ userId })}
    />
  );
}
