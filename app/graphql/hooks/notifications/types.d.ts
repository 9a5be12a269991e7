export type { NotificationKind } from '__generated__/globalTypes';
