/** The form for a new loan. */
export { BorrowFormContainer, type BorrowFormContainerProps } from './BorrowFormContainer';
