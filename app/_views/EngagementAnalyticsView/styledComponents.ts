/*
 * Styles the activity table: rows drawn as separate cards, a wide first column and links that wrap
 * long names. Header and data cells share one set of column rules, so they stay aligned. Only rows
 * with the data-row class get the card look and the pointer.
 */
import { css } from '@emotion/react';
import { focusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { Link } from 'react-router';

export const StyledTable = styled.table`
  width: 100%;
  border-collapse: separate;
  border-spacing: 0 0.5rem;
`;

/**
 * Uses an outline for the edge, since a table row can't have a border of its own while the table's
 * borders are separate.
 */
export const StyledRow = styled.tr`
  &.data-row {
    border-radius: 0.375rem;
    cursor: pointer;
    ${({ theme }) => css`
      box-shadow: ${theme.shadow.light};
      outline: 1px solid ${theme.color.neutral[200]};
      ${hoverOnly(css`
        &:hover {
          background: ${theme.color.neutral[50]};
        }
      `)}
    `}
  }
`;

/** The first column is four times as wide as each of the others, if their headings fit. */
const cell = css`
  width: 17%;
  padding: 0.25rem;
  text-align: center;
  &:first-of-type {
    width: 66%;
    text-align: start;
  }
`;

export const StyledHeaderCell = styled(T6.withComponent('th'))`
  ${cell}
  color: ${({ theme }) => theme.color.fadedText};
`;

export const StyledDataCell = styled(T6.withComponent('td'))`
  ${cell}
`;

/**
 * Breaks even inside a word, so that a long unbroken name can't widen the column.
 */
export const StyledLink = styled(Link)`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.25rem 0;
  border-radius: 0.375rem;
  color: inherit;
  text-decoration: none;
  overflow-wrap: anywhere;
  ${focusRing}
`;
