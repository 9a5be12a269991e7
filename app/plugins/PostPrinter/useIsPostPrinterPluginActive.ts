/*
 * Compares the surrounding post's form with the formId of each plug-in of this type; one match is
 * enough.
 */
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';

/** Whether posts of this post's form can be printed. */
export function useIsPostPrinterPluginActive() {
  const { saved } = usePostContextState();
  const { data } = usePlugins({ type: PluginType.PostPrinter });
  const isPostPrinterPluginActive = data.some(({ typeSpecificProps }) => {
    const { formId = 0 } = (typeSpecificProps ?? {}) as { formId?: number | string };
    // The settings form stores an edited id as text, so '12' has to become 12 first. Without a
    // saved post, the right side is undefined and equals no number, not even the fallback 0.
    return Number(formId) === saved?.form?.id;
  });
  return { isPostPrinterPluginActive };
}
