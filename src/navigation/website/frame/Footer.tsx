/*
 * Draws the closing band of the frame: a line of text, the company links and the button to the
 * support team. The links are built anew on each render, so their texts are translated at that
 * moment, and pages that aren't built are left out.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ChatRequest } from '../../web-header/support';
import { companyPages } from './companyPages';
import { PageLink } from './PageLink';

/** The end of a page: who runs the exchange and by which rules. */
export const Footer = () => (
  <View role="contentinfo" style={styles.footer}>
    <Container>
      <View style={styles.row}>
        <VText type="l4" color="text500">
          {translate('footer_promise')}
        </VText>
        <View style={styles.links}>
          {companyPages().map(entry => (
            <PageLink key={entry.text} {...entry} />
          ))}
          <ChatRequest />
        </View>
      </View>
    </Container>
  </View>
);

/**
 * The `auto` margin takes up free height above the footer and so pushes it down in a tall column.
 * `flexShrink` lets the links wrap inside the row.
 */
const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, borderTopColor: COLORS.gray200, paddingVertical: 16, marginTop: 'auto' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  links: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
});
