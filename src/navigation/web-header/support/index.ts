/** The way to the support team from every page of the website: a button, and behind it a form. */
export { ChatRequest } from './ChatRequest';
