import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { EmptyBox } from '@/ui/kit/EmptyBox';

/** Stands where an address names nothing of the user's. */
export function NoSuchMoney({ title, testID }: { title: string; testID: string }) {
  const stateGo = useStateGo();
  return (
    <EmptyBox
      testID={testID}
      title={title}
      btnTitle={translate('view_your_balance')}
      onPress={() => stateGo({ type: 'root.dashboard.wallets' })}
    />
  );
}
