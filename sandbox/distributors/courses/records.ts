/** A course as its authors write it. Texts hold both languages. */
export interface Course {
  id: number;
  title: string;
  description: string;
  /** In KOVRA. */
  reward: string;
  lessons: Lesson[];
}

export interface Lesson {
  id: number;
  title: string;
  description: string;
  minutes: number;
  /** Markdown. */
  content: string;
  /** Has a film, under this number. */
  film?: number;
  questions: Question[];
}

export interface Question {
  ask: string;
  answers: string[];
  /** Positions of all that are right, from 0. */
  correct: number[];
}
