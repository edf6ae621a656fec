import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useCoinAccount } from '@/core/accounts';
import { setTranslated } from '@/core/env';
import { getCurrentLocale, translate } from '@/i18n';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { settings } from '@/platform/settings';
import { isNativeApp } from '@/platform/target';
import { WebPage } from '@/platform/WebPage';

const HEADER = 64;

/** The chain's foundation introduces it itself, in a page of its own that knows how much the reader has. */
export function ChainIntroductionView() {
  useEffect(() => void setTranslated(translate('chain_introduction')), []);
  const { height } = useWindowDimensions();
  const query = new URLSearchParams({
    kovra_balance: String(useCoinAccount('kovra')?.balance ?? 0),
    language: getCurrentLocale() === 'vi' ? 'vi' : 'en',
  });
  if (!settings.CHAIN_SITE_URL) return <NotFoundPage />;
  return (
    <WebPage
      testID="chain-introduction"
      title={translate('chain_introduction')}
      address={`${settings.CHAIN_SITE_URL}/introduce-on-vantorix?${query}`}
      style={!isNativeApp && { minHeight: height - HEADER }}
    />
  );
}
