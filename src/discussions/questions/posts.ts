import type { Question } from '#/core/records/Question';
import { flattenReplies } from './questionContent';

/** Whether the user wrote it and may still change or delete it. */
export const canBeEdited = ({ isUserQuestion, editable }: Question) =>
  !!isUserQuestion && editable !== false;

/** A question or a reply that something is done with. */
export interface QASelection {
  id: number;
  kind: 'question' | 'reply';
  /** The question that a reply stands under, at whatever depth. */
  parentId?: number;
}

interface FoundPost {
  post: Question;
  /** The question that it stands under, or is. */
  question: Question;
}

export function findPost(questions: Question[], selection?: QASelection): FoundPost | undefined {
  for (const question of selection ? questions : []) {
    const posts = selection?.kind === 'question' ? [question] : flattenReplies(question);
    const post = posts.find(({ id }) => id === selection?.id);
    if (post) return { post, question };
  }
}

/** Changes one question or reply, wherever it stands. The others stay the same records. */
export const changePost = (
  posts: Question[],
  id: number,
  change: (post: Question) => Partial<Question>,
): Question[] =>
  posts.map((post) => {
    if (post.id === id) return { ...post, ...change(post) };
    const isAbove = flattenReplies(post).some((reply) => reply.id === id);
    return isAbove ? { ...post, replies: changePost(post.replies ?? [], id, change) } : post;
  });

/** Takes out a question with all under it, or a reply, which its question then counts no more. */
export function removePost(questions: Question[], { id, parentId }: QASelection): Question[] {
  const without = (posts: Question[]): Question[] =>
    posts
      .filter((post) => post.id !== id)
      .map((post) => (post.replies ? { ...post, replies: without(post.replies) } : post));
  return without(questions).map((question) =>
    question.id === parentId
      ? { ...question, answers_count: Math.max(0, (question.answers_count ?? 1) - 1) }
      : question,
  );
}
