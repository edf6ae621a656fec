/*
 * Formik holds the quantity as text, and one test, isQuantity, serves both the validation and the
 * total, so a total appears only for a quantity that could also be ordered. A press goes through
 * usePressOnce to Formik's submitForm, which validates first and then hands the quantity up as a
 * number. While the saga has the order under way, the slice's submitting flag shows on the button.
 */
import { FormikProvider, useFormik } from 'formik';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { MerchantProduct } from '../../products/records';
import { WordsField } from '../../shared';
import { merchantOrderCreate } from './slice';

interface Props {
  merchantProduct: MerchantProduct;
  onSubmit(order: { quantity: number }): void;
}

/**
 * One to four digits and not zero, with spaces allowed around them: ' 12 ' and '007' pass, while
 * '0', '1.5', '-3' and '10000' fail. That leaves 1 to 9999.
 */
const isQuantity = (text: string) => /^\d{1,4}$/.test(text.trim()) && Number(text) > 0;

/** What is ordered, how many of it, and what that comes to. */
export function MerchantOrderCreateForm({ merchantProduct, onSubmit }: Props) {
  const { name, description, price, coin_currency: coin } = merchantProduct;
  const { submitting } = useSelector(merchantOrderCreate.select);
  const form = useFormik({
    initialValues: { quantity: '1' },
    validate: ({ quantity }) => (isQuantity(quantity) ? {} : { quantity: translate('merchant_quantity_wrong') }),
    // Number ignores outer spaces, so ' 12 ' goes up as 12.
    onSubmit: ({ quantity }) => onSubmit({ quantity: Number(quantity) }),
  });
  const { press } = usePressOnce(form.submitForm);
  const { quantity } = form.values;
  // A price of 2.5 and a quantity of 3 come to 7.5. The total is undefined for a wrong quantity,
  // or when exactly gives nothing for the price.
  const total = isQuantity(quantity) ? exactly(price)?.times(quantity.trim()).toFixed() : undefined;
  const inCoin = (amount?: string | number) => formatCoinAmount(amount, coin, { unitFormat: 'unit', showDash: true });
  return (
    <FormikProvider value={form}>
      <View style={{ gap: 16 }}>
        <VText heading={2} type="h5">
          {name}
        </VText>
        {description && <VText>{description}</VText>}
        <WordsField name="quantity" size="lg" inputMode="numeric" label={translate('quantity')} />
        <Facts>
          <Fact label={translate('price')}>{inCoin(price)}</Fact>
          <Fact label={translate('total')} testID="order-total">
            {inCoin(total)}
          </Fact>
        </Facts>
        <Button
          fullWidth
          takesEnter
          testID="create-order"
          title={translate('continue')}
          loading={submitting}
          onPress={press}
        />
      </View>
    </FormikProvider>
  );
}
