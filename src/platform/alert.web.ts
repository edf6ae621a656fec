/*
 * Shows alerts as a dialog in the page; a missing or empty button list becomes a single 'ok'
 * button.
 */
import { showDialog } from './dialog.web';
import type { AlertService } from './records';
import { word } from './words';

export const { showAlert }: AlertService = {
  showAlert(title, message, buttons = [{ text: word('ok') }]) {
    showDialog({ title: title ?? '', message, buttons: buttons.length > 0 ? buttons : [{ text: word('ok') }] });
  },
};
