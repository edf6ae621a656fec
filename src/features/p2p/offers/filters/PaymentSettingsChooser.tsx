/*
 * Lets people change the filter in a sheet that shows one part at a time: the rows of the whole
 * filter, the countries, the methods or the kinds of gift cards. A country takes effect as soon as
 * it is picked. Methods and cards are drafts in local state until the button hands them to
 * `choose`, which stores them, updates the offers and changes the address. Gift cards take two
 * steps, first the method and then the kinds.
 */
import { memo, useEffect, useState } from 'react';
import { getCountryOptions, getServerEnvFromStore } from '@/core/env';
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { DEFAULT_ALL_PAYMENT_METHODS as ALL } from '../offers-list/slice';
import { FilterRows } from './FilterRows';
import type { FilterPart } from './filterParts';
import { ItemSelection } from './ItemSelection';
import { EVERYWHERE, GIFT_CARDS } from './marketTypes';
import { methodName } from './methodName';
import { useMarketFilter } from './useMarketFilter';
import { useWaysToPay } from './useWaysToPay';

interface PaymentSettingsChooserProps {
  isOpened: boolean;
  closeModal(): void;
  /** What is chosen there; without it all of the filter is in sight. */
  part?: FilterPart;
}

interface MethodsProps {
  countryCode: string;
  chosen: string[];
  onSelect(methods: string[]): void;
}

/**
 * Translation keys by part; with no part the sheet is titled by "filter" instead.
 */
const titles = { country: 'filter_country', methods: 'filter_methods', cards: 'gift_card_type' } as const;

/** Chooses in which country and how the offers are paid. */
export const PaymentSettingsChooser = memo(function PaymentSettingsChooser({
  isOpened,
  closeModal,
  part: asked,
}: PaymentSettingsChooserProps) {
  const sheet = useSheet(isOpened);
  const { filter, choose } = useMarketFilter();
  // Starts with what the caller asked for, then moves on inside the sheet without telling the
  // caller.
  const [part, setPart] = useState(asked);
  // Nothing changes behind the sheet before somebody is done with a list of which several can be chosen.
  const [methods, setMethods] = useState(filter.paymentMethods);
  const [cards, setCards] = useState(filter.giftCardTypes);
  // Each opening starts from the filter that holds, so drafts that were closed without the button
  // are dropped. It depends on `isOpened` alone: with the filter in the list too, a change to it
  // would overwrite a draft in the open sheet.
  useEffect(() => {
    if (!isOpened) return;
    setPart(asked);
    setMethods(filter.paymentMethods);
    setCards(filter.giftCardTypes);
  }, [isOpened]);

  // An empty selection means all countries: `[]` gives "global". Gift cards survive the change of
  // country, other methods fall back to all.
  const chooseCountry = ([countryCode = EVERYWHERE]: string[]) => {
    // Banks and services of one country are unknown in the next.
    choose({ countryCode, ...(methods.includes(GIFT_CARDS) ? {} : { paymentMethods: [ALL] }) });
    closeModal();
  };
  const showOffers = () => {
    // Picking gift cards saves nothing yet. The sheet stays open for their kinds, and the second
    // press, now with the part "cards", goes on to `choose`.
    if (part === 'methods' && methods.includes(GIFT_CARDS)) return setPart('cards');
    // Kinds of cards are kept only along with gift cards, because `useMarketFilter` names the
    // kinds instead of the methods when there are some. On the buying side, "Gift Cards" with
    // "Google Play" leads to the address "buy-via-google-play-gift-card".
    choose({ paymentMethods: methods, giftCardTypes: methods.includes(GIFT_CARDS) ? cards : [] });
    closeModal();
  };
  return (
    <BottomSheet
      ref={sheet}
      title={translate(part ? titles[part] : 'filter')}
      onClose={closeModal}
      actionButtons={
        part === 'methods' || part === 'cards' ? [{ title: translate('filter_show'), onPress: showOffers }] : []
      }
    >
      {part === undefined && <FilterRows onChoose={setPart} />}
      {part === 'country' && (
        <ItemSelection
          label={translate('filter_country')}
          options={countries()}
          selectedItems={[filter.countryCode]}
          onSelect={chooseCountry}
        />
      )}
      {part === 'methods' && (
        <Methods countryCode={filter.countryCode} chosen={methods} onSelect={chosen => setMethods(together(chosen))} />
      )}
      {part === 'cards' && (
        <ItemSelection
          multipleSelect
          label={translate('gift_card_type')}
          options={getServerEnvFromStore('gift_card_type_list', []).map(value => ({ value, label: value }))}
          selectedItems={cards}
          guide={translate('filter_any_gift_card')}
          onSelect={setCards}
        />
      )}
    </BottomSheet>
  );
});

const countries = () => [{ value: EVERYWHERE, label: translate('filter_all_countries') }, ...getCountryOptions()];

/** People look for their own bank, not for "bank transfer". */
function Methods({ countryCode, chosen, onSelect }: MethodsProps) {
  // Runs only while this list is in sight, so the methods of another country aren't requested
  // before somebody looks at them.
  const { methods, banks, currency } = useWaysToPay(countryCode);
  // Banks stand beside methods as values of the same list, by their plain names, and end up
  // together in `paymentMethods`.
  const options = [
    { value: ALL, label: translate('filter_all_methods') },
    ...methods.map(name => ({ value: name, label: methodName(name, currency) })),
    ...banks.map(name => ({ value: name, label: name })),
  ];
  return (
    <ItemSelection
      multipleSelect
      label={translate('filter_methods')}
      options={options}
      selectedItems={chosen}
      onSelect={onSelect}
    />
  );
}

/** What can hold together after the last choice: everything or gift cards stand alone, and nothing is everything. */
function together(chosen: string[]) {
  // The last entry is taken for the newest choice, and an empty list counts as everything.
  const last = chosen.at(-1) ?? ALL;
  // `['Gift Cards', 'Momo']` becomes `['Momo']`, while `['Momo', 'Gift Cards']` becomes `['Gift
  // Cards']`.
  return last === ALL || last === GIFT_CARDS ? [last] : chosen.filter(name => name !== ALL && name !== GIFT_CARDS);
}
