import { act, renderHook } from '@testing-library/react-native';
import { useTextEditor } from './useTextEditor';

interface Editing {
  title?: string;
  html?: string;
  occasion?: number;
  onSubmit?: () => Promise<boolean>;
}

function open(purpose: string, { title = '', html = '', occasion, onSubmit }: Editing = {}) {
  const submit = jest.fn(onSubmit ?? (async () => false));
  const onClose = jest.fn();
  const saved = { title, html };
  const { result, unmount } = renderHook(() =>
    useTextEditor({ purpose, saved, occasion, onSubmit: submit, onClose }),
  );
  return {
    submit,
    onClose,
    unmount,
    read: () => [result.current.title, result.current.writingArea.defaultValue],
    setTitle: (title: string) => act(() => result.current.setTitle(title)),
    write: (html: string, isEmpty = !html) =>
      act(() => {
        result.current.writingArea.onStartTyping();
        result.current.writingArea.onChange(html);
        result.current.writingArea.onChangeDebounced(html, html, isEmpty);
      }),
    send: () => act(async () => result.current.form.onSubmit()),
    isSubmitting: () => result.current.form.isSubmitting,
  };
}

test('a text of which nothing can be seen is not sent', async () => {
  const editor = open('blanks');
  editor.write('<p> </p>', true);
  await editor.send();
  expect(editor.submit).not.toHaveBeenCalled();
});

test('what was saved is not saved again by a press on the sheet that goes', async () => {
  const editor = open('a note', { onSubmit: async () => true });
  editor.write('<p>a</p>');
  await editor.send();
  await editor.send();
  expect(editor.submit).toHaveBeenCalledTimes(1);
});

test.each([
  ['accepted', true, '', 1],
  ['refused', false, '<p>a</p>', 0],
])(
  'a text on its way waits in an editor that opens again, until it is %s',
  async (_, isAccepted, left, closings) => {
    let answer = (_: boolean) => {};
    const onSubmit = () => new Promise<boolean>((resolve) => (answer = resolve));
    const first = open('a slow note', { onSubmit });
    first.write('<p>a</p>');
    await first.send();
    first.unmount();

    const again = open('a slow note');
    expect([again.read(), again.isSubmitting()]).toEqual([['', '<p>a</p>'], true]);
    await again.send();
    expect(again.submit).not.toHaveBeenCalled();
    await act(async () => answer(isAccepted));
    expect(again.onClose).toHaveBeenCalledTimes(closings);
    expect(first.onClose).not.toHaveBeenCalled();
    expect(open('a slow note').read()).toEqual(['', left]);
  },
);

describe('a refused change comes back as', () => {
  const FORMER = { title: 'یک', html: '<p>a</p>' };
  const LATER = { title: 'دو', html: '<p>b</p>' };
  type Change = (editor: ReturnType<typeof open>) => void;
  const changes: [outcome: string, change: Change, found: [title: string, html: string]][] = [
    ['the title alone', (editor) => editor.setTitle('سه'), ['سه', '<p>b</p>']],
    [
      'the body alone, after that of now',
      (editor) => editor.write('<p>c</p>'),
      ['دو', '<p>b</p><p>c</p>'],
    ],
  ];
  test.each(changes)('%s', async (purpose, change, found) => {
    const editor = open(purpose, FORMER);
    change(editor);
    await editor.send();
    expect(editor.submit).toHaveBeenCalled();
    expect(open(purpose, LATER).read()).toEqual(found);
    expect(open(purpose, LATER).read()).toEqual(found);
  });

  test('what is saved, once it was emptied', async () => {
    const editor = open('emptied', FORMER);
    editor.write('<p>c</p>');
    await editor.send();
    editor.write('');
    expect(open('emptied', FORMER).read()).toEqual(['یک', '<p>a</p>']);
  });
});

test('a text keeps what it was written for, and one that is begun anew belongs to now', async () => {
  const first = open('at a second', { occasion: 3 });
  first.write('<p>a</p>');
  await first.send();
  const later = open('at a second', { occasion: 9 });
  await later.send();
  expect(later.submit).toHaveBeenLastCalledWith({ title: '', html: '<p>a</p>' }, 3);
  later.write('');
  later.write('<p>b</p>');
  await later.send();
  expect(later.submit).toHaveBeenLastCalledWith({ title: '', html: '<p>b</p>' }, 9);
});
