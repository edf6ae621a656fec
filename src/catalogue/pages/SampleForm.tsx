/*
 * A Formik form with three values, checked before it hands them to its caller. The two selects are
 * connected through Field, while the amount is wired by hand with its value, setFieldValue and
 * handleBlur. Publish calls submitForm, which marks the fields as touched, runs validate and
 * reaches onSubmit only when no error comes back.
 */
import { Field, Formik, type FormikErrors } from 'formik';
import { InlineSelect } from '@/ui/classic/InlineSelect';
import { NumberFormat } from '@/ui/classic/NumberFormat';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VTextInput } from '@/ui/classic/VTextInput';

const PAYMENT_METHODS = [
  { value: 'vietcombank', label: 'Vietcombank' },
  { value: 'techcombank', label: 'Techcombank' },
  { value: 'momo', label: 'MoMo' },
];
const SIDES = [
  { value: 'buy', label: 'Buy' },
  { value: 'sell', label: 'Sell' },
];

/**
 * The keys double as the name of each control: Formik files values, errors and touched under them,
 * so a renamed key must be renamed in the fields too. The amount stays a string.
 */
interface Values {
  side: string;
  total_amount: string;
  payment_method: string;
}

/**
 * An empty object means valid. Only emptiness is tested: an untouched form gives two errors, one
 * with '0.5' and 'momo' gives none. The side needs no rule, as it starts with 'buy'. The fields
 * set hasError only once they are touched, so a fresh form doesn't open in red.
 */
function validate({ total_amount, payment_method }: Values) {
  const errors: FormikErrors<Values> = {};
  if (!total_amount) errors.total_amount = 'Please fill this in.';
  if (!payment_method) errors.payment_method = 'Choose how you want to be paid.';
  return errors;
}

/** An offer, much shortened. */
export const SampleForm = ({ onSubmit }: { onSubmit(values: Values): void }) => (
  <Formik
    initialValues={{ side: 'buy', total_amount: '', payment_method: '' }}
    validate={validate}
    onSubmit={values => onSubmit(values)}
  >
    {({ values, errors, touched, handleBlur, setFieldValue, submitForm }) => (
      <VerticalLayout itemSpacing="xl">
        <Field name="side" component={InlineSelect} isFormControl label="What do you want to do?" items={SIDES} />
        <VTextInput
          label="Amount"
          size="lg"
          support={{ currency: 'BTC' }}
          hasError={Boolean(touched.total_amount && errors.total_amount)}
          message={errors.total_amount}
        >
          <NumberFormat
            name="total_amount"
            decimalScale={8}
            value={values.total_amount}
            setFieldValue={setFieldValue}
            onBlur={handleBlur}
          />
        </VTextInput>
        <Field
          name="payment_method"
          component={SelectDropdownButton}
          isFormControl
          block
          size="lg"
          label="Payment method"
          placeholder="Choose one"
          items={PAYMENT_METHODS}
          hasError={Boolean(touched.payment_method && errors.payment_method)}
          message={errors.payment_method}
        />
        <VButton onClick={submitForm}>Publish</VButton>
      </VerticalLayout>
    )}
  </Formik>
);
