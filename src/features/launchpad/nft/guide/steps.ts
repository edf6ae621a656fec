import type { TextKey, Words } from '@/i18n/words';

/** One part of the way to the first NFT. */
export interface StepGroup {
  /** Its number. */
  stepIndex: number;
  title: TextKey;
  steps: (keyof Words)[];
  /** Its text is the address of a page with details. */
  detailsUrl: TextKey;
}

export const stepGroups: StepGroup[] = [
  {
    stepIndex: 1,
    title: 'artuvo_register_an_account_in_vantorix',
    steps: [
      'artuvo_register_an_account_in_vantorix_step_1',
      'artuvo_register_an_account_in_vantorix_step_2',
      'artuvo_register_an_account_in_vantorix_step_3',
    ],
    detailsUrl: 'artuvo_register_an_account_in_vantorix_details',
  },
  {
    stepIndex: 2,
    title: 'artuvo_kyc_process',
    steps: [
      'artuvo_kyc_process_step_1',
      'artuvo_kyc_process_step_2',
      'artuvo_kyc_process_step_3',
      'artuvo_kyc_process_step_4',
    ],
    detailsUrl: 'artuvo_kyc_process_details',
  },
  {
    stepIndex: 3,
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
    stepIndex: 4,
    title: 'artuvo_how_to_buy_usdt',
    steps: ['artuvo_how_to_buy_usdt_step_1', 'artuvo_how_to_buy_usdt_step_2'],
    detailsUrl: 'artuvo_how_to_buy_usdt_details',
  },
  {
    stepIndex: 5,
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
