/** The form's fields: names of the inputs, and keys of their values, errors and touched flags. */
export const SWAP_FORM_SOURCE_AMOUNT_NAME = 'sourceAmount';
export const SWAP_FORM_DESTINATION_AMOUNT_NAME = 'destinationAmount';
export const SWAP_FORM_LIMIT_PRICE_NAME = 'limitPrice';

/** A fraction: from here on an amount moves the price too far. */
export const PRICE_IMPACT_TOO_HIGH_LIMIT = 0.1;
/** In per cent, like the slippage tolerance. */
export const INDIA_TDS_DEDUCTION_PERCENTAGE = 1;
export const DEFAULT_SLIPPAGE_TOLERANCE = 0.5;

export const SWAP_DEFAULT_COMMON_COINS = ['bnb', 'eth', 'kovra', 'btc'];
export const NUMBER_OF_SWAP_RECENT_COINS_LIMIT = 4;
export const NUMBER_OF_SWAP_COMMON_COINS_LIMIT = 5;

/** How many swap orders a list loads at once. */
export const DEFAULT_HISTORY_ITEM_PER_PAGE = 10;
