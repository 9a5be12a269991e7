import { MEMBER_TEXT } from 'app/plugins/zFrame/senders';
import styled from 'app/theme/styled';
import { memo } from 'react';
import { contentStyles } from './contentStyles';
import { embedMap } from './Embed';
import { readVideoLink } from './Embed/readVideoLink';
import { type InlineAttachment, memoParseHTML } from './parseHTML';

export interface ParsedContentProps {
  textContent: string;
  /** The files that the text's inline images stand for. */
  inlineAttachments?: readonly InlineAttachment[];
  /** Links keep the look that the text gives them. */
  keepLinkStyle?: boolean;
  /** Pages framed in the text may ask of the app what plug-ins may. */
  isPlugin?: boolean;
}

/** A stored text as components of the app, followed by the players of the videos that it links to. */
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
      {linksToEmbed.map((address) => {
        const videoInfo = readVideoLink(address);
        if (!videoInfo) return null;
        const Player = embedMap[videoInfo.provider];
        return <Player key={address} videoInfo={videoInfo} />;
      })}
    </StyledContent>
  );
});

/** Whether a text is only paragraphs and bare emphasis, as most messages are: nothing in it can leave its place. */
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
