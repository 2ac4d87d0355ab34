/*
 * Serves the questions, replies, likes and lesson notes of courses. A board of sample posts is
 * built for a course, and an account gets its own list of notes; both are kept and changed in
 * place by later calls. Replies nest to any depth, so finding, removing, counting and converting
 * posts are recursive. Posts stay in their inner form, with author and likers, and become records
 * for the app only when a page of them is answered.
 */
import type { Note } from '../../src/core/records/Note';
import type { Question } from '../../src/core/records/Question';
import { type Account, accounts } from '../accounts';
import { type CallTable, existing, refused, signedIn } from '../call';
import { findProduct } from '../data/products';
import { type SamplePost, sampleQuestions } from '../data/questions';
import type { Product } from '../data/records';
import { findById } from '../findById';
import { pageOf } from '../paging';
import { rememberEach } from '../state';

/** A question or a reply, with those who liked it here. */
interface Post extends Omit<SamplePost, 'by'> {
  /**
   * Taken from the shared counter, and unique over boards, so a reply can be found by id without
   * knowing its parent.
   */
  id: number;
  user: { first_name?: string; last_name?: string };
  /**
   * Missing when a sample name matches no account; such a post can be edited or deleted by nobody.
   */
  authorId?: number;
  isTeacher: boolean;
  /**
   * The likes a post begins with. They are kept apart from likedBy, because no account stands
   * behind them.
   */
  likes: number;
  /**
   * Account ids, each at most once.
   */
  likedBy: number[];
  replies: Post[];
}

/**
 * Shared by posts and new notes. It is raised before use, so the first id given out is 70001.
 */
let lastId = 70_000;
/**
 * The given fields are spread last, so a sample's own likes win over the defaults, while a post
 * written by a user starts with none.
 */
const createPost = (post: Pick<Post, 'content' | 'user'> & Partial<Post>): Post => ({
  id: ++lastId,
  isTeacher: false,
  likes: 0,
  likedBy: [],
  replies: [],
  ...post,
});

/**
 * Builds the sample questions for one course. A sample without a name in "by" is taken as written
 * by the course's first instructor and marked as the teacher's.
 */
function createBoard({ instructors: [teacher] }: Product): Post[] {
  const toPost = ({ by = '', replies = [], ...sample }: SamplePost): Post => {
    // Only the first two words of the name are kept for display, while the account is matched
    // against the full text.
    const [first_name, last_name] = by.split(' ');
    const account = accounts.value.find((one) => `${one.firstName} ${one.lastName}` === by);
    const post = createPost({
      ...sample,
      user: by ? { first_name, last_name } : (teacher ?? {}),
      authorId: account?.id,
      isTeacher: !by,
    });
    // What is answered is older than the answers.
    post.replies = replies.map(toPost);
    return post;
  };
  return sampleQuestions.map(toPost);
}

/**
 * Handlers push, unshift and splice on what this returns, so it has to hand back the same array
 * for a course on each call.
 */
const boards = rememberEach(createBoard);

const boardOf = (key?: string) => boards(existing(findProduct(key), 'آموزش'));

/**
 * Searches depth first: a post, then its replies, then the next post. Ids arrive as text or as a
 * body value, hence Number; something that isn't a number becomes NaN and matches nothing.
 */
function findPost(posts: Post[], id: unknown): Post | undefined {
  for (const post of posts) {
    const found = post.id === Number(id) ? post : findPost(post.replies, id);
    if (found) return found;
  }
}

const postOf = (board: Post[], id: unknown) => existing(findPost(board, id), 'پرسش');

/**
 * Drops the post together with the replies below it, at whatever depth it stands. The posts that
 * remain are copies, so a Post held from before the call is no longer the one on the board.
 */
const without = (posts: Post[], id: number): Post[] =>
  posts
    .filter((post) => post.id !== id)
    .map((post) => ({ ...post, replies: without(post.replies, id) }));

/**
 * Counts replies at every depth: a question with two replies, one of which has a reply itself,
 * gives 3.
 */
const countReplies = ({ replies }: Post): number =>
  replies.reduce((count, reply) => count + 1 + countReplies(reply), 0);

const likesOf = (post: Post) => post.likes + post.likedBy.length;

/**
 * Shapes a post and its replies for the one who asks. For a guest the account is null, and both
 * isLikedByCurrentUser and isUserQuestion are false. A post marked isUncounted reports 0 answers
 * although its replies are still sent.
 */
const toQuestion = (post: Post, account: Account | null): Question => ({
  id: post.id,
  title: post.title,
  content: post.content,
  user: post.user,
  replies: post.replies.map((reply) => toQuestion(reply, account)),
  answers_count: post.isUncounted ? 0 : countReplies(post),
  likes_count: likesOf(post),
  isLikedByCurrentUser: account !== null && post.likedBy.includes(account.id),
  isUserQuestion: account !== null && post.authorId === account.id,
  editable: !post.isLocked,
  isTeacher: post.isTeacher,
});

