import { action } from '@/core/store/action';
import type { ToShell } from '@/navigation/shell-bridge/messages';

const type = (name: string) => `vantorix/LegacyShell/Bridge/${name}`;

/** What the page has said. A call brings what its answer begins with. */
export interface FromPage {
  payload: string;
  actionWithId?: string;
}

/** One action for each message, by its name. */
export const fromPage = (name: ToShell) =>
  action(type(name), (payload: string, actionWithId?: string): FromPage => ({ payload, actionWithId }));

/** A text for the page: the name of a message, a colon and what goes with it, or the answer to a call. */
export const sendMessageToWebViewAction = action<string>(type('SEND_MESSAGE_TO_WEBVIEW'));
/** The page has said that it is there. */
export const loadedDomFromBridge = fromPage('LOADED_DOM');
export const LOADED_DOM_FROM_BRIDGE = loadedDomFromBridge.type;
/** Opens an address outside the app. */
export const openExternalLinkFromBridgeAction = fromPage('OPEN_EXTERNAL_LINK');
/** The page wants to read a code with the camera. */
export const scanQrCodeFromBridge = fromPage('SCAN_QR_CODE');
