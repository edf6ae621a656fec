import type { QuotedFor, SwapFormState } from './records';

/** What the form wants to know a price for; nothing while a side of the pair is open. */
function quoteWanted(form: SwapFormState): QuotedFor | undefined {
  const { sourceCoin, destinationCoin, orderType, lastAmountInputName, inputValues } = form;
  if (!sourceCoin || !destinationCoin) return undefined;
  const { [lastAmountInputName]: amount = '', limitPrice = '' } = inputValues;
  return {
    sourceCoin,
    destinationCoin,
    orderType,
    lastAmountInputName,
    amount,
    limitPrice: orderType === 'limit' ? limitPrice : '',
  };
}

/** Whether a quote belongs to what stands in the fields now. */
export function isQuoteFor(form: SwapFormState, quotedFor: QuotedFor | undefined) {
  const wanted = quoteWanted(form);
  if (!wanted || !quotedFor) return false;
  return Object.entries(wanted).every(([name, value]) => String(quotedFor[name as keyof QuotedFor]) === String(value));
}
