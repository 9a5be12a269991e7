import type { PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { useEffect } from 'react';

interface ScriptProps {
  type?: string;
  url?: string;
  tagId?: string;
}

/** Adds the scripts that administrators have chosen by their addresses. A script stays until the page is left. */
export default function InjectableScriptContent({ plugins }: { plugins: readonly PluginRecord[] }) {
  useEffect(() => {
    for (const { typeSpecificProps } of plugins) {
      const { type, url, tagId = '' } = (typeSpecificProps ?? {}) as ScriptProps;
      if (type !== 'genericUrl' || !url) continue;
      const isThere = [...document.scripts].some((script) => script.getAttribute('src') === url);
      if (!isThere)
        document.body.append(Object.assign(document.createElement('script'), { src: url, id: tagId }));
    }
  }, [plugins]);
  return null;
}
