/*
 * Shows a dismissible warning with a link to the request for trading across countries. It appears
 * only while the user may not create a buy offer in the current country and hasn't closed the
 * notice for that country.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Alert } from '@/ui/classic/Alert';
import { PlainText } from '@/ui/classic/PlainText';
import { RootLink } from '@/ui/shared/RootLink';
import { allowCreating } from '../cross-country';
import { useClosedNotices } from './useClosedNotices';

/** Tells somebody from elsewhere how they are let into this market. */
export function CrossCountryNotice() {
  const user = useCurrentUser();
  const country = useServerEnv('current_country', '');
  // Closing is kept by country: a notice closed in one market still appears in another.
  const { closed, close } = useClosedNotices();
  // Without a list of closed notices nothing is drawn, so a notice that was closed before doesn't
  // flash up while the list is absent.
  if (!closed || closed.includes(country) || allowCreating('offer', 'buy', user, country)) return null;
  return (
    <Container>
      <View style={styles.notice}>
        <Alert
          variant="warning"
          testID="cross-country-trade-request-notice"
          dismissible
          onDismiss={() => close(country)}
        >
          <PlainText>
            {`${translate('cross_country_trade_notice_part1')} `}
            <RootLink to={{ type: 'root.createCrossCountryTradeRequest' }}>{translate('link')}</RootLink>
            {` ${translate('cross_country_trade_notice_part2')}`}
          </PlainText>
        </Alert>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ notice: { paddingTop: 12 } });
