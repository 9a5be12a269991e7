/*
 * Renders elements that can be framed for showing and hiding, with a button that switches the edit
 * mode. The mode lives in a context shared by the button and the wrappers.
 */
import { faBell } from '@fortawesome/free-solid-svg-icons/faBell';
import { Button } from 'app/_components/FormElements';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { Specimen } from 'app/_views/KitView/Specimen';
import { EditThemeContextProvider, useEditThemeContext } from 'app/navigation/EditThemeContext';

export default function ShowHide() {
  return (
    <EditThemeContextProvider>
      <Elements />
    </EditThemeContextProvider>
  );
}

/**
 * Kept apart from ShowHide because a component can't read a context from a provider that it
 * renders itself. The button names the mode a click leads to: 'View' while editing, 'Edit'
 * otherwise.
 */
function Elements() {
  const edit = useEditThemeContext();
  return (
    <>
      <Specimen name="Mode">
        <Button text={edit?.mode === 'edit' ? 'View' : 'Edit'} width="auto" onClick={edit?.toggleMode} />
      </Specimen>
      <Specimen name="Element framed outside">
        <ShowHideWrapper id="kit-outer-button">
          <Button text="Invite people" rightIcon={faBell} />
        </ShowHideWrapper>
      </Specimen>
      <Specimen name="Element framed inside">
        <ShowHideWrapper id="kit-inner-button" variant="inner">
          <Button secondary text="A menu item, rather long" />
        </ShowHideWrapper>
      </Specimen>
    </>
  );
}
