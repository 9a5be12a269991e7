import { SearchType } from '__generated__/globalTypes';
import { useCachedLazySearch } from 'app/graphql/hooks/search';
import { useEditorSettings } from 'app/graphql/hooks/settings/query/useEditorSettings';
import { RichTextEditor } from './RichTextEditor';
import type { RichTextEditorProps } from './RichTextEditorProps';

export interface CustomEditorProps extends RichTextEditorProps {
  /** Limits the suggested members to this room. */
  roomId?: number | null;
  /** Turns off suggestions of members and hashtags. */
  disableAutocomplete?: boolean;
}

/** The rich-text editor with the tenant's toolbars and suggestions of members and hashtags. */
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
