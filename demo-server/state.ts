const resets: (() => void)[] = [];

/** A piece of the server's memory that `POST /__demo/reset` puts back as it was. */
export function remember<T>(initial: () => T): { value: T } {
  const piece = { value: initial() };
  resets.push(() => {
    piece.value = initial();
  });
  return piece;
}

/** Such a piece for each account, or whatever else has an id: made when it is first asked for. */
export function rememberEach<Owner extends { id: number }, T>(initial: (owner: Owner) => T) {
  const pieces = remember(() => new Map<number, T>());
  return (owner: Owner): T => {
    const piece = pieces.value.get(owner.id) ?? initial(owner);
    pieces.value.set(owner.id, piece);
    return piece;
  };
}

export function resetState() {
  for (const reset of resets) reset();
}
