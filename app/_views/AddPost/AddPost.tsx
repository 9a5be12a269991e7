/*
 * Shows the composer as two tabs, one for a regular post and one for a private post, inside an
 * error boundary and the post context. The selected tab and isPrivate in that context are kept in
 * step: the context picks the first tab, and later tab changes write back to it. While a post is
 * being published, the whole composer is inert.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { fadedWhileInert } from 'app/theme/fadedWhileInert';
import styled from 'app/theme/styled';
import { useState } from 'react';
import { AddPostHeader } from './AddPostHeader';
import { useComposerContext } from './ComposerContext';
import { PrivatePost } from './PrivatePost';
import { RegularPost } from './RegularPost';
import { useUploadingDraft } from './uploadingDrafts';
import { useCloseForOtherTab } from './useCloseForOtherTab';
import { useConfirmLosingText } from './useConfirmLosingText';
import { withPostContextProvider } from './withPostContextProvider';

const PRIVATE_TAB = 'private-post';

/** The composer of posts, for a room or for chosen people. */
export const AddPost = withPostContextProvider(() => (
  <ErrorBoundary>
    <Composer />
  </ErrorBoundary>
));

export default AddPost;

function Composer() {
  const { saved, savingDraft, isPrivate, setIsPrivate } = usePostContextState();
  const { isPublishing } = useComposerContext();
  // Keeps the value of the first render, so that defaultSelected doesn't change when onTabChange
  // updates isPrivate.
  const [startsPrivate] = useState(isPrivate);
  useConfirmLosingText();
  useUploadingDraft();
  useCloseForOtherTab();
  // A saved post can't switch kind: if saved.isPrivate is true, the regular tab is disabled, and
  // if false, the private one. Before the first save it is undefined, so both are open, except
  // while a draft is being saved.
  const tabs = [
    {
      id: 'regular-post',
      label: <Translate id="post" />,
      component: <RegularPost />,
      disabled: savingDraft || saved?.isPrivate === true,
    },
    {
      id: PRIVATE_TAB,
      label: <Translate id="private" />,
      component: <PrivatePost />,
      disabled: savingDraft || saved?.isPrivate === false,
    },
  ];
  return (
    <StyledComposer inert={isPublishing}>
      <ScrollAdjustableTabHeader
        headerComponent={<AddPostHeader />}
        tabs={tabs}
        defaultSelected={startsPrivate ? 1 : 0}
        onTabChange={(id) => setIsPrivate(id === PRIVATE_TAB)}
      />
    </StyledComposer>
  );
}

const StyledComposer = styled.div`
  height: 100%;
  ${fadedWhileInert}
`;
