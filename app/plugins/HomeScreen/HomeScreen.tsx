import { Loader } from 'app/_components/elements';
import { getSharedKey } from 'app/_helpers/auth';
import { isSafeAddress } from 'app/_helpers/isSafeAddress';
import { PageFrame } from 'app/plugins/PageFrame';
import { useMemo, useState } from 'react';
import { useHomeScreenPlugin } from './useHomeScreenPlugin';

/** The outside page that the administrators have chosen as the home page. */
export function HomeScreen() {
  const { data } = useHomeScreenPlugin();
  const [isLoading, setLoading] = useState(true);
  const address = useMemo(() => getAddress(data[0]?.typeSpecificProps), [data]);
  if (!address) return 'Invalid HomeScreen Url';
  return (
    <>
      {isLoading && <Loader size={90} />}
      <PageFrame title="HomeScreen" src={address} onLoad={() => setLoading(false)} />
    </>
  );
}

function getAddress(props: unknown) {
  const { url, sendSession } = (props ?? {}) as { url?: string; sendSession?: boolean };
  if (!url || !isSafeAddress(url)) return undefined;
  const address = new URL(url, window.location.href);
  if (sendSession) address.searchParams.set('shared_key', getSharedKey() || '');
  return address.href;
}
