/*
 * Puts an entry in front of a room's options that requests the address of the member list as CSV
 * and then downloads it. Without the plug-in or the options, the given value is returned as it is,
 * so undefined stays undefined. Otherwise the result is a new array, and the caller's own isn't
 * changed.
 */
import { downloadFile } from 'app/_helpers/downloadFile';
import { withinClick } from 'app/_helpers/withinClick';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { useRoomUsersCSV } from 'app/graphql/hooks/rooms';
import type { RoomOption } from 'app/graphql/hooks/rooms/RoomDetails';
import { useMemo } from 'react';

/** Adds the member list export to the top of a room's options, if the plug-in is active. */
export function useRouteLinkRoomMemberExport({
  options,
  roomId,
}: {
  options?: RoomOption[];
  roomId: string;
}) {
  const { isPluginActive } = usePlugins({ type: PluginType.RouteLinkRoomMemberExport });
  const { getRoomUsersCSV } = useRoomUsersCSV();
  return useMemo(() => {
    if (!isPluginActive || !options) return options;
    const exportMembers: RoomOption = {
      id: 'export_member_list',
      label: 'export_member_list',
      icon: 'faUsers',
      // The address is requested when the entry is chosen, not earlier. If the request fails, the
      // callback ends before the download.
      callback: async () => {
        const { getRoomUsersCSV: url } = await getRoomUsersCSV({ roomId });
        await withinClick();
        downloadFile(url);
      },
    };
    return [exportMembers, ...options];
  }, [isPluginActive, options, getRoomUsersCSV, roomId]);
}
