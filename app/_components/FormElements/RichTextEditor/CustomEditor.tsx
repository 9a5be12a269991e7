import { Loader } from 'app/_components/elements/NewLoader';
import { useEditorSettings } from 'app/graphql/hooks/settings/query/useEditorSettings';
import styled from 'app/theme/styled';
import { lazy, Suspense } from 'react';
import { getMinHeight, TOOLBAR_HEIGHT } from './editorHeights';
import type { RichTextEditorProps } from './RichTextEditor';

const LoadedEditor = lazy(() => import('./RichTextEditor'));

/** The editor with its own toolbars, for screens that have no settings to ask for. */
export function RichTextEditor(props: RichTextEditorProps) {
  return (
    <Suspense fallback={<Place {...props} />}>
      <LoadedEditor {...props} />
    </Suspense>
  );
}

/** The editor with the toolbars of the tenant. */
export function CustomEditor(props: RichTextEditorProps) {
  const { loading, data } = useEditorSettings();
  if (loading)
    return (
      <Place {...props}>
        <Loader size={30} isRelative />
      </Place>
    );
  return <RichTextEditor {...props} customSettings={data} />;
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
