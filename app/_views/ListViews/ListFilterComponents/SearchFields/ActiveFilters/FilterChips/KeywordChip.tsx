import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { KeywordBase } from './KeywordBase';

/** The keyword as a chip. A click focuses the keyword input. */
export function KeywordChip({ keyword }: { keyword: string }) {
  const { onFocusKeywordInput } = useSearchViewContextState();
  return <KeywordBase keyword={keyword} onClick={onFocusKeywordInput} />;
}
