import type { TutorialType } from '__generated__/globalTypes';
import { useUserClientSettings } from './useUserClientSettings';

/** Whether a member has seen an introduction. Its `value` is 0 until then. */
export function useUserClientTutorialSettings({ userId, type }: { userId: number; type: TutorialType }) {
  const { loading, error, data } = useUserClientSettings({ userId });
  return { loading, error, data: data.redesignTutorials?.find((tutorial) => tutorial.type === type) };
}
