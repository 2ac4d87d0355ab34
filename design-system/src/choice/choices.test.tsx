/*
 * Presses the choice controls through their accessible labels and roles and checks what they
 * report to their owner. The controls share one mock, which is cleared before each test. The
 * controls in the table are built once, when the module loads, and are rendered later inside a
 * theme.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Chip } from '../chip/Chip';
import { Rating } from '../rating/Rating';
import { SegmentControl } from '../segment-control/SegmentControl';
import { Tabs } from '../tabs/Tabs';
import { ThemeProvider } from '../theme/theme';
import { Checkbox } from './Checkbox';
import { Radio } from './Radio';
import { Switch } from './Switch';

const report = jest.fn();
// The calls would otherwise pile up across the rows, and the exact comparison of all calls below
// would fail from the second reporting row on.
beforeEach(() => report.mockClear());

const items = [
  { id: 'new', key: 'new', label: 'new' },
  { id: 'old', key: 'old', label: 'old' },
  { id: 'off', key: 'off', label: 'off', disabled: true },
];
/**
 * The owner here never answers, so value stays as given and each press is judged against the first
 * state.
 */
const choice = { items, value: 'new', onChange: report };

// The middle column is the reported value, and undefined means that no report may come at all.
// Segments and tabs differ on purpose in this table: pressing the selected segment reports
// nothing, pressing the active tab reports it again.
test.each([
  ['an empty checkbox', true, <Checkbox label="new" onValueChange={report} />],
  ['a ticked checkbox', false, <Checkbox label="new" checked onValueChange={report} />],
  ['a dash', true, <Checkbox label="new" indeterminate onValueChange={report} />],
  [
    'a dash over a tick',
    false,
    <Checkbox label="new" checked indeterminate onValueChange={report} />,
  ],
  ['a disabled checkbox', undefined, <Checkbox label="new" disabled onValueChange={report} />],
  ['a switch that is on', false, <Switch label="new" value onValueChange={report} />],
  ['the selected segment', undefined, <SegmentControl {...choice} />],
  ['another segment', 'new', <SegmentControl {...choice} value="old" />],
  ['the active tab', 'new', <Tabs {...choice} />],
  ['a tab of a disabled bar', undefined, <Tabs {...choice} value="old" disabled />],
])('a press on %s reports %s', (_, reported, control) => {
  render(<ThemeProvider theme="light">{control}</ThemeProvider>);
  fireEvent.press(screen.getByLabelText('new'));
  expect(report.mock.calls).toEqual(reported === undefined ? [] : [[reported]]);
});

test('the first star stands at the right end', () => {
  render(
    <ThemeProvider theme="light">
      <Rating starCount={3} onValueChange={report} />
    </ThemeProvider>,
  );
  const stars = screen.getAllByRole('radio');
  // The stars come in the order of the tree, and the first one carries the highest value: of
  // three, it reports 3 and the last reports 1.
  for (const star of stars) fireEvent.press(star);
  expect(report.mock.calls).toEqual([[3], [2], [1]]);
});

test('the left icon of a chip keeps its presses from the chip, and takes them while it is disabled', () => {
  // A second mock tells a press on the chip from one on its icon.
  const onPress = jest.fn();
  render(
    <ThemeProvider theme="light">
      <Chip label="new" iconLeft="Swap" disabled onPress={onPress} onLeftIconPress={report} />
    </ThemeProvider>,
  );
  // The icon's touchable repeats the chip's label, so the query finds two elements, the outer one
  // first.
  const [chip, icon] = screen.getAllByLabelText('new');
  if (!chip || !icon) throw new Error('A chip has two places to press.');
  fireEvent.press(chip);
  fireEvent.press(icon);
  expect(onPress).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalledTimes(1);
});

test('a radio that only shows a choice is no stop for keys', () => {
  // No onPress is given, which is what makes Radio set the tabIndex to -1.
  render(<Radio selected />, { wrapper: ThemeProvider });
  expect(screen.getByRole('radio')).toHaveProp('tabIndex', -1);
});
