/*
 * Gives the English wording for the parts of a screen that recur: buttons, dialogs, forms, lists
 * and amount errors. Fixed wording is a plain string, while wording that depends on a value is a
 * function that takes named params and returns the finished sentence. The functions only insert
 * what they get, without comparing, rounding or formatting, so the caller picks the entry that
 * matches its own check and passes values ready to show.
 */
import type { Values } from '../table';

/**
 * Left without a type annotation so that typeof keeps the exact keys and params, which Translated
 * needs to check another language. Several keys share a word, such as cancel, buttonCancel and
 * button_cancel; changing one leaves the others as they are.
 */
export const ui = {
  // Buttons and short words that stand everywhere
  ui_clear: 'Clear',
  ui_copy: 'Copy',
  ui_copied: 'Copied',
  ui_copy_failed: 'Copying did not work. Please select the text and copy it yourself.',
  ui_send: 'Send',
  ui_choose_image: 'Choose a picture',
  ui_choose_video: 'Choose a video',
  ui_choose_document: 'Choose a file',
  ui_upload_failed: 'The file did not get through. Press to try again.',
  ui_write: 'Write',
  ui_preview: 'Preview',
  ui_loading: 'Loading',
  ui_try_again: 'Try again',
  ui_not_there: 'This is no longer here, or the address is wrong.',
  ui_page: ({ page }: Values<'page'>) => `Page ${page}`,
  ui_pages: 'Pages',
  close: 'Close',
  back: 'Back',
  skip: 'Skip',
  next: 'Next',
  previous: 'Previous',
  next_btn: 'Next',
  prevPage: 'Previous',
  nextPage: 'Next',
  continue: 'Continue',
  cancel: 'Cancel',
  delete: 'Delete',
  edit: 'Edit',
  search: 'Search',
  reload: 'Reload',
  download: 'Download',
  optional: 'optional',
  or: 'or',
  via: 'via',
  link: 'link',
  buttonConfirm: 'Confirm',
  buttonCancel: 'Cancel',
  buttonUpdate: 'Save',
  button_confirm: 'Confirm',
  button_cancel: 'Cancel',
  deposit: 'Deposit',
  withdraw: 'Withdraw',
  buy: 'Buy',
  sell: 'Sell',
  price: 'Price',
  amount: 'Amount',
  total: 'Total',
  username: 'Username',
  device: 'Device',
  information: 'Information',
  warning: 'Warning',

  // Dialogs
  dialogYes: 'Yes',
  dialogNo: 'No',
  dialogConfirmation: 'Please confirm',
  dialogAreYouSure: 'Are you sure?',
  DIALOGS_CONFIRMATION: 'Please confirm',
  DIALOGS_ERROR: 'That did not work',
  DIALOGS_OK: 'OK',
  offers_change: 'Change',

  // Forms and lists
  generic_empty: 'Nothing here yet',
  input_required: 'Please fill this in.',
  input_invalid_format: 'This is not in the right form. Please check it.',
  by_countries: 'By country',
  leave_blank_to_select_all_countries: 'Leave empty for all countries',

  // When an amount does not fit
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `You have ${balance} ${currency}. Enter that much or less.`,
  // For a limit that is itself allowed: with minimum 10, entering 10 is fine.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Enter ${minimum} or more.`,
  // For a strict limit: with minimum 10, entering 10 is still too little.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Enter more than ${minimum}.`,
  // The maximum itself is allowed.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Enter ${maximum} or less.`,
  // The currency is added to both numbers, so pass them bare: 5, 10 and USD give "5 USD is too
  // little. Enter 10 USD or more."
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `${currentValue} ${currency} is too little. Enter ${minimum} ${currency} or more.`,
  // Strict twin of the entry above: the minimum itself is refused.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `${currentValue} ${currency} is too little. Enter more than ${minimum} ${currency}.`,
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `${currentValue} ${currency} is too much. Enter ${maximum} ${currency} or less.`,
  // No currency is added here, so both values must already carry theirs.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `The total is ${formatted_current_value}. It has to be more than ${formatted_minimum_value}.`,
  // Also tells the reader to deposit; insufficient_coin_balance only states the shortage.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `You do not have enough ${currency} for this. Deposit more first.`,
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `You do not have enough ${currency}.`,
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Amount of ${coinName}`,
};
