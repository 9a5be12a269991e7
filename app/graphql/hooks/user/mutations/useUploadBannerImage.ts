/*
 * Chains two steps, the upload of the file and the change of the profile, and lets useUpload run
 * them as one.
 */
import { type UploadableFile, uploadFile } from 'app/_helpers/uploadFile';
import { useUpload } from 'app/graphql/hooks/user/helpers/useUpload';
import { useCallback } from 'react';
import { useUpdateUserBackgroundImage } from './useUpdateUserBackgroundImage';

/** Uploads an image and sets it as the profile's banner. */
export function useUploadBannerImage({ userId }: { userId: number }) {
  const { updateBackgroundImage } = useUpdateUserBackgroundImage({ userId });
  const send = useCallback(
    async (file: UploadableFile) => {
      const { thumbnail_url: relativeUrl } = await uploadFile<{ thumbnail_url?: string }>({
        file,
        uploadRelativePath: '/atoms.json?visible=1',
        fileKey: 'atom',
      });
      // Needs the address from the upload, so the steps cannot run side by side. Awaiting it keeps
      // the upload pending until the profile is saved.
      await updateBackgroundImage({ relativeUrl });
    },
    [updateBackgroundImage],
  );
  return useUpload(send);
}
