/** A question of a course's board, or a reply to one. */
export interface Question {
  id: number;
  title?: string;
  /** HTML; a question's title may be packed in its first paragraph. */
  content?: string;
  user?: { first_name?: string; last_name?: string };
  /** Nested to any depth. */
  replies?: Question[];
  answers_count?: number;
  likes_count?: number;
  isLikedByCurrentUser?: boolean;
  isUserQuestion?: boolean;
  /** Only `false` withholds editing from the author. */
  editable?: boolean;
  isTeacher?: boolean;
}
