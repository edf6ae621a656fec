import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { allowedAddress } from './allowedAddress';
import { fullAddress } from './fullAddress';
import type { host } from './host';
import { isOfSite } from './isOfSite';
import type { PageMove, ShellSays } from './shellChannelRecord';
import type { WebPageProps, WebPagePurpose } from './webPageRecord';

const ALLOWED: Record<WebPagePurpose, string> = {
  reading: '',
  film: 'autoplay; encrypted-media; fullscreen; picture-in-picture',
  identityCheck: 'autoplay; camera; fullscreen',
  payment: 'payment',
  website: 'autoplay; camera; clipboard-write; encrypted-media; fullscreen; payment; picture-in-picture',
};
const SANDBOX =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';
/**
 * A page can do all but lead our own window elsewhere: whoever came to trade would not notice that another site has taken
 * over. Only those who take payments for us may, when somebody presses there: so they bring people back.
 */
const sandboxFor = (purpose: WebPagePurpose) =>
  purpose === 'payment' ? `${SANDBOX} allow-top-navigation-by-user-activation` : SANDBOX;

/** The window of a page of our own site; of any other the browser gives nothing away. */
function ownWindow(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentDocument
      ? (frame.contentWindow as Window & Pick<typeof host, 'ReactNativeWebView'>)
      : undefined;
  } catch {
    return undefined;
  }
}

/** Pages may also send records; a phone would hear them as text. */
function textOf(data: unknown) {
  try {
    return JSON.stringify(data);
  } catch {
    return undefined; // nothing that a page says for us
  }
}

function inject(frame: HTMLIFrameElement | null, text: string) {
  const page = ownWindow(frame)?.document;
  if (!page) return;
  const script = page.createElement('script');
  script.textContent = text;
  page.documentElement.append(script);
  script.remove();
}

/** A page of the web, as large as its place. */
export function WebPage({
  ref,
  address,
  html,
  title,
  purpose = 'reading',
  script,
  onMessage,
  onRequest,
  onNavigate,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onFail,
  style,
  testID,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** Of the page that spoke last. The browser gives a text to no other site than the one it is for. */
  const site = useRef('');
  useImperativeHandle(
    ref,
    () => ({
      inject: text => inject(frame.current, text),
      say(text, sites) {
        const isMeant = sites.some(one => isOfSite(one, site.current));
        if (isMeant) frame.current?.contentWindow?.postMessage({ fromShell: text } satisfies ShellSays, site.current);
      },
      reload() {
        const page = ownWindow(frame.current);
        if (page) page.location.reload();
        else if (frame.current) frame.current.src = String(frame.current.src);
      },
      goBack: () => false,
    }),
    [],
  );

  const allowed = address && allowedAddress(address);
  /** Where the page that is loading comes from. */
  const awaited = useRef(allowed);
  /** It has told its address, as only the website does. */
  const isKnown = useRef(false);

  const moved = ({ address, isOpen, isOutside }: PageMove) => {
    if (isOpen) {
      isKnown.current = isOfSite(site.current, address);
      return isKnown.current && onNavigate?.(address);
    }
    if (!isOutside) {
      awaited.current = address;
      isKnown.current = false;
    }
    // What goes on here in any case is a form, or as good as one: else a second window would open for it.
    const mayOpen = onRequest?.(address, { isTopFrame: true, ...(!isOutside && { navigationType: 'formsubmit' }) });
    if (!isOutside) onLoadStart?.();
    else if (mayOpen && frame.current) frame.current.src = address;
  };
  const hear = useRef({ onMessage, onLoadStart, moved });
  hear.current = { onMessage, onLoadStart, moved };
  useEffect(() => {
    awaited.current = allowed;
    isKnown.current = false;
    hear.current.onLoadStart?.();
  }, [allowed]);
  useEffect(() => {
    const listen = ({ source, data, origin }: MessageEvent) => {
      // Any window can send us messages; only those of this frame count.
      if (source !== frame.current?.contentWindow) return;
      site.current = origin;
      if (data?.pageMove) return hear.current.moved(data.pageMove);
      const text = typeof data === 'string' ? data : textOf(data);
      if (text) hear.current.onMessage?.(text, origin);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  if (!html && !/^(https?:|\/)/i.test(allowed ?? '')) return null;
  const loaded = () => {
    const page = ownWindow(frame.current);
    // The website lets no script in, and speaks for itself: see `shellChannel.web.ts`.
    if (purpose !== 'website') {
      if (page) page.ReactNativeWebView = { postMessage: text => hear.current.onMessage?.(text, page.location.href) };
      if (script) inject(frame.current, script);
      if (page && onRequest?.(page.location.href) !== false) onNavigate?.(page.location.href);
    } else if (!page && !isKnown.current && awaited.current) onNavigate?.(fullAddress(awaited.current));
    // In place of a page that cannot be reached the browser shows one of its own, which is nobody's to read.
    const isLost = !page && !!awaited.current && isOfSite(window.location.href, fullAddress(awaited.current));
    if (isLost) onFail?.('The page cannot be reached');
    else onLoad?.();
    onLoadEnd?.();
  };
  return (
    <View style={[styles.page, style]} testID={testID}>
      <iframe
        ref={frame}
        title={title}
        src={html ? undefined : allowed}
        srcDoc={html}
        onLoad={loaded}
        allow={ALLOWED[purpose]}
        sandbox={sandboxFor(purpose)}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
