/*
 * Shows a notice with up to two ways out, both taken from the server's settings: a link to an
 * article and a button to the learning site. Each is left out when its address isn't set.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { withQuery } from '@/core/http';
import { translate, withSpace } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

/** Says that the courses have moved to a site of their own. */
export function MovedToOstavel() {
  // The empty default lets the lookup below give undefined instead of throwing when no articles
  // are set.
  const articles = useServerEnv('learning_site_article_urls', {});
  // Every locale other than 'vi' gets the English article.
  const article = useServerEnv('locale') === 'vi' ? articles.vi : articles.en;
  const site = useServerEnv('learning_site_url');
  return (
    <View style={styles.notice}>
      <VText type="l2" align="center">
        {withSpace(translate('move_to_ostavel'))}
        {article && <ExternalLink href={article}>{translate('learn_more')}</ExternalLink>}
      </VText>
      {site && (
        <Button
          title={translate('go_to_ostavel')}
          onPress={() => void openURL(withQuery(site, { utm_source: 'vantorix' }))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', gap: 16, paddingVertical: 24 } });
