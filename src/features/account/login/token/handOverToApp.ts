import { getCurrentLocale } from '@/i18n';
import { browserPage } from '@/platform/browserPage';

/** As long as an iPhone may need to open the app, if it is installed. */
const PATIENCE = 3000;

/** Opens this page in the phone app. Where there is none, the page loads again and does the work itself. */
export function handOverToApp() {
  const { host, pathname } = new URL(browserPage.href());
  const { address } = browserPage.current();
  // By now the address names only the market; the app opens in the language that its reader reads here.
  const path = pathname.replace(/^\/[\w-]+\/[a-z]{2}(?=\/)/, market => `${market}-${getCurrentLocale()}`);
  browserPage.load(`vantorix://${host}${path}`);
  const timer = setTimeout(() => browserPage.load(`${address}${address.includes('?') ? '&' : '?'}noapp=1`), PATIENCE);
  return () => clearTimeout(timer);
}
