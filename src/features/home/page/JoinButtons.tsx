import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';

const login = { type: 'root.login' };

/** The way in. The website's header has one for those who have an account already; on a phone this is for both. */
export function JoinButtons({ onDark = false }: { onDark?: boolean }) {
  const { role, ...link } = usePageLink(login);
  const titleProps = { color: onDark ? 'white' : 'primaryA' } as const;
  const look = { type: 'text', size: 'small', accessibilityRole: role, titleProps, ...link } as const;
  return (
    <View style={styles.row}>
      <Button {...look} title={translate(isNativeApp ? 'login_or_register' : 'register_now')} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -16 } });
