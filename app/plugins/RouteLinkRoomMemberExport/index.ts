export { useRouteLinkRoomMemberExport } from './useRouteLinkRoomMemberExport';
