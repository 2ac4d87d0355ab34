import { createRunMemory } from '#/core/createRunMemory';

/**
 * What the user changed, beside the flag that the courses' records had before. Lists keep their records
 * and rows are recycled: a card that scrolls back in finds its bookmark here, until a newer record
 * says otherwise.
 */
const changes = createRunMemory<{ recorded: boolean; chosen: boolean }>();

const keyOf = (userId: number | null, productId: number) => `${userId} ${productId}`;

/** Turns the course's bookmark on every page that shows it. */
export const noteFavorite = (userId: number | null, productId: number, isFavorite: boolean) =>
  changes.set(keyOf(userId, productId), { recorded: !isFavorite, chosen: isFavorite });

export function useIsFavorite(userId: number | null, productId: number, recorded: boolean) {
  const change = changes.useValue(keyOf(userId, productId));
  return change?.recorded === recorded ? change.chosen : recorded;
}
