import { SearchType } from '__generated__/globalTypes';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { preloadable } from 'app/_helpers/preloadable';
import { useCachedLazySearch } from 'app/graphql/hooks/search';
import { useEditorSettings } from 'app/graphql/hooks/settings/query/useEditorSettings';
import styled from 'app/theme/styled';
import { Suspense } from 'react';
import { getMinHeight, TOOLBAR_HEIGHT } from './editorHeights';
import type { RichTextEditorProps } from './RichTextEditorProps';

const LoadedEditor = preloadable(() => import('./RichTextEditor'));

/** The editor by itself, which asks the server for nothing; for screens before the sign-in. */
export function RichTextEditor(props: RichTextEditorProps) {
  return (
    // What stands around the editor stays when its code can't be loaded.
    <ErrorBoundary>
      <Suspense fallback={<Place {...props} />}>
        <LoadedEditor {...props} />
      </Suspense>
    </ErrorBoundary>
  );
}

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
  if (loading)
    return (
      <Place {...props}>
        <Loader size={30} isRelative />
      </Place>
    );
  return (
    <RichTextEditor
      {...props}
      customSettings={data}
      {...(!disableAutocomplete && { searchMembers, searchHashtags })}
    />
  );
}

/** As high as the editor will be, so that nothing jumps when it arrives. */
function Place({
  hasDefaultMinHeight = true,
  hideToolbar = false,
  children,
}: RichTextEditorProps & { children?: React.ReactNode }) {
  const minHeight = getMinHeight({ isExpanded: false, hasDefaultMinHeight, isMobileDevice: false });
  return (
    <StyledPlace style={{ height: minHeight + (hideToolbar ? 0 : TOOLBAR_HEIGHT) }}>{children}</StyledPlace>
  );
}

const StyledPlace = styled.div`
  display: flex;
  justify-content: center;
  width: 100%;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;
