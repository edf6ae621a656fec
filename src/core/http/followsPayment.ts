const COMMANDS =
  /\/(mark_as_paid|reopen|dispute|report|feedback|remind|confirm_money_sent|appendix|ownership_proof|confirm_coin_deposited)(\?|$)/;

/** Who sends these may have paid outside the app: if they read that nothing has moved or was done, they might pay again. */
export const followsPayment = (path: string) => COMMANDS.test(path);
