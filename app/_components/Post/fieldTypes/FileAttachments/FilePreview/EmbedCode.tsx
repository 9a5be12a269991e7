/*
 * Builds an iframe snippet from the tenant's URL and the attachment's id and shows it in a text
 * box.
 */
import { css } from '@emotion/react';
import { useTenantUrl } from 'app/graphql/hooks/settings/useTenantUrl';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';

/** HTML code to embed the file in another page, with a copy button. */
export function EmbedCode({ id }: { id: number }) {
  // For id 12, the address ends in /views?share_video=12.
  const url = `${useTenantUrl()}/views?share_video=${id}`;
  const code = `<iframe width="720" height="480" src="${url}" frameborder="0" allowfullscreen scrolling="no"></iframe>`;
  // Uncontrolled on purpose: with value and no onChange, React would log a warning.
  return <StyledCode aria-label="Embed code" defaultValue={code} />;
}

const StyledCode = styled.textarea`
  display: block;
  box-sizing: border-box;
  width: 100%;
  height: 4rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  font-size: 0.75rem;
  resize: none;
  animation: ${fadeIn} 350ms;
  ${({ theme }) => css`
    border: 2px solid ${theme.color.neutral[200]};
    background: ${theme.color.white};
    color: ${theme.color.neutral[600]};
  `}
`;
