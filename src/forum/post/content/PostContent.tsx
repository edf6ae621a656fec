/*
 * Turns the written content into a list of parts and draws each by its kind: text as HTML nodes,
 * forms and tweets as framed web pages of a given height.
 */
import { useMemo } from 'react';
import { type DimensionValue, View } from 'react-native';
import { settings } from '@/platform/settings';
import { isWeb } from '@/platform/target';
import { WebPage } from '@/platform/WebPage';
import { HtmlNodes } from '@/ui/base/html/HtmlNodes';
import { type PostPart, readPost } from './readPost';

/** What somebody wrote, with the tweets and forms that they put into it. */
export function PostContent({ content }: { content: string }) {
  // Parsed again only when the content changes, not on every render.
  const parts = useMemo(() => readPost(content, settings.FORMS_URL), [content]);
  // The index will do as key, since the parts keep their order for as long as the content is the
  // same.
  return parts.map((part, index) => <Part key={index} {...part} />);
}

function Part(part: PostPart) {
  if (part.kind === 'text') return <HtmlNodes nodes={part.nodes} />;
  // Text has been dealt with above, so it shows on every platform; forms and tweets are left out
  // of the native app.
  if (!isWeb) return null;
  if (part.kind === 'form') return <Frame address={part.address} title="Vantorix" height={part.height} />;
  // Without an address for embeds a tweet draws nothing, while forms do not depend on it.
  if (!settings.POST_EMBED_URL) return null;
  return <Frame address={`${settings.POST_EMBED_URL}/${part.id}`} title="Twitter" height="16rem" />;
}

/**
 * The cast is needed because heights such as "16rem" are valid on the web but not part of React
 * Native's `DimensionValue`.
 */
const Frame = ({ height, ...page }: { address: string; title: string; height: string }) => (
  <View style={{ height: height as DimensionValue, marginBottom: 12 }}>
    <WebPage {...page} />
  </View>
);
