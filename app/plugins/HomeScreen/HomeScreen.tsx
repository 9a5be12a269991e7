import { Loader } from 'app/_components/elements';
import { PageFrame } from 'app/plugins/PageFrame';
import { getPluginUrl } from 'app/plugins/pluginLinkUtils';
import { useMemo, useState } from 'react';
import { useHomeScreenPlugin } from './useHomeScreenPlugin';

interface Options {
  url?: string;
  sendSession?: boolean;
}

/** The external page that administrators have chosen as the home page. */
export function HomeScreen() {
  const { data } = useHomeScreenPlugin();
  const [isLoading, setLoading] = useState(true);
  const homeUrl = useMemo(() => {
    const { url = '', sendSession } = (data[0]?.typeSpecificProps ?? {}) as Options;
    return getPluginUrl({ baseUrl: url, sendSession });
  }, [data]);
  if (!homeUrl) return 'Invalid HomeScreen Url';
  return (
    <>
      {isLoading && <Loader size={90} />}
      <PageFrame title="HomeScreen" src={homeUrl} onLoad={() => setLoading(false)} />
    </>
  );
}
