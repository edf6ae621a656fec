import type { AlertButton } from './records';
import { word } from './words';

const style = `
.device-dialog{box-sizing:border-box;border:0;border-radius:4px;padding:24px;width:min(400px,calc(100vw - 32px));
  max-height:calc(100vh - 32px);overflow:auto;background:#FFFFFF;color:#2F2839;font:14px/20px system-ui,sans-serif;
  box-shadow:0 8px 32px rgba(39,19,58,.24)}
.device-dialog::backdrop{background:rgba(39,19,58,.5)}
.device-dialog h2{margin:0 0 8px;font-size:18px;line-height:26px}
.device-dialog p{margin:0;white-space:pre-wrap;overflow-wrap:anywhere}
.device-dialog input{box-sizing:border-box;width:100%;height:44px;margin-top:12px;padding:0 12px;border:1px solid #DFDBE5;
  border-radius:4px;font:inherit}
.device-dialog div{display:flex;flex-wrap:wrap;justify-content:flex-end;gap:8px;margin-top:24px}
.device-dialog button{min-width:88px;min-height:44px;padding:0 16px;border-radius:4px;border:1px solid #8442A6;
  background:#8442A6;color:#FFFFFF;font:600 14px/20px system-ui,sans-serif;cursor:pointer}
.device-dialog button[data-style=cancel]{background:#FFFFFF;color:#6A3590;border-color:#C9ADDF}
.device-dialog button[data-style=destructive]{background:#C62F2F;border-color:#C62F2F}
.device-dialog button:focus-visible{outline:3px solid #C9ADDF;outline-offset:2px}`;

/** Adds an element whose text can never be read as markup. */
export function add<Tag extends keyof HTMLElementTagNameMap>(parent: Node, tag: Tag, text = '') {
  const element = document.createElement(tag);
  element.textContent = text;
  parent.appendChild(element);
  return element;
}

/** Adds a style sheet once. */
export function addStyle(id: string, style: string) {
  if (!document.getElementById(id)) add(document.head, 'style', style).id = id;
}

/**
 * Plays the phone's own dialog in a browser. It is drawn without React, so that it works before the app has started and
 * after it has crashed. Several lie on top of each other, the latest first.
 */
export function showDialog({
  title,
  message,
  buttons,
  field,
}: {
  title: string;
  message: string;
  buttons: AlertButton[];
  field?: HTMLInputElement;
}) {
  addStyle('device-dialog-style', style);
  const before = document.activeElement;
  const dialog = add(document.body, 'dialog');
  dialog.className = 'device-dialog';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message);
  if (title) add(dialog, 'h2', title);
  add(dialog, 'p', message);
  if (field) dialog.append(field);

  const close = (button?: AlertButton) => {
    dialog.remove();
    if (before instanceof HTMLElement) before.focus();
    button?.onPress?.();
  };
  const row = add(dialog, 'div');
  for (const button of buttons) {
    const element = add(row, 'button', button.text);
    element.dataset.style = button.style ?? 'default';
    element.addEventListener('click', () => close(button));
  }
  // Escape may only do what a button offers: an alert without a way out stays.
  dialog.addEventListener('cancel', event => {
    event.preventDefault();
    const wayOut = buttons.find(button => button.style === 'cancel');
    if (wayOut) close(wayOut);
  });
  dialog.showModal();
}

/** Asks for a line of text; nothing when the user goes back. */
export function askText(title: string, message: string, value: string): Promise<string | undefined> {
  const field = document.createElement('input');
  field.value = value;
  field.setAttribute('aria-label', message);
  return new Promise(resolve => {
    showDialog({
      title,
      message,
      field,
      buttons: [
        { text: word('cancel'), style: 'cancel', onPress: () => resolve(undefined) },
        { text: word('ok'), onPress: () => resolve(field.value) },
      ],
    });
  });
}
