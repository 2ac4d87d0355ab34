import { unsentKeyOf, unsentTexts } from './unsentTexts';
import { useWriter } from './useWriter';

/** Closes an editor for its writer, who gives up what they wrote there since they last sent it. */
export function useLeave(purpose: string | undefined, onClose: () => void) {
  const { id } = useWriter();
  return () => {
    if (purpose) unsentTexts.leave(unsentKeyOf(id, purpose));
    onClose();
  };
}
