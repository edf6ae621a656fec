import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { levelCode } from '../../levelCode';
import { BuyingLimits } from './BuyingLimits';
import { Market } from './Market';
import { YourVerifiedLevel } from './YourVerifiedLevel';

/** Up to here a level comes by proving something, above by trading. */
const LAST_TO_VERIFY = 3;

/** What each level allows, also before somebody has an account, and the way to the next one. */
export function KycQuotaPage() {
  const stateGo = useStateGo();
  const user = useCurrentUser();
  const { level = 0 } = user ?? {};
  return (
    <ContainerCompact testID="kyc-quota">
      <HeaderBackButton onPress={() => stateGo({ type: user ? 'root.kyc' : 'root.landing' })} />
      <View style={styles.page}>
        <Card style={styles.card}>
          {user && <YourVerifiedLevel verifiedLevel={levelCode(level)} />}
          <BuyingLimits />
          <Market />
          {level < LAST_TO_VERIFY && (
            <Button fullWidth title={translate('main_title_kyc')} onPress={() => stateGo({ type: 'root.kyc' })} />
          )}
        </Card>
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 12 }, card: { gap: 24 } });
