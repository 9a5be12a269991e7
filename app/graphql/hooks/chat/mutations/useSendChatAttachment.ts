import { RestError } from 'app/_helpers/restClient';
import { type UploadableFile, uploadFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import { useCallback, useState } from 'react';

interface Outcome {
  loading: boolean;
  error?: unknown;
}

/** Sends one file as a message; it comes into the conversation as everybody's messages do. Never rejects. */
export function useSendChatAttachment({ roomId }: { roomId: number }) {
  const [outcome, setOutcome] = useState<Outcome>({ loading: false });
  // One for all tries, since the file may have arrived with only the answer lost.
  const [messageId] = useState(uuid);
  const sendChatAttachment = useCallback(
    async (file: UploadableFile) => {
      setOutcome({ loading: true });
      try {
        const { error } = await uploadFile<{ error?: unknown }>({
          file,
          uploadRelativePath: `/atoms/${roomId}/chat.json?uuid=${messageId}`,
          fileKey: 'atom',
        });
        setOutcome({ loading: false, error });
      } catch (failure) {
        // A server that refuses the file says why.
        const refusal = failure instanceof RestError ? (failure.data as { error?: unknown } | null) : null;
        setOutcome({ loading: false, error: refusal?.error ?? failure });
      }
    },
    [roomId, messageId],
  );
  return { sendChatAttachment, ...outcome };
}
