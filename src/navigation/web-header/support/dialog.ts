/** What the launcher opens. It comes when the button is pressed. */
export { ChatRequestDialog } from './ChatRequestDialog';
export { chatRequestFeature } from './feature';
