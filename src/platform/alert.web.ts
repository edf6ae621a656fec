import { showDialog } from './dialog.web';
import type { AlertService } from './records';
import { deviceWords } from './words';

export const { showAlert }: AlertService = {
  showAlert(title, message, buttons = [{ text: deviceWords.ok }]) {
    showDialog({ title: title ?? '', message, buttons: buttons.length > 0 ? buttons : [{ text: deviceWords.ok }] });
  },
};
