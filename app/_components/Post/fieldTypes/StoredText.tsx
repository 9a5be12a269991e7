/*
 * Renders the HTML of a stored text in the style of post fields, and hands the inline attachments
 * to the HTML component together with it.
 */
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import type { InlineAttachment } from 'app/_components/HTMLContent/parseHTML';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';

interface StoredTextProps {
  text: string;
  inlineAttachments?: readonly InlineAttachment[];
}

/** The text of a field in a published post. */
export function StoredText({ text, inlineAttachments }: StoredTextProps) {
  // Rendered as a div, since the text can contain block elements such as paragraphs.
  return (
    <StyledText as="div">
      <MessageHTMLContent textContent={text} inlineAttachments={inlineAttachments} />
    </StyledText>
  );
}

const StyledText = styled(TContent)`
  margin: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
