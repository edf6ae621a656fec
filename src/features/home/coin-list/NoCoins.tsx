import { translate } from '@/i18n';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';

interface Props {
  /** Why the list could not be loaded. */
  error?: string | null;
  onReload(): void;
}

/** What stands in place of coins. */
export const NoCoins = ({ error, onReload }: Props) =>
  error ? <LoadFailed message={error} onReload={onReload} /> : <EmptyBox title={translate('coin_list_none')} />;
