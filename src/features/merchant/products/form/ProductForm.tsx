/*
 * The form shared by the create and edit pages. Formik holds what is typed and checks it with
 * faultsOf; only a form without faults reaches the caller's onSubmit. The request itself belongs
 * to the caller's routine, which is why submitting comes in from outside.
 */
import { FormikProvider, useFormik } from 'formik';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { FormButtons, UsdtField, WordsField } from '../../shared';
import type { MerchantProduct, ProductFields } from '../records';

interface Props {
  /** What it changes; nothing for a new one. */
  product?: MerchantProduct;
  submitTitle: string;
  submitting: boolean;
  onSubmit(fields: ProductFields): void;
  onCancel(): void;
}

/**
 * Returns a message for each faulty field, and an empty object lets Formik submit. The price test
 * is written as "not above 0" so that text which is no number fails too: '' becomes 0 and 'abc'
 * becomes NaN, and neither is greater than 0.
 */
const faultsOf = ({ name, price }: ProductFields) => ({
  ...(!name.trim() && { name: translate('merchant_product_name_missing') }),
  ...(!(Number(price) > 0) && { price: translate('merchant_product_price_missing') }),
});

/** What is sold and for how much. It stays filled in until the server has taken it. */
export function ProductForm({ product, submitTitle, submitting, onSubmit, onCancel }: Props) {
  // The starting values are strings throughout: a missing or null description becomes '', and a
  // missing price '' rather than 'undefined'.
  const form = useFormik<ProductFields>({
    initialValues: {
      name: product?.name ?? '',
      price: String(product?.price ?? ''),
      description: product?.description ?? '',
    },
    validate: faultsOf,
    // Trimmed only on the way out, so ' Jasmine tea ' is sent as 'Jasmine tea' while the field
    // keeps what was typed.
    onSubmit: ({ name, price, description }) => onSubmit({ name: name.trim(), price, description: description.trim() }),
  });
  return (
    <FormikProvider value={form}>
      <FormFields>
        <Card style={styles.form}>
          <WordsField name="name" size="lg" label={translate('merchant_product_name')} />
          <UsdtField name="price" label={translate('price')} />
          <WordsField
            name="description"
            multiline
            numberOfLines={3}
            label={translate('merchant_product_description')}
          />
          <FormButtons testID="save-product" {...{ submitTitle, submitting, onCancel }} />
        </Card>
      </FormFields>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
