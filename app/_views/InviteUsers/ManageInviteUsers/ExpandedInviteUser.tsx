/*
 * Shows one invited person as a box that grows with their progress. The email field stands alone
 * until the address counts as valid; then names, the room owner choice and, for some viewers, an
 * account role appear below it. No input is kept here: values come from the invite user passed in,
 * and each edit goes up through a callback and returns as a new prop. Small info buttons open a
 * dialog that explains a choice.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import type { AdminLevel } from '__generated__/globalTypes';
import type { PhraseId } from '__generated__/phrases';
import { Button, Checkbox, Input, Select } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import { valueToLabelRoleMap } from 'app/_components/Profile/AccountSettings/adminActions/AccountRole';
import type { InviteUser } from 'app/_views/InviteUsers/InviteUsersContext';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { EmailInput, type EmailReport } from './EmailInput';

/**
 * The select offers these levels and no others, in this order.
 */
const OFFERED: readonly AdminLevel[] = ['none', 'team'];
/**
 * Built once when the module loads, so the same array is passed on each render. The label joins a
 * fixed prefix to the text that the role map holds for the level.
 */
const accountRoleOptions = OFFERED.map((value) => ({
  value,
  label: `AccountRole: ${valueToLabelRoleMap[value]}`,
}));

/**
 * The parent owns the data, so a callback that ignores a change leaves the field at its old value.
 */
interface ExpandedInviteUserProps {
  inviteUser: InviteUser;
  /**
   * Kept apart from onChange because a report names its fields differently: its isValid has to be
   * stored as isValidEmail.
   */
  onEmailChange: (report: EmailReport) => void;
  /**
   * Receives only the changed fields, for example { firstName: 'Ann' }, which the parent must
   * merge into the row.
   */
  onChange: (inviteUser: Partial<InviteUser>) => void;
  onRemove: () => void;
}

/** The email address of a person. Once it is valid, their name and roles can be entered. */
export function ExpandedInviteUser({
  inviteUser,
  onEmailChange,
  onChange,
  onRemove,
}: ExpandedInviteUserProps) {
  // Names and roles live in the invite user, not in the inputs, so they survive when the address
  // turns invalid and the details are unmounted.
  const { email, isValidEmail, isLookingUp, firstName, lastName, isRoomOwner, accountRole } = inviteUser;
  const { data: viewer } = useUser();
  const firstNameText = useTranslate({ id: 'first_name' });
  const lastNameText = useTranslate({ id: 'last_name' });
  // False while the viewer is still loading, so the role select appears late rather than being
  // shown and then withdrawn.
  const mayAppoint = viewer?.adminLevel === 'super' || viewer?.adminLevel === 'app';
  // A missing name becomes an empty string, which keeps the inputs controlled from the first
  // render on.
  return (
    <StyledBox data-valid={isValidEmail}>
      <EmailInput
        email={email}
        isValid={isValidEmail}
        isLookingUp={isLookingUp}
        onChange={onEmailChange}
        onRemove={onRemove}
      />
      {isValidEmail && (
        <StyledDetails>
          <StyledNames>
            <Input
              placeholder={firstNameText}
              aria-label={firstNameText}
              value={firstName ?? ''}
              onChange={({ target }) => onChange({ firstName: target.value })}
            />
            <Input
              placeholder={lastNameText}
              aria-label={lastNameText}
              value={lastName ?? ''}
              onChange={({ target }) => onChange({ lastName: target.value })}
            />
          </StyledNames>
          <StyledChoice>
            <Checkbox
              inlineLabel
              label={<Translate id="add_as_room_owner" />}
              checked={isRoomOwner ?? false}
              onChange={(_event, checked) => onChange({ isRoomOwner: checked })}
            />
            <InfoButton title="add_as_room_owner" text="invite_room_owner_info" />
          </StyledChoice>
          {mayAppoint && (
            <StyledChoice>
              <Select
                fullWidth
                aria-label="AccountRole"
                options={accountRoleOptions}
                value={accountRole}
                onChange={({ target }) => onChange({ accountRole: target.value as AdminLevel })}
              />
              <InfoButton title="account_role" text="invite_account_role_info" />
            </StyledChoice>
          )}
        </StyledDetails>
      )}
    </StyledBox>
  );
}

/**
 * The title phrase serves both as the button's accessible text and as the heading of the dialog;
 * the text phrase is its only paragraph.
 */
function InfoButton({ title, text }: { title: PhraseId; text: PhraseId }) {
  const { openModal } = useModal();
  const label = useTranslate({ id: title });
  // The paragraph needs a key because it is an element inside an array.
  const explain = () =>
    openModal(ModalType.information, { title: label }, { paragraphs: [<Translate key={text} id={text} />] });
  return <Button tertiary width="2.5rem" leftIcon={faCircleInfo} title={label} onClick={explain} />;
}

/**
 * The transparent border already takes up its two pixels, so the content does not shift when a
 * valid address colors it. React writes the boolean as the text 'true', which the selector
 * matches.
 */
const StyledBox = styled.div`
  margin-bottom: 0.5rem;
  padding: 0.5rem;
  border: 2px solid transparent;
  border-radius: 0.375rem;
  &[data-valid='true'] {
    border-color: ${({ theme }) => theme.color.neutral[200]};
  }
`;

/**
 * The animation runs on mounting, so it plays again each time an address becomes valid.
 */
const StyledDetails = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-top: 0.5rem;
  animation: ${fadeIn} 350ms;
`;

const StyledNames = styled.div`
  display: grid;
  grid-template-columns: 1fr 1fr;
  gap: 0.5rem;
`;

const StyledChoice = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) auto;
  align-items: center;
`;
