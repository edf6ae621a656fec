/*
 * Answers the small questions of the sending form: who a username belongs to, whose an address is,
 * and how long each way of sending takes. Nothing here changes any state.
 */
import { said } from '../../core/languages';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { coinCurrencyConfig } from '../../environment/coins';

const aFewMinutes = said('in about 5 minutes', 'sau khoảng 5 phút');
const halfAnHour = said('in about 30 minutes', 'sau khoảng 30 phút');
const SLOW = ['btc', 'ltc', 'doge', 'bch'];

/** What the form for sending coins asks while it is filled in. */
export const sendingLookups: SandboxFeature = ({ api, users }) => {
  api.get<{ Querystring: { receiver_username?: string } }>('/api/v1/coin_withdrawals/check_receiver', async request => {
    signedIn(request);
    const found = users.byName((request.query.receiver_username ?? '').trim());
    // An unknown name is a normal answer with `null`, not an error.
    return { username: found?.record.username ?? null };
  });

  // None of the coins here tells whose an address is.
  api.get('/api/v1/coin_withdrawals/account_name', async request => {
    signedIn(request);
    return { error: said("We couldn't find anyone at this address.", 'Không tìm thấy ai tại địa chỉ này.') };
  });

  api.get('/api/v1/estimated_withdrawal_durations/coin', async () => {
    const { coin_currencies: coins, coin_to_layers: layers = {} } = coinCurrencyConfig;
    // A coin with layers gives one key for each, such as `usdt-tron`, and a coin without an entry
    // gives its bare name. `SLOW` holds bare names, so it matches just coins of the second kind.
    const ways = coins.flatMap(coin => layers[coin]?.map(layer => `${coin}-${layer}`) ?? [coin]);
    return { durations: Object.fromEntries(ways.map(way => [way, SLOW.includes(way) ? halfAnHour : aFewMinutes])) };
  });
};
