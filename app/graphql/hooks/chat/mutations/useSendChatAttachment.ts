import { RestError } from 'app/_helpers/restClient';
import { type UploadableFile, uploadFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import { useCallback, useState } from 'react';

interface Outcome {
  loading: boolean;
  error?: unknown;
}

/** Sends a file as a message, which then arrives like everybody's messages. Never rejects. */
export function useSendChatAttachment({ roomId }: { roomId: number }) {
  const [outcome, setOutcome] = useState<Outcome>({ loading: false });
  // The same id for all retries, since the file may have arrived although the response was lost.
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
        // The server's reason, if it has rejected the file.
        const refusal = failure instanceof RestError ? (failure.data as { error?: unknown } | null) : null;
        setOutcome({ loading: false, error: refusal?.error ?? failure });
      }
    },
    [roomId, messageId],
  );
  return { sendChatAttachment, ...outcome };
}
