/** The signed-in user: who it is, what this user may do, and how a page asks for a login. */

export { authorize, emailRegex } from './access';
export * from './hooks';
export { promptForLogin } from './promptForLogin';
export * from './selectors';
