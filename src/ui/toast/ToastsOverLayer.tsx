import { Toasts } from './Toasts';

/** On a phone a modal covers the notices of the page, so it shows them itself. */
export const ToastsOverLayer = () => <Toasts />;
