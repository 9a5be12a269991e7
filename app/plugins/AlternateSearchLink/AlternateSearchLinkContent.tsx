/*
 * Draws the button that carries the current keyword over to another search. The text and the
 * address come from the options of the first plug-in record, and the keyword from the `q`
 * parameter of the current URL.
 */
import { downloadFile } from 'app/_helpers/downloadFile';
import type { PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { useSearchParams } from 'react-router';

interface Options {
  linkText?: string;
  linkUrl?: string;
}

/** Opens the other search with the current keyword. */
export default function AlternateSearchLinkContent({ plugins }: { plugins: readonly PluginRecord[] }) {
  const [searchParams] = useSearchParams();
  const { linkText, linkUrl } = (plugins[0]?.typeSpecificProps ?? {}) as Options;
  // Both options are needed, so a half-configured plug-in shows nothing.
  if (!linkText || !linkUrl) return null;
  // Encoded, since other characters could end the keyword early or add to the URL.
  const keyword = encodeURIComponent(searchParams.get('q') ?? '').replaceAll('%20', ' ');
  // For `a&b c` the keyword is `a%26b c`. It is appended as it is, so `linkUrl` must end where the
  // keyword belongs.
  return (
    <StyledLink type="button" onClick={() => downloadFile(linkUrl + keyword)}>
      <T5>{linkText}</T5>
    </StyledLink>
  );
}

const StyledLink = styled.button`
  ${bareButton}
  align-self: flex-start;
  margin-top: 0.25rem;
  padding: 0.25rem 0;
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.accentText};
  ${focusRing}
`;
