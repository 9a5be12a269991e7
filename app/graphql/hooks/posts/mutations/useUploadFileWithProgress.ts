import type { AttachmentDetailsFieldsFragment } from '__generated__/operations';
import { type UploadableFile, uploadFile } from 'app/_helpers/uploadFile';
import { useCallback, useEffect, useRef, useState } from 'react';

const ATTACHMENT_ENDPOINT = '/v2/attachments.json?status=draft';

/** A file that the server keeps until a post or comment is saved with it. */
export type UploadedAttachment = Omit<AttachmentDetailsFieldsFragment, '__typename'>;

interface UploadState {
  data: UploadedAttachment | null;
  /** How much of the file has been sent, in percent. */
  progressValue: number;
  error: Error | null;
  loading: boolean;
}

const NOT_STARTED: UploadState = { data: null, progressValue: 0, error: null, loading: false };

/** Uploads a file as soon as it is set, until the component unmounts. `retry` starts the upload again. */
export function useUploadFileWithProgress({ file }: { file: UploadableFile }) {
  const [state, setState] = useState(NOT_STARTED);
  const running = useRef<AbortController>(null);

  const uploadAttachment = useCallback(async () => {
    running.current?.abort();
    running.current = new AbortController();
    const { signal } = running.current;
    const change = (changes: Partial<UploadState>) => {
      if (!signal.aborted) setState((previous) => ({ ...previous, ...changes }));
    };
    change({ error: null, loading: true });
    const response = await uploadFile<{ attachment?: UploadedAttachment }>({
      file,
      uploadRelativePath: ATTACHMENT_ENDPOINT,
      fileKey: 'attachment',
      onUploadProgress: ({ loaded, total }) => change({ progressValue: Math.round((100 * loaded) / total) }),
      signal,
    }).catch(() => undefined);
    const failure = new Error('Error: attachment failed to upload.');
    change({
      loading: false,
      ...(response?.attachment ? { data: response.attachment } : { error: failure }),
    });
  }, [file]);

  useEffect(() => {
    void uploadAttachment();
    return () => running.current?.abort();
  }, [uploadAttachment]);

  return { ...state, retry: uploadAttachment };
}
