import type { Amount } from '@/core/amounts';

/** A short training for distributors. */
export interface MlmCourse {
  id: number;
  title: string;
  description: string;
  cover_image_url: string;
  /** In KOVRA, for whoever finishes every lesson. */
  reward: Amount;
  lessons: CourseLesson[];
}

/** A lesson as its course lists it. */
export interface CourseLesson {
  id: number;
  title: string;
  description: string;
  /** By the user who asks. */
  completed: boolean;
}

/** A lesson in the list of its course. */
export interface MlmLessonRow extends Omit<CourseLesson, 'completed'> {
  estimated_reading_minutes: number;
}

export interface MlmLesson extends MlmLessonRow {
  mlm_course_id: number;
  /** Markdown. */
  content: string;
  /** Empty when the lesson has no video. */
  video_url: string;
  /** A form of the operator's form service; empty when nothing is asked. */
  feedback_url: string;
  completed: boolean;
  mlm_questions: MlmQuestion[];
}

export interface MlmQuestion {
  id: number;
  content: string;
  /** One or more of them are correct. */
  answers: { content: string; correct: boolean }[];
}

/** Course id → how many of its lessons the user has completed. A course that is missing counts as 0. */
export type TrainingProgress = Record<string, number>;

/** What the server says to a lesson's answers. */
export interface CompletionResult {
  /** The next lesson that the user has still to take; nothing after the last. */
  next_pending_lesson_id?: number | null;
  /** Only while something is wrong: left out, the lesson is complete. */
  wrong_answer_ids?: number[];
}
