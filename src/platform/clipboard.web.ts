import { add } from './dialog.web';

/** Fails when the browser refuses: nobody may believe that an address was copied when it was not. */
export const copyToClipboard = async (text: string): Promise<void> => {
  if (navigator.clipboard) return navigator.clipboard.writeText(text);
  // Pages without https have no clipboard service; the old way copies what is selected.
  const field = add(document.body, 'textarea');
  field.value = text;
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  if (!copied) throw new Error('The browser did not copy the text.');
};
