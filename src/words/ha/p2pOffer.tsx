/*
 * Words an offer's own page, from its price and limits to the reasons it cannot be taken, and then
 * describes the trader behind it. Separate entries address a buyer and a seller, and again someone
 * paying by bank and someone paying from a wallet, because the protection promised differs in each
 * case. The caller chooses the entry that suits the reader and passes ready-made values. Nothing
 * here compares amounts or checks limits, so a wrong choice of key shows a wrong promise.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Some texts exist under two keys, such as profile_block_explanation and blockExplanation, or
 * profile_error_blocking and profileErrorBlocking. An edit to one does not reach the other, so
 * change both.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Farashin ${coin} ɗaya, har da caji`,
  // Shows the price before the fee, with the percent sign already in the text: "1,500 NGN" and 1
  // give "1,500 NGN kafin cajin 1%".
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} kafin cajin ${percent}%`,
  // No sign is added here, so the value must carry its own: -2 reads "-2%", while a bare 2 does
  // not say which side of the market it is on. An offer exactly at market has its own text,
  // offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `Bambanci da kasuwa: ${percent}%`,
  offer_price_as_market: 'A farashin kasuwa',
  offer_you_pay_by: 'Za ku biya ta',
  offer_you_are_paid_by: 'Za a biya ku ta',
  offer_whole_trade_takes: 'Ciniki yawanci yana ɗaukar',
  // Expects a plain count of minutes. The noun does not change with the number, so 1 and 15 give
  // "minti 1" and "minti 15" with no plural case.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `minti ${minutes}`,
  offer_available: 'Akwai',
  offer_still_wanted: 'Mai saye har yanzu yana son',
  offer_see_profile: 'Profile',
  // Explains to a buyer why paying first is bearable: the coin has left the seller's wallet and
  // stays locked until the trade is confirmed or cancelled. It describes trades where locking
  // comes before payment.
  explain: ({ coin }: Values<'coin'>) =>
    `Idan ciniki ya fara, ${coin} ɗin da kuke saya yana tashi daga wallet ɗin mai sayarwa zuwa wurin ajiyar Vantorix. A can yake kulle har sai an tabbatar da cinikin ko an soke shi, don haka mai sayarwa ba zai iya karɓe shi ba yayin da kuke biya.`,
  // The warning at the end matters as much as the promise: money sent before the trade asks for it
  // would not yet be covered by a locked coin.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Muna kulle ${coin} ɗin mai sayarwa har sai an tabbatar da biyan kuɗin. Kada ku biya sai cinikin ya ce ku biya.`,
  // For sellers whose bank reports payments. The report itself brings the buyer the coin, so this
  // text does not mention waiting for the seller to confirm.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Muna kulle ${coin} ɗin mai sayarwa. Idan bankin mai sayarwa ya sanar da kuɗin da kuka biya, za ku same shi kai tsaye. Kada ku biya sai cinikin ya ce ku biya.`,
  // For a seller paid from wallet to wallet: the coin moves when the money has arrived in the
  // seller's wallet, so there is no bank transfer to confirm.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} ɗinku ba zai je wurin mai saye ba sai a lokacin da kuɗinsa suka shigo wallet ɗinku.`,
  // For a seller paid outside the wallet. Two parties can confirm the payment, the seller or
  // customer care, and the buyer's own word is not among them.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `Mai saye ba zai samu ${coin} ɗinku ba sai idan ku ko customer care kun tabbatar da biyan kuɗin.`,

  // How much to trade
  offer_you_pay: 'Za ku biya',
  offer_you_send: 'Za ku tura',
  offer_you_receive: 'Za ku samu',
  // Both limits are in money and share one currency: 5,000, 200,000 and NGN give "Daga 5,000 zuwa
  // 200,000 NGN a kowane ciniki". They apply to each trade, not to the whole offer.
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Daga ${min} zuwa ${max} ${currency} a kowane ciniki`,
  // Answers an amount outside the range and takes the same three values as the line above it. Pass
  // identical figures, or the error would contradict the stated limits.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Ku rubuta adadi daga ${min} zuwa ${max} ${currency}.`,
  // The amount is the tax itself, already taken off what the reader will receive. Subtracting it
  // again from the displayed total would count it twice.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `An riga an cire harajin ${amount} ${currency} daga abin da za ku samu.`,
  offer_agree: 'Na yarda da sharuɗɗan',
  offer_agree_first: 'Ku yarda da sharuɗɗan don ci gaba.',
  // The amount is the money to be spent, not the quantity of coin: 5,000 and NGN give "Sayi na
  // 5,000 NGN".
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Sayi na ${amount} ${currency}`,
  // Mirrors the button for buying, again with an amount of money, so both can be fed from the same
  // field.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Sayar da na ${amount} ${currency}`,
  offer_login_keeps_amount: 'Yanzu za ku shiga account ɗinku. Ba sai kun sake rubuta adadin ba.',
  offer_price_warning: 'Ku duba farashin',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Kuna buƙatar ƙarin ${amount} ${currency} a wallet ɗinku na ${currency} don wannan ciniki.`,
  // Takes the shortfall, the same figure as offer_wallet_lacks_money. For a trade of 10,000 NGN
  // with 7,000 in the wallet, both should receive 3,000, since the other text speaks of extra
  // money needed.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Saka ${amount} ${currency}`,
  offer_finish_deposit: 'Gama saka kuɗin',

  // Why an offer cannot be taken
  offer_gone: 'Babu wannan talla yanzu.',
  offer_not_loaded: 'Mun kasa buɗe wannan talla. Ku duba intanet ɗinku, sannan ku sake gwadawa.',
  offer_see_others: 'Duba sauran talla',
  offer_switched_off: 'An rufe wannan talla a yanzu.',
  offer_user_barred: 'Account ɗinku ba ya iya yin ciniki yanzu. Customer care za su iya gaya muku dalili.',
  offer_is_yours_off: 'Wannan tallanku ne. A kashe yake, don haka ba mai iya ciniki da shi.',
  offer_asks_for_documents:
    'Da farko ku tabbatar da shaidarku. Turo katin shaida yana ɗaukar ƴan mintuna, sannan mu duba shi.',
  offer_documents_in_review: 'Har yanzu muna duba takardunku. Za ku iya yin ciniki da zarar mun karɓe su.',
  // Payment and coin change hands at the same moment here, so the text makes no mention of locking
  // or of waiting for a confirmation.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Za ku biya daga wallet ɗinku, ku samu ${coin} ɗin a lokaci guda.`,
  offer_is_yours: 'Wannan tallanku ne, don haka ku ba za ku iya ciniki da shi ba.',
  offer_change: 'Gyara talla',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `Game da ${username}`,
  trader_country: 'Ƙasa',
  trader_phone: 'Lambar waya',
  trader_documents: 'Shaida',
  trader_bank: 'Account ɗin banki',
  trader_peers: 'Amincewar masu ciniki',
  trader_bank_known: 'Akwai',
  trader_verified: 'An tabbatar',
  trader_not_verified: 'Ba a tabbatar ba',
  trader_in_review: 'Ana dubawa',
  trader_rejected: 'Ba a karɓa ba',
  trader_vouched_for: 'Eh',
  trader_not_vouched_for: 'Tukuna',
  trader_good_reviews: "Ra'ayoyi masu kyau",
  trader_positive: 'Da kyau',
  trader_neutral: 'Ba laifi',
  trader_negative: 'Ba kyau',
  // The date arrives already written out for the reader; nothing here formats it.
  trader_since: ({ date }: Values<'date'>) => `tun ${date}`,
  trader_no_volume: 'Babu ciniki tukuna',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // The price is for one coin, not a total. "Sayarwa", Bitcoin, BTC, 1,000 and NGN give a line
  // with "(Sayarwa): Bitcoin (BTC)" that ends in "1,000 NGN". The result is one plain string, fit
  // for sharing as text.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Tallan mai ciniki (${offerType}): ${coinName} (${coinCurrency}) a Vantorix, ${pricePerCoin} ${currency}`,
  // Applies when what is left falls below the offer's own minimum, for example 0.001 BTC left with
  // a minimum of 0.002. No amount could then satisfy both, so the reader is sent to another offer.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `${coin_currency} ɗin da ya rage a wannan talla bai kai mafi ƙarancin cinikinsa ba. Ku zaɓi wani talla don cinikin ${coin_currency}.`,
  // Warns a seller that the buyer bids well below market. The percent is a threshold, as "fiye da"
  // means more than: with 10 the sentence holds for a gap of 12 as well.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Farashin kasuwa ya zarce farashin wannan mai saye da fiye da ${percent}%. Za ku sayar duk da haka?`,
  // The same warning for the other side: a buyer is about to pay well above market. Exchanging the
  // two would tell the reader the opposite of what the price means.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Farashin wannan mai sayarwa ya zarce farashin kasuwa da fiye da ${percent}%. Za ku saya duk da haka?`,
  profile_block: 'Toshe',
  profile_blocked: 'Kun toshe wannan mai ciniki.',
  profile_block_explanation: 'Ba za ku ƙara ganin tallan juna ba.',
  profile_unblock: 'Cire toshewa',
  profile_unblock_explanation: 'Za ku sake ganin tallan juna, sai dai idan ku ma an toshe ku.',
  profile_error_blocking: 'Wannan bai yi ba. Ku sake gwadawa.',
  unblock: 'Cire toshewa',
  blockExplanation: 'Ba za ku ƙara ganin tallan juna ba.',
  unblockExplanation: 'Za ku sake ganin tallan juna, sai dai idan ku ma an toshe ku.',
  tradeVolume: 'Yawan kuɗin ciniki',
  tradeCount: 'Cinikin da aka gama',
  partnerCount: 'Abokan ciniki',
  // The username ends the heading, as in trader_about, and is inserted unchanged.
  feedbackFor: ({ username }: Values<'username'>) => `Ra'ayoyi game da ${username}`,
  certify_this_account: 'Na san shi, na amince da shi',
  certified_this_account: 'Kun amince da wannan mai ciniki',
  certify_explanation: 'Wasu suna dogara da wannan. Kada ku faɗa sai in da gaske kun san wannan mai ciniki.',
  offer_payment_time: 'Lokacin biya',
  offers_out_of_sight: 'Ba mai ganin tallanku sai kun sake samun damar yin ciniki.',
  offers_all_paused: 'Ba mai iya ciniki da ko ɗaya daga cikin tallanku yanzu. Ku kunna guda ɗaya don samun ciniki.',
  offer_more: 'Ƙari kan wannan talla',
  number_of_uncompleted_trade_tooltip: 'Cinikin da aka fara amma ba a gama ba tukuna.',

  price_included_fee: 'Farashin har da caji.',
  blockedAccounts: 'Masu ciniki da aka toshe',
  profileErrorBlocking: 'Wannan bai yi ba. Ku sake gwadawa.',
};
