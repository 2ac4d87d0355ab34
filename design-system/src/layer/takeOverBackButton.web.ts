import { backButtonTakers } from './backButtonTakers';

/** Escape is the back button of a page, as it is for its modal windows. */
function onKeyUp({ key }: KeyboardEvent) {
  if (key === 'Escape') backButtonTakers.get().at(-1)?.();
}

export function takeOverBackButton(onPress: () => void): () => void {
  document.addEventListener('keyup', onKeyUp);
  return backButtonTakers.add(onPress);
}
