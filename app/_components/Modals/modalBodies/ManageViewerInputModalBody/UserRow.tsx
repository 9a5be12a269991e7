/*
 * Shows one member with a status menu and, if check-in is enabled, a checkbox. Both controls show
 * the same value and go through `change`, which displays the choice immediately, sends it with one
 * of two mutations, and then returns to the value from the server's list.
 */
import { Select } from 'app/_components/FormElements';
import { CheckControl } from 'app/_components/FormElements/NewCheckbox/CheckControl';
import { useAdminCheckInUser } from 'app/graphql/hooks/posts/mutations/useAdminCheckInUser';
import { useAdminSetViewerInput } from 'app/graphql/hooks/posts/mutations/useAdminSetViewerInput';
import styled from 'app/theme/styled';
import { T6, T7 } from 'app/theme/typography';
import { capitalize } from 'es-toolkit';
import { useState } from 'react';
import { type Answering, type AnswerRow, CHECKED_IN, getChoice } from './answerOptions';

/** A member's name and response. */
export function UserRow({ user, response, checkedIn, ...answering }: AnswerRow & Answering) {
  const { postId, addCheckIn, checkInReverseStatus = '' } = answering;
  const { adminSetViewerInput } = useAdminSetViewerInput({ postId, userId: user.id });
  const { adminCheckInUser } = useAdminCheckInUser({ postId, userId: user.id });
  const choice = getChoice({ response, checkedIn }, answering);
  /** The selected response until the server's list contains it. */
  const [chosen, setChosen] = useState<string>();
  const shown = chosen ?? choice.value;

  const change = async (value: string) => {
    setChosen(value);
    // The responses of a checkbox are sent as numbers.
    const newValue = /^[01]$/.test(value) ? Number(value) : value;
    // Checking in has its own mutation without a value. Other responses are sent as they are,
    // except that '1' becomes the number 1; 'yes' or '10' stays text.
    await (value === CHECKED_IN ? adminCheckInUser() : adminSetViewerInput({ newValue }));
    // Cleared only if no other choice was made meanwhile. If A and then B is selected, the end of
    // A's request leaves B on display.
    setChosen((latest) => (latest === value ? undefined : latest));
  };
  // A fragment, because these elements are the cells of the list row's grid: three columns with
  // check-in, two without.
  return (
    <>
      <StyledName>
        <T6 dir="auto">{user.displayName}</T6>
        {user.status && user.status !== 'active' && <StyledStatus>{capitalize(user.status)}</StyledStatus>}
      </StyledName>
      {addCheckIn && (
        <StyledBox>
          <CheckControl
            type="checkbox"
            aria-label={`Check in ${user.displayName}`}
            checked={shown === CHECKED_IN}
            onChange={({ target }) => void change(target.checked ? CHECKED_IN : checkInReverseStatus)}
          />
        </StyledBox>
      )}
      <Select
        aria-label={`Status of ${user.displayName}`}
        options={choice.options}
        value={shown}
        onChange={({ target }) => void change(String(target.value))}
      />
    </>
  );
}

/**
 * Lets a long name wrap within its column instead of widening it.
 */
const StyledName = styled.div`
  display: flex;
  flex-direction: column;
  min-width: 0;
  overflow-wrap: anywhere;
`;

const StyledStatus = styled(T7)`
  color: ${({ theme }) => theme.color.accentText};
`;

/** A larger touch target around the small checkbox. */
const StyledBox = styled.label`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 2.5rem;
  cursor: pointer;
`;
