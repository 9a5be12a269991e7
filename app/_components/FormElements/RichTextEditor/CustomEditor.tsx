import { SearchType } from '__generated__/globalTypes';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { preloadable } from 'app/_helpers/preloadable';
import { useCachedLazySearch } from 'app/graphql/hooks/search';
import { useEditorSettings } from 'app/graphql/hooks/settings/query/useEditorSettings';
import { Suspense, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import EarlyText from './EarlyText';
import type { RichTextEditorProps } from './RichTextEditorProps';

const LoadedEditor = preloadable(() => import('./RichTextEditor'));

interface EditorItselfProps extends RichTextEditorProps {
  /** Its settings are still on their way. */
  isLoading?: boolean;
}

/** The editor by itself, which asks the server for nothing; for screens before the sign-in. */
export function RichTextEditor({ isLoading = false, ...others }: EditorItselfProps) {
  const props = { placeholder: 'type your message...', ...others };
  const early = useRef<HTMLDivElement>(null);
  const [isReady, setReady] = useState(false);
  const [isCodeHere, setCodeHere] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const [isCalled, setCalled] = useState(false);
  useEffect(() => void LoadedEditor.fetchCode().then(() => setCodeHere(true)), []);

  // A click or a word that is being composed would be torn apart.
  const isWelcome = isCodeHere && !isLoading && !isBusy;
  useEffect(() => {
    if (!isWelcome) return;
    // Between two events: the click or key that the browser is handing out would go to a field that is there no more.
    const calling = window.setTimeout(() => flushSync(() => setCalled(true)));
    return () => window.clearTimeout(calling);
  }, [isWelcome]);

  return (
    <>
      {!isReady && <EarlyText {...props} field={early} isLoading={isLoading} onBusy={setBusy} />}
      {isCalled && (
        // What was written stays when the editor's code can't be loaded.
        <ErrorBoundary>
          <Suspense>
            <LoadedEditor {...props} early={early} onReady={() => setReady(true)} />
          </Suspense>
        </ErrorBoundary>
      )}
    </>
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
  return (
    <RichTextEditor
      {...props}
      isLoading={loading}
      customSettings={data}
      {...(!disableAutocomplete && { searchMembers, searchHashtags })}
    />
  );
}
