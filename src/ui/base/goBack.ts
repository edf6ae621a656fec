/** The phone's own headers bring their way back. */
export const goBack = () => {};
