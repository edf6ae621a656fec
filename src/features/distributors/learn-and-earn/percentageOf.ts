import type { MlmCourse } from './records';

/** How much of a course somebody has done who completed so many of its lessons. */
export const percentageOf = ({ lessons }: Pick<MlmCourse, 'lessons'>, completed: number) =>
  lessons.length === 0 ? 0 : Math.min(100, (completed / lessons.length) * 100);
