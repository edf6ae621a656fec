/** What distributors write about their lessons: stories and questions, with answers and likes. */
export { SharingWords } from './item/SharingWords';
