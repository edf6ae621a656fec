/*
 * Shows a web page under an optional bar and answers the messages it sends. A message arrives as
 * text in hear, is parsed, and goes to a case handled here or to a handler from the table; the
 * result returns as an injected script with the page's own response id. The load state chooses
 * between the page, the spinner over it and the failure view.
 */
import { useRef, useState } from 'react';
import { StatusBar, type StatusBarStyle, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { share } from '@/platform/share';
import { captureView } from '@/platform/viewCapture';
import { WebPage } from '@/platform/WebPage';
import type { WebPageHandle } from '@/platform/webPageRecord';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { onPressBack } from '../onPressBack';
import { browserEventHandlers } from './browserEventHandlers';
import { parseEventData, readData, rejected, replyScript, resolved } from './messages';
import { NavBar } from './NavBar';

interface Props {
  url: string;
  /** Begins without the bar. */
  hideNavBar?: boolean;
}

/** The screen that opens is still setting the style of its own. */
const AFTER_OPENING_MS = 400;

/**
 * An address that can't be parsed gives an empty string instead of throwing. A port other than the
 * scheme's usual one is part of the host.
 */
const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).host : '');

/** A page of the web inside the app. The page can name itself, hide the bar and share a picture of what it shows. */
export function InAppBrowser({ url, hideNavBar = false }: Props) {
  const page = useRef<WebPageHandle>(null);
  const picture = useRef<View>(null);
  // The host serves as title until the page names itself. Like the bar's state it is taken from
  // the props once, on mounting.
  const [title, setTitle] = useState(hostOf(url));
  const [isBarHidden, setBarHidden] = useState(hideNavBar);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  // While the failure view is shown there is no page behind the ref, and the reply is dropped.
  const handleResolveEvent = (responseId: string, result: unknown) =>
    page.current?.inject(replyScript(responseId, resolved(result)));
  const handleRejectEvent = (responseId: string, failure: unknown) =>
    page.current?.inject(replyScript(responseId, rejected(failure)));
  // Both outcomes are passed on, so the page isn't left waiting when a handler fails.
  const answer = (responseId: string, result: Promise<unknown>) =>
    result.then(
      value => handleResolveEvent(responseId, value),
      failure => handleRejectEvent(responseId, failure),
    );

  // The values come from the page and can be of any type: only a non-empty string becomes the
  // title and only a literal true hides the bar. False changes nothing, so a page can't bring the
  // bar back.
  const configure = ({ barStyle, title: name, hideNavBar: hides }: Record<string, unknown>) => {
    if (barStyle) setTimeout(() => StatusBar.setBarStyle(barStyle as StatusBarStyle), AFTER_OPENING_MS);
    if (typeof name === 'string' && name) setTitle(name);
    if (hides === true) setBarHidden(true);
  };

  // The picture is taken before the share dialog is called. If that fails, nothing is shared and
  // the page gets the failure.
  const shareScreen = async (message: unknown) =>
    share({ title, message: String(message ?? ''), address: await captureView(picture) });

  const hear = (text: string, from: string) => {
    // The page may have led on to another site, to which the app owes no answers.
    if (hostOf(from) !== hostOf(url)) return;
    const message = parseEventData(text);
    const { event = '', responseId } = message;
    // Without an id there is nothing to reply to, and the message is ignored, even a config, which
    // gets no reply anyway.
    if (!responseId) return;
    const data = readData(message);
    if (event === 'config') return configure(data);
    if (event === 'shareScreen') return void (picture.current && answer(responseId, shareScreen(data.message)));
    // Only the table's own keys count: a name such as toString would otherwise find an inherited
    // function. Unknown events get no reply.
    const handle = Object.hasOwn(browserEventHandlers, event) && browserEventHandlers[event];
    if (handle) void answer(responseId, handle(data));
  };

  // A failed page shows the bar even if it was hidden, so there is a way out. Back is offered to
  // the page first and leaves the screen only if the page doesn't take it. Reloading needs no call
  // to the page: leaving the failed state mounts it again.
  return (
    <View style={styles.fill}>
      {(!isBarHidden || state === 'failed') && (
        <NavBar title={title} onPressBack={() => page.current?.goBack() || onPressBack()} onPressClose={onPressBack} />
      )}
      <View ref={picture} collapsable={false} style={styles.fill}>
        {state === 'failed' ? (
          <LoadFailed message={translate('fetching_data_error')} onReload={() => setState('loading')} />
        ) : (
          <WebPage
            ref={page}
            address={url}
            title={title || translate('embedded_page')}
            onMessage={hear}
            onLoad={() => setState('shown')}
            onFail={() => setState('failed')}
          />
        )}
        {state === 'loading' && <Spin size="large" style={styles.loading} />}
      </View>
    </View>
  );
}

/**
 * The spinner covers the page but lets touches through to it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  loading: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
});
