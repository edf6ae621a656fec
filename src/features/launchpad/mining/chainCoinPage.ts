/**
 * The landing route in its kovra mode, shared by whatever leads back there.
 */
export const chainCoinPage = { type: 'root.landing', payload: { mode: 'kovra' } };
