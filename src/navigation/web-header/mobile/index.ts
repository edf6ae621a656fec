/** The header's menu in a narrow window. It comes when its button is pressed. */
export { MobileMenu } from './MobileMenu';
