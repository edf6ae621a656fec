/*
 * Builds the converter page for the country and currency in the address. The currency is settled
 * first, and the heading, widget, popular conversions and weekly prices all use it. Prices are
 * loaded into the slice by country, while exchange rates come from the server environment. A
 * failed load adds a message and leaves the rest of the page standing.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { countryCodeToCurrency, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { useScreenTitle } from '../useScreenTitle';
import { useStructuredData } from '../useStructuredData';
import { loadCoinPriceData } from './actions';
import { LastWeek } from './LastWeek';
import { PopularPriceConversions } from './PopularPriceConversions';
import { converterSublandingSlice } from './slice';
import { Converter } from './widget';

/** What Bitcoin costs in the money of the country that the address names. */
export function ConverterSublanding({ match: { params } }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const { country, currency } = params;
  // A currency in the address wins over the country's own. Upper case makes 'vnd' into 'VND', the
  // form used below to look up the rate.
  const fiatCurrency = toUpperCase(currency ?? countryCodeToCurrency(country));
  const { coinPriceData, error } = useSelector(converterSublandingSlice.select);
  const rates = useServerEnv<Record<string, Amount>>('currency_rates', {});
  const head = translate('converter_head', { currency: fiatCurrency });
  useScreenTitle(head);
  useStructuredData('WebPage', head);
  // Serves both the effect and the reload button of LoadFailed. The void keeps the effect from
  // returning the result of dispatch as a cleanup.
  const load = () => void dispatch(loadCoinPriceData({ country_code: country }));
  // The function is new on each render, so the effect depends on the values it uses; depending on
  // load itself would request again after every render.
  useEffect(load, [dispatch, country]);
  return (
    <Container>
      <PageHead keepsTitles title={head} />
      <View style={styles.page}>
        <VText type="l2" color="text700">
          {translate('converter_desc', { currency: fiatCurrency })}
        </VText>
        <Converter key={fiatCurrency} coinCurrency="btc" localFiat={fiatCurrency} />
        <PopularPriceConversions fiatCurrency={fiatCurrency} />
        {error && <LoadFailed isPart message={error} onReload={load} />}
        <LastWeek
          prices={coinPriceData?.close_prices_7_days.btc}
          fiatCurrency={fiatCurrency}
          moneyPerDollar={rates[fiatCurrency] ?? 0}
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 24 } });
