/** Whoever invited friends, or came as a friend. */
export type UserRole = 'referrer' | 'referee';
