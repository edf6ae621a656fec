import { appAsyncStorage } from '@/platform/storage';

const { getItem, setItem } = appAsyncStorage;
const read = async <Value>(key: string, none: Value): Promise<Value> => {
  const text = await getItem(key);
  return text ? JSON.parse(text) : none;
};
const write = (key: string, value: unknown) => setItem(key, JSON.stringify(value));

/** What somebody looked for in the market last, kept on the device for whoever uses it next. */
export const p2pSelectionStorage = {
  getUserSelectedCurrency: () => read<{ amountCurrency?: string }>('userSelectedCurrency', {}),
  setUserSelectedCurrency: (currency: { amountCurrency?: string }) => write('userSelectedCurrency', currency),

  /** "global" is every country. */
  getSelectedFiatCountryCode: () => getItem('selectedFiatCountryCode'),
  setSelectedFiatCountryCode: (code: string) => setItem('selectedFiatCountryCode', code),

  getSelectedPaymentMethods: () => read<string[]>('selectedPaymentMethods', []),
  setSelectedPaymentMethods: (methods: string[]) => write('selectedPaymentMethods', methods),

  /** The text of a list. */
  getGiftCardTypes: () => getItem('giftCardTypes'),
  setGiftCardTypes: (types: string[]) => write('giftCardTypes', types),
};
