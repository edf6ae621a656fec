/** A browser keeps its page above the keyboard by itself. */
export const useIsTyping = (): boolean => false;
