import { memo } from 'react';
import { HTML_CODE_TAG } from './htmlCodeTag';
import { IframeContent } from './IframeContent';
import { ParsedContent, type ParsedContentProps } from './ParsedContent';

/** Shows a text as the editor and the platform store it. */
export const MessageHTMLContent = memo(function MessageHTMLContent(props: ParsedContentProps) {
  const { textContent, isPlugin } = props;
  // A framed page takes its text once, so another text needs another frame.
  if (textContent.includes(HTML_CODE_TAG))
    return <IframeContent key={textContent} textContent={textContent} isPlugin={isPlugin} />;
  return <ParsedContent {...props} />;
});
