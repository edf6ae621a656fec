import { StyleSheet, View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { ListItemWrapper } from './ListItemWrapper';

const own: RouteAction = { type: 'root.dashboard.investments' };

/** What the page is for, and the way to what one has begun. */
export function Hero() {
  const hasOwn = useIsLoggedIn() && isBuilt(own.type);
  // The phone's header says it already.
  if (isNativeApp) return null;
  return (
    <ListItemWrapper paddingTop={28} paddingBottom={12}>
      <View style={styles.line}>
        <View style={styles.words}>
          <VText type="d4" heading={1}>
            {translate('invest_title')}
          </VText>
          <VText type="l2" color="text500">
            {translate('invest_note')}
          </VText>
        </View>
        {hasOwn && (
          <View>
            <RootLink to={own} isTarget size={16}>
              {translate('mangage_investments')}
            </RootLink>
          </View>
        )}
      </View>
    </ListItemWrapper>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 260 },
});
