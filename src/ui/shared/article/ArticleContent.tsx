/*
 * Turns an article into parts with `readArticle` and draws them in order: texts as HTML nodes,
 * forms and tweets as frames.
 */
import { useMemo } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { settings } from '@/platform/settings';
import { isWeb } from '@/platform/target';
import { WebPage } from '@/platform/WebPage';
import { HtmlNodes } from '../../base/html/HtmlNodes';
import { FormFrame } from '../FormFrame';
import { type ArticlePart, readArticle } from './readArticle';

/** What somebody wrote for many to read, with the tweets and forms that they put into it. */
export function ArticleContent({ content, isByUser }: { content: string; isByUser?: boolean }) {
  // The markdown is parsed again only when the text or `isByUser` changes, not on each render.
  const parts = useMemo(() => readArticle(content, settings.FORMS_URL, isByUser), [content, isByUser]);
  return parts.map((part, index) => <Part key={index} {...part} />);
}

function Part(part: ArticlePart) {
  if (part.kind === 'text') return <HtmlNodes nodes={part.nodes} />;
  // Past this line there are only frames, which are drawn on the web alone; elsewhere an article
  // shows just its texts.
  if (!isWeb) return null;
  if (part.kind === 'form')
    return (
      <View style={styles.frame}>
        <FormFrame address={part.address} title="Vantorix" height={part.height as DimensionValue} />
      </View>
    );
  // Without an address for embedded posts tweets are left out, while forms still appear.
  if (!settings.POST_EMBED_URL) return null;
  return (
    <View style={[styles.frame, styles.tweet]}>
      <WebPage address={`${settings.POST_EMBED_URL}/${part.id}`} title="Twitter" />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { marginBottom: 12 }, tweet: { height: '16rem' as DimensionValue } });
