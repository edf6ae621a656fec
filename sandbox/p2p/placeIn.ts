/** These say how somebody pays, or what an account is kept under, not who gets the money. */
const NO_PLACES = ['id', 'payment_method', 'gift_card_type', 'country_code', 'p2p_banking_client_id'];

/** What tells where the money goes. Whoever pays reads this alone: nobody looks at what stands in the rest. */
export const placeIn = <Value>(account: Record<string, Value>) =>
  Object.fromEntries(Object.entries(account).filter(([field]) => !NO_PLACES.includes(field)));
