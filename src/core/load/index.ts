/** What a page reads from the server: asked for, kept, told when it fails, and forgotten at logout, in one line. */
export { defineLoad, type Load, type Loading } from './defineLoad';
