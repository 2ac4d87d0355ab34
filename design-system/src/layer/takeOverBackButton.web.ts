let takers: { onPress: () => void }[] = [];

function onKeyUp({ key }: KeyboardEvent) {
  if (key === 'Escape') takers.at(-1)?.onPress();
}

/** Escape is the back button of a page, as it is for its modal windows. */
export function takeOverBackButton(onPress: () => void): () => void {
  const taker = { onPress };
  takers = [...takers, taker];
  document.addEventListener('keyup', onKeyUp);
  return () => {
    takers = takers.filter((other) => other !== taker);
  };
}
