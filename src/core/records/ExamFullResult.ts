/** An option of a question that was answered. */
export interface ExamResultAnswer {
  /** HTML, as all texts of an exam. */
  answer?: string;
  /** The user chose it. */
  user_answer?: boolean;
  right_answer?: boolean;
}

export interface ExamResultQuestion {
  question?: string;
  /** Explains the right answer. */
  description?: string;
  answers?: ExamResultAnswer[];
}

/** How a quiz went, question by question. */
export interface ExamFullResult {
  title?: string;
  count_right_answer?: number;
  question_count?: number;
  questions?: ExamResultQuestion[];
}
