/*
 * Holds further Turkish wording for rewards, chiefly invitations, lucky draws and app ratings,
 * including the texts that need bold type, links or line breaks. Entries come in three shapes:
 * plain strings, functions returning a string, and functions returning a VText element. Whoever
 * looks up a key must handle the shape it has, as an element can't stand where plain text is
 * required. The JSX is why this table needs the markup components at run time, and the English
 * table is imported for its type alone.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * JSX drops whitespace that contains a line break next to a tag or an expression. Spaces and
 * newlines that must survive there are therefore written as string expressions, as in the
 * invitation terms below; removing them would run words or list items together.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Bu oyun bulunamadı',
  game_refused: 'Şu anda bu oyunu oynayamazsınız. Daha sonra tekrar deneyin.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Yalnızca şu arkadaşlardan komisyon kazanırsınız:{'\n'} - "Pazar" sayfasında "En iyi ilandan al" ile veya ilan
      listesinden coin alanlar{'\n'} - ülkelerinin para birimiyle, "Piyasa fiyatından takas" kullanarak coin alanlar{' '}
      <VText italic>("Kendi fiyatınızdan takas" komisyon getirmez)</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Vantorix hoşunuza gitti mi?',
  rate_app_text: 'Değerlendirmeniz başkalarının seçmesine yardımcı olur. Bir dakika sürer.',
  rate_app_text_in_za: "Değerlendirmeniz Güney Afrika'da başkalarının seçmesine yardımcı olur. Bir dakika sürer.",
  review_now: 'Değerlendirme yaz',
  // The 200 DOGE and the 40 percent are part of the wording and don't follow any setting, so a
  // change of reward means editing this text. The explicit space after "ve" keeps it from sticking
  // to the bold words on the next line.
  referral_reward_description: () => (
    <VText>
      Şimdi bir arkadaş davet edin, kazanın: <VText bold>ücretsiz 200&nbsp;DOGE</VText>&nbsp;ve{' '}
      <VText bold>ömür boyu %40 üzerinde komisyon!</VText>
    </VText>
  ),
  // The threshold of 2 BTC is fixed in the sentence and just the reward is passed in, complete
  // with its coin.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Arkadaşınız 2&nbsp;BTC işlem yapınca <VText bold>{amount}</VText> kazanın.
    </VText>
  ),
  // The ending after the bold number follows how 20 is spoken in Turkish ("yirmi", hence 'sini).
  // Another percentage may need another ending: 30 would take 'unu.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Doğrudan veya dolaylı getirdiğiniz herkesten Vantorix'in kazandığının <VText bold>%20</VText>'sini anında kazanın.
    </VText>
  ),
  // One amount is used for both people, so this text can't describe unequal rewards. With amount
  // "1 USDT" and maxTimes 5, each side gets 1 USDT for each of the friend's first 5 trades, 5 USDT
  // at most.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Anında kendinize <VText bold>{amount}</VText>, arkadaşınıza <VText bold>{amount}</VText>&nbsp;kazandırın:
      arkadaşınızın ilk <VText bold>{maxTimes}</VText>&nbsp;işleminin her birinde.
    </VText>
  ),
  // The limit counts per friend, not per inviter: with maxTimes 5, three friends can bring the
  // bonus up to 15 times.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Bu bonusu her arkadaş için en fazla <VText bold>{maxTimes} kez</VText>&nbsp;alabilirsiniz. Dolandırıcılık girişimi
      görürsek vermeyebiliriz.
    </VText>
  ),
  // "adresine" carries the case ending, so the address is shown exactly as passed.
  invitation_email_sent: ({ email }: Values<'email'>) => `Davetinizi ${email} adresine gönderdik.`,
  // Level 1 stands for the phone number in this sentence. There is no closing full stop, unlike
  // the similar entries in the rewards table, so the text suits a list item. The volume is a
  // minimum and gets its unit here: 100 becomes "100 USDT".
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Katıldıktan sonraki ${days} gün içinde telefon numarasını doğrular ve parayla en az ${requiredTradeVolumeInUsdt}\u00a0USDT değerinde coin alır veya satar`,
  // Level 2 asks for the identity check instead; the values and the open ending match level 1.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Katıldıktan sonraki ${days} gün içinde kimlik kontrolünden geçer ve parayla en az ${requiredTradeVolumeInUsdt}\u00a0USDT değerinde coin alır veya satar`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Ödenen ${coin} ödülleri`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Vantorix'i tanıtmak için logolar ve resimler. Başka bir şey mi gerekiyor? Şu adrese yazın:{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} bitiş tarihi: ${due_date}`,
  lucky_trade_congrats: 'Tebrikler',
  // First of ten wordings for a win, numbered 1 to 10. All take the same two values, so one can
  // replace another without changing the call. The amount must include its coin, and "tarihine
  // kadar" carries the ending so that the date needs none.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} cüzdanınızda. Çekiliş ${due_date} tarihine kadar sürüyor.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} kazandınız. Cüzdanınızda. Çekiliş ${due_date} tarihine kadar sürüyor.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Yalnızca sizin için ${amount} daha. Çekilişler ${due_date} tarihine kadar sürüyor.`,
  // Puts the date after a colon instead of building it into a phrase, so it also works without any
  // case ending.
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bugün şanslı gününüz: ${amount} kazandınız. Çekilişin bitiş tarihi: ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bizden küçük bir teşekkür: ${amount}. Sıradaki hediyeler ${due_date} tarihine kadar çekiliyor.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} cüzdanınızın yolunu buldu. Çekilişin bitiş tarihi: ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} kazandınız. Arkadaşlarınız da ${due_date} tarihine kadar kazanabilir.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} kazandınız. Çekilişler ${due_date} tarihine kadar sürüyor.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} kazandınız. Sıradaki hediyeler ${due_date} tarihine kadar çekiliyor.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bu bizden: ${amount}. Arkadaşlarınız da ${due_date} tarihine kadar kazanabilir.`,
  // Starts the wordings for a draw without a gift. Numbers 1 and 3 to 12 return strings from a
  // username, number 2 returns an element, and number 13 is a fixed string without a name. Code
  // that picks one by number has to cope with all three shapes.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Bu kez hediye yok, ${username}. Sonraki çekiliş yeni bir şans.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Bu kez hediye yok, ${username}. Belki sonraki çekiliş getirir.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Bu kez olmadı, ${username}. Sonraki çekilişte bol şans.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Bugün hediye yok, ${username}. Belki bir dahaki sefere.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Hediyeler bu kez başkalarına gitti, ${username}. Sıradaki sizin olabilir.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Bu kez başkaları daha şanslıydı, ${username}. Bir dahaki sefere siz olabilirsiniz.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Ne kazanç var ne kayıp, ${username}. Sonraki çekiliş bir şans daha.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Bu çekilişte size bir şey çıkmadı, ${username}. Burada olduğunuz için teşekkürler.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Bu çekiliş hediye getirmedi, ${username}. Sonraki getirebilir.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Bugün sakin bir çekilişti, ${username}. Sonraki için bol şans.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Katıldığınız için teşekkürler, ${username}. Sonraki çekilişte görüşmek üzere.`,
  // Kept apart from its string siblings because the bold name makes it an element; it can't be
  // joined into other text like the rest.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Merhaba, <VText bold>{username}</VText>: Bu kez hediye yok. Sonraki çekiliş bir şans daha. #EvreninHediyesi
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'Bu kez hediye yok. Sonraki işleminiz yine katılır. #EvreninHediyesi',
  // Explains that a trade was too small for the draw. The limit is inclusive: with min_volume_usdt
  // 50, a trade of exactly 50 USDT takes part by this wording. Of the four variants, this is the
  // one that also needs a username.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, evrenin size bir haberi var: Şans çekilişine yalnızca{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;ve üzerindeki tutarlar katılır. #EvreninHediyesi
    </VText>
  ),
  // A line break inside running text, as after "ve" here, becomes a single space, so no explicit
  // one is needed.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Bu tutar çekiliş için çok küçüktü. Evren hediyelerini <VText bold>{min_volume_usdt}&nbsp;USDT</VText> ve
      üzerindeki tutarlara verir. #EvreninHediyesi
    </VText>
  ),
  // Gives the same inclusive minimum; the unit is written here, so the value must come without
  // one.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Bu kez çekiliş hakkı yok. <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;ve üzerindeki tutarların özel bir
      şey kazanma şansı var. #EvreninHediyesi
    </VText>
  ),
  // Turns the minimum into advice for the next trade and says that a gift is possible, not
  // certain, since reaching the amount gives entry to the draw.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Az kaldı! Sonraki işleminizi en az <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;tutarında yapın, özel bir
      hediye sizin olabilir. #EvreninHediyesi
    </VText>
  ),
  trade_more_for_more_gift: 'Daha çok işlem yapın, daha çok hediye alın',
  reward_center_use: 'Kullan',
  reward_center_use_later: 'Sonra kullan',
};
