/** What the page and the shell say to each other, on the shell's side. */
export { watchWebViewBridge } from './routine';
export { webViewRef } from './webViewRef';
