import type { Comment } from '#/core/records/Comment';

/** Every reply under a comment, each followed by those to it. */
export const flattenReplies = ({ children = [] }: Comment): Comment[] =>
  children.flatMap((reply) => [reply, ...flattenReplies(reply)]);
