import { MEMBER_TEXT } from 'app/plugins/zFrame/senders';
import styled from 'app/theme/styled';
import { memo } from 'react';
import { contentStyles } from './contentStyles';
import { embedMap } from './Embed';
import { readVideoLink } from './Embed/readVideoLink';
import { type InlineAttachment, memoParseHTML } from './parseHTML';

export interface ParsedContentProps {
  textContent: string;
  /** The files of the text's inline images. */
  inlineAttachments?: readonly InlineAttachment[];
  /** Keeps the style that the text gives its links. */
  keepLinkStyle?: boolean;
  /** Gives embedded pages in the text the rights of plug-ins. */
  isPlugin?: boolean;
}

/** Renders a stored text as components, followed by the players of linked videos. */
export const ParsedContent = memo(function ParsedContent({
  textContent,
  inlineAttachments,
  keepLinkStyle,
  isPlugin = false,
}: ParsedContentProps) {
  const { content, linksToEmbed } = memoParseHTML(textContent, { inlineAttachments, keepLinkStyle });
  return (
    <StyledContent
      className={`fr-view ${isPlain(textContent) ? 'is-plain' : ''}`}
      {...(!isPlugin && MEMBER_TEXT)}
    >
      {content}
      {linksToEmbed.map((url) => {
        const videoInfo = readVideoLink(url);
        if (!videoInfo) return null;
        const Player = embedMap[videoInfo.provider];
        return <Player key={url} videoInfo={videoInfo} />;
      })}
    </StyledContent>
  );
});

/**
 * Whether a text contains only paragraphs and simple formatting, as most messages do. Such text can't be positioned
 * outside its place.
 */
const isPlain = (text: string) => !/<(?!\/?(?:p|br|b|i|u|em|strong)\s*\/?>)/i.test(text);

const StyledContent = styled.div`
  ${contentStyles}
  overflow: auto hidden;
  /* A list of such texts scrolls more smoothly. */
  &.is-plain {
    contain: none;
    overflow: visible;
  }
`;
