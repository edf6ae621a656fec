import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { openURL } from '@/platform/openURL';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { rateApp } from './actions';
import { reviewAddress } from './reviewAddress';

/** A browser that leaves the page at once also drops what the page has just sent. */
const BEFORE_LEAVING = 1000;

/** Goes on to the store by itself. The link is for browsers that don't. */
export function RateOurAppPage({ location: { query } }: PageProps) {
  const dispatch = useDispatch();
  const address = reviewAddress(query.destination as Parameters<typeof reviewAddress>[0], query.utm_campaign as string);
  const open = () => void openURL(address, '_self');
  useEffect(() => {
    dispatch(rateApp());
    const timer = setTimeout(open, BEFORE_LEAVING);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Container>
      <View style={{ paddingVertical: 12 }}>
        <Card>
          <VText type="h5" heading={1}>
            {translate('rate_our_app_click_here', { linkProps: { onPress: open } })}
          </VText>
        </Card>
      </View>
    </Container>
  );
}
