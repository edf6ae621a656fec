/** The signed-in user: who it is, what this user may do, and how a page asks for a login. */

export { accessOf, authorize, emailRegex } from './access';
export { promptForLogin, setAfterLoginState } from './askForLogin';
export * from './hooks';
export * from './laterSelectors';
export { selectLoyaltyData } from './loyalty';
export * from './selectors';
export { updateUser } from './updateUser';
