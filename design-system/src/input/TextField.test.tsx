/*
 * Checks that a controlled field keeps the typed text and its cursor wherever it is drawn:
 * straight on a page, as the content of a sheet, or through a modal's portal. React Native's real
 * field runs here, with its Android command for setting text replaced by a recorder. A recorded
 * command means that the field's text was overwritten from JavaScript.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { useSheetContent } from '../bottom-sheet/useSheetContent';
import { LayerPortal } from '../layer/LayerPortal';
import { TextField } from './TextField';

/**
 * The prefix `mock` lets the hoisted `jest.mock` factory refer to this variable.
 */
const mockCommands: [string | null, number][] = [];
// React Native's own field, down to what it tells Android.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => {
  const actual = jest.requireActual(
    'react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent',
  );
  // Keeps the text and the start of the selection, and sends nothing on.
  const setTextAndSelection = (_field: unknown, _event: number, text: string, cursor: number) =>
    mockCommands.push([text, cursor]);
  return { ...actual, __esModule: true, Commands: { ...actual.Commands, setTextAndSelection } };
});

const Page = ({ children }: PropsWithChildren) => children;
const Sheet = ({ children }: PropsWithChildren) => useSheetContent(children, true);
const Modal = ({ children }: PropsWithChildren) => <LayerPortal title={{}}>{children}</LayerPortal>;

interface FormProps {
  Place: typeof Page;
  accept: (text: string) => string;
}

/** Holds the text outside the place that its field is drawn in. */
function Form({ Place, accept }: FormProps) {
  // The text lives above `Place`, so a new value has to pass through the sheet or portal before it
  // reaches the field.
  const [text, setText] = useState('0912');
  return (
    <Place>
      <TextField testID="field" value={text} onChangeText={(typed) => setText(accept(typed))} />
    </Place>
  );
}

async function type(text: string, form: FormProps) {
  render(
    <BottomSheetModalProvider>
      <Form {...form} />
    </BottomSheetModalProvider>,
  );
  await act(async () => {});
  // Drops what was sent while mounting, so that only commands caused by typing count. The array is
  // emptied in place because the recorder pushes into this same one.
  mockCommands.length = 0;
  const nativeEvent = { text, eventCount: 1 };
  await act(async () => screen.getByTestId('field').props.onChange({ nativeEvent }));
  // Whatever happened in between, the field must end with the text its owner accepted.
  expect(screen.getByTestId('field').props.text).toBe(form.accept(text));
}

describe.each([
  ['page', Page],
  ['sheet', Sheet],
  ['modal', Modal],
])('in a %s', (_, Place) => {
  test('what is typed stays as it is, with its cursor', async () => {
    await type('09312', { Place, accept: (text) => text });
    // Had the former `0912` come back for even one drawing, it would be recorded here as a
    // command.
    expect(mockCommands).toEqual([]);
  });

  test.each([
    ['refuses', () => '0912'],
    ['rewrites', () => '0-9-3-1-2'],
  ])('an owner that %s it has the last word', async (_, accept) => {
    await type('09312', { Place, accept });
    // Exactly one command is expected, with the owner's text. The -1 is what React Native sends
    // for a field without a `selection` prop.
    expect(mockCommands).toEqual([[accept(), -1]]);
  });
});
