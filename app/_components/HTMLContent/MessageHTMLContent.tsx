import { memo } from 'react';
import { HTML_CODE_TAG } from './htmlCodeTag';
import { IframeContent } from './IframeContent';
import { ParsedContent, type ParsedContentProps } from './ParsedContent';

/** Renders a stored text. */
export const MessageHTMLContent = memo(function MessageHTMLContent(props: ParsedContentProps) {
  const { textContent, isPlugin } = props;
  // The key remounts the iframe for another text, since its page requests the text only once.
  if (textContent.includes(HTML_CODE_TAG))
    return <IframeContent key={textContent} textContent={textContent} isPlugin={isPlugin} />;
  return <ParsedContent {...props} />;
});
