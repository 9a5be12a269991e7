import { css, type Theme } from '@emotion/react';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';

/** How all messages look. It stands once, at their list: with styles of their own, rows took most of the time to open a chat. */
export const messageStyles = ({ theme }: { theme: Theme }) => css`
  .chat-message-group {
    position: relative;
    box-sizing: border-box;
    min-height: 3.5rem;
    padding: 0.5rem 1rem 0.5rem 4.25rem;
    &::before {
      content: '';
      position: absolute;
      inset: 0.5rem auto 0.5rem 0.25rem;
      width: 3px;
      border-radius: 2px;
      background: ${theme.color.neutral[200]};
    }
    &.is-own::before {
      background: ${theme.color.primary};
    }
  }
  .sender-picture {
    position: absolute;
    top: 0.5rem;
    left: 1rem;
  }
  .sender {
    display: flex;
    align-items: baseline;
    gap: 0.5rem;
  }
  .sender-name {
    ${bareButton}
    overflow: hidden;
    color: ${theme.color.accentText};
    font-weight: bold;
    font-size: 0.875rem;
    line-height: 1rem;
    text-overflow: ellipsis;
    white-space: nowrap;
    ${focusRing({ theme })}
  }
  time {
    color: ${theme.color.fadedText};
    font-weight: bold;
    font-size: 0.75rem;
    white-space: nowrap;
  }

  .chat-message {
    color: ${theme.color.neutral[600]};
    font-size: 1rem;
    line-height: 1.4;
    overflow-wrap: anywhere;
    user-select: text;
    &.is-unsent {
      color: ${theme.color.fadedText};
    }
    p {
      margin: 0;
    }
  }
  .message-time {
    position: absolute;
    left: 1rem;
    line-height: 1.4rem;
    transition: color 0.1s;
  }
  .chat-message:not(:hover) .message-time {
    color: transparent;
  }

  @media ${theme.mediaBreakpoints.mobile} {
    .chat-message-group {
      padding-inline: 2.5rem 0.5rem;
      &::before {
        display: none;
      }
    }
    .sender-picture {
      left: 0.5rem;
    }
    .message-time {
      display: none;
    }
  }
`;
