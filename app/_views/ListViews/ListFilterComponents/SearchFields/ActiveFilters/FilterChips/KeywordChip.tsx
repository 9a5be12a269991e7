import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { KeywordBase } from './KeywordBase';

/** Leads to the box where the words are typed. */
export function KeywordChip({ keyword }: { keyword: string }) {
  const { onFocusKeywordInput } = useSearchViewContextState();
  return <KeywordBase keyword={keyword} onClick={onFocusKeywordInput} />;
}
