import { configureSnackDefaults, hideSnack, type SnackOptions, showSnack } from 'design-system';
import { readUntold } from '#/core/http/HttpError';
import { isForReader } from '#/core/isForReader';
import { recheckNetwork } from '#/platform/network';
import { t } from '#/texts/t';
import { hideToast, isUndoOffered, showToast } from './toasts';

configureSnackDefaults({ position: 'bottom', variant: 'default', timeout: 4000 });

type Options = Partial<SnackOptions>;

let latest: ReturnType<typeof showSnack>;

/** What the server says of a success may be shown as it comes: where it says nothing, nothing shows. */
const showMessageAs = (variant: SnackOptions['variant']) => (text?: string, options?: Options) => {
  if (!isText(text)) return;
  // It stands where a toast at the bottom does, and may say the same: that the connection is lost.
  if (!isUndoOffered()) hideToast();
  latest = showSnack({ text, variant, hideCloseIcon: false, ...options });
  return latest;
};

export const showSuccessMessage = showMessageAs('success');
export const showInfoMessage = showMessageAs('default');

export const showErrorMessage = showInfoMessage;

/** Hides a message that is no longer true, unless a newer one has taken its place. */
export function withdrawMessage(message: ReturnType<typeof showErrorMessage>) {
  if (message && message === latest) hideSnack();
}

interface UndoToast {
  message: string;
  actionLabel: string;
  onUndo: () => void | Promise<void>;
}

/** What was removed may stand nowhere else by now: a failure to take it back offers to try again. */
async function takeBack({ actionLabel, onUndo }: UndoToast) {
  try {
    await onUndo();
  } catch (error) {
    const failure = readUntold(error);
    if (!failure) return;
    // Long enough to see to the connection first.
    showUndoSnack({ message: parseErrorMessage(failure), actionLabel, onUndo }, 10_000);
  }
}

/** Offers to take back what was just removed. */
export function showUndoToast(undo: UndoToast) {
  // A snack may stand in its place.
  hideSnack();
  showToast({
    ...undo,
    kind: 'undo',
    position: 'top',
    visibleTime: 4000,
    onUndo() {
      hideToast();
      takeBack(undo);
    },
  });
}

/** As `showUndoToast`, for the newer screens. It can be taken back once, while the snack shows. */
export function showUndoSnack(undo: UndoToast, timeout = 4000) {
  let isOffered = true;
  latest = showSnack({
    text: undo.message,
    timeout,
    buttonLabel: undo.actionLabel,
    actionButtonLeftIcon: 'Refreshright',
    onDismiss() {
      isOffered = false;
    },
    onButtonPress() {
      if (!isOffered) return;
      isOffered = false;
      hideSnack();
      takeBack(undo);
    },
  });
}

/** Nothing of what one person was told or offered stays for the next. */
export function hideMessages() {
  hideSnack();
  hideToast();
}

/** Tapping it checks the connection again. */
export function showNetworkErrorMessage(message = t('errors.errPageDesc')) {
  // The call that broke off may have said so already.
  hideSnack();
  showToast({
    kind: 'warning',
    message,
    position: 'bottom',
    visibleTime: 5000,
    onPress: recheckNetwork,
  });
}

interface Failure {
  message?: unknown;
  error?: { message?: unknown };
  response?: { data?: { message?: unknown } };
}

const isText = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

/** One text for the user from whatever was thrown. */
export function parseErrorMessage(failure: unknown): string {
  const { response, message, error } = (failure ?? {}) as Failure;
  const text = [response?.data?.message, message, error?.message, failure].find(isText);
  if (text?.includes('Network Error')) return t('errors.errPageDesc');
  return isForReader(text) ? text : t('common.defaultNetworkError');
}
