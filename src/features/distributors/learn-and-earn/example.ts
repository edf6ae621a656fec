/*
 * Builds a sample lesson and a sample course for tests. Both spread the given fields last, so a
 * caller names just what differs, and the course takes its lessons from the lesson builder.
 */
import type { MlmCourse, MlmLesson } from './records';

export const mlmLesson = (fields: Partial<MlmLesson> = {}): MlmLesson => ({
  id: 40,
  title: 'What PV is',
  description: 'How your work is counted.',
  estimated_reading_minutes: 3,
  mlm_course_id: 16,
  content: 'One PV is one dollar of revenue.',
  video_url: '',
  feedback_url: '',
  completed: false,
  mlm_questions: [],
  ...fields,
});

/**
 * Its two lessons, 40 and 41, both start undone, so one finished lesson makes 50 percent.
 */
export const mlmCourse = (fields: Partial<MlmCourse> = {}): MlmCourse => ({
  id: 16,
  title: 'The distributor network',
  description: 'How to bring people to Vantorix and earn with them.',
  cover_image_url: '/covers/16.png',
  reward: '20',
  lessons: [mlmLesson(), mlmLesson({ id: 41, title: 'Your first month' })].map(
    ({ id, title, description, completed }) => ({ id, title, description, completed }),
  ),
  ...fields,
});
