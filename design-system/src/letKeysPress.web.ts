const LINK = '[role="link"]:not([href])';
const CHOICE = ['checkbox', 'radio', 'switch', 'tab', 'option'].map((role) => `[role="${role}"]`);
const PRESSED_BY: Partial<Record<string, string>> = { Enter: LINK, ' ': CHOICE.join() };

/** Lets links without an address and choices answer the keys that a browser's own ones do. Call it once. */
export function letKeysPress() {
  const press = (event: KeyboardEvent) => {
    const { key, repeat, target } = event;
    if (!(target instanceof HTMLElement) || target.matches('input, textarea')) return;
    const isPressed = target.matches(PRESSED_BY[key] ?? ':not(*)');
    // A key that is held long would press on, on the page that it has opened.
    const isHeld = repeat && key === 'Enter';
    if (isPressed || isHeld) event.preventDefault();
    if (isPressed && !repeat) target.click();
  };
  addEventListener('keydown', press, true);
}
