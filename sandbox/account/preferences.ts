/*
 * Lets signed-in users change their display name, volume display, inviter and notification
 * settings, and confirms sell orders by a mailed link. The profile routes check the input first
 * and then write straight to the user's record, so a refused request leaves it as it was. The sell
 * order link works differently: an operator command puts a token in a set that lives as long as
 * this sandbox, and the confirming route takes it out again.
 */
import { NOTIFICATION_SETTINGS } from '@/features/account/settings/notification/records';
import { VOLUME_MODES } from '@/features/account/settings/profile/records';
import { said } from '../core/languages';
import { missing, refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import { invitations } from '../rewards/referral/invitations';
import { referralLinks } from '../rewards/referral/links';
import { speaksForUs } from './reservedNames';

const LONGEST_NAME = 40;
type Body<Fields> = { Body: Partial<Fields> };

/** What people say about themselves, and what they want to hear of us. */
export const preferences: SandboxFeature = sandbox => {
  const { api, users, operator, options } = sandbox;
  api.post<Body<{ name: string; trading_volume_display_mode: string }>>('/api/v1/users/update', async request => {
    const user = signedIn(request);
    const { record } = user;
    // A field that is left out falls back to the stored value, so a request may change one and
    // keep the other.
    const { name = record.name, trading_volume_display_mode = record.trading_volume_display_mode } = request.body;
    // Undefined passes, because a user may have no name yet and only want to change the volume
    // display.
    if (name !== undefined && (typeof name !== 'string' || name.trim().length < 2))
      refuse('A name has 2 or more characters.', 'Tên có từ 2 ký tự trở lên.');
    // The upper limit and the reserved names are checked only for a changed name. Somebody whose
    // stored name would fail them can still save the other setting.
    const isNew = name !== record.name;
    if (isNew && String(name).trim().length > LONGEST_NAME)
      refuse(`A name has up to ${LONGEST_NAME} characters.`, `Tên có nhiều nhất ${LONGEST_NAME} ký tự.`);
    if (isNew && speaksForUs(String(name)))
      refuse('This name is reserved. Choose another one.', 'Tên này không được dùng. Hãy chọn tên khác.');
    if (trading_volume_display_mode && !VOLUME_MODES.some(mode => mode === trading_volume_display_mode))
      refuse('There is no such choice.', 'Không có lựa chọn này.');
    Object.assign(record, { name, trading_volume_display_mode });
    // This must look at the body, since `name` may hold the stored value by now. Saving only the
    // volume display doesn't make the name visible.
    if (request.body.name !== undefined) user.showsName = true;
    return true;
  });

  api.put<Body<{ referral_code: string }>>('/api/v1/users/update_referral_code', async request => {
    const user = signedIn(request);
    const referral_code = String(request.body.referral_code ?? '').trim();
    const referrer = referralLinks(sandbox).ownerOf(referral_code);
    if (!referrer)
      refuse(
        "We can't find anyone with this username or referral code.",
        'Không có người dùng nào có tên hoặc mã giới thiệu này.',
      );
    if (referrer === user) refuse('This is your own code.', 'Đây là mã của chính bạn.');
    // Two users can't be each other's inviter: if linh invited chidi, linh can't name chidi here.
    // Only the direct inviter is compared, not a longer chain.
    if (invitations(sandbox).ofFriend(referrer)?.referrer === user)
      refuse('You invited this friend yourself.', 'Chính bạn đã mời người này.');
    invitations(sandbox).name(user, referrer, referral_code);
    return true;
  });

  api.post<Body<{ name: string; state: boolean }>>('/api/v1/users/config_notifications', async request => {
    const { record } = signedIn(request);
    const { name, state } = request.body;
    // Only a name from the known list becomes a key of the record.
    const setting = NOTIFICATION_SETTINGS.find(one => one === name);
    if (!setting || typeof state !== 'boolean') refuse('There is no such setting.', 'Không có cài đặt này.');
    // The other settings are copied along, so one switch doesn't reset them.
    record.notification_settings = { ...record.notification_settings, [setting]: state };
    return record;
  });

  api.put('/api/v1/users/rate_app', async request => {
    // A visitor without a session gets the same answer, and nothing is stored.
    if (request.user) request.user.record.web_app_reviewed = true;
    return true;
  });

  /** Each is good once. */
  const sellOrders = new Set<string>();
  operator.add({
    name: 'sell-order-mail',
    group: 'Accounts',
    label: 'Send a user the mail that confirms a sell order',
    fields: { username: 'linh' },
    run({ username }) {
      const { email, country_code } = users.named(username).record;
      const token = secretCode(24);
      sellOrders.add(token);
      operator.send({
        kind: 'mail',
        to: email,
        subject: said('Confirm your sell order', 'Xác nhận lệnh bán của bạn'),
        text: said('Press the link to confirm it.', 'Nhấn vào liên kết để xác nhận.'),
        link: `http://localhost:${options.port}/home/${country_code}/sell_orders/confirm/${token}`,
      });
      return token;
    },
  });
  api.post<Body<{ verify_token: string }>>('/api/v1/sell_orders/confirm', async request => {
    // `delete` is true only if the token was there, so checking and using it are one step and a
    // second press is refused. The route asks for no session; the token alone decides.
    if (!sellOrders.delete(String(request.body.verify_token)))
      missing('This link has been used or has expired.', 'Liên kết này đã được dùng hoặc đã hết hạn.');
    return true;
  });
};
