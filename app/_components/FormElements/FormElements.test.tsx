/*
 * Renders the form fields in a real browser and drives them by role, accessible name and keyboard,
 * as a user would. Each test signs in first and uses the resulting wrapper, then compares what the
 * fields show with what their change handlers received. The date tests share one fixed start, and
 * their expected values are built in local time, so they don't depend on the time zone.
 */
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Checkbox, CheckboxVariant, DatePicker, DateTimePicker, Input, Radio, Select } from '.';

/**
 * Months count from 0, so 4 is May. The time of 14:30 is there to show whether a field keeps it
 * when only the day changes.
 */
const FIRST_OF_MAY = new Date(2026, 4, 1, 14, 30);

test('fields have accessible names, and report what was selected', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const chosen = vi.fn();
  const report = (event: { target: { value: unknown } }) => chosen(event.target.value);
  await render(
    <>
      <Input label="Name" required onChange={report} />
      <Select
        label="Ship"
        defaultValue={2}
        onChange={report}
        options={[
          { value: 1, label: 'Ferries', isGroupLabel: true },
          { value: 2, label: 'Kittiwake' },
          { value: 3, label: 'Sandpiper' },
        ]}
      />
      <Radio label="Shift" onChange={report} options={[{ value: 3, label: 'Late' }]} />
      <Checkbox inlineLabel label="Tea" onChange={(_event, isTicked) => chosen(isTicked)} />
      <Checkbox inlineLabel label="Milk" variant={CheckboxVariant.switch} locked />
    </>,
    { wrapper },
  );
  await page.getByRole('textbox', { name: 'Name' }).fill('Ines');
  await page.getByRole('combobox', { name: 'Ship' }).click();
  // A group label is offered as an option that can't be selected.
  await expect.element(page.getByRole('option', { name: 'Ferries' })).toBeDisabled();
  await page.getByRole('option', { name: 'Sandpiper' }).click();
  await expect.element(page.getByRole('combobox', { name: 'Ship' })).toHaveTextContent('Sandpiper');
  await page.getByRole('radiogroup', { name: 'Shift' }).getByRole('radio', { name: 'Late' }).click();
  await page.getByText('Tea').click();
  // One entry per change, in the order of the actions above. The select reports its option's
  // number 3, while the radio reports the string "3" for the same kind of value.
  expect(chosen.mock.calls.flat()).toEqual(['Ines', 3, '3', true]);
  // The locked switch must not be offered as a switch at all.
  await expect.element(page.getByRole('switch')).not.toBeInTheDocument();
});

test('an option can be selected by its first letters or from the menu', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const ships = ['Kittiwake', 'Kestrel', 'Sandpiper', 'Skua'];
  const options = ships.map((label) => ({ value: label, label, disabled: label === 'Skua' }));
  await render(<Select label="Ship" options={options} />, { wrapper });
  const field = page.getByRole('combobox', { name: 'Ship' });
  // Clicking the label has to focus the field, since the keys that follow go to the focused
  // element.
  await page.getByText('Ship').click();
  await userEvent.keyboard('s');
  await expect.element(field).toHaveTextContent('Sandpiper');
  // The pause lets the field forget the "s". Otherwise the next letters would continue it as
  // "ske", which no ship starts with.
  await new Promise((resolve) => setTimeout(resolve, 600));
  // Both letters must count together: "k" alone fits Kittiwake first, and only "ke" leads to
  // Kestrel.
  await userEvent.keyboard('ke');
  await expect.element(field).toHaveTextContent('Kestrel');
  // The menu opens with the focus on the selected option, so one step up from Kestrel reaches
  // Kittiwake, and Enter selects it and returns the focus to the field.
  await userEvent.keyboard('{ArrowDown}');
  await expect.element(page.getByRole('option', { name: 'Kestrel' })).toHaveFocus();
  await userEvent.keyboard('{ArrowUp}{Enter}');
  await expect.element(field).toHaveTextContent('Kittiwake');
  await expect.element(field).toHaveFocus();
});

