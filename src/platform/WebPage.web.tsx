import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { allowedAddress } from './allowedAddress';
import type { WebPageProps, WebPagePurpose } from './webPageRecord';

const ALLOWED: Record<WebPagePurpose, string> = {
  reading: '',
  film: 'autoplay; encrypted-media; fullscreen; picture-in-picture',
  identityCheck: 'autoplay; camera; fullscreen',
  payment: 'payment',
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
    return frame?.contentDocument ? (frame.contentWindow as Window & { ReactNativeWebView?: object }) : undefined;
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
  onLoad,
  style,
  testID,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({ inject: text => inject(frame.current, text), goBack: () => false }), []);

  const hear = useRef(onMessage);
  hear.current = onMessage;
  useEffect(() => {
    const listen = ({ source, data, origin }: MessageEvent) => {
      // Any window can send us messages; only those of this frame count.
      if (source !== frame.current?.contentWindow) return;
      const text = typeof data === 'string' ? data : textOf(data);
      if (text) hear.current?.(text, origin);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const allowed = address && allowedAddress(address);
  if (!html && !/^(https?:|\/)/i.test(allowed ?? '')) return null;
  const loaded = () => {
    const page = ownWindow(frame.current);
    if (page) page.ReactNativeWebView = { postMessage: (text: string) => hear.current?.(text, page.location.href) };
    if (script) inject(frame.current, script);
    if (page && onRequest?.(page.location.href) !== false) onNavigate?.(page.location.href);
    onLoad?.();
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
