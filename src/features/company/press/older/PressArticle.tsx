/*
 * Draws one article of the older page: logo and date in a line, then the title as a link, then the
 * summary. Logo and title lead to the same place, so the logo's link is hidden from screen
 * readers, which would otherwise announce the article twice. An article without a logo simply
 * starts with its date.
 */
import { StyleSheet, View } from 'react-native';
import { classStyle } from '@/ui/base/classStyle';
import { PlainText } from '@/ui/classic/PlainText';
import { VImage } from '@/ui/classic/VImage';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { longDateOf } from '../dateOf';
import type { PressRecord } from '../records';

/**
 * Takes the record's fields directly as props, as the list spreads each article into it. An empty
 * published_date leaves the date's text empty.
 */
export const PressArticle = ({ link, title, summary, published_date, attachment_thumb_url }: PressRecord) => (
  <View testID="press-article" style={[styles.article, classStyle('press-row text-center-mobile')]}>
    <View style={[styles.publisher, classStyle('logo-row')]}>
      {attachment_thumb_url && (
        // The title below leads to the same article.
        <View aria-hidden>
          <ExternalLink href={link} variant="none">
            <VImage src={attachment_thumb_url} height={32} width="auto" resizeMode="contain" />
          </ExternalLink>
        </View>
      )}
      <PlainText className="press-date" size={14} color="gray-dark">
        {longDateOf(published_date)}
      </PlainText>
    </View>
    <View style={classStyle('press-title')}>
      <ExternalLink href={link}>
        <PlainText size={18} bold>
          {title}
        </PlainText>
      </ExternalLink>
    </View>
    <PlainText size={16}>{summary}</PlainText>
  </View>
);

const styles = StyleSheet.create({
  article: { gap: 8 },
  publisher: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
