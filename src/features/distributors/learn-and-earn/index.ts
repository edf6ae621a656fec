/** Learn and earn: short courses for distributors, with questions after each lesson and a reward at the end. */
export { ALL_COURSES } from './allCourses';
export { DisableLaeNotification } from './home/DisableLaeNotification';
export { DistributorBenefitsIntro } from './home/DistributorBenefitsIntro';
export { LearnAndEarnHome } from './home/LearnAndEarnHome';
export { useWayBack } from './home/useWayBack';
export { useLessonRoute } from './useLessonRoute';
