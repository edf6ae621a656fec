/*
 * Fills the orders table for a guest with a hint and a login button. The button passes on the
 * route of the project with this `id`, so that the login can lead back to the same page.
 * UserOrderBook shows it only to those who are signed out.
 */
import { View } from 'react-native';
import { useRedirectAfterLogin } from '@/features/account/login';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { FullWidthRow } from '../table/FullWidthRow';

/** Who is signed out has no orders here yet. `id` is the project's. */
export function EmptyView({ id }: { id: string }) {
  const t = useArtuvoTranslate();
  const redirectAfterLogin = useRedirectAfterLogin();
  return (
    <FullWidthRow>
      <View style={{ alignItems: 'center', gap: 16, paddingVertical: 32 }}>
        <VText color="text500" align="center">
          {t('project.order-book.empty-user-order-book-guest')}
        </VText>
        <Button
          title={t('common.login')}
          onPress={() => redirectAfterLogin({ type: 'root.artuvo.project', payload: { id } })}
        />
      </View>
    </FullWidthRow>
  );
}
