/*
 * Text styles that share one base, `T`, which sets only the font family and style from the theme.
 * The variants add weight, size and line height in rem, so they grow with the root font size. They
 * render as spans unless `as` names another element.
 */
import { DEFAULT_THEME } from './defaultTheme';
import styled from './styled';

// Falls back to the default font, since legacy dialogs and error screens render outside the theme.
const T = styled.span`
  font-family: ${({ theme }) => theme.font?.family ?? DEFAULT_THEME.font.family};
  font-style: ${({ theme }) => theme.font?.style ?? DEFAULT_THEME.font.style};
`;

export const T1 = styled(T)`
  font-weight: bold;
  font-size: 2.25rem;
  line-height: 2.5rem;
`;

export const T2 = styled(T)`
  font-weight: 600;
  font-size: 2.25rem;
  line-height: 2.5rem;
`;

export const T3 = styled(T)`
  font-weight: bold;
  font-size: 1.5rem;
  line-height: 2rem;
`;

export const T4 = styled(T)`
  font-weight: 600;
  font-size: 1.125rem;
  line-height: 1.5rem;
`;

export const T5 = styled(T)`
  font-weight: bold;
  font-size: 0.875rem;
  line-height: 1rem;
`;

export const T6 = styled(T)`
  font-weight: 600;
  font-size: 0.875rem;
  line-height: 1.25rem;
`;

export const T7 = styled(T)`
  font-weight: bold;
  font-size: 0.75rem;
  line-height: 1rem;
`;

/**
 * Later styles win, so only the line height of `T7` changes. It now equals the font size, which
 * leaves no extra space above and below a number.
 */
export const T7Counter = styled(T7)`
  line-height: 0.75rem;
`;

export const TContent = styled(T)`
  font-weight: 600;
  font-size: 0.9625rem;
  line-height: 1.25rem;
`;
