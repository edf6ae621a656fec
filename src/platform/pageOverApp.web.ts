import { allowedAddress } from './allowedAddress';
import { add, addStyle } from './dialog.web';
import type { PageOverAppService } from './records';
import { word } from './words';

const style = `
.page-over-app{box-sizing:border-box;width:min(440px,100vw);height:min(720px,100vh);max-width:none;max-height:none;
  margin:auto 0 0 auto;padding:0;border:0;border-radius:4px;background:#FFFFFF;box-shadow:0 8px 32px rgba(39,19,58,.24)}
.page-over-app::backdrop{background:rgba(39,19,58,.3)}
.page-over-app[open]{display:flex;flex-direction:column}
.page-over-app header{display:flex;align-items:center;justify-content:space-between;padding-left:16px;background:#27133A;
  color:#FFFFFF;font:600 16px/24px system-ui,sans-serif}
.page-over-app button{width:48px;height:48px;border:0;background:none;color:inherit;font-size:24px;cursor:pointer}
.page-over-app button:focus-visible{outline:3px solid #C9ADDF;outline-offset:-3px}
.page-over-app iframe{flex:1;border:0}`;

export const { openPageOverApp }: PageOverAppService = {
  openPageOverApp(address, title) {
    const allowed = allowedAddress(address);
    if (!allowed) return Promise.reject(new Error('This address cannot be shown in the app.'));
    addStyle('page-over-app-style', style);
    const dialog = add(document.body, 'dialog');
    dialog.className = 'page-over-app';
    dialog.setAttribute('aria-label', title);
    const close = add(add(dialog, 'header', title), 'button', '×');
    close.setAttribute('aria-label', word('close'));
    close.addEventListener('click', () => dialog.close());
    const frame = add(dialog, 'iframe');
    frame.title = title;
    frame.src = allowed;
    dialog.showModal();
    return new Promise(resolve => {
      dialog.addEventListener('close', () => {
        dialog.remove();
        resolve();
      });
    });
  },
};
