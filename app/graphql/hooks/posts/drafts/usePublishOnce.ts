import { CombinedGraphQLErrors } from '@apollo/client';
import { UNTIL_ANSWERED } from 'app/graphql/client/lostAnswers';
import { useCallback, useState } from 'react';

interface Publishing<Published> {
  publish: () => Promise<Published>;
  /** Asks the server, in the context of the query, whether it is published just as it was sent. */
  find: (context?: object) => Promise<Published | undefined>;
}

/**
 * When the line breaks while something is published, only the answer may be lost, and publishing again would tell
 * everybody again. So the server is asked what has become of it. Until it can be, nobody knows: then `isUnknown`.
 */
export function usePublishOnce() {
  const [isUnknown, setUnknown] = useState(false);
  const publishOnce = useCallback(async <Published>({ publish, find }: Publishing<Published>) => {
    try {
      return await publish();
    } catch (failure) {
      if (CombinedGraphQLErrors.is(failure)) throw failure;
      const lookLater = () => {
        setUnknown(true);
        return find(UNTIL_ANSWERED).finally(() => setUnknown(false));
      };
      const published = await find()
        .catch(lookLater)
        .catch(() => undefined);
      if (!published) throw failure;
      return published;
    }
  }, []);
  return { publishOnce, isUnknown };
}
