/*
 * Lets the user pick a form type and opens the editor with a form based on it. A click on a type
 * first shows a dialog that describes its contents, and only its confirmation switches the view to
 * 'new'. Cancelling and following a link to the same page both return to the 'forms' view.
 */
import { setFormBuilderView } from 'app/_actions/formBuilderActions';
import { confirmFirst } from 'app/_actions/modalActions';
import { DefaultFormContainer } from 'app/_components/FormBuilder/Components/Create/DefaultFormContainer';
import { type FormTypeEntry, FormTypeTemplate } from 'app/_components/FormBuilder/Utils/FormTypeTemplate';
import { useSameLink } from 'app/_components/FormBuilder/Utils/useSameLink';
import { Button } from 'app/_components/FormElements/NewButton';
import { Masonry } from 'app/_components/LegacyLayout';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useDispatch } from 'react-redux';

/** The selection of a type for a new form. */
export function CreateNewFormView() {
  const { translate } = useTranslation();
  const dispatch = useDispatch<LegacyDispatch>();
  const leave = () => dispatch(setFormBuilderView('forms'));
  useSameLink(leave);

  // The form gets no id, so the editor saves it as a new one. Its name is the type's name in the
  // current language, stored as plain text from then on.
  const choose = (entry: FormTypeEntry) => {
    const { nameId, description, form_type_name, fields } = entry;
    const form = { name: translate(nameId), description, form_type_name, fields };
    const edit = () => dispatch(setFormBuilderView('new', { currentForm: form }));
    dispatch(confirmFirst(translate(nameId), <Contents {...entry.modalDescription} />, edit));
  };
  return (
    <StyledScreen>
      <Button tertiary withBorder width="auto" text={translate('cancel')} onClick={leave} />
      <div>
        <Masonry>
          {FormTypeTemplate.map((entry) => (
            <DefaultFormContainer
              key={entry.form_type_name}
              entry={entry}
              handleClick={() => choose(entry)}
            />
          ))}
        </Masonry>
      </div>
    </StyledScreen>
  );
}

/** Describes what a form of the type contains. */
function Contents({ leadIn, items = [], closing }: FormTypeEntry['modalDescription']) {
  // The texts serve as keys, so the items of one type must differ. A type without items gets no
  // empty list.
  return (
    <StyledContents>
      {leadIn}
      {items.length > 0 && (
        <ul>
          {items.map((item) => (
            <li key={item}>{item}</li>
          ))}
        </ul>
      )}
      {closing}
    </StyledContents>
  );
}

/**
 * Fills the free space of its flex parent and scrolls on its own.
 */
const StyledScreen = styled.div`
  flex: 1;
  padding: 1rem;
  overflow-y: auto;
`;

const StyledContents = styled.div`
  max-width: 350px;
`;
