import type { PageList } from '@/navigation/router/pageList';

/** The network of distributors, and what they learn. */
export const pages: PageList = {
  'root.mlmCreditProgramDetail': () => import('./learn-and-earn/credits/detail'),
  'root.mlmCreditProgramSwap': () => import('./learn-and-earn/credits/swap'),
  'root.mlm': () => import('./page'),
  'root.mlmInvitation': () => import('./invitation'),
  'root.mlmTrainingCourseDetail': () => import('./learn-and-earn/course'),
  'root.mlmTrainingLessonDetail': () => import('./learn-and-earn/lesson'),
  'root.mlmTrainingCongrats': () => import('./learn-and-earn/lesson/done'),
  'root.chatMessages': () => import('./chat'),
};
