import type { ProfileUser, UserProfile } from '#/core/records/UserProfile';

export interface Interest {
  id: number;
  name?: string;
}

/** What the user chose, by ascending ids. */
export const getChosenInterests = (user: ProfileUser | null): Interest[] =>
  Object.entries(user?.interests ?? {}).map(([id, name]) => ({ id: Number(id), name }));

export function haveSameIds(some: Interest[], others: Interest[]): boolean {
  const ids = others.map(({ id }) => id);
  return some.length === ids.length && some.every(({ id }) => ids.includes(id));
}

export const withInterests = (profile: UserProfile, interests: Interest[]): UserProfile => ({
  ...profile,
  user: {
    ...profile.user,
    interests: Object.fromEntries(interests.map(({ id, name = '' }) => [id, name])),
  },
});

const SUGGESTED = 12;

/** Those whose name contains the text, in the platform's order; without a text, the first ones. */
export function findInterests(interests: readonly Interest[], text: string): readonly Interest[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return interests.slice(0, SUGGESTED);
  return interests.filter(({ name }) => name?.toLowerCase().includes(wanted));
}
