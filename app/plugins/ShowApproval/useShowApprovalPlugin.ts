import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';

interface Options {
  roomIds?: readonly number[] | null;
  formIds?: readonly number[] | null;
}

/** Whether the member can approve this post. The plug-in names the rooms or forms whose posts need it. */
export function useShowApprovalPlugin() {
  const { saved: post } = usePostContextState();
  const { data } = usePlugins({ type: PluginType.ShowApproval });
  const { roomIds, formIds } = (data[0]?.typeSpecificProps ?? {}) as Options;
  const appliesHere = (ids?: readonly number[] | null, id?: number) => id !== undefined && ids?.includes(id);
  return {
    isShowApprovalPluginActive: Boolean(
      appliesHere(roomIds, post?.room?.id) || appliesHere(formIds, post?.form?.id),
    ),
    post,
  };
}
