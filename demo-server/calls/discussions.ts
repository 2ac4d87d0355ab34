import type { Note } from '../../src/core/records/Note';
import type { Question } from '../../src/core/records/Question';
import type { Account } from '../accounts';
import { type CallTable, Refusal, refused, signedIn } from '../call';
import { findProduct } from '../data/products';
import { sampleQuestions } from '../data/questions';
import { pageOf } from '../paging';
import { remember } from '../state';

/** A question or a reply, with those who liked it here. */
interface Post {
  id: number;
  content: string;
  user: { first_name: string; last_name: string };
  authorId?: number;
  isTeacher: boolean;
  likes: number;
  likedBy: number[];
  replies: Post[];
}

let lastId = 70_000;
const createPost = (post: Pick<Post, 'content' | 'user'> & Partial<Post>): Post => ({
  id: ++lastId,
  isTeacher: false,
  likes: 0,
  likedBy: [],
  replies: [],
  ...post,
});

function createBoard(productId: number): Post[] {
  const [teacher] = findProduct(productId)?.instructors ?? [];
  const nameOf = ([first_name, last_name]: [string, string]) => ({ first_name, last_name });
  return sampleQuestions.map(({ title, body, by, likes, replies = [] }) =>
    createPost({
      content: `<p><strong>${title}</strong></p>${body}`,
      user: nameOf(by),
      likes,
      replies: replies.map((reply) =>
        createPost({
          content: reply.text,
          likes: reply.likes ?? 0,
          isTeacher: !reply.by,
          user: nameOf(reply.by ?? [teacher?.first_name ?? '', teacher?.last_name ?? '']),
        }),
      ),
    }),
  );
}

const boards = remember((): Record<number, Post[]> => ({}));

function boardOf(key = ''): Post[] {
  const product = findProduct(key);
  if (!product) throw new Refusal(404, 'این آموزش پیدا نشد.');
  boards.value[product.id] ??= createBoard(product.id);
  return boards.value[product.id] as Post[];
}

function findPost(posts: Post[], id: unknown): Post | undefined {
  for (const post of posts) {
    const found = post.id === Number(id) ? post : findPost(post.replies, id);
    if (found) return found;
  }
}

function postOf(board: Post[], id: unknown): Post {
  const post = findPost(board, id);
  if (!post) throw new Refusal(404, 'این پرسش پیدا نشد.');
  return post;
}

const without = (posts: Post[], id: number): Post[] =>
  posts
    .filter((post) => post.id !== id)
    .map((post) => ({ ...post, replies: without(post.replies, id) }));

const toQuestion = (post: Post, account: Account | null): Question => ({
  id: post.id,
  content: post.content,
  user: post.user,
  replies: post.replies.map((reply) => toQuestion(reply, account)),
  answers_count: post.replies.length,
  likes_count: post.likes + post.likedBy.length,
  isLikedByCurrentUser: account !== null && post.likedBy.includes(account.id),
  isUserQuestion: account !== null && post.authorId === account.id,
  isTeacher: post.isTeacher,
});

const setLike = (isLiked: boolean) =>
  signedIn(({ params, account }) => {
    const post = postOf(boardOf(params.id), params.question);
    const others = post.likedBy.filter((id) => id !== account.id);
    post.likedBy = isLiked ? [...others, account.id] : others;
    return {};
  });

const createNotes = (): Record<number, Note[]> => ({
  1: [
    [2, '00:01:20', '<p>نصب را یک بار روی ویندوز و یک بار روی لینوکس امتحان کنم.</p>'] as const,
    [5, '00:03:05', '<p>فرق <b>لیست</b> و <b>تاپل</b> را مرور کنم.</p>'] as const,
    [5, '00:07:41', '<ul><li>تمرین سوم</li><li>تمرین چهارم</li></ul>'] as const,
  ].map(([lesson, time, note], index) => ({
    id: 900 + index,
    note,
    time,
    product_id: 1001,
    lesson_id: 1_001_000 + lesson,
  })),
});

const notes = remember(createNotes);
const notesOf = ({ id }: Account) => notes.value[id] ?? [];

const notesOfProduct: CallTable[string] = signedIn(({ params, query, account }) => {
  const all = notesOf(account).filter(
    (note) =>
      note.product_id === findProduct(params.id ?? '')?.id &&
      (!params.lesson || note.lesson_id === Number(params.lesson)),
  );
  const { items, pagination } = pageOf(all, query);
  return { data: items, pagination };
});

export const discussionCalls: CallTable = {
  'GET v1/product/:id/question': ({ params, query, account }) => {
    const { items, pagination } = pageOf(boardOf(params.id), query);
    return { data: items.map((post) => toQuestion(post, account)), pagination };
  },

  'POST v1/product/:id/question': signedIn(({ params, body, account }) => {
    const board = boardOf(params.id);
    const post = createPost({
      content: String(body.content),
      user: { first_name: account.firstName, last_name: account.lastName },
      authorId: account.id,
    });
    if (body.parent_id) postOf(board, body.parent_id).replies.push(post);
    else board.unshift(post);
    return { data: { question_id: post.id } };
  }),

  'PATCH v1/product/:id/question/:question': signedIn(({ params, body, account }) => {
    const post = postOf(boardOf(params.id), params.question);
    if (post.authorId !== account.id) return refused('این پرسش را شما ننوشته‌اید.');
    post.content = String(body.content);
    return { data: { content: post.content } };
  }),

  'DELETE v1/product/:id/question/:question': signedIn(({ params, account }) => {
    const board = boardOf(params.id);
    const post = postOf(board, params.question);
    if (post.authorId !== account.id) return refused('این پرسش را شما ننوشته‌اید.');
    board.splice(0, board.length, ...without(board, post.id));
    return { message: 'حذف شد.' };
  }),

  'POST v1/product/:id/question/:question/like': setLike(true),
  'DELETE v1/product/:id/question/:question/like': setLike(false),

  'GET v1/product/:id/notes': notesOfProduct,
  'GET v1/product/:id/lessons/:lesson/notes': notesOfProduct,

  'POST v1/user/notes/store': signedIn(({ body, account }) => {
    const { note, time, product_id, lesson_id } = body;
    const created: Note = {
      id: ++lastId,
      note: String(note),
      time: String(time),
      product_id: Number(product_id),
      lesson_id: Number(lesson_id),
    };
    notes.value[account.id] = [...notesOf(account), created];
    return { message: 'یادداشت شما ذخیره شد.' };
  }),

  'PATCH v1/user/notes/update': signedIn(({ body, account }) => {
    const note = notesOf(account).find(({ id }) => id === Number(body.id));
    if (!note) return refused('این یادداشت پیدا نشد.');
    note.note = String(body.note);
    return { message: 'یادداشت شما ذخیره شد.' };
  }),

  'DELETE v1/user/notes/destroy': signedIn(({ body, account }) => {
    notes.value[account.id] = notesOf(account).filter(({ id }) => id !== Number(body.id));
    return {};
  }),

  'GET v1/user/profile/products/comments': signedIn(() => ({ data: [] })),
};
