/*
 * Renders specimens of select pickers, a profile icon, a header bar and a masonry layout. The form
 * picker is controlled by local state, and the three pickers for users and groups report their
 * changes to a handler that drops them. The rest is static sample data.
 */
import { faGear } from '@fortawesome/free-solid-svg-icons/faGear';
import OlderProfileIcon from 'app/_components/elements/ProfileIcon';
import { Icon } from 'app/_components/Icon';
import { Masonry, SubHeader } from 'app/_components/LegacyLayout';
import { GroupSelect } from 'app/_components/MaterialSelect/Async/GroupSelect';
import { UserGroupSelect } from 'app/_components/MaterialSelect/Async/UserGroupSelect';
import { UserSelect } from 'app/_components/MaterialSelect/Async/UserSelect';
import AutoComplete from 'app/_components/MaterialSelect/Static/AutoComplete';
import { Specimen } from 'app/_views/KitView/Specimen';
import styled from 'app/theme/styled';
import { useState } from 'react';

/**
 * Built once at module level, so the objects keep their identity between renders. The picker's
 * value is one of these very objects, which lets it match its option even under a comparison by
 * reference.
 */
const forms = ['Post', 'Event', 'Help-desk ticket'].map((label) => ({ label }));
const doNothing = () => undefined;

export default function LegacyPieces() {
  // Starts on the second entry, 'Event'. The picker hands its new value straight to setForm.
  const [form, setForm] = useState(forms[1]);
  const picker = { width: '18rem' };
  return (
    <>
      <Specimen name="Pickers">
        <UserSelect style={picker} onChange={doNothing} />
        <GroupSelect style={picker} onChange={doNothing} />
        <UserGroupSelect style={picker} multiple onChange={doNothing} />
        <AutoComplete style={picker} label="Form" options={forms} value={form} onChange={setForm} />
      </Specimen>
      <Specimen name="Profile icon">
        <OlderProfileIcon
          userInfo={{ user_id: 7, display_user_name: 'Anna Smith' }}
          onlineMembers={{ members: [{ user_id: 7 }] }}
        />
      </Specimen>
      <Specimen name="Bar">
        <StyledSheet>
          <SubHeader icon={<Icon icon={faGear} />} label="New room" extra="Step 1 of 4" />
        </StyledSheet>
      </Specimen>
      <Specimen name="Masonry">
        <StyledSheet>
          <Masonry>
            {[5, 8, 3, 6, 4, 7].map((height) => (
              <StyledCard key={height} style={{ height: `${height}rem` }}>
                {height}
              </StyledCard>
            ))}
          </Masonry>
        </StyledSheet>
      </Specimen>
    </>
  );
}

/**
 * Gives the bar and the masonry a fixed width that still fits a small screen: in a viewport of
 * 25rem the limit is 25 - 2 = 23rem, which wins over 32rem.
 */
const StyledSheet = styled.div`
  width: 32rem;
  max-width: calc(100vw - 2rem);
`;

/**
 * The height comes from an inline style, so that cards of 3 to 8rem make the columns uneven. The
 * same number is the React key, so the heights in the list have to stay distinct.
 */
const StyledCard = styled.div`
  width: 8rem;
  margin: 0.25rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;
