/*
 * Builds the requests for a course page: the course itself, its rating, comments, questions and
 * notes, and the time watched. The caller starts the returned request and handles its failure.
 * Reads name the course in the address, where a slug or a sku may stand for the id. New comments,
 * notes and watch times carry it in the body instead, and NewNote accepts only a numeric id there.
 */
import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { Comment } from '#/core/records/Comment';
import type { Course } from '#/core/records/Course';
import type { Note } from '#/core/records/Note';
import type { ProductCard } from '#/core/records/ProductCard';
import type { Question } from '#/core/records/Question';

/** Pages use ids; addresses from links and web pages may hold a slug or a sku. */
type ProductKey = number | string;

interface Paging {
  page: number;
  limit: number;
}

interface QuestionsQuery extends Paging {
  /**
   * The literal type makes each caller send it: leaving it out, or passing 0, doesn't compile.
   */
  showHtml: 1;
  sortBy?: string;
  sortType?: string;
}

interface NewComment {
  comment: string;
  /** The product's id. */
  comment_post_ID: string;
  /** The comment that is answered. */
  comment_parent?: string;
}

interface NewNote {
  /** HTML. */
  note: string;
  /** The player's position, "hh:mm:ss". */
  time: string;
  product_id: number;
  /** -1 when it belongs to no lesson. */
  lesson_id: number;
}

/**
 * Ids are strings here but numbers in NewNote, so the same lesson is written "15" in one and 15 in
 * the other.
 */
interface WatchTime {
  /** Whole seconds, as `time`. */
  duration: number;
  time: number;
  lesson_id: string;
  product_id: string;
}

/** Calls about one course. */
export const courseApi = {
  product: (id: ProductKey, params: { showProduct: 1 } = { showProduct: 1 }) =>
    http.get<Course>({ url: path`v1/product/${id}/show`, params }),
  // The id goes into both the address and the body; type is "product" unless the caller names
  // another kind.
  fav: (id: ProductKey, type = 'product') =>
    http.put({ url: path`v1/product/${id}/favorite`, data: { id, type } }),
  unfav: (id: ProductKey) => http.del({ url: path`v1/product/${id}/favorite` }),
  cards: (id: ProductKey) =>
    http.get<{ data: { recommended_products?: ProductCard[]; relatedProducts?: ProductCard[] } }>({
      url: path`v1/product/${id}/cards`,
    }),
  rate: (id: ProductKey, rate: number) =>
    http.post({ url: path`v1/product/${id}/rate`, data: { rate } }),
  // Posts to the same address as orderApi.registerFree, so a change to one concerns the other.
  register: (id: ProductKey) => http.post({ url: path`v1/order/register/${id}` }),
  updateWatchTime: (data: WatchTime) => http.post({ url: 'v1/product/lesson/watch', data }),

  comments: (id: ProductKey, params: Paging) =>
    http.get<{ data: Comment[] }>({ url: path`v1/product/${id}/comments`, params }),
  postComment: (data: NewComment) => http.post({ url: 'v1/product/comment', data }),

  questions: (id: ProductKey, params: QuestionsQuery) =>
    http.get<{ data: Question[] }>({ url: path`v1/product/${id}/question`, params }),
  postQuestion: (id: ProductKey, data: { content: string; parent_id?: number }) =>
    http.post<{ data: { question_id?: number } }>({ url: path`v1/product/${id}/question`, data }),
  editQuestion: (id: ProductKey, questionId: number, data: { content: string }) =>
    http.patch<{ data: { content?: string } }>({
      url: path`v1/product/${id}/question/${questionId}`,
      data,
    }),
  deleteQuestion: (id: ProductKey, questionId: number) =>
    http.del({ url: path`v1/product/${id}/question/${questionId}` }),
  likeQuestion: (id: ProductKey, questionId: number) =>
    http.post({ url: path`v1/product/${id}/question/${questionId}/like` }),
  // Sends DELETE to the address that likeQuestion posts to, so it withdraws a like rather than
  // casting an opposite vote.
  dislikeQuestion: (id: ProductKey, questionId: number) =>
    http.del({ url: path`v1/product/${id}/question/${questionId}/like` }),

  createNote: (data: NewNote) => http.post({ url: 'v1/user/notes/store', data }),
  // Sends the text alone with the note's id: the position and the lesson given to createNote can't
  // be changed here.
  updateNote: (id: number, note: string) =>
    http.patch({ url: 'v1/user/notes/update', data: { id, note } }),
  deleteNote: (id: number) => http.del({ url: 'v1/user/notes/destroy', data: { id } }),
  productNotes: (id: ProductKey, params: Paging) =>
    http.get<{ data: Note[] }>({ url: path`v1/product/${id}/notes`, params }),
  lessonNotes: (id: ProductKey, lessonId: ProductKey, params?: Paging) =>
    http.get<{ data: Note[] }>({ url: path`v1/product/${id}/lessons/${lessonId}/notes`, params }),
};
