/*
 * Turns the location type into a list of products: it picks one of two fixed lists, strikes out
 * what isOffered refuses for the current store state, and draws a row for each of the rest. If
 * none is left, the title stays and a translated notice takes the place of the subtitle.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { isOffered, ownWords, PRODUCT_WIDGETS_DATA, ProductRow } from '../../widgets';
import type { ProductWidgetId } from '../../widgets/records';

interface Props {
  locationType: string;
}

/**
 * The order here is the order on the page, since filtering keeps it. The ids also serve as React
 * keys, so none may stand here twice.
 */
const trading: ProductWidgetId[] = [
  'homepage_widget_landing',
  'homepage_widget_express',
  'homepage_widget_swap',
  'homepage_recurring_buy',
  'homepage_widget_buy_sell_usd',
  'homepage_widget_gift_card',
];
const earning: ProductWidgetId[] = [
  'homepage_pool_list',
  'homepage_widget_lending',
  'homepage_artuvo_launchpad',
  'homepage_reward_center',
  'homepage_widget_gamehub',
];

/** All that one can trade, or all that brings something in, as far as it exists in this country. */
export function PromotedFeatureView({ locationType }: Props) {
  // Whatever is not the trading route shows the earning list.
  const isTrade = locationType === 'root.tradePromoted';
  // Serves twice: as the key of the page's own words, and as the utm_source of its rows.
  const source: ProductWidgetId = isTrade ? 'homepage_promoted_trading' : 'homepage_promoted_earn';
  const words = ownWords(source);
  // The filter builds a new array on each run. shallowEqual compares the ids one by one, so a
  // store change redraws the page just when a product joins or leaves.
  const products = useSelector(
    (state: RootState) => (isTrade ? trading : earning).filter(id => isOffered(id, state)),
    shallowEqual,
  );
  return (
    <ContainerCompact>
      <PageHead title={words.title} />
      <View style={styles.page}>
        <VText type="l2" color="text600">
          {products.length > 0 ? words.sub_title : translate('promoted_none')}
        </VText>
        {products.length > 0 && (
          <View style={styles.products}>
            {products.map(id => {
              // The row below gets a copy of the route with another query: swap then carries
              // 'homepage_promoted_trading' instead of its own 'homepage_widget_swap'. The shared
              // table stays as it is.
              const { icon, to } = PRODUCT_WIDGETS_DATA[id];
              const { title, sub_title } = ownWords(id);
              return (
                <ProductRow
                  key={id}
                  icon={icon}
                  title={title}
                  subtitle={sub_title}
                  to={{ ...to, query: { utm_source: source } }}
                />
              );
            })}
          </View>
        )}
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  products: { gap: 8, padding: 12, borderRadius: 4, backgroundColor: COLORS.white },
});
