/** What people write under something, each entry with one level of answers: a post's comments, a lesson's stories. */
export { addPage, type Discussion, find, type Held, insertOwn, update } from './discussion';
export { isShownTo } from './isShownTo';
