const resets: (() => void)[] = [];

/** A piece of the server's memory that `POST /__demo/reset` puts back as it was. */
export function remember<T>(initial: () => T): { value: T } {
  const piece = { value: initial() };
  resets.push(() => {
    piece.value = initial();
  });
  return piece;
}

export function resetState() {
  for (const reset of resets) reset();
}
