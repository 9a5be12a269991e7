import { CombinedGraphQLErrors } from '@apollo/client';
import { RETRY_UNTIL_SUCCESS } from 'app/graphql/client/retryLink';
import { useCallback, useState } from 'react';

interface Publishing<Published> {
  publish: () => Promise<Published>;
  /** Fetches the published record if it has exactly this content. The argument is the context of the query. */
  find: (context?: object) => Promise<Published | undefined>;
}

/**
 * If the connection fails during publishing, only the response may be lost, and publishing again would notify everybody
 * twice. So this first fetches what is published. `isUnknown` is true until it responds.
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
        return find(RETRY_UNTIL_SUCCESS).finally(() => setUnknown(false));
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
