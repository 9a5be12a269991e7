/*
 * Shows editors a switch that allows or forbids comments while they view a post. The switch keeps
 * no state of its own: it displays the inverse of post.prohibitComments, a change only sends one
 * of two mutations, and its position follows once the post itself has changed.
 */
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { MaxWidthContainer } from 'app/_views/PostViews/MaxWidthContainer';
import { useIsAllowedToEdit } from 'app/_views/PostViews/useIsAllowedToEdit';
import { useDisableComments } from 'app/graphql/hooks/posts/mutations/useDisableComments';
import { useEnableComments } from 'app/graphql/hooks/posts/mutations/useEnableComments';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

export function EnableCommentsToggle({ post }: { post: SavedPost }) {
  const { mode } = usePostContextState();
  const isAllowedToEdit = useIsAllowedToEdit();
  const { enableComments } = useEnableComments({ postId: post.id });
  const { disableComments } = useDisableComments({ postId: post.id });
  // Comes after the hooks, since React needs the same hooks in every render.
  if (mode !== PostContextMode.view || !isAllowedToEdit) return null;
  return (
    <MaxWidthContainer>
      <Checkbox
        variant={CheckboxVariant.switch}
        label={<Translate id="enable_comments" />}
        inlineLabel
        checked={!post.prohibitComments}
        onChange={(_event, isEnabled) => void (isEnabled ? enableComments() : disableComments())}
      />
    </MaxWidthContainer>
  );
}
