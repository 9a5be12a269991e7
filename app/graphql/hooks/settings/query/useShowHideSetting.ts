/*
 * Picks one element's setting out of the map that the server returns for all elements. The result
 * is undefined both before the map arrives and when nobody has customized the element, so only
 * `loading` and `error` tell these cases apart.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetShowHideSettingsQuery, GetShowHideSettingsQueryVariables } from '__generated__/operations';
import { useSharedQuery } from 'app/graphql/client/useSharedQuery';
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';

export const GET_SHOW_HIDE_SETTINGS: TypedDocumentNode<
  GetShowHideSettingsQuery,
  GetShowHideSettingsQueryVariables
> = gql`
    query GetShowHideSettings {
      getShowHideSettings {
        id
        settings
      }
    }
  `;

/** Who an element is hidden from, and its custom style. All elements share one request. */
export function useShowHideSetting({ name }: { name: string }) {
  const { loading, error, data } = useSharedQuery(GET_SHOW_HIDE_SETTINGS);
  // The map is keyed by the element's name, the same `name` that useSetShowHideSetting sends.
  const settings = data?.getShowHideSettings?.settings as Record<string, ShowHideSetting> | undefined;
  return { loading, error, data: settings?.[name] as ShowHideSetting | undefined };
}
