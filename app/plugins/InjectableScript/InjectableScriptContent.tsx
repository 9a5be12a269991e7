import type { PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { useEffect } from 'react';
import { InjectableTypeMap, type ScriptOptions } from './InjectableTypeMap';

/** Adds the scripts of external services that administrators have chosen. A script stays until the page reloads. */
export default function InjectableScriptContent({ plugins }: { plugins: readonly PluginRecord[] }) {
  return plugins.map(({ id, typeSpecificProps }) => (
    <Script key={id} options={(typeSpecificProps ?? {}) as ScriptOptions} />
  ));
}

function Script({ options }: { options: ScriptOptions }) {
  // Compared as text, so that a refetch with the same options doesn't start the service again.
  const stored = JSON.stringify(options);
  useEffect(() => {
    const settings = JSON.parse(stored) as ScriptOptions;
    const service = InjectableTypeMap[settings.type ?? ''];
    if (!service) return undefined;
    const { src, tagId, onLoad } = service.prepare(settings);
    let isMounted = true;
    if (src) void loadScript(src, tagId).then(() => isMounted && onLoad?.());
    return () => {
      isMounted = false;
      service.leave?.();
    };
  }, [stored]);
  return null;
}

const scripts = new Map<string, Promise<void>>();

/** Resolves once the script has run. Stays pending if the script can't be loaded. */
function loadScript(src: string, tagId?: string) {
  const known = scripts.get(src);
  if (known !== undefined) return known;
  const loaded = new Promise<void>((resolve) => {
    const script = document.createElement('script');
    script.src = src;
    if (tagId !== undefined) script.id = tagId;
    script.addEventListener('load', () => resolve());
    document.body.append(script);
  });
  scripts.set(src, loaded);
  return loaded;
}
