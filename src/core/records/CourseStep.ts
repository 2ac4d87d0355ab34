interface StepBase {
  id: number;
  /** Its place within the chapter; the server's list need not follow it. */
  order?: number;
  name?: string;
  online_title?: string;
  /** Seconds, or a text with ":". */
  duration?: number | string;
  hasNote?: boolean;
}

interface LessonInfo {
  /** The 720p address. */
  online_link?: string;
  online_link_480?: string;
  online_link_1080?: string;
  /** Hours, minutes and seconds with ":". */
  duration?: string;
  key_moments?: { start_seconds?: number }[];
  note?: string;
}

export interface LessonStep extends StepBase {
  type: 'lesson';
  info?: LessonInfo;
  /** Watching it is not tracked. */
  is_constant?: boolean;
  /** 0 to 100. */
  watch_percent?: number;
  subtitle?: string;
}

/** The first present text is the body; all may hold HTML. */
interface NoteInfo {
  summary_note?: string;
  note?: string;
  summary?: string;
  text?: string;
  content?: string;
  extra_note?: string;
  extra_summary_note?: string;
  extra_title?: string;
  extra_summary_title?: string;
}

export interface NoteStep extends StepBase {
  type: 'note' | 'summary_note';
  info?: string | NoteInfo;
}

export interface GlossaryTerm {
  term_in_persian?: string;
  term_in_english?: string;
  definition?: string;
}

interface GlossaryStep extends StepBase {
  type: 'glossary';
  info?: GlossaryTerm[];
}

export interface FaqItem {
  question?: string;
  answer?: string;
}

interface FaqStep extends StepBase {
  type: 'faq';
  info?: FaqItem[];
}

export interface RelatedJob {
  job_title_in_persian?: string;
  job_title_in_english?: string;
  job_description?: string;
  relationship_to_course?: string;
}

interface RelatedJobStep extends StepBase {
  type: 'related_job';
  info?: RelatedJob[];
}

export interface InterviewQuestion {
  category?: string;
  question?: string;
  model_answer?: string;
  /** "آسان", "متوسط", "سخت" or "دشوار". */
  difficulty_level?: string;
}

interface InterviewQuestionsStep extends StepBase {
  type: 'interview_questions';
  info?: InterviewQuestion[];
}

/** Its `id` is the exam's id; "general" is the course's final exam, anything else a quiz. */
interface ExamStep extends StepBase {
  type: 'exam';
  info?: { type?: string };
}

interface SingleQuestionStep extends StepBase {
  type: 'single_question';
}

/** A step to read. */
export type TextStep = NoteStep | GlossaryStep | FaqStep | RelatedJobStep | InterviewQuestionsStep;

/** One step of an owned course. */
export type CourseStep = LessonStep | TextStep | ExamStep | SingleQuestionStep;

export type StepType = CourseStep['type'];
