import { StyleSheet, View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n/translate';
import { VText } from '../kit/VText';
import { RootLink } from './RootLink';

interface Props {
  title: string;
  /** The page that shows all of it. */
  to: RouteAction;
}

/** The title of a part of the page, and the way to the whole. */
export const TitleWithLink = ({ title, to }: Props) => (
  <View style={styles.line}>
    <VText heading={2} type="h4" style={styles.title}>
      {title}
    </VText>
    <RootLink to={to}>
      <View style={styles.link}>
        <VText bold color="primaryA">
          {translate('view_all')}
        </VText>
      </View>
    </RootLink>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
  title: { flexShrink: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
});
