import { css, type Theme } from '@emotion/react';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';

/**
 * The styles of all messages, applied once to their list: with a styled component per row, the rows took most of the
 * time to open a chat. No element is positioned, since that would make each frame of scrolling slower.
 */
export const messageStyles = ({ theme }: { theme: Theme }) => css`
  /* Includes the last group's margin in the measured height. */
  .message-block {
    display: flow-root;
  }
  .chat-message-group {
    display: flex;
    align-items: flex-start;
    gap: 0.75rem;
    box-sizing: border-box;
    min-height: 2.5rem;
    margin: 0 1rem 1rem 0.25rem;
    padding-inline-start: 0.5625rem;
    border-inline-start: 3px solid ${theme.color.neutral[200]};
    &.is-own {
      border-color: ${theme.color.accentText};
    }
  }
  .messages {
    flex: 1;
    min-width: 0;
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
  /* Beside the message, below the profile picture. */
  .message-time {
    float: inline-start;
    width: 3.25rem;
    margin-inline-start: -3.25rem;
    line-height: 1.4rem;
    transition: color 0.1s;
  }
  .chat-message:not(:hover) .message-time {
    color: transparent;
  }

  @media ${theme.mediaBreakpoints.mobile} {
    .chat-message-group {
      gap: 0.5rem;
      margin: 0 0.5rem 1rem;
      padding: 0;
      border: none;
    }
    .message-time {
      display: none;
    }
  }
`;
