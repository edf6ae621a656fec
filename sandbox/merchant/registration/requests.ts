/*
 * Takes registrations from users who want to be paid, and tells them how the last one stands. It
 * checks that the form is complete and the country allowed, then hands over to `registrations`,
 * which has its own conditions and decides later.
 */
import type { RegistrationForm } from '@/features/merchant/registration/records';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { registrations } from './registrations';

/**
 * Published in the settings and used for the check below. The keys are lower case, so `vn` passes
 * and `VN` doesn't.
 */
const COUNTRIES = { vn: true, ng: true };
const PATH = '/api/v1/merchant_registration_requests';

/** Becoming a merchant, where that is allowed. */
export const registrationRequests: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  operator.hint('Registration of a business', 'A website with "refuse" in its address is refused.');
  const book = registrations(sandbox);
  serverSettings(sandbox).bring({
    allow_payment_gateway_countries: COUNTRIES,
    payment_gateway_video_url: '/videos/payment-gateway',
  });

  // Turned into JSON by hand, so that somebody without a registration gets the JSON value `null`
  // as the answer.
  api.get(`${PATH}/last`, async (request, reply) =>
    reply.type('application/json').send(JSON.stringify(book.last(signedIn(request)) ?? null)),
  );
  api.post<{ Body: RegistrationForm }>(PATH, async request => {
    const user = signedIn(request);
    const { website_url, phone_number, country_code, document_url, user_note = '' } = request.body;
    if (!website_url || !phone_number || !country_code || !document_url)
      refuse('Something is missing in your registration.', 'Thông tin đăng ký còn thiếu.');
    if (!(country_code in COUNTRIES))
      refuse(
        "Businesses in this country can't take payments yet.",
        'Doanh nghiệp tại quốc gia này chưa thể nhận thanh toán.',
      );
    // The fields are named one by one, so anything else in the body stays out of the record.
    return book.ask(user, { website_url, phone_number, country_code, document_url, user_note });
  });
};
