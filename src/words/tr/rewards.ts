/*
 * Holds the Turkish wording for invitations, locked money, reward tasks, vouchers, cashback and
 * games as one lookup table. Fixed wording is a plain string, while wording with changing parts is
 * a function that takes named values and returns the finished string. The functions don't
 * calculate, round or format, so numbers, dates and amounts must arrive ready to show. Both
 * imports are type-only and vanish at build time, so loading this table doesn't load the English
 * one.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/**
 * The type is derived from the English table, which makes that table the reference for keys and
 * for the values an entry takes. Values are passed by name, so a Turkish sentence can use them in
 * its own order.
 */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Arkadaş davet edin, onlarla kazanın',
  refer_friends_profit_text: 'Arkadaşlarınız coin alınca ücretimizden pay alırsınız.',
  referral_join_now: 'Arkadaş davet et',
  referees_invited: 'Davet edilen arkadaşlar',
  grab_your_reward: 'Ödülünüzü alın',
  remind_trade: 'Hatırlat',
  invitation_expired: 'Süresi doldu',
  referral_ebook_title: 'Arkadaşlarınız için bir rehber',
  referral_ebook_desc: 'Coinleri en baştan anlatır.',
  referral_change_default_link_successfully: 'Bundan sonra bağlantınız bu.',
  chat_with_them_now: 'Onlara yaz',
  referral_share_via_email: 'E-postayla davet et',
  enter_email: 'Arkadaşınızın e-postası',
  referralCompleted: 'Tamamlandı',
  referral_earn_together: 'Bir arkadaş davet edin, ikiniz de ödül alın',
  // The variant without a verification step. With days 30, volume 100, forYou "10 USDT" and
  // forFriend "5 USDT" it says that a friend who trades 100 USDT within 30 days of joining earns
  // the reader 10 USDT and the friend 5 USDT. The unit is written after volume but not after the
  // two rewards, so volume must be a bare number and the rewards must bring their own coin. The
  // non-breaking space keeps the number and USDT on one line.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Arkadaşınız katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsa siz ${forYou}, arkadaşınız ${forFriend} kazanır.`,
  // Same values as the campaign variant, but the friend must also verify a phone number. The
  // condition is part of the sentence, so choosing the wrong key promises a reward on the wrong
  // terms.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Arkadaşınız telefon numarasını doğrular ve katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsa siz ${forYou}, arkadaşınız ${forFriend} kazanır.`,
  // Here the extra condition is a verified identity instead of a phone number.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Arkadaşınız kimliğini doğrular ve katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsa siz ${forYou}, arkadaşınız ${forFriend} kazanır.`,
  // Turkish puts the percent sign before the number. Nothing is multiplied here, so a share of one
  // fifth has to arrive as 20, giving "%20"; 0.2 would be shown as "%0.2".
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Davet ettiğiniz bir arkadaş başkalarından coin alınca veya piyasa fiyatından parayı coinle takas edince ücretimizden %${percentage} pay alırsınız.`,
  referral_link: 'davet bağlantınız',
  referral_share: 'Bağlantımı paylaş',
  referral_message: "Vantorix'te bana katıl: Burada insanlar birbirinden coin alıp satıyor.",
  // This is written for the friend who receives the invitation, so it uses the informal "sen"
  // form, unlike the texts addressed to the account holder. The reward is the friend's, not the
  // inviter's, and needs its own unit.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vantorix'te bana katıl. Katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsan ${reward} kazanırsın.`,
  // Adds the phone check to the invitation; it should be paired with the promise that names the
  // same check, so both sides read the same terms.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vantorix'te bana katıl. Telefon numaranı doğrular ve katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsan ${reward} kazanırsın.`,
  // Adds the identity check instead of the phone check.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vantorix'te bana katıl. Kimliğini doğrular ve katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsan ${reward} kazanırsın.`,
  referral_inviters: 'Davet edenler',
  referral_earned: 'Şimdiye kadar kazanılan',
  referral_verified: 'Kimliği doğrulanan',
  referral_friends_traded: 'Ödül getiren arkadaşlar',
  referral_friends_waiting: 'Beklediğiniz arkadaşlar',
  // The label and colon come first so that the amount stands without a Turkish case ending, which
  // would have to change with the sound of the last word or digit.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `Bekleyen: ${amount}`,
  // Ends on "sizin" (yours) without a full stop, because it describes an amount that it doesn't
  // contain. The inviter reads this one: the friends have to verify and trade.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Arkadaşlarınız katıldıktan sonraki ${days} gün içinde istenen doğrulamaları tamamlar ve yeterince işlem yaparsa sizin`,
  // The counterpart for the invited person, who has to meet the conditions personally.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Katıldıktan sonraki ${days} gün içinde istenen doğrulamaları tamamlar ve yeterince işlem yaparsanız sizin`,
  referral_show_friends: 'Arkadaşlarımı gör',
  referral_own_pending: 'Sizi bir ödül bekliyor',
  referral_own_processed: 'Bir arkadaşınız sizi davet ettiği için ödül aldınız',
  // Shows the goal and the progress side by side: with volume 100, days 30 and traded 40 it asks
  // for 100 USDT within 30 days and ends with "40 USDT" so far. Both figures get the unit here, so
  // both must be bare numbers. The remainder isn't worked out.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Sizi bir arkadaşınız davet etti. Katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsanız ödül sizin. Şimdiye kadar: ${traded}\u00a0USDT.`,
  // Names the identity check as well; the progress figure still covers trading alone and says
  // nothing about whether that check is done.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Sizi bir arkadaşınız davet etti. Kimliğinizi doğrular ve katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsanız ödül sizin. Şimdiye kadar: ${traded}\u00a0USDT.`,
  // As with the identity variant, but for the phone number.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Sizi bir arkadaşınız davet etti. Telefon numaranızı doğrular ve katıldıktan sonraki ${days} gün içinde parayla ${volume}\u00a0USDT değerinde coin alır veya satarsanız ödül sizin. Şimdiye kadar: ${traded}\u00a0USDT.`,
  referral_swaps_count: 'Takaslar da sayılabilir.',
  referral_how: 'Nasıl çalışır',
  referral_step_share: 'Bağlantınızı paylaşın',
  referral_step_share_text: 'Arkadaşlarınıza gönderin veya QR kodunu tarasınlar.',
  referral_step_join: 'Arkadaşınız katılır',
  referral_step_join_text: 'Bağlantınızla hesap oluşturur ve coin alır.',
  referral_step_trade: 'Arkadaşınız katılır ve işlem yapar',
  referral_step_reward: 'Ödül cüzdanınıza gelir',
  // Reads correctly for 0, 1 or 12, since the count follows a colon and Turkish doesn't need a
  // plural form chosen by number.
  referral_link_friends: ({ count }: Values<'count'>) => `Gelen arkadaş: ${count}`,
  referral_link_default: 'Kullanılıyor',
  referral_link_make_default: 'Bu bağlantıyı kullan',
  referral_tier_1: 'Arkadaşlarım',
  referral_tier_2: 'Arkadaşlarımın arkadaşları',
  referral_joined: ({ date }: Values<'date'>) => `Katılım: ${date}`,
  referral_no_friends: 'Burada henüz arkadaş yok. Davet etmek için bağlantınızı paylaşın.',
  referral_no_friends_here: 'Burada arkadaş yok.',
  referral_traded: ({ amount }: Values<'amount'>) => `İşlem hacmi: ${amount}`,
  referral_tab_all: 'Tümü',
  referral_tab_pending: 'Bekleyen',
  referral_tab_processed: 'Tamamlanan',
  referral_tab_expired: 'Süresi dolan',
  // The word "kullanıcısına" carries the dative ending, so any username can be inserted unaltered.
  referral_reminded: ({ username }: Values<'username'>) => `${username} kullanıcısına hatırlattık.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `Kilitli ${coin}`,
  frozen_explanation: 'Her tutarın neyi beklediği ve kilidinin ne zaman açılacağı.',
  frozen_none: 'Kilitli bir şey yok.',
  frozen_see_details: 'Ayrıntıları gör',
  frozen_for_trade: 'Bir işlemde, tamamlanana veya iptal edilene kadar',
  frozen_for_withdrawal: 'Bir çekimde, gönderilene veya iptal edilene kadar',
  frozen_for_order: 'Bir takas emrinde, gerçekleşene veya iptal edilene kadar',
  frozen_for_investment: 'Kredi teminatı veya bir yatırıma ya da krediye gidiyor',
  frozen_for_mission: 'Görevleriniz için ayrıldı; tamamlanana, silinene veya sona erene kadar',
  frozen_for_payment: 'Yapılmakta olan bir ödemede',
  frozen_for_gift: 'Henüz kimsenin almadığı bir hediyede',
  frozen_for_other: 'Hâlâ süren başka bir şey için ayrıldı',
  frozen_deposit_unproved: 'Yatırılan bir parada, banka hesabının size ait olduğu kanıtlanana kadar',
  amount_kovra_locked_on_blockchain: 'Zincirde kilitli',
  kovra_frozen_description: 'Önce arkadaşlarınızın kimliklerini doğrulaması gerekir.',
  pending_referrer_give_away_amount: 'Arkadaşlarınız kimliklerini doğrular doğrulamaz sizin',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Kimliğini henüz doğrulamayan arkadaş: ${count}`,
  pending_fiat_withdrawal_amount: 'Bir çekimde, gönderilene veya iptal edilene kadar',
  coin_amount_locked_profit_share: 'Bonusunuz, ilk işleminizi yaptıktan sonra',
  // Stops after the "if" clause on purpose of meaning: it says what a locked amount is waiting
  // for, and the amount itself stands elsewhere. Here the reader is the invited person and must
  // act.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Bir arkadaşınızın davetiyle katıldığınız için ${coin} ödülünüz: Katıldıktan sonraki ${days} gün içinde istenen doğrulamaları tamamlar ve yeterince işlem yaparsanız`,
  // The verb ends in "yaparlarsa" (if they do), so the condition falls on the invited friends,
  // while the reward is the reader's.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Arkadaş davet ettiğiniz için ${coin} ödülünüz: Katıldıktan sonraki ${days} gün içinde istenen doğrulamaları tamamlar ve yeterince işlem yaparlarsa`,

  // How to get a reward
  how_to_get_your_reward: 'Ödülünüzü nasıl alırsınız',
  verify_your_document: 'Kimliğinizi doğrulayın',
  verify_your_phone_number: 'Telefon numaranızı doğrulayın',
  successful_setup_profile: 'Tamamlandı.',
  please_verify_document: 'Birkaç dakika sürer, kimliğiniz gerekir.',
  reward_documents_in_review: 'Belgelerinizi hâlâ kontrol ediyoruz.',
  reward_documents_refused: 'Sizden yeni belge alamıyoruz.',
  please_verify_phone: 'Size bir kod göndeririz.',
  buy_sell_swap_crypto_fiat: 'Parayla coin alın veya satın',
  buy_sell_swap_cryptocurrency: 'Coin alın, satın veya takas edin',
  landing_buy_now: 'Al',
  landing_sell_now: 'Sat',
  landing_swap_now: 'Takas et',
  // The value is a minimum for the total, so several smaller trades can add up: 40 and 60 meet a
  // value of 100.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Toplam en az ${value}\u00a0USDT değerinde işlem yapın.`,
  // "arasında" takes the grammar that the currency would otherwise need, so a bare code such as
  // TRY fits.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Coinlerle ${fiat} arasında toplam en az ${value}\u00a0USDT değerinde işlem yapın.`,
  // The value is called day here, not days as in the neighbouring entries; a caller passing days
  // would leave the number unfilled.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Yalnızca katıldıktan sonraki ${day} gün içindeki işlemler sayılır.`,
  // The pairs go in as given, so the caller decides the separator, for example "BTC/USDT,
  // ETH/USDT". An empty text would leave the sentence with nothing after its colon.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Şu çiftlerdeki takaslar sayılmaz: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `Beklediğiniz arkadaş: ${count}`,
  // Level 1 in the key corresponds to the phone number in the sentence. "Her biri" means each of
  // them, so the volume applies per friend: with value 100, three friends need 100 USDT each, not
  // 100 together.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Her biri, katıldıktan sonraki ${days} gün içinde telefon numarasını doğrular ve parayla ${value}\u00a0USDT değerinde coin alır veya satar.`,
  // Level 2 corresponds to the identity check; the volume again counts per friend.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Her biri, katıldıktan sonraki ${days} gün içinde kimliğini doğrular ve parayla ${value}\u00a0USDT değerinde coin alır veya satar.`,
  // For rewards that ask for trading without any verification.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Her biri, katıldıktan sonraki ${days} gün içinde parayla ${value}\u00a0USDT değerinde coin alır veya satar.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `${coin} ödülünüzü alın`,
  // The reader's amount comes first and the friend's second. Both are inserted as they are and may
  // differ, so each needs its coin.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `Size ${own}, arkadaşınıza ${other}`,
  first_trade_bonus_trade: 'İlk işleminizi yapın',
  first_trade_bonus_paid: 'Bonus cüzdanınıza gelir',
  // The amount is the upper limit of the bonus, not the size of the trade. With percentage 10 and
  // amount "50 USDT", a trade of 1,000 USDT would come to 100 by percentage, but the text promises
  // at most 50.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `İşlem tutarınız üzerinden %${percentage}, en fazla ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `En fazla ${amount}`,

  // Vouchers
  reward_center_description: 'Kuponlarınız ve karşılığında aldıklarınız.',
  reward_center_list: 'Kuponlarınız',
  reward_center_valid: 'Geçerli',
  reward_center_expired: 'Bitti',
  reward_center_placeholder: 'Kupon kodu',
  apply: 'Ekle',
  reward_center_use_now: 'Kullan',
  reward_center_exp: 'Son geçerlilik',
  valid_from: 'Geçerlilik başlangıcı',
  // least limits the swap and most limits the refund, so swapping them changes the offer. With
  // percentage 5, least "100 USDT" and most "20 USDT", a swap of 1,000 USDT gives 5 percent, or
  // 50, held to 20 by the stated limit.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `En az ${least} tutarında bir takasta %${percentage} iade, en fazla ${most}.`,
  // Says what the voucher will put into the wallet, so it fits a voucher that hasn't been used
  // yet.
  reward_center_brings: ({ amount }: Values<'amount'>) => `Cüzdanınıza ${amount}.`,
  // Says the amount is in the wallet already; it differs from the entry before by little more than
  // a case ending, yet shown too early it would claim a payment that hasn't happened.
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} cüzdanınızda.`,
  reward_center_used: 'Bu kuponu kullandınız.',
  reward_center_lapsed: 'Bu kuponun süresi doldu.',
  reward_center_added: ({ title }: Values<'title'>) => `Kuponlarınıza eklendi: ${title}`,
  reward_center_voucher: 'Kuponunuz',
  reward_center_none: 'Henüz kupon yok. Kodunuz varsa yukarıya ekleyin.',
  reward_center_none_expired: 'Kullanılmış veya süresi dolmuş kupon yok.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `En az ${least} tutarındaki her takasta %${percentage} iade. Tükenene kadar geçerlidir.`,
  // Tells how much of the cashback remains, which matters because the promise above holds until it
  // runs out.
  cashback_left: ({ amount }: Values<'amount'>) => `Şu anda kalan: ${amount}.`,
  cashback_until: ({ date }: Values<'date'>) => `Bitiş: ${date}.`,

  // Games
  ongoing: 'Sürüyor',
  upcoming: 'Yakında',
  ended: 'Bitti',
  gamehub_none: 'Şu anda oyun yok. Yakında tekrar gelin.',
  gamehub_list: 'Oyunlar',
  cano_h1_gamehub: 'Oyun merkezi',
  gamehub_description: 'Kısa bir mola için küçük oyunlar.',
};
