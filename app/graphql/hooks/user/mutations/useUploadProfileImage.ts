/*
 * Uploads the picture, then fetches the profile again so that the cache learns the new one.
 */
import { type UploadableFile, uploadFile } from 'app/_helpers/uploadFile';
import { useUpload } from 'app/graphql/hooks/user/helpers/useUpload';
import { useLazyMemberProfile } from 'app/graphql/hooks/user/query/useLazyMemberProfile';
import { useCallback } from 'react';

/** Uploads a member's picture and updates it wherever the member is shown. */
export function useUploadProfileImage({ userId }: { userId: number }) {
  // A cached profile would still hold the old picture, so the request must go to the server.
  const { getMemberProfile } = useLazyMemberProfile({ fetchPolicy: 'network-only' });
  const send = useCallback(
    async (file: UploadableFile) => {
      await uploadFile({ file, uploadRelativePath: `/members/${userId}.json`, fileKey: 'user_avatar_src' });
      // Has to follow the finished upload.
      await getMemberProfile({ userId });
    },
    [getMemberProfile, userId],
  );
  return useUpload(send);
}