/** Boards are kept with the newest question first. */
function sorted(board: Post[], { sortBy, sortType }: Record<string, string>): Post[] {
  // toSorted and toReversed return copies, which keeps the stored board in its newest-first order.
  // Sorting is stable, so equal likes leave the newer question first; with "asc" the whole list is
  // turned round, and the older one leads.
  const wanted = sortBy === 'likeCount' ? board.toSorted((a, b) => likesOf(b) - likesOf(a)) : board;
  return sortType === 'asc' ? wanted.toReversed() : wanted;
}

const setLike = (isLiked: boolean) =>
  signedIn(({ params, account }) => {
    const post = postOf(boardOf(params.id), params.question);
    // The account is taken out first in both cases, so liking twice counts once and unliking a
    // post that was not liked changes nothing.
    const others = post.likedBy.filter((id) => id !== account.id);
    post.likedBy = isLiked ? [...others, account.id] : others;
    return {};
  });

/**
 * Sample notes by account id; only account 1 has some. Their ids run from 900 to 902, and a lesson
 * number is added to 1001000, so lesson 5 is stored as 1001005.
 */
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

/**
 * createNotes runs anew for each list that is built, so no two lists share note objects that an
 * update would change.
 */
const notesOf = rememberEach(({ id }: Account) => createNotes()[id] ?? []);

/**
 * Serves both note routes: without a lesson in the path, the notes of the whole course are listed.
 * An unknown course has an undefined id, which equals no product_id, so the list comes out empty.
 */
const notesOfProduct: CallTable[string] = signedIn(({ params, query, account }) => {
  const all = notesOf(account).filter(
    (note) =>
      note.product_id === findProduct(params.id)?.id &&
      (!params.lesson || note.lesson_id === Number(params.lesson)),
  );
  const { items, pagination } = pageOf(all, query);
  return { data: items, pagination };
});

export const discussionCalls: CallTable = {
  'GET v1/product/:id/question': ({ params, query, account }) => {
    // Sorting comes before paging; the other way round, each page would be sorted only within
    // itself.
    const { items, pagination } = pageOf(sorted(boardOf(params.id), query), query);
    return { data: items.map((post) => toQuestion(post, account)), pagination };
  },

  'POST v1/product/:id/question': signedIn(({ params, body, account }) => {
    const board = boardOf(params.id);
    const user = { first_name: account.firstName, last_name: account.lastName };
    const post = createPost({ content: String(body.content), user, authorId: account.id });
    // Replies go to the end and read oldest first, while a new question goes to the front, the
    // order that sorted relies on.
    if (body.parent_id) postOf(board, body.parent_id).replies.push(post);
    else board.unshift(post);
    return { data: { question_id: post.id } };
  }),

  'PATCH v1/product/:id/question/:question': signedIn(({ params, body, account }) => {
    const post = postOf(boardOf(params.id), params.question);
    // Authorship is checked before the lock, so someone else's locked post is refused as not
    // theirs.
    if (post.authorId !== account.id) return refused('این پرسش را شما ننوشته‌اید.');
    if (post.isLocked) return refused('این پرسش دیگر قابل ویرایش نیست.');
    post.content = String(body.content);
    return { data: { content: post.content } };
  }),

  'DELETE v1/product/:id/question/:question': signedIn(({ params, account }) => {
    const board = boardOf(params.id);
    const post = postOf(board, params.question);
    if (post.authorId !== account.id) return refused('این پرسش را شما ننوشته‌اید.');
    // The board is refilled in place because the kept array itself must change; a new array would
    // be lost after this call.
    board.splice(0, board.length, ...without(board, post.id));
    return { message: 'حذف شد.' };
  }),

  'POST v1/product/:id/question/:question/like': setLike(true),
  'DELETE v1/product/:id/question/:question/like': setLike(false),

  'GET v1/product/:id/notes': notesOfProduct,
  'GET v1/product/:id/lessons/:lesson/notes': notesOfProduct,

  'POST v1/user/notes/store': signedIn(({ body, account }) => {
    const { note, time, product_id, lesson_id } = body;
    notesOf(account).push({
      id: ++lastId,
      note: String(note),
      time: String(time),
      product_id: Number(product_id),
      lesson_id: Number(lesson_id),
    });
    return { message: 'یادداشت شما ذخیره شد.' };
  }),

  'PATCH v1/user/notes/update': signedIn(({ body, account }) => {
    const note = findById(notesOf(account), body.id);
    if (!note) return refused('این یادداشت پیدا نشد.');
    note.note = String(body.note);
    return { message: 'یادداشت شما ذخیره شد.' };
  }),

  'DELETE v1/user/notes/destroy': signedIn(({ body, account }) => {
    const notes = notesOf(account);
    // Same in-place refill as for boards. An id that is not in the list leaves the notes as they
    // were.
    notes.splice(0, notes.length, ...notes.filter(({ id }) => id !== Number(body.id)));
    return {};
  }),

  'GET v1/user/profile/products/comments': signedIn(() => ({ data: [] })),
};
