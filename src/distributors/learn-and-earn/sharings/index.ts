/** What distributors write about their lessons: stories and questions, with answers and likes. */
export { sharingsFeature } from './feature';
export { SharingWords } from './item/SharingWords';
export { LessonDiscussion } from './LessonDiscussion';
export { MlmGeneral } from './MlmGeneral';
