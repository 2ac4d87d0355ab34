/*
 * Maps kinds of toast to the functions that draw them. `ToastHost` passes the keys of its config
 * to `useToastHost` and calls the entry of the toast's kind.
 */
import type { ReactNode } from 'react';
import type { Toast, ToastKind } from '#/core/toasts';
import { PlainToast } from './PlainToast';
import { UndoToast } from './UndoToast';

/** How a host draws each kind; it can't take a kind that is missing. */
export type ToastConfig = Partial<Record<ToastKind, (toast: Toast) => ReactNode>>;

const createPlainConfig = (marginBottom: number) => {
  const draw = ({ message, onPress }: Toast) => (
    <PlainToast message={message} onPress={onPress} marginBottom={marginBottom} />
  );
  return { success: draw, warning: draw, info: draw, error: draw };
};

export const toastConfig: ToastConfig = {
  ...createPlainConfig(20),
  // The check narrows the type, which gives access to `actionLabel` and `onUndo`.
  undo: (toast) =>
    toast.kind === 'undo' && (
      <UndoToast
        message={toast.message}
        actionLabel={toast.actionLabel}
        onActionPress={toast.onUndo}
        style={{ width: '92%', marginTop: 8 }}
      />
    ),
};

/**
 * Has no `undo` entry, so a host with this config doesn't list that kind.
 */
export const toastConfigForBottomSheet: ToastConfig = createPlainConfig(96);
