/*
 * Checks that a tree of replies is flattened without the comment at its root.
 */
import type { Comment } from '#/core/records/Comment';
import { flattenReplies } from './flattenReplies';

const comment = (id: number, ...children: Comment[]): Comment => ({ id, message: '', children });

test('each reply is followed by the replies to it', () => {
  // Reply 5 answers 2 yet comes after 4, since the whole branch under 3 goes first.
  const thread = comment(1, comment(2, comment(3, comment(4)), comment(5)), comment(6));
  expect(flattenReplies(thread).map(({ id }) => id)).toEqual([2, 3, 4, 5, 6]);
});
