/*
 * Takes requests to trade in another country and lets the operator decide them. A user's POST puts
 * a pending request at the front of a shared list, and GET reads the newest one back. The decision
 * changes that same object, brings the countries in the user's record in line with it, and then
 * tells the user's open pages and their notices.
 */
import type { CrossCountryTradeForm, CrossCountryTradeRequest } from '@/features/p2p/offers/cross-country/records';
import { said } from '../core/languages';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';

/** People who want to trade in another country show a document; the operator decides. */
export const crossCountry: SandboxFeature = ({ api, users, clock, rooms, notices, operator }) => {
  const path = '/api/v1/cross_country_trade_requests';
  /** Each with its user, the newest first. */
  const requests: { userId: number; request: CrossCountryTradeRequest }[] = [];
  // Finds the newest because requests are added at the front. Without a country, or with an empty
  // one, the newest for any country counts.
  const latest = (userId: number, country?: string) =>
    requests.find(one => one.userId === userId && (!country || one.request.country_code === country))?.request;

  // Turned into text here so that somebody who never asked gets the JSON value null rather than an
  // empty body.
  api.get<{ Querystring: { country_code?: string } }>(path, async (request, reply) =>
    reply.send(JSON.stringify(latest(signedIn(request).id, request.query.country_code) ?? null)),
  );

  api.post<{ Body: CrossCountryTradeForm }>(path, async request => {
    const { id: userId } = signedIn(request);
    const { country_code = '', document_type, image_url, user_note } = request.body;
    if (!image_url) refuse('Add a photo of your document.', 'Hãy thêm ảnh giấy tờ của bạn.');
    // Only a pending request blocks another for the same country; once it is approved or rejected,
    // the user may ask again.
    if (latest(userId, country_code)?.status === 'pending')
      refuse(
        "We're still checking your last request for this country.",
        'Chúng tôi vẫn đang kiểm tra yêu cầu trước của bạn cho quốc gia này.',
      );
    const sent: CrossCountryTradeRequest = {
      ...{ country_code, document_type, image_url, user_note },
      id: requests.length + 1,
      status: 'pending',
      created_at: new Date(clock.now()).toISOString(),
    };
    // unshift and not push: latest takes the first match, so the order of the list decides which
    // request counts.
    requests.unshift({ userId, request: sent });
    return sent;
  });

  operator.add({
    name: 'decide-cross-country-request',
    group: 'Accounts',
    label: 'Decide whether a user may trade in the country that they asked for last ("approved" or "rejected")',
    fields: { username: 'linh', status: 'approved', reason: '' },
    run({ username, status, reason }) {
      const user = users.named(username);
      const request = latest(user.id);
      if (!request) missing('This user has not asked for a country.');
      if (status !== 'approved' && status !== 'rejected') refuse('Choose "approved" or "rejected".');
      // Changes the stored object itself, so the next GET shows the decision and the user can send
      // a new request.
      Object.assign(request, { status, reject_reason: reason });

      const { trading_countries = [] } = user.record;
      // The country is taken out first in either case. Approving "za" twice therefore lists it
      // once, and rejecting it later withdraws an earlier approval.
      const others = trading_countries.filter(country => country !== request.country_code);
      user.record.trading_countries = status === 'approved' ? [...others, request.country_code] : others;
      rooms.send(`${user.id}:cross_country_trade_request_channel`, 'updated', request);
      notices.notify(user.id, {
        message: said(
          'Your request to trade in another country has been checked.',
          'Yêu cầu giao dịch tại quốc gia khác của bạn đã được xét duyệt.',
        ),
        path: `/btc/${request.country_code}/cross-country-trade-request-status`,
      });
    },
  });
};
