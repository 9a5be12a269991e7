import { SearchType } from '__generated__/globalTypes';
import { useCachedLazySearch } from 'app/graphql/hooks/search';
import { useEditorSettings } from 'app/graphql/hooks/settings/query/useEditorSettings';
import { RichTextEditor } from './RichTextEditor';
import type { RichTextEditorProps } from './RichTextEditorProps';

export interface CustomEditorProps extends RichTextEditorProps {
  /** Only members of this room are suggested. */
  roomId?: number | null;
  /** Suggests neither members nor hashtags. */
  disableAutocomplete?: boolean;
}

/** The editor with the tenant's toolbars, which suggests members and hashtags. */
export function CustomEditor({ roomId, disableAutocomplete = false, ...props }: CustomEditorProps) {
  const { loading, data } = useEditorSettings();
  const preFetch = !disableAutocomplete;
  const { cachedSearch: searchMembers } = useCachedLazySearch({ type: SearchType.user, roomId, preFetch });
  const { cachedSearch: searchHashtags } = useCachedLazySearch({ type: SearchType.hashtag, preFetch });
  return (
    <RichTextEditor
      {...props}
      isLoading={loading}
      customSettings={data}
      {...(!disableAutocomplete && { searchMembers, searchHashtags })}
    />
  );
}
