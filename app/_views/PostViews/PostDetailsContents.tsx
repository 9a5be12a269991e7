/*
 * Lays out an opened post: notices, a card with the header, form fields, publish buttons and
 * footer, and then the comments. The post and its mode come from the post context, while the
 * publishing flag lives here and is shared with the publish buttons. One flag that records whether
 * the fields have arrived both releases the footer from its place below the screen and lets the
 * comments render. The comments stand outside the card, so they remain usable while the card is
 * inert during publishing.
 */
import { faGem } from '@fortawesome/free-regular-svg-icons/faGem';
import { Error as ErrorBox, Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Icon } from 'app/_components/Icon';
import { PostContextMode, PostFormFields, usePostContextState } from 'app/_components/Post';
import { InFlightAttachmentsContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { PostCoverContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/PostCoverContext';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { useDocumentTitle } from 'app/_helpers/hooks/useDocumentTitle';
import { bringIntoView } from 'app/_helpers/scrollPane';
import { useForm } from 'app/graphql/hooks/forms';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { PostShareButton } from 'app/plugins/PostShareButton';
import { fadedWhileInert } from 'app/theme/fadedWhileInert';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import { useTheme } from 'app/theme/useTheme';
import { useLayoutEffect, useRef, useState } from 'react';
import { MaxWidthContainer } from './MaxWidthContainer';
import { PostComments } from './PostComments';
import { PostFloatingActions } from './PostFloatingActions';
import { PostFooter } from './PostFooter';
import { EnableCommentsToggle } from './PostFooter/EnableCommentsToggle';
import { PostHeader } from './PostHeader';
import { PostPlugins } from './PostPlugins';
import { PublishButtons } from './PublishButtons';

/**
 * Keeps the post's footer below the visible part of the page until the fields above it have loaded. Nobody sees it
 * move, but the buttons already work.
 */
const BELOW_SCREEN = { position: 'relative', top: '100vh' } as const;

interface PostDetailsContentsProps {
  postId: number;
  /**
   * The caller sets this once the page has been taller than the window and doesn't reset it, so a
   * page that stays short gets no end mark.
   */
  showFooter: boolean;
  /** The post was deleted or became inaccessible while the member was writing on this page. */
  isGone: boolean;
  onRetry: () => Promise<unknown>;
}

export function PostDetailsContents({ postId, showFooter, isGone, onRetry }: PostDetailsContentsProps) {
  const { saved, mode, shouldScrollUp, errorFetching } = usePostContextState();
  const card = useRef<HTMLDivElement>(null);
  const [isPublishing, setPublishing] = useState(false);
  // A document title is plain text, so an entity such as `&amp;` would otherwise appear literally.
  useDocumentTitle(decodeEntities(saved?.content?.title));

  const isEdit = mode === PostContextMode.edit;
  // A layout effect runs before the browser paints, so an instant jump to the top of the card
  // doesn't first flash the old position. Only edit mode asks for a scroll that isn't instant.
  useLayoutEffect(() => {
    if (shouldScrollUp && card.current) bringIntoView(card.current, { toTop: true, isInstant: !isEdit });
  }, [shouldScrollUp, isEdit]);

  // Content below the fields would move down when they load.
  const { loading: isFormLoading } = useForm({ formId: saved?.form?.id });
  // Goes from false to true only. If the form loads again later, the footer therefore isn't pushed
  // back below the screen and the comments aren't replaced by their loader.
  const [areFieldsHere, setFieldsHere] = useState(false);
  // `form` is undefined if the post only comes from a list, and null if it has no form.
  const hasNoForm = saved?.form === null;
  // With a form, this waits until the form has loaded. With `form` null it is true at once, and
  // with `form` undefined it waits until the full post arrives or fetching fails. Setting state
  // during render makes React render again before it shows the children, and the `!areFieldsHere`
  // check keeps that from looping.
  if (!areFieldsHere && (saved?.form ? !isFormLoading : hasNoForm || errorFetching)) setFieldsHere(true);

  const loadingText = useTranslate({ id: 'loading_post_details' });
  // The form is tested before the error, so a failed refetch doesn't replace fields that are
  // already shown. The loader is left for a post whose form is still unknown; a post with `form`
  // null gets neither fields nor loader.
  return (
    <>
      {isGone && <StyledNotice error={{ message: <Translate id="post_gone_text_kept" /> }} />}
      {saved?.archived && (
        <StyledArchived>
          <Translate id="archived_post_message" />
        </StyledArchived>
      )}
      <StyledCard ref={card} inert={isPublishing}>
        <InFlightAttachmentsContextProvider mode={mode}>
          <PostHeader />
          {saved && <PostShareButton />}
          {saved?.form ? (
            <PostCoverContextProvider>
              <PostFormFields formId={saved.form.id} />
            </PostCoverContextProvider>
          ) : errorFetching ? (
            <FailedLoad error={errorFetching} onRetry={onRetry} />
          ) : (
            !hasNoForm && <Loader size={30} isRelative text={loadingText} />
          )}
          <PostPlugins post={card} />
          <PublishButtons isPublishing={isPublishing} setPublishing={setPublishing} />
        </InFlightAttachmentsContextProvider>
        <div style={areFieldsHere ? undefined : BELOW_SCREEN}>
          <PostFooter />
        </div>
      </StyledCard>
      <PostComments postId={postId} isPostHere={areFieldsHere}>
        {saved && !saved.archived && <EnableCommentsToggle post={saved} />}
        {showFooter && <EndOfPost />}
      </PostComments>
      {saved && <PostFloatingActions post={saved} />}
    </>
  );
}

function EndOfPost() {
  return (
    <StyledEnd>
      <Icon icon={faGem} color={useTheme().color.accentText} />
      <T6>
        <Translate id="you_reached_the_end" />
      </T6>
    </StyledEnd>
  );
}

/**
 * The faded style belongs to the `inert` attribute that the card gets while publishing.
 */
const StyledCard = styled(MaxWidthContainer)`
  padding: 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  ${fadedWhileInert}
`;

/**
 * Sticks to the top, so that the notice stays in view while the member scrolls down to the text
 * they were writing.
 */
const StyledNotice = styled(ErrorBox)`
  position: sticky;
  top: 0.5rem;
  z-index: 2;
  max-width: 37.5rem;
  margin-bottom: 0.5rem;
`;

const StyledArchived = styled(T5)`
  display: block;
  max-width: 37.5rem;
  margin: 0 auto 0.5rem;
  text-align: center;
`;

const StyledEnd = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  padding: 1rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
