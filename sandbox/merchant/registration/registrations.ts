/*
 * Keeps the requests to become a merchant and decides them after a short wait. `ask` checks the
 * user, files a pending record and sets a timer, which approves or rejects that same record and
 * notifies the user. Approval also puts the payment features on the user's record, where other
 * routes look for them. One merchant is approved from the start.
 */
import type { MerchantRegistrationRequest, RegistrationForm } from '@/features/merchant/registration/records';
import { said } from '../../core/languages';
import { forPeople, type People } from '../../core/people';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';

/** How long we look at a business, in ms. */
const CHECKING = 15_000;
/**
 * In seconds, unlike `CHECKING`.
 */
const DAY = 86_400;

/** What a merchant can do. */
const FEATURES = ['view_payment', 'invoice', 'charge', 'product'];

const merchants: People<RegistrationForm> = {
  chidi: {
    website_url: 'https://teahouse.example',
    phone_number: '+2348031234567',
    country_code: 'ng',
    document_url: '/uploads/certificate.pdf',
    user_note: 'Tea and snacks, in Lagos and by post.',
  },
};

interface Registration {
  user: SandboxUser;
  record: MerchantRegistrationRequest;
}

/** Who asked to take payments, and what we said. */
export const registrations = service(sandbox => {
  const { clock, notices } = sandbox;
  const all: Registration[] = [];
  // The newest request counts: after a rejection and a second try, the answer is about the second.
  // It is undefined for somebody who never asked.
  const last = (user: SandboxUser) => all.findLast(one => one.user === user)?.record;

  const add = (user: SandboxUser, form: RegistrationForm): Registration => {
    // These facts are spread after the form, so a form can't bring its own id or status. Ids count
    // up from 1, which holds as long as nothing is taken out of `all`.
    const facts = { id: all.length + 1, status: 'pending', created_at_timestamp: clock.seconds() } as const;
    const registration = { user, record: { ...form, ...facts } };
    all.push(registration);
    return registration;
  };
  const approve = ({ user, record }: Registration) => {
    record.status = 'approved';
    // Everybody approved gets this same array, so give a user a new list rather than change this
    // one in place.
    user.record.allowed_payment_gateway_features = FEATURES;
  };

  // Approved at once and dated 100 days back, with no timer and no notice.
  forPeople(sandbox, merchants, (user, form) => {
    const registration = add(user, form);
    registration.record.created_at_timestamp -= 100 * DAY;
    approve(registration);
  });

  return {
    last,
    ask(user: SandboxUser, form: RegistrationForm) {
      // A rejected request doesn't stand in the way of a new one; a pending or approved one does.
      const status = last(user)?.status;
      if (status === 'pending') refuse("We're still checking your business.", 'Chúng tôi vẫn đang kiểm tra hồ sơ.');
      if (status === 'approved') refuse('You can take payments already.', 'Bạn đã có thể nhận thanh toán.');
      if ((user.record.level ?? 0) < 1) refuse('Verify your phone number first.', 'Hãy xác minh số điện thoại trước.');
      const registration = add(user, form);
      const { record } = registration;
      // The caller gets the record while it is pending. The timer changes that same object, so a
      // later `last` shows the result.
      clock.after(CHECKING, () => {
        if (record.website_url.includes('refuse')) {
          record.status = 'rejected';
          record.reject_reason = said("We couldn't open your website.", 'Chúng tôi không mở được trang web của bạn.');
        } else approve(registration);
        notices.notify(user.id, {
          message:
            record.status === 'approved'
              ? said('You can now take payments.', 'Bạn đã có thể nhận thanh toán.')
              : said('We have an answer about your business.', 'Đã có kết quả kiểm tra hồ sơ của bạn.'),
          path: `/home/${user.record.country_code}/vantorix_pay/merchant_registration_requests/result`,
        });
      });
      return record;
    },
  };
});
