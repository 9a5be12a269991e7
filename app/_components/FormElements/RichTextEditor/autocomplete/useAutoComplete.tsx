/*
 * Joins the suggestions for emoji, code, hashtags and members into one list and hands it to
 * `useTriggerMenu`. Hashtags and members take part only if their search is given. A new search
 * function rebuilds the list, so callers should keep these functions stable, while the select
 * callbacks may change with each render.
 */
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useMemo } from 'react';
import { emojiCollections } from './emojiCollections';
import { MemberSuggestion } from './MemberSuggestion';
import { suggestedCode, suggestedWord } from './markup';
import type { Collection } from './Suggestion';
import type { SuggestionSearches } from './SuggestionSearches';
import { useTriggerMenu } from './useTriggerMenu';

interface AutoCompleteOptions extends SuggestionSearches {
  /**
   * Null until the editing library has loaded.
   */
  engine: Engine | null;
  onMentionSelect: (member: SearchEntity) => void;
  onHashtagSelect: (hashtag: SearchEntity) => void;
}

const codeCollection: Collection = {
  trigger: '```',
  allowSpaces: true,
  // Offers one entry, the text after the backticks. If nothing follows them, a space stands in for
  // it.
  find: async (typed) => [{ key: 'code', entry: typed || ' ', markup: suggestedCode(typed) }],
};

/** Suggests members, hashtags, emoji and code blocks while the member types. */
export function useAutoComplete({
  engine,
  searchMembers,
  searchHashtags,
  ...callbacks
}: AutoCompleteOptions) {
  const latest = useLatest(callbacks);
  const collections = useMemo(() => {
    const hashtags = searchHashtags && {
      trigger: '#',
      find: async (typed: string) =>
        (await searchHashtags(typed)).map((hashtag) => ({
          key: hashtag.id,
          entry: `#${hashtag.label}`,
          markup: suggestedWord(`#${hashtag.label}`),
          // Looked up at the time of the pick, so a callback from a later render than the search
          // is used.
          onPick: () => latest.current.onHashtagSelect(hashtag),
        })),
    };
    const members = searchMembers && {
      trigger: '@',
      find: async (typed: string) =>
        (await searchMembers(typed)).map((member) => ({
          key: member.id,
          entry: <MemberSuggestion member={member} />,
          markup: suggestedWord(`@${member.typeSpecificProps.alias}`),
          onPick: () => latest.current.onMentionSelect(member),
        })),
    };
    // `findTrigger` takes the first collection that matches, so the order matters. A missing
    // search leaves `undefined`, which is dropped here.
    return [...emojiCollections, codeCollection, hashtags, members].filter(
      (collection): collection is Collection => collection !== undefined,
    );
  }, [searchHashtags, searchMembers, latest]);
  return useTriggerMenu(engine, collections);
}
