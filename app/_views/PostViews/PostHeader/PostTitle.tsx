/*
 * Shows the title as a placeholder while the post loads, as a heading in view mode and as an input
 * otherwise.
 */
import { ContentLoader } from 'app/_components/elements';
import { PostContextMode, TitleInput, usePostContextState } from 'app/_components/Post';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';

export function PostTitle() {
  const { saved, mode } = usePostContextState();
  if (!saved) return <ContentLoader width="20rem" height="2rem" />;
  // The input is tied to the post's form, so a post without a form shows no title here.
  if (mode !== PostContextMode.view) return saved.form && <TitleInput formId={saved.form.id} />;
  return <StyledTitle as="h1">{decodeEntities(saved.content?.title)}</StyledTitle>;
}

/**
 * The direction of the text follows the title itself, so an Arabic title reads from right to left
 * on an English page too. Long words may break anywhere.
 */
const StyledTitle = styled(T3)`
  margin: 0;
  overflow-wrap: anywhere;
  unicode-bidi: plaintext;
`;
