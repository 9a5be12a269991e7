/*
 * Lines up the form controls with ordinary, disabled, locked and failed states, and with awkward
 * content. The same long text, option list and date are reused across the controls, so their
 * layouts can be compared. Most fields start from a default value and then keep their own state,
 * so no state is held here.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import {
  Button,
  Checkbox,
  CheckboxVariant,
  Container,
  DatePicker,
  DateTimePicker,
  InformationLabel,
  Input,
  LabelField,
  Progress,
  Radio,
  Select,
  SwitchControl,
} from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { Specimen } from 'app/_views/KitView/Specimen';
import styled from 'app/theme/styled';

/**
 * Long enough to overflow or wrap in a narrow form, with a hyphenated name and a typographic
 * apostrophe.
 */
const LONG = 'Maximiliana Featherstonehaugh-Brackenbury of the north pier’s night ferry crew';
/**
 * Months count from zero, so 4 is May: 12 May 2026, 14:30 in the browser's time zone.
 */
const MAY = new Date(2026, 4, 12, 14, 30);
/**
 * Covers a group label, indented suboptions, a disabled entry, an emoji, the long text and a
 * right-to-left name. Values may be text or numbers, and the selects below refer to them: 1 starts
 * on MV Kittiwake, 4 on the long label.
 */
const OPTIONS = [
  { value: 'group', label: 'Ships', isGroupLabel: true },
  { value: 1, label: 'MV Kittiwake 🚢', suboption: true },
  { value: 2, label: 'MV Sandpiper', suboption: true },
  { value: 3, label: 'In dry dock', disabled: true, suboption: true },
  { value: 4, label: LONG },
  { value: 5, label: 'שירה לוי' },
];

export default function FormControls() {
  // The Hebrew field sets dir to auto, so the browser takes the direction from the first strongly
  // directional letter. The secondary input sits on a dark strip, the background it is meant for.
  // One date picker has the same date as value and as lower limit, which shows the edge of the
  // allowed range; another is reduced to year and month. Date fields without a value show the
  // empty state. The progress bars show 35 percent, an unknown amount, and 35 percent with an
  // error.
  return (
    <>
      <Specimen name="Text fields">
        <StyledForm>
          <Input label="Name" required padded placeholder="As on your badge" />
          <Input label={LONG} padded defaultValue={LONG} />
          <Input label="שם" padded defaultValue="שירה לוי 🎉" dir="auto" />
          <Input label="Disabled" padded disabled defaultValue="Can't be changed" />
          <Input
            aria-label="Search"
            padded
            placeholder="Search"
            leftAdornment={<Icon icon={faMagnifyingGlass} />}
          />
          <StyledDark>
            <Input aria-label="Filter" color="secondary" placeholder="Filter the menu" />
          </StyledDark>
        </StyledForm>
      </Specimen>
      <Specimen name="Choices">
        <StyledForm>
          <Select label="Ship" padded options={OPTIONS} defaultValue={1} />
          <Select label="Long" padded options={OPTIONS} defaultValue={4} />
          <Select label="Disabled" padded options={OPTIONS} disabled defaultValue={2} />
          <Radio
            label="Shift"
            padded
            defaultValue="early"
            options={[
              { value: 'early', label: 'Early' },
              { value: 'late', label: LONG },
            ]}
          />
        </StyledForm>
      </Specimen>
      <Specimen name="Check boxes and switches">
        <StyledForm>
          <Checkbox inlineLabel label="Life jacket checked" padded defaultChecked />
          <Checkbox inlineLabel label={LONG} padded />
          <Checkbox inlineLabel label="In colour" secondary padded defaultChecked />
          <Checkbox inlineLabel label="White" tertiary padded />
          <Checkbox inlineLabel label="Locked" locked padded />
          <Checkbox inlineLabel label="Switch" variant={CheckboxVariant.switch} padded defaultChecked />
          <Checkbox inlineLabel label="Switch, off" variant={CheckboxVariant.switch} padded />
          <Checkbox inlineLabel label="Switch, locked" variant={CheckboxVariant.switch} locked padded />
          <SwitchControl relative aria-label="On its own" />
        </StyledForm>
      </Specimen>
      <Specimen name="Dates and times">
        <StyledForm>
          <DatePicker label="Day" required padded />
          <DatePicker label="Not before 12 May" padded value={MAY} disableBefore={MAY} />
          <DatePicker label="Month" padded value={MAY} format="YYYY-MM" views={['year', 'month']} />
          <DateTimePicker label="Departure" showTime padded value={MAY} />
          <DateTimePicker label="No date yet" showTime />
        </StyledForm>
      </Specimen>
      <Specimen name="Text among fields">
        <StyledForm>
          <LabelField label={LONG} />
          <InformationLabel padded text="Nothing to open" />
          <InformationLabel
            padded
            text="What is this?"
            modalProps={{ title: 'What is this?', paragraphs: ['A row that explains itself.'] }}
          />
          <Container label="Belongs together" padded>
            <Button text="Save" />
          </Container>
          <Progress value={35} aria-label="Loaded" />
          <br />
          <Progress variant="indeterminate" aria-label="Processed" />
          <br />
          <Progress value={35} error aria-label="Failed" />
        </StyledForm>
      </Specimen>
    </>
  );
}

/**
 * At 16 pixels per rem the form is 320 pixels wide. In a window of 320 pixels the limit is 320 -
 * 32 = 288, so the form shrinks instead of causing sideways scrolling.
 */
const StyledForm = styled.div`
  width: 20rem;
  max-width: calc(100vw - 2rem);
`;

/**
 * Uses the sidebar color of the theme, so the strip follows the theme like the real menu.
 */
const StyledDark = styled.div`
  padding: 0.5rem;
  background: ${({ theme }) => theme.color.sidebar};
`;