test('a date field accepts only a valid date, and keeps its time', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  await render(<DatePicker label="Day" value={FIRST_OF_MAY} onChange={onChange} />, { wrapper });
  const field = page.getByRole('textbox', { name: 'Day' });
  // Tab leaves the field, so the expectations describe it after the entry has ended.
  const type = async (text: string) => {
    await field.fill(text);
    await userEvent.tab();
  };
  await type('13/45/2026');
  await expect.element(page.getByRole('alert')).toHaveTextContent('Please enter a date like 12/31/');
  // Emptying the field restores the last valid date and clears the error, and neither this nor the
  // invalid date is reported.
  await type('');
  await expect.element(field).toHaveValue('05/01/2026');
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument();
  expect(onChange).not.toHaveBeenCalled();
  await type('6/7/2026');
  await expect.element(field).toHaveValue('06/07/2026');
  // The month comes first in the text, so 6/7 is June 7. The time of 14:30 is carried over from
  // the old value, and the text is padded to two digits.
  expect(onChange.mock.calls).toEqual([[new Date(2026, 5, 7, 14, 30), '06/07/2026']]);
});

test('a selected day and a selected time are combined', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  await render(
    <DateTimePicker
      label="Start"
      value={FIRST_OF_MAY}
      showTime
      onChange={onChange}
      disableBefore={FIRST_OF_MAY}
    />,
    { wrapper },
  );
  await page.getByRole('button', { name: 'Choose date' }).click();
  // The first 30 in the calendar for May is April 30, which lies before the earliest allowed day.
  await expect.element(page.getByRole('gridcell', { name: '30' }).first()).toBeDisabled();
  await page.getByRole('gridcell', { name: '20' }).click();
  await page.getByRole('button', { name: 'Choose time' }).click();
  await page.getByRole('option', { name: '4 hours' }).click();
  await userEvent.keyboard('{Escape}');
  // This field reports seconds, not a `Date`. Each result is an array because it stands for the
  // arguments of one call.
  const seconds = (hour: number) => [new Date(2026, 4, 20, hour, 30).getTime() / 1000];
  // Choosing the day keeps 14:30, and choosing 4 hours gives 16:30, because the afternoon stays
  // selected.
  await expect.poll(() => onChange.mock.calls).toEqual([seconds(14), seconds(16)]);
  await page.getByRole('button', { name: 'Choose date' }).click();
  await page.getByRole('gridcell', { name: '20' }).click();
  // Choosing the same day again must keep the new time and not return to the initial 14:30.
  await expect.poll(() => onChange.mock.calls.slice(2)).toEqual([seconds(16)]);
  await page.getByRole('button', { name: 'Choose date' }).click();
  await page.getByRole('button', { name: 'Today' }).click();
  await expect.poll(() => onChange.mock.lastCall?.[0]).toBe(new Date().setHours(16, 30, 0, 0) / 1000);
});

test('an end time is after its start on the same day, and unrestricted on later days', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  await render(<DateTimePicker label="End" startTime={FIRST_OF_MAY} showTime onChange={onChange} />, {
    wrapper,
  });
  const day = page.getByRole('textbox', { name: 'End' });
  const choose = async (...times: string[]) => {
    await page.getByRole('button', { name: 'Choose time' }).click();
    // The exact match is needed because "2 hours" is also part of "12 hours".
    for (const name of times) await page.getByRole('option', { name, exact: true }).click();
    await userEvent.keyboard('{Escape}');
  };
  const lastChange = () => new Date(onChange.mock.lastCall?.[0] * 1000);

  await day.fill('05/01/2026');
  // With no time chosen yet, the start's day takes the start's time, 14:30.
  expect(lastChange()).toEqual(FIRST_OF_MAY);
  await page.getByRole('button', { name: 'Choose time' }).click();
  // 1 hour in the afternoon would be 13:30, before the start.
  await expect.element(page.getByRole('option', { name: '1 hour', exact: true })).toBeDisabled();
  await userEvent.keyboard('{Escape}');
  await choose('2 hours', '47 minutes');
  expect(lastChange()).toEqual(new Date(2026, 4, 1, 14, 47));

  await day.fill('05/02/2026');
  // 8:03 is earlier in the day than 14:30, but allowed because the date is later.
  await choose('AM', '8 hours', '3 minutes');
  expect(lastChange()).toEqual(new Date(2026, 4, 2, 8, 3));
});
