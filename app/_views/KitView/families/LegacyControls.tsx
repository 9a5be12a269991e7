/*
 * Renders a gallery of form controls, grouped into named specimens, with sample props fixed in the
 * code. One string state feeds the select, the toggle buttons and the radios, so a change made in
 * one of them shows in the other two. A boolean state drives the simple checkbox, while the other
 * controls get fixed props or handlers that ignore their input. The cards share one styled
 * container that caps their width.
 */
import { Badge } from 'app/_components/FormElements/Badge';
import { Button } from 'app/_components/FormElements/Button';
import { ButtonToggles } from 'app/_components/FormElements/ButtonToggles';
import { CheckBoxSimple } from 'app/_components/FormElements/CheckBoxSimple';
import { CheckBox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { File } from 'app/_components/FormElements/File';
import { FileUploadButton } from 'app/_components/FormElements/FileUploadButton';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { Input } from 'app/_components/FormElements/Input';
import { Permission } from 'app/_components/FormElements/Permission';
import { Pre } from 'app/_components/FormElements/Pre';
import { Radios } from 'app/_components/FormElements/Radios';
import { ReadOnlyInput } from 'app/_components/FormElements/ReadOnlyInput';
import { Select } from 'app/_components/FormElements/Select';
import { TextArea } from 'app/_components/FormElements/TextArea';
import { Toggle } from 'app/_components/FormElements/Toggle';
import { Specimen } from 'app/_views/KitView/Specimen';
import styled from 'app/theme/styled';
import { useState } from 'react';

/**
 * Puts the same text into three fields: 'private' becomes { key: 'private', value: 'private',
 * label: 'private' }. One list can then serve the select, the toggle buttons and the radios.
 */
const choices = ['private', 'public'].map((value) => ({ key: value, value, label: value }));
/**
 * Fills handler props whose outcome isn't kept here. The database checkboxes, for example, are
 * passed selectedOptions ['backup'] on every render, whatever is clicked.
 */
const doNothing = () => undefined;

export default function LegacyControls() {
  // Has to equal one of the values in choices, or no option would match it.
  const [chosen, setChosen] = useState('private');
  const [isOn, setOn] = useState(true);
  // Works in two steps: choose('public') returns a handler and changes nothing yet, so it can be
  // called during rendering, and running that handler sets the state. The select doesn't use it,
  // because its own handler gets an event and reads the value from target.
  const choose = (value: string) => () => setChosen(value);
  return (
    <>
      <Specimen name="Fields">
        <StyledCard border="left">
          <Input name="title" title="Title" required placeholder="Room name" />
          <Input name="locked" title="Locked" disabled value="Fixed" />
          <TextArea name="text" title="Description" inputCSS={{ height: 80 }} />
          <Select
            label="Visibility"
            options={choices}
            value={chosen}
            onChange={({ target }) => setChosen(target.value)}
          />
          <HorizontalLine />
          <Toggle title="Notify" name="notify" />
        </StyledCard>
      </Specimen>
      <Specimen name="Buttons">
        <StyledCard greyBackground>
          <Button type="button" title="Save" />
          <Button type="cancel" title="Cancel" />
          <Button type="delete" title="Delete" />
          <Button type="button" title="Save" showLoader />
          <FileUploadButton title="Choose image" handleFileChange={doNothing} />
        </StyledCard>
      </Specimen>
      <Specimen name="Choices">
        <StyledCard>
          <ButtonToggles items={choices} active={chosen} handleChange={choose} />
          <Radios name="visibility" options={choices} checked={chosen} handleChange={choose} />
          <CheckBox
            title="Database options"
            options={['backup', 'replica']}
            selectedOptions={['backup']}
            handleChange={doNothing}
          />
          <CheckBoxSimple checked={isOn} label="Archive automatically" handleChange={setOn} />
          Form type: <Badge>Event</Badge>
          <File />
        </StyledCard>
      </Specimen>
      <Specimen name="To copy">
        <StyledCard>
          <Pre>docker run --name harbour</Pre>
          <ReadOnlyInput name="user" title="User" value="harbour" />
          <ReadOnlyInput name="secret" title="Password" type="password" value="tide and time" />
        </StyledCard>
      </Specimen>
      <Specimen name="Permission">
        <StyledCard>
          <Permission title="Manage mini apps" onChange={doNothing} />
        </StyledCard>
      </Specimen>
    </>
  );
}

/**
 * Wraps Container rather than a plain div so that props such as border and greyBackground still
 * reach it. The constant can stand below its use because it is read when LegacyControls renders,
 * after the module has finished loading.
 */
const StyledCard = styled(Container)`
  max-width: 20rem;
`;
