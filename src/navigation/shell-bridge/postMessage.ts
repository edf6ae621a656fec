import { sendEventLog } from '@/core/analytics';
import { SERVER_ENV } from '@/core/env/globals';
import { browserPage } from '@/platform/browserPage';
import { host } from '@/platform/host';
import { ios, isIosShell, shellFacts } from './presence';

/** Messages carry keys and tokens, so only their name is ever told to others. */
const nameOf = (text: string) => text.split(/[*:]/, 1)[0];

/** Hands a text to the web view that shows this page. */
export function postMessage(text: string) {
  const { ReactNativeWebView: channel, LegacyWebViewBridge: olderChannel } = host;
  if (!channel) sendEventLog('Missing WebViewMessageChannel');
  else if (!channel.postMessage)
    sendEventLog('Missing WebViewMessageChannel.postMessage', { data: nameOf(text), ...shellFacts() });

  if (channel?.postMessage) channel.postMessage(text);
  else if (!ios()) postToOlderAndroid(text, olderChannel);
  // The address is the message. A link can make any browser believe that it is the shell, but not name itself so.
  else if (SERVER_ENV.env !== 'test' && isIosShell())
    browserPage.load(`vantorix-shell://message?${encodeURIComponent(text)}`);
}

function postToOlderAndroid(text: string, channel: typeof host.LegacyWebViewBridge) {
  if (!channel) sendEventLog('Missing LegacyWebViewBridge');
  else if (!channel.postMessage)
    sendEventLog('Missing LegacyWebViewBridge.postMessage', { value: String(channel.postMessage) });
  else channel.postMessage(text);
}
