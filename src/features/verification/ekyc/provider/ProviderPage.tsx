import { StyleSheet } from 'react-native';
import { isOfSite } from '@/platform/isOfSite';
import { OutsidePage } from '../../OutsidePage';

interface ProviderPageProps {
  /** The provider's page. */
  url: string;
  /** What it has to know. No server gets to see it: it stands behind the "#" of the address. */
  facts: object;
  title: string;
  onEvent(event: string, payload: unknown): void;
}

/** The page of a company that checks documents. Nobody else is heard: a page can be led elsewhere. */
export function ProviderPage({ url, facts, title, onEvent }: ProviderPageProps) {
  const address = `${url}#${encodeURIComponent(JSON.stringify(facts))}`;
  const hear = (text: string, from: string) => {
    if (!isOfSite(url, from)) return;
    const message = parse(text);
    if (message?.event) onEvent(message.event, message.payload);
  };
  return <OutsidePage key={address} address={address} title={title} onMessage={hear} style={styles.page} />;
}

function parse(text: string): { event?: string; payload?: unknown } | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined; // pages also say things that are meant for nobody here
  }
}

const styles = StyleSheet.create({ page: { flexGrow: 0, flexShrink: 0, flexBasis: 400, width: '100%' } });
