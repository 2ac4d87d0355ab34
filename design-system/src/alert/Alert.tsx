import { AlertContent } from './AlertContent';
import { AlertToast, type AlertToastProps } from './AlertToast';

export interface AlertProps extends AlertToastProps {
  /** In place, or sliding in over the screen. */
  mode?: 'inline' | 'toast';
}

export function Alert({ mode = 'inline', ...props }: AlertProps) {
  return mode === 'toast' ? <AlertToast {...props} /> : <AlertContent {...props} />;
}
