export { UnsubscribePopup } from './UnsubscribePopup';
