/*
 * Shows the filter's rows with buttons to add a filter and to close the dialog. The controls read
 * and change the shared context, so closing carries no result: the provider reports changes as
 * they happen and sends any waiting text at the end.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { Button } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useProfileFieldFilterContext, withProfileFieldFilterContext } from './Context';
import { SelectedFields } from './SelectedFields';

/** Filters a list of members by their profile fields. The list updates while the dialog is open. */
function Filter({ closeModal }: { closeModal: () => void }) {
  // Both buttons stay hidden as long as there are no profile fields to choose from.
  const { selectableFields, onAddField } = useProfileFieldFilterContext();
  return (
    <StyledFilter>
      <SelectedFields />
      {selectableFields.length > 0 && (
        <>
          <Button
            tertiary
            padded
            withBorder
            rightIcon={faPlus}
            text={<Translate id="add_filter" />}
            onClick={onAddField}
          />
          <Button center text={<Translate id="confirm" />} onClick={closeModal} />
        </>
      )}
    </StyledFilter>
  );
}

export const ProfileFieldFilterModalBody = withProfileFieldFilterContext(Filter);

const StyledFilter = styled.div`
  width: 30rem;
  max-width: 100%;
`;
