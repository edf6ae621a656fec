/*
 * Builds the ordered list of groups that lead to a first NFT: an account, identity, USDT, then the
 * purchase. Only the USDT part varies. stepGroups asks isFiatWalletTechnicallyPossible and puts in
 * either the two groups of fromWallet or the single fromPeople, so the guide has five groups or
 * four. The groups hold keys of texts, not the texts, so whoever shows them has to translate them.
 */
import { isFiatWalletTechnicallyPossible } from '@/core/amounts';
import type { TextKey, Words } from '@/i18n/words';

/** One part of the way to the first NFT. */
export interface StepGroup {
  title: TextKey;
  steps: (keyof Words)[];
  /** Its text is the address of a page with details. */
  detailsUrl: TextKey;
}

/**
 * Shared by both ways to USDT, so they carry the same title and details and differ in their steps
 * alone.
 */
const buyUsdt = { title: 'artuvo_how_to_buy_usdt', detailsUrl: 'artuvo_how_to_buy_usdt_details' } as const;

const fromWallet: StepGroup[] = [
  {
    title: 'artuvo_fiat_deposit',
    steps: [
      'artuvo_fiat_deposit_step_1',
      'artuvo_fiat_deposit_step_2',
      'artuvo_fiat_deposit_step_3',
      'artuvo_fiat_deposit_step_4',
      'artuvo_fiat_deposit_step_5',
    ],
    detailsUrl: 'artuvo_fiat_deposit_details',
  },
  {
    ...buyUsdt,
    steps: ['artuvo_how_to_buy_usdt_step_1', 'artuvo_how_to_buy_usdt_step_2'],
  },
];

/** Where the country's money can't lie in a wallet, it goes to somebody who sells USDT. */
const fromPeople: StepGroup = {
  ...buyUsdt,
  steps: ['artuvo_buy_usdt_from_people_step_1', 'artuvo_buy_usdt_from_people_step_2'],
};

/**
 * A function and not a constant, because the answer about the wallet has to be taken at the time
 * of the call, when the settings may have changed since this module was loaded.
 */
export const stepGroups = (): StepGroup[] => [
  {
    title: 'artuvo_register_an_account_in_vantorix',
    steps: [
      'artuvo_register_an_account_in_vantorix_step_1',
      'artuvo_register_an_account_in_vantorix_step_2',
      'artuvo_register_an_account_in_vantorix_step_3',
    ],
    detailsUrl: 'artuvo_register_an_account_in_vantorix_details',
  },
  {
    title: 'artuvo_kyc_process',
    steps: [
      'artuvo_kyc_process_step_1',
      'artuvo_kyc_process_step_2',
      'artuvo_kyc_process_step_3',
      'artuvo_kyc_process_step_4',
    ],
    detailsUrl: 'artuvo_kyc_process_details',
  },
  ...(isFiatWalletTechnicallyPossible() ? fromWallet : [fromPeople]),
  {
    title: 'artuvo_buy_nft_from_launchpad',
    steps: [
      'artuvo_buy_nft_from_launchpad_step_1',
      'artuvo_buy_nft_from_launchpad_step_2',
      'artuvo_buy_nft_from_launchpad_step_3',
      'artuvo_buy_nft_from_launchpad_step_4',
    ],
    detailsUrl: 'artuvo_buy_nft_from_launchpad_details',
  },
];
