/** What the page and the shell say to each other, on the shell's side. */
export { hearPage } from './hearPage';
export { tell } from './reply';
export { watchWebViewBridge } from './routine';
export { webViewRef } from './webViewRef';
