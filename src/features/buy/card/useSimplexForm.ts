/*
 * Keeps the two amount fields of the card purchase in step. Typing in one records its name, writes
 * it into the form and asks for a quote; when the quote arrives in the store, an effect writes the
 * answer into the other field. The name of the field typed last therefore decides which amount is
 * sent and which is overwritten.
 */
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCalculatedAmount, resetAmount } from './actions';
import { type SimplexValues, simplexTerms, validate } from './limits';
import { simplexCreate } from './slice';

interface Purchase {
  coinCurrency: string;
  fiatCurrency: string;
  onReady(): void;
}

/** The two amounts: one is typed, the other is what the server says for it. */
export function useSimplexForm({ coinCurrency, fiatCurrency, onReady }: Purchase) {
  const dispatch = useDispatch();
  const quoted = useSelector(simplexCreate.select);
  const [lastAmountInputName, setLastAmountInputName] = useState<keyof SimplexValues>();
  const form = useFormik<SimplexValues>({
    initialValues: { coinAmount: '', fiatAmount: '' },
    validate: values => validate(values, simplexTerms(fiatCurrency)),
    onSubmit: onReady,
  });

  // An empty field or "0" gives Number 0 and resets instead of asking; a request carries one
  // amount, never both.
  const quote = (name: keyof SimplexValues, text: SimplexValues['coinAmount']) =>
    dispatch(
      Number(text) > 0
        ? getCalculatedAmount({
            coin_currency: coinCurrency,
            fiat_currency: fiatCurrency,
            ...(name === 'coinAmount' ? { coin_amount: text } : { fiat_amount: text }),
          })
        : resetAmount(),
    );
  const type = (name: keyof SimplexValues) => (text: string) => {
    setLastAmountInputName(name);
    void form.setFieldValue(name, text);
    quote(name, text);
  };

  const other = lastAmountInputName === 'coinAmount' ? 'fiatAmount' : 'coinAmount';
  // The slice's "--" becomes NaN, which is not above 0, so the other field is emptied rather than
  // filled with dashes.
  const hasQuote = Number(quoted[other]) > 0;
  useEffect(() => {
    // Before the first typing there is no name, and the form stays untouched.
    if (lastAmountInputName) void form.setFieldValue(other, hasQuote ? String(quoted[other]) : '');
  }, [quoted[other], other]);

  return {
    form,
    lastAmountInputName,
    handleCoinAmountChange: type('coinAmount'),
    handleFiatAmountChange: type('fiatAmount'),
    /** A price holds only for a minute. */
    quoteAgain: () => lastAmountInputName && quote(lastAmountInputName, form.values[lastAmountInputName]),
  };
}

export type SimplexForm = ReturnType<typeof useSimplexForm>;
