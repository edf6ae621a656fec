import type { ReactNode } from 'react';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';

/** Rights that only a registered shop has. */
const OF_SHOPS = ['charge', 'product', 'invoice'];

/** What a shop has or does. Whoever has none finds the way to one in its place. */
export function ForMerchants({ children }: { children: ReactNode }) {
  const stateGo = useStateGo();
  const rights = useCurrentUser()?.allowed_payment_gateway_features ?? [];
  if (OF_SHOPS.some(right => rights.includes(right))) return children;
  return (
    <Card>
      <EmptyBox
        testID="register-first"
        title={translate('merchant_register_first')}
        btnTitle={translate('merchant_registration_title')}
        // Whoever has registered finds there how it stands.
        onPress={() => stateGo({ type: 'root.merchantRegistrationRequestResult' })}
      />
    </Card>
  );
}
