/*
 * Lets the user set the lowest and highest price of a position, next to the pool's current price.
 * Texts, typing and the check of their order come from the form through prices; nothing is stored
 * here. Asking for the usual range raises the shared count instead of setting prices directly.
 * When the ends are the wrong way round, both fields are marked and the note below gives way to
 * the reason.
 */
import { StyleSheet, View } from 'react-native';
import { getDisplayPairCurrency } from '@/core/amounts';
import { translate, withColon } from '@/i18n';
import { NumberFormat } from '@/ui/classic/NumberFormat';
import { VTextInput } from '@/ui/classic/VTextInput';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { Facts } from '@/ui/shared/Facts';
import { Price } from '../position';
import type { ListedPool } from '../records';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import { FORM_FIELDS } from './constants';
import type { PositionForm } from './usePositionForm';

/** Between which prices the coins take part in swaps. */
export function PriceRange({ pool, prices }: { pool: ListedPool; prices: PositionForm['prices'] }) {
  const { increaseForceUpdateCount } = useAmmPositionCreate();
  // The price can be missing, and its line is then left out; a price of 0 would still be shown.
  const { token0, token1, price } = pool;
  const { lower, upper, digits, isBackwards } = prices;
  // A plain function that returns elements, not a component: a component defined in here would be
  // a new type at each render, and its input would be mounted again and lose focus.
  const field = (name: string, label: string, end: typeof lower) => (
    <View style={styles.end}>
      <VTextInput label={withColon(label)} size="lg" hasError={isBackwards}>
        <NumberFormat
          name={name}
          inputTestID={name}
          value={end.text}
          decimalScale={digits}
          onValueChange={({ value }) => {
            // A report of the text already shown is not typing. With 1.5 in the field, 1.5 is
            // ignored and 1.6 is passed on.
            if (value !== end.text) end.type(value);
          }}
          onBlur={end.leave}
        />
      </VTextInput>
    </View>
  );
  return (
    <View style={styles.range}>
      <View style={styles.head}>
        <VText heading={2} type="h6">
          {translate('pool_price_range')}
        </VText>
        <Button
          type="text"
          size="extra-small"
          paddingHorizontal="0x"
          title={translate('pool_usual_range')}
          onPress={increaseForceUpdateCount}
        />
      </View>
      {price !== undefined && (
        <Facts>
          <Price label={translate('pool_price_now')} {...{ price, token0, token1 }} />
        </Facts>
      )}
      <View style={styles.ends}>
        {field(FORM_FIELDS.MIN_PRICE, translate('pool_price_lowest'), lower)}
        {field(FORM_FIELDS.MAX_PRICE, translate('pool_price_highest'), upper)}
      </View>
      <VText type="l5" color={isBackwards ? 'red500' : 'text500'}>
        {isBackwards
          ? translate('pool_range_backwards')
          : translate('pool_range_note', { pair: getDisplayPairCurrency(token1, token0) })}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  range: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  ends: { flexDirection: 'row', gap: 12 },
  end: { flex: 1 },
});
