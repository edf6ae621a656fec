/*
 * Holds the form for a new alert. Formik keeps only the typed price; the coin, the money and the
 * rate live in the store, where the parts of the form read them for themselves. The inner
 * container copies the reader's currency into the store and has the rate looked up.
 */
import { Formik } from 'formik';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { setSelectedFiat } from '../actions';
import { PriceAlertCoinSelectContainer } from '../coin/PriceAlertCoinSelectContainer';
import { useCalculateFiatRate } from '../useCalculateFiatRate';
import { AlertError } from './AlertError';
import { AlertPriceInput } from './AlertPriceInput';
import { PriceAlertRateLine } from './PriceAlertRateLine';
import { SubmitButton } from './SubmitButton';

/**
 * Kept as the text that was typed; the submit button turns it into a number.
 */
export interface PriceAlertValues {
  fiat_amount: string;
}

/**
 * onSubmit does nothing on purpose of this form's design: the alert is made by the button's own
 * press, which dispatches to the store.
 */
export const PriceAlertForm = () => (
  <Formik<PriceAlertValues> initialValues={{ fiat_amount: '' }} onSubmit={() => {}}>
    <PriceAlertFormContainer />
  </Formik>
);

/** Prices are in the money of the reader's country. */
function PriceAlertFormContainer() {
  const dispatch = useDispatch();
  const currency = useServerEnv('current_currency', '');
  // Runs again when the currency changes, so the form moves to the new money without being opened
  // anew.
  useEffect(() => void dispatch(setSelectedFiat(currency)), [currency]);
  useCalculateFiatRate({ isForUSDTRate: false });
  return <PriceAlertFormView />;
}

const PriceAlertFormView = () => (
  <View style={styles.form}>
    <PriceAlertCoinSelectContainer />
    <AlertError />
    <PriceAlertRateLine />
    <AlertPriceInput />
    <SubmitButton />
  </View>
);

const styles = StyleSheet.create({ form: { gap: 24 } });
