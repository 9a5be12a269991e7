/*
 * Connects the banner upload to the shared SelectImage button, which receives upload and loading
 * from the spread result of the hook.
 */
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { useUploadBannerImage } from 'app/graphql/hooks/user/mutations/useUploadBannerImage';
import { SelectImage } from './SelectImage';

export function SelectBannerImage({ userId }: { userId: number }) {
  return (
    <SelectImage
      icon={faImage}
      text="select_banner_image"
      savingText="updating_banner_image"
      {...useUploadBannerImage({ userId })}
    />
  );
}
