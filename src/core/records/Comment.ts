export interface Comment {
  id: number;
  name?: string;
  created_at?: string;
  /** Plain text. */
  message?: string;
  /** "instructor" marks an instructor's reply. */
  role?: string;
  /** Replies, nested to any depth. */
  children?: Comment[];
}
