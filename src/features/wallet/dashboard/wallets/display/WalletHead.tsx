import type { ComponentProps } from 'react';
import { PageHead } from '@/navigation/location/PageHead';
import { usePageTitle } from '@/navigation/location/usePageTitle';
import { isNativeApp } from '@/platform/target';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { getSpokenName } from '../rules';

interface Props extends Pick<ComponentProps<typeof PageHead>, 'back'> {
  currency: string;
}

/** Names the wallet that the page is about. On phones the header does, and the page begins with what is in it. */
export function WalletHead({ currency, back }: Props) {
  const name = getSpokenName(currency);
  usePageTitle(name);
  if (isNativeApp) return null;
  const logo = <CoinIcon coin={currency} size={32} />;
  return <PageHead title={name} icon={logo} back={back} />;
}
