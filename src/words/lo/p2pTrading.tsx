/*
 * Supplies the Lao wording around a trade: opening one, requests to trade in other countries,
 * quick trades, lists of own and followed trades, chat, deposits, publishing an offer and payment
 * details. Entries are plain strings, functions that fill a template string from Values, or
 * functions that return markup, with Nodes for their inserts. Many come in pairs for buyer and
 * seller or for a wallet and a bank payment, so a change to one often concerns its partner. Values
 * are inserted unchanged, and the entries differ in whether the unit, currency or percent sign is
 * part of the sentence or must come with the value.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * No other table is spread in here, so each entry of this object is written out below. As the
 * object is typed against the English table, the Lao text may reorder placeholders, but their
 * names come from that type.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'ຢືນຢັນເບີໂທຂອງທ່ານ ເພື່ອເປີດການຊື້ຂາຍນີ້.',
  account_verification_is_required_to_buy: 'ຢືນຢັນຕົວຕົນ ເພື່ອເປີດການຊື້ຂາຍນີ້.',
  trade_require_kyc_message: 'ຢືນຢັນຕົວຕົນ ເພື່ອເປີດການຊື້ຂາຍນີ້.',
  buyer_sending_bank_name_label: 'ທ່ານຈະຈ່າຍຈາກທະນາຄານໃດ?',
  buyer_sending_bank_name_confirming_label: 'ທະນາຄານຂອງຂ້ອຍບໍ່ຄືກັບຂອງຜູ້ຂາຍ. ຂ້ອຍເຂົ້າໃຈວ່າ ເງິນອາດເຂົ້າໃນວັນເຮັດການຕໍ່ໄປ.',
  other_bank: 'ທະນາຄານອື່ນ',
  choose_transfer_bank: 'ເລືອກທະນາຄານຂອງທ່ານ',
  choose_transfer_bank_description: 'ພວກເຮົາຈະສະແດງບັນຊີຂອງຜູ້ຂາຍທີ່ເໝາະກັບທະນາຄານຂອງທ່ານທີ່ສຸດ, ເງິນຂອງທ່ານຈຶ່ງເຂົ້າໄວຂຶ້ນ.',
  deposit_from_bank_name: 'ຈ່າຍຈາກ',
  // The error code stands last and in bold because the user is asked to quote it to support if the
  // problem comes back. As a node, it can also be passed as an element.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      ມີບາງຢ່າງຜິດພາດ ໃນຂະນະທີ່ພວກເຮົາຊອກຫາຄູ່ຊື້ຂາຍ. ຖ້າຍັງເກີດຂຶ້ນອີກ, ໃຫ້ແຈ້ງເລກອ້າງອີງນີ້ກັບທີມຊ່ວຍເຫຼືອ: <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'ປ່ຽນຈຳນວນ',
  // The username follows the word for "from" here and the word for "to" in the next entry, so the
  // pair can't be merged by swapping only the verb.
  trade_buying_from: ({ username }: Values<'username'>) => `ກຳລັງຊື້ຈາກ ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `ກຳລັງຂາຍໃຫ້ ${username}`,
  trade_how_it_goes: 'ຂັ້ນຕອນຕໍ່ໄປ',
  trade_ready_to_open: 'ພ້ອມເປີດການຊື້ຂາຍ',
  trade_open: 'ເປີດການຊື້ຂາຍ',
  // For the buyer: the seller's coin is locked when the trade starts, and payment should wait
  // until the trade asks for it. Money sent earlier would go out before that lock exists.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `ເມື່ອການຊື້ຂາຍເລີ່ມ, ພວກເຮົາຈະລັອກ ${coin} ຂອງຜູ້ຂາຍໄວ້ໃຫ້ທ່ານ. ຈ່າຍເງິນສະເພາະຕອນທີ່ການຊື້ຂາຍບອກໃຫ້ຈ່າຍເທົ່ານັ້ນ.`,
  // The seller's counterpart. It names both ways a payment can be confirmed, by the seller or by
  // support in a dispute, so it does not promise that only the seller can let the coin go.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `ພວກເຮົາລັອກ ${coin} ຂອງທ່ານໄວ້ ກ່ອນຜູ້ຊື້ຈ່າຍເງິນ. ຜູ້ຊື້ຈະໄດ້ຮັບກໍຕໍ່ເມື່ອການຊຳລະເງິນຖືກຢືນຢັນແລ້ວ: ໂດຍທ່ານ ຫຼື ໂດຍທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາ ຖ້າມີການຮ້ອງຮຽນ.`,
  trade_pay_from_own_account: 'ຈ່າຍຈາກບັນຊີທີ່ເປັນຊື່ຂອງທ່ານເອງ ແລະ ຢ່າຂຽນກ່ຽວກັບຫຼຽນ ຫຼື ຄຣິບໂຕ ໃນເນື້ອໃນການໂອນ.',
  trade_do_not_explain_again: 'ຂ້ອຍຮູ້ແລ້ວ. ບໍ່ຕ້ອງສະແດງອີກ.',
  // No currency is added after money, so the value must bring its own, as in "50 USD". Payment
  // happens on opening the trade, without a later step to confirm it.
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `${money} ຈະອອກຈາກກະເປົາເງິນຂອງທ່ານ ທັນທີທີ່ທ່ານເປີດການຊື້ຂາຍ.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `ທ່ານໄດ້ຮັບ ${coin} ທັນທີ. ບໍ່ຕ້ອງຈ່າຍຫຍັງເພີ່ມອີກ.`,
  // The number of minutes is an upper limit on the wait for money, not a delay that always occurs.
  // The second sentence matters because nothing is reserved for the buyer during that wait.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `ຖ້າເງິນໃນກະເປົາເງິນຂອງທ່ານບໍ່ພໍ, ການຊື້ຂາຍຈະລໍຖ້າເງິນຂອງທ່ານບໍ່ເກີນ ${minutes} ນາທີ. ຈົນຮອດຕອນນັ້ນ ຫຼຽນຍັງບໍ່ຖືກລັອກໄວ້ໃຫ້ທ່ານ.`,
  // Contrasts with a bank trade, where the seller presses the release button: here the coin goes
  // to the buyer by itself, and the text says that no press is needed.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) => `${coin} ຂອງທ່ານຈະໄປຫາຜູ້ຊື້ອັດຕະໂນມັດ. ທ່ານບໍ່ຕ້ອງກົດມອບເອງ.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} ຈາກກະເປົາເງິນຂອງຜູ້ຊື້ ຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ.`,
  // The seller's view of trade_wallet_can_wait, with the same limit in minutes. Where the buyer is
  // told that nothing is locked yet, the seller is told that the coin is still theirs.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `ຖ້າເງິນໃນກະເປົາເງິນຂອງຜູ້ຊື້ບໍ່ພໍ, ການຊື້ຂາຍຈະລໍຖ້າເງິນບໍ່ເກີນ ${minutes} ນາທີ. ຈົນຮອດຕອນນັ້ນ ${coin} ຍັງເປັນຂອງທ່ານ.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `ຈ່າຍ ${money} ດຽວນີ້`,
  // The sentence adds neither amount nor coin name, so coins has to contain both, for example "0.5
  // BTC" giving "ຂາຍ 0.5 BTC".
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `ຂາຍ ${coins}`,
  trade_card_to_pay_with: 'ທ່ານຈະຈ່າຍດ້ວຍບັດຂອງຂວັນໃດ?',
  trade_card_to_get: 'ທ່ານຢາກໄດ້ບັດຂອງຂວັນໃດ?',
  // The gift card version of trade_coin_locked_for_you. What must wait is the card's code, because
  // whoever knows the code can spend the card.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `ເມື່ອການຊື້ຂາຍເລີ່ມ, ພວກເຮົາຈະລັອກ ${coin} ຂອງຜູ້ຂາຍໄວ້ໃຫ້ທ່ານ. ສົ່ງລະຫັດສະເພາະຕອນທີ່ການຊື້ຂາຍບອກໃຫ້ສົ່ງເທົ່ານັ້ນ.`,
  trade_card_send_code_there: 'ສົ່ງລະຫັດບັດຂອງຂວັນໃນໜ້າການຊື້ຂາຍ. ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກໍເຫັນຢູ່ບ່ອນນັ້ນ ແລະ ຊ່ວຍທ່ານໄດ້.',
  // One time limit covers both sending the code and confirming it. Once it has passed the coin
  // returns to the seller, so a code sent without confirmation is not enough.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `ທ່ານມີເວລາ ${minutes} ນາທີ ເພື່ອສົ່ງລະຫັດ ແລະ ຢືນຢັນ. ຫຼັງຈາກນັ້ນ ${coin} ຈະກັບຄືນໃຫ້ຜູ້ຂາຍ.`,
  // Puts redeeming before releasing: a card's value shows only once it is used, and a released
  // coin can't be taken back.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `ເອົາບັດຂອງຂວັນໄປໃຊ້ກ່ອນ, ແລະ ມອບ ${coin} ຂອງທ່ານສະເພາະເມື່ອໄດ້ຮັບມູນຄ່າເຕັມຂອງບັດແລ້ວ. ມອບແລ້ວເອົາຄືນບໍ່ໄດ້.`,
  trade_open_accepts_terms: 'ເມື່ອເປີດການຊື້ຂາຍ, ທ່ານຍອມຮັບເງື່ອນໄຂເຫຼົ່ານີ້.',
  trade_terms_of: ({ username }: Values<'username'>) => `ເງື່ອນໄຂຂອງ ${username}`,
  trade_your_bank: 'ທະນາຄານຂອງທ່ານ',
  trade_choose_bank: 'ເລືອກທະນາຄານ',
  trade_service_to_pay_with: 'ທ່ານຈະຈ່າຍຜ່ານອັນໃດ?',
  trade_known_accounts: 'ບັນຊີທີ່ທ່ານບັນທຶກໄວ້:',
  trade_where_you_are_paid: 'ທ່ານຢາກຮັບເງິນຢູ່ໃສ?',
  // Names the two who can see the payment details, the trading partner and support. The claim
  // holds only while nobody else is shown them.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `ມີແຕ່ ${username} ແລະ ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາທີ່ເຫັນ.`,
  offer_publish_needs_phone: 'ຢືນຢັນເບີໂທຂອງທ່ານ ເພື່ອເຜີຍແຜ່ປະກາດ.',
  offer_publish_needs_documents: 'ກ່ອນປະກາດຂອງທ່ານຈະຂຶ້ນຕະຫຼາດ, ໃຫ້ຢືນຢັນຕົວຕົນ. ທຸກຢ່າງທີ່ທ່ານພິມໄວ້ຍັງຢູ່ຄືເກົ່າ.',
  trade_search: 'ຊື່, ຈຳນວນ ຫຼື ເລກທີການຊື້ຂາຍ',
  trade_verify_phone: 'ເບີໂທຂອງທ່ານ',
  trade_opening: 'ກຳລັງເປີດການຊື້ຂາຍ',
  trade_opening_description: 'ໃຊ້ເວລາບໍ່ເທົ່າໃດວິນາທີ. ກະລຸນາຢ່າຟ້າວຈ່າຍເງິນ.',
  trade_none_prepared: 'ຍັງບໍ່ມີການຊື້ຂາຍໃຫ້ເປີດ. ເລືອກປະກາດກ່ອນ.',
  trade_choose_offer: 'ເບິ່ງປະກາດ',

  // Trading across countries
  document_type: 'ເອກະສານ',
  note: 'ໝາຍເຫດ',
  submit_cross_country_trade_request_success: 'ພວກເຮົາໄດ້ຮັບຄຳຂໍຂອງທ່ານແລ້ວ. ທ່ານຈະເຫັນຜົນຢູ່ນີ້.',
  document_photo: 'ຮູບຖ່າຍເອກະສານ',
  document_photo_required: 'ເພີ່ມຮູບຖ່າຍເອກະສານ.',
  passport: 'ໜັງສືຜ່ານແດນ',
  driving_license: 'ໃບຂັບຂີ່',
  national_id: 'ບັດປະຈຳຕົວ',
  cross_country_request_title: ({ country }: Values<'country'>) => `ຊື້ຂາຍໃນ ${country}`,
  // States the rule behind the request: buy offers are open in the country that issued the user's
  // document, and another country needs a document check first. The country is that additional
  // one, not the user's own.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `ທ່ານລົງປະກາດຊື້ໄດ້ໃນປະເທດທີ່ອອກເອກະສານປະຈຳຕົວຂອງທ່ານ. ຖ້າຢາກລົງປະກາດຊື້ໃນ ${country} ນຳ, ໃຫ້ສົ່ງເອກະສານໃຫ້ພວກເຮົາ. ພວກເຮົາຈະກວດ ແລະ ສະແດງຜົນໃຫ້ທ່ານຢູ່ນີ້.`,
  // Tells the user to switch to the other country's market first, which means a request concerns
  // the market that is open at that moment.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `ທ່ານຊື້ຂາຍໃນ ${country} ໄດ້ແລ້ວ. ຖ້າຢາກຂໍປະເທດອື່ນ, ໃຫ້ປ່ຽນໄປຕະຫຼາດຂອງປະເທດນັ້ນກ່ອນ.`,
  cross_country_request_send: 'ສົ່ງຄຳຂໍ',
  cross_country_request_pending: 'ກຳລັງກວດ',
  cross_country_request_pending_text: 'ພວກເຮົາກຳລັງກວດເອກະສານຂອງທ່ານ. ທ່ານອອກຈາກໜ້ານີ້ໄດ້: ພວກເຮົາຈະແຈ້ງໃຫ້ຮູ້.',
  cross_country_request_approved: 'ອະນຸມັດແລ້ວ',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `ຕອນນີ້ທ່ານຊື້ຂາຍໃນ ${country} ໄດ້ແລ້ວ.`,
  cross_country_request_rejected: 'ບໍ່ອະນຸມັດ',
  cross_country_request_rejected_text: 'ພວກເຮົາຮັບເອກະສານນີ້ບໍ່ໄດ້. ທ່ານສົ່ງເອກະສານອື່ນໄດ້.',
  cross_country_request_again: 'ສົ່ງເອກະສານອື່ນ',
  cross_country_request_sent_at: 'ສົ່ງເມື່ອ',
  cross_country_request_none: ({ country }: Values<'country'>) => `ທ່ານຍັງບໍ່ໄດ້ຂໍຊື້ຂາຍໃນ ${country}.`,
  cross_country_request_ask: 'ຂໍດຽວນີ້',
  cross_country_request_not_loaded: 'ໂຫຼດຄຳຂໍຂອງທ່ານບໍ່ໄດ້.',

  // Best offers for an amount
  noOffers: 'ຕອນນີ້ບໍ່ມີປະກາດ. ລົງປະກາດຂອງທ່ານເອງ ແລ້ວລໍໃຫ້ຄົນອື່ນມາຫາ.',
  // The amount and currency are separate values here, unlike entries such as quick_no_offers,
  // where the amount has to arrive with its currency.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ຕອນນີ້ບໍ່ມີປະກາດສຳລັບ ${amount} ${currency}. ລອງຈຳນວນອື່ນ ຫຼື ລົງປະກາດຂອງທ່ານເອງ.`,
  no_ads_text: 'ຍັງບໍ່ມີປະກາດຢູ່ນີ້',
  create_advertisement: 'ລົງປະກາດ',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `ກະເປົາເງິນ ${currency}`,
  secure: 'ທັນທີ',
  upgrade_kyc_guide_message: 'ຢືນຢັນຕົວຕົນ ເພື່ອຊື້ຂາຍ.',
  price_impact: 'ຜົນກະທົບຕໍ່ລາຄາ',
  price_impact_warning: 'ຜົນກະທົບຕໍ່ລາຄາສູງ',
  price_impact_explanation: 'ຄຳສັ່ງໃຫຍ່ເຮັດໃຫ້ລາຄາປ່ຽນ. ນີ້ແມ່ນສ່ວນທີ່ລາຄາຂອງທ່ານເສຍປຽບກວ່າລາຄາຕະຫຼາດ.',
  // The value must already contain its percent sign, as its name suggests: "5%" reads as five
  // percent above market, while a bare 5 would have no unit. offer_price_far_above works the other
  // way and adds the sign itself.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `ທ່ານຈະຈ່າຍແພງກວ່າລາຄາຕະຫຼາດ ${formattedPriceImpactPercentage}.`,
  // Selling turns the direction round: the same percentage means receiving less than the market
  // price, not paying more. The figure therefore needs no minus sign.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `ທ່ານຈະໄດ້ຮັບໜ້ອຍກວ່າລາຄາຕະຫຼາດ ${formattedPriceImpactPercentage}.`,
  agree_to_buy_with_worse_price: 'ຂ້ອຍຕົກລົງຊື້ໃນລາຄານີ້',
  agree_to_sell_with_worse_price: 'ຂ້ອຍຕົກລົງຂາຍໃນລາຄານີ້',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `ຕອນນີ້ບໍ່ມີຜູ້ໃຊ້ຄົນອື່ນຂາຍ ${amount}.`,
  // Used without a nearby amount to suggest, so it can only advise another amount or payment
  // method. The next two entries are more precise because they have one.
  quick_no_offers: ({ amount }: Values<'amount'>) => `ຕອນນີ້ບໍ່ມີໃຜຮັບ ${amount}. ລອງຈຳນວນ ຫຼື ວິທີຊຳລະເງິນອື່ນ.`,
  // Here near is a lower bound. If nobody takes 10 USD and near is 50 USD, the user is told to try
  // from 50 USD upwards.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) => `ຕອນນີ້ບໍ່ມີໃຜຮັບ ${amount}. ລອງແຕ່ ${near} ຂຶ້ນໄປ.`,
  // Here near is an upper bound: for an amount of 900 USD and a near of 500 USD, the advice is to
  // try no more than 500 USD. Swapping this with the previous entry would point the user away from
  // the offers.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) => `ຕອນນີ້ບໍ່ມີໃຜຮັບ ${amount}. ລອງບໍ່ເກີນ ${near}.`,
  // Says that the order was sent, not that the coin was bought, so it stays true while the order
  // is still being carried out. The sell version is equally careful.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `ສົ່ງຄຳສັ່ງຊື້ ${coinCurrency} ຂອງທ່ານແລ້ວ.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `ສົ່ງຄຳສັ່ງຂາຍ ${coinCurrency} ຂອງທ່ານແລ້ວ.`,
  // Creating the deposit is only the first step: the text says that the money is awaited and asks
  // for the transfer that completes it.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `ພວກເຮົາກຳລັງລໍຖ້າເງິນຝາກ ${currency} ຂອງທ່ານ. ໂອນເງິນເພື່ອໃຫ້ການຝາກສຳເລັດ.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `ທ່ານຊື້ປະມານ ${formattedCoinAmount} ໃນລາຄາ ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `ຊື້ ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `ຂາຍ ${coin}`,
  // The word for "about" (ປະມານ) stands before the money here and before the coin in you_buy_coin.
  // The seller's coin amount is given as exact and the proceeds as an estimate; moving the word
  // would promise the wrong figure.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `ທ່ານຂາຍ ${formattedCoinAmount} ໃນລາຄາປະມານ ${formattedFiatAmount}.`,
  quick_pool_fee: 'ຄ່າທຳນຽມ, ລວມແລ້ວ',
  quick_pool_explanation: 'ທ່ານຊື້ຂາຍກັບ Vantorix, ບໍ່ແມ່ນກັບຜູ້ຊື້ຂາຍຄົນອື່ນ. ເງິນ ແລະ ຫຼຽນ ຈະອອກ ແລະ ເຂົ້າກະເປົາເງິນຂອງທ່ານ ທັນທີທີ່ຄຳສັ່ງສຳເລັດ.',
  quick_see_offer: 'ເບິ່ງລາຍລະອຽດປະກາດ',
  // offerCurrency belongs to the accepted values but is not read, because totalAmountFormatted is
  // the only price shown and so has to include its currency. The coin is different: coinAmount is
  // a bare number followed by coinCurrency, as in "0.5 BTC".
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `ຊື້ ${coinAmount} ${coinCurrency} ຈາກ ${user} ໃນລາຄາ ${totalAmountFormatted} ບໍ່?`,
  // Takes the same values as the buy question, but the user comes after the word for "to" and not
  // "from". offerCurrency goes unused here as well.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `ຂາຍ ${coinAmount} ${coinCurrency} ໃຫ້ ${user} ໃນລາຄາ ${totalAmountFormatted} ບໍ່?`,
  // The amounts run in opposite directions: fiatAmountFormatted is what the user transfers to the
  // other person and fiatTokenAmountFormatted is what enters the wallet. Both look alike once
  // formatted, so a swap would be easy to miss.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `ໂອນ ${fiatAmountFormatted} ໃຫ້ ${user} ແລ້ວຮັບ ${fiatTokenAmountFormatted} ເຂົ້າກະເປົາເງິນຂອງທ່ານບໍ່?`,
  // The reverse of the deposit question: the fiat token leaves the wallet and the money arrives in
  // a bank account. The bank is part of the wording, so other payout methods use the next entry.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `ທ່ານຕ້ອງການຮັບ ${fiatAmountFormatted} ເຂົ້າບັນຊີທະນາຄານຈາກ ${user} ໂດຍສົ່ງ ${fiatTokenAmountFormatted} ຈາກກະເປົາເງິນຂອງທ່ານບໍ່?`,
  // Replaces the fixed mention of a bank account with method, so the same question works for other
  // ways of being paid.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `ທ່ານຕ້ອງການຮັບ ${fiatAmountFormatted} ຜ່ານ ${method} ຈາກ ${user} ໂດຍສົ່ງ ${fiatTokenAmountFormatted} ຈາກກະເປົາເງິນຂອງທ່ານບໍ່?`,
  // A purchase shows the coin amount as approximate and the price without that word; the sell
  // question below does the opposite. This matches you_buy_coin and you_sell_coin, which describe
  // the same trades as statements.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `ຊື້ປະມານ ${formattedCoinAmount} ໃນລາຄາ ${formattedFiatAmount} ບໍ່?`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `ຂາຍ ${formattedCoinAmount} ໃນລາຄາປະມານ ${formattedFiatAmount} ບໍ່?`,
  // openTradingPolicy is handed over without parentheses, so it runs when the coloured words are
  // pressed and not while the text is drawn. The {' '} keeps a gap before the link, which starts
  // on its own line.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      ຂ້ອຍໄດ້ອ່ານ ແລະ ຍອມຮັບ{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        ເງື່ອນໄຂການໃຫ້ບໍລິການ P2P
      </VText>
    </VText>
  ),
  insufficient_balance: 'ຍອດເງິນບໍ່ພໍ',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `ທ່ານມີ ${coin} ທີ່ໃຊ້ໄດ້ບໍ່ພໍ`,
  // totalAmount is the sum to deposit and coin is what the user wants to buy, so the two usually
  // have different units. The amount needs its currency included, since the sentence adds none.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `ຝາກ ${totalAmount}. ທ່ານຈະຊື້ ${coin} ໄດ້ ເມື່ອເງິນໃນກະເປົາເງິນພໍ.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `ຝາກ ${coin}`,
  kyc_required_notice: 'ຢືນຢັນຕົວຕົນ ເພື່ອເປີດການຊື້ຂາຍນີ້.',

  // My trades
  dashboard_escrow_active_trades: 'ກຳລັງຊື້ຂາຍ',
  dashboard_escrow_disputed_trades: 'ການຊື້ຂາຍທີ່ມີການຮ້ອງຮຽນ',
  dashboard_escrow_closed_trades: 'ການຊື້ຂາຍທີ່ຍົກເລີກ',
  dashboard_escrow_completed_trades: 'ການຊື້ຂາຍທີ່ສຳເລັດ',
  reference: 'ເລກທີການຊື້ຂາຍ',
  tradesNotFound: 'ຍັງບໍ່ມີການຊື້ຂາຍຢູ່ນີ້',
  download_csv_button: 'ສົ່ງລາຍການນີ້ເຂົ້າອີເມວຂ້ອຍ',
  download_trade_history_notice: 'ພວກເຮົາກຳລັງກຽມລາຍການຂອງທ່ານ. ທ່ານຈະໄດ້ຮັບທາງອີເມວໃນອີກບໍ່ເທົ່າໃດນາທີ.',
  download_trade_history_error: 'ກຽມລາຍການຂອງທ່ານບໍ່ໄດ້. ກະລຸນາລອງໃໝ່ພາຍຫຼັງ.',
  time_remaining: 'ເວລາທີ່ເຫຼືອ',
  // Putting the count after a colon avoids a sentence that depends on the number: 0, 1 and 25 all
  // fit unchanged.
  trade_unread_messages: ({ count }: Values<'count'>) => `ຂໍ້ຄວາມໃໝ່: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `ການຊື້ຂາຍທີ່ເປີດຢູ່ໃນຖານະຕົວແທນ: ${count}`,
  banker_commission_now: 'ຄ່ານາຍໜ້າຂອງທ່ານ',
  banker_commission_next: 'ຄ່ານາຍໜ້າເມື່ອມີການຊື້ຂາຍຫຼາຍຂຶ້ນ',
  value: 'ຈຳນວນ',
  tradeValue: 'ມູນຄ່າ',
  time: 'ເວລາ',
  tradePrefixBuyer: '(ທ່ານຊື້)',
  tradePrefixSeller: '(ທ່ານຂາຍ)',

  // Followed trades
  follow: 'ຕິດຕາມ',
  unfollow: 'ເຊົາຕິດຕາມ',
  followed_trades: 'ການຊື້ຂາຍ',
  // The button is named through the key follow, defined a few entries above, so this hint for an
  // empty list does not carry its own copy of the label.
  followed_none: () => (
    <VText>
      ເລືອກ <ButtonName of="follow" /> ໃນການຊື້ຂາຍທີ່ຈົບແລ້ວ, ແລ້ວທ່ານຈະເຫັນຢູ່ນີ້ວ່າ ມື້ນີ້ມັນມີມູນຄ່າເທົ່າໃດ.
    </VText>
  ),
  followed_swaps: 'ການແລກປ່ຽນ',
  // The value stands alone after the colon, so it must arrive formatted and with its unit; the
  // sold version below follows the same pattern.
  followed_bought: ({ value }: Values<'value'>) => `ຊື້ແລ້ວ: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `ຂາຍແລ້ວ: ${value}`,
  followed_worth_now: 'ມູນຄ່າຕອນນີ້',
  followed_buys_now: 'ເງິນນີ້ຊື້ໄດ້ຕອນນີ້',
  trade_back_now: 'ຊື້ຂາຍຄືນດຽວນີ້',
  follow_trade_success: 'ທ່ານກຳລັງຕິດຕາມການຊື້ຂາຍນີ້.',
  follow_trade_not_success: 'ຕິດຕາມການຊື້ຂາຍນີ້ບໍ່ໄດ້. ກະລຸນາລອງໃໝ່.',
  unfollow_trade_success: 'ທ່ານເຊົາຕິດຕາມການຊື້ຂາຍນີ້ແລ້ວ.',
  unfollow_trade_not_success: 'ບໍ່ສຳເລັດ, ທ່ານຈຶ່ງຍັງຕິດຕາມການຊື້ຂາຍນີ້ຢູ່. ກະລຸນາລອງໃໝ່.',

  // Where the money of a trade goes
  trade_where_to_pay: 'ຈ່າຍເງິນເຂົ້າບ່ອນນີ້',
  trade_where_you_paid: 'ທ່ານຈ່າຍເງິນເຂົ້າບ່ອນນີ້ແລ້ວ',
  trade_where_you_get_paid: 'ທ່ານຮັບເງິນຢູ່ບ່ອນນີ້',
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} ຮັບເງິນຢູ່ບ່ອນນີ້`,
  trade_deposit_needs_details: 'ບອກພວກເຮົາເພີ່ມກ່ຽວກັບການໂອນຂອງທ່ານ ເພື່ອໃຫ້ພວກເຮົາຊອກພົບ',
  trade_faster_next_time: 'ເຮັດໃຫ້ການຊື້ຂາຍຄັ້ງຕໍ່ໄປໄວຂຶ້ນ',

  // Chat
  chat_with: 'ແຊັດ:',
  quick_our_offer: 'ປະກາດຂອງ Vantorix',
  chat_system: 'ລະບົບ',
  chat_auto_reply: '(ຕອບອັດຕະໂນມັດ)',
  trade_status: 'ການຊື້ຂາຍ',
  opening: 'ກຳລັງດຳເນີນ',
  trade_dispute: 'ມີການຮ້ອງຮຽນ',
  unknown: 'ບໍ່ຮູ້',
  view_file: 'ເປີດໄຟລ໌',
  live_chat_enable_placeholder: 'ຂຽນຂໍ້ຄວາມ',
  live_chat_disable_placeholder: 'ແຊັດນີ້ປິດແລ້ວ',
  // The limit is printed before the actual length, although length comes first in the argument.
  // The order in the braces has no effect because values are matched by name: most 500 and length
  // 620 read as a limit of 500 and a message of 620.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `ຂໍ້ຄວາມໜຶ່ງມີໄດ້ບໍ່ເກີນ ${most} ຕົວອັກສອນ. ຂອງທ່ານມີ ${length}. ເຮັດໃຫ້ສັ້ນລົງ ຫຼື ສົ່ງເປັນສອງສ່ວນ.`,
  chat_support_team: 'ທີມຊ່ວຍເຫຼືອ',
  chat_message_unreadable: 'ສະແດງຂໍ້ຄວາມນີ້ບໍ່ໄດ້.',
  chat_unreadable: 'ຕອນນີ້ສະແດງແຊັດນີ້ບໍ່ໄດ້. ບໍ່ມີຜົນຕໍ່ການຊື້ຂາຍ.',
  chat_empty: 'ຍັງບໍ່ມີຂໍ້ຄວາມ',
  chat_new_messages: 'ຂໍ້ຄວາມໃໝ່',
  chat_earlier_messages: 'ຂໍ້ຄວາມກ່ອນໜ້ານີ້',
  today: 'ມື້ນີ້',
  yesterday: 'ມື້ວານນີ້',
  chat_sending: 'ກຳລັງສົ່ງ…',
  chat_not_sent: 'ສົ່ງບໍ່ສຳເລັດ',
  chat_send_again: 'ສົ່ງອີກ',
  chat_picture: 'ຮູບຈາກແຊັດ',
  chat_open_picture: 'ເບິ່ງຮູບເຕັມ',
  chat_add_picture: 'ເພີ່ມຮູບ',
  chat_another_picture: 'ເລືອກຮູບອື່ນ',
  chat_contact_warning: 'ນັ້ນແມ່ນເບີໂທ, ອີເມວ ຫຼື ແອັບແຊັດອື່ນບໍ່? ພວກເຮົາຊ່ວຍໄດ້ສະເພາະສິ່ງທີ່ທ່ານຕົກລົງກັນຢູ່ນີ້.',
  chat_no_contact: 'ບໍ່ແມ່ນ, ເປັນຢ່າງອື່ນ',

  // Paying for an offer
  deposit_at_partner: 'ອອນລາຍ, ຜ່ານຄູ່ຮ່ວມງານດ້ານການຊຳລະເງິນຂອງພວກເຮົາ',
  fiat_deposit_select_method: 'ທ່ານຢາກຈ່າຍແບບໃດ?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `ທ່ານຝາກ ${amount}.`,
  no_deposit_methods_available: 'ຕອນນີ້ບໍ່ມີວິທີຝາກຈຳນວນນີ້. ລອງຈຳນວນອື່ນ ຫຼື ກັບມາໃໝ່ພາຍຫຼັງ.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'ຫຼື ຈ່າຍໃຫ້ຄົນທີ່ກຳລັງຖອນບໍ່ເກີນຈຳນວນນີ້',
  // Returns markup so that it can name the button for creating an offer; plain strings in this
  // table can't hold a ButtonName.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      ຕອນນີ້ບໍ່ມີວິທີຝາກຈຳນວນນີ້. ກົດ <ButtonName of="escrow_create_offer" /> ແລ້ວລໍໃຫ້ຄົນອື່ນມາຫາ.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal: 'ຫຼື ຈ່າຍໃຫ້ຄົນທີ່ກຳລັງຖອນບໍ່ເກີນຈຳນວນນີ້',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'ຫຼື ຈ່າຍໃຫ້ຄົນທີ່ກຳລັງຖອນເງິນ. ບາງລາຍການມີໂບນັດໃຫ້ທ່ານ.',
  link_an_account: 'ເຊື່ອມຕໍ່ບັນຊີທະນາຄານ',
  // The amount is what the user transfers and bankName is where it goes. The possible bonus has
  // its own entry below, so this line is complete without one.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `ໂອນ ${amount} ໄປ ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `ທ່ານໄດ້ໂບນັດ ${amount}`,
  deposit_no_withdrawals: 'ຕອນນີ້ບໍ່ມີໃຜກຳລັງຖອນຈຳນວນນີ້ ຫຼື ໜ້ອຍກວ່ານີ້.',
  deposit_linked_accounts: 'ບັນຊີທີ່ທ່ານເຊື່ອມຕໍ່ໄວ້',
  // banks is a single value placed in the middle of the sentence, so several names have to be
  // joined, with separators, before the call.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `ທ່ານເຊື່ອມຕໍ່ບັນຊີຢູ່ ${banks} ໄດ້.`,

  // Publishing an offer
  offer_offer_created_successfully: 'ປະກາດຂອງທ່ານຂຶ້ນຕະຫຼາດແລ້ວ.',
  offer_offer_created_successfully_and_adjusted: 'ປະກາດຂອງທ່ານຂຶ້ນຕະຫຼາດແລ້ວ. ພວກເຮົາໄດ້ຫຼຸດຈຳນວນລົງ ໃຫ້ພໍດີກັບວົງເງິນປັດຈຸບັນຂອງທ່ານ.',
  offer_offer_created_successfully_and_disabled_due_to_aml: 'ບັນທຶກປະກາດຂອງທ່ານແລ້ວ ແຕ່ປິດໄວ້ ເພາະທ່ານໃຊ້ວົງເງິນຂອງລະດັບທ່ານໝົດແລ້ວ.',
  offer_offer_updated_successfully: 'ບັນທຶກປະກາດຂອງທ່ານແລ້ວ.',
  offer_offer_updated_successfully_and_adjusted: 'ບັນທຶກປະກາດຂອງທ່ານແລ້ວ. ພວກເຮົາໄດ້ຫຼຸດຈຳນວນລົງ ໃຫ້ພໍດີກັບວົງເງິນປັດຈຸບັນຂອງທ່ານ.',
  offer_offer_updated_successfully_and_disabled_due_to_aml: 'ບັນທຶກປະກາດຂອງທ່ານແລ້ວ ແຕ່ປິດໄວ້ ເພາະທ່ານໃຊ້ວົງເງິນຂອງລະດັບທ່ານໝົດແລ້ວ.',
  offer_title_sell: ({ coin }: Values<'coin'>) => `ປະກາດຂາຍ ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `ປະກາດຊື້ ${coin}`,
  offer_total_amount_sell: 'ທ່ານຂາຍເທົ່າໃດ',
  offer_total_amount_buy: 'ທ່ານຊື້ເທົ່າໃດ',
  offer_fee: 'ຄ່າທຳນຽມ',
  // The sum assumes the whole offer is sold at the price set now. It is therefore a forecast, and
  // the wording says "at your current price" because a price that follows the market can move.
  offer_sells_for: ({ amount }: Values<'amount'>) => `ຕາມລາຄາປັດຈຸບັນຂອງທ່ານ, ຂາຍໝົດແລ້ວທ່ານໄດ້ຮັບ ${amount}.`,
  // The buying side of the same forecast: here the amount is what the user pays once the full
  // quantity has been bought.
  offer_buys_for: ({ amount }: Values<'amount'>) => `ຕາມລາຄາປັດຈຸບັນຂອງທ່ານ, ຊື້ຄົບແລ້ວທ່ານຈ່າຍ ${amount}.`,
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `ການຊື້ຂາຍສູງສຸດເປັນ ${COIN}`,
  offer_largest_below_smallest: 'ຈຳນວນສູງສຸດໜ້ອຍກວ່າຈຳນວນຕ່ຳສຸດ. ປ່ຽນອັນໃດອັນໜຶ່ງ.',
  offer_total_below_smallest: 'ຈຳນວນນີ້ໜ້ອຍກວ່າການຊື້ຂາຍຂັ້ນຕ່ຳຂອງທ່ານ. ປ້ອນຫຼາຍຂຶ້ນ ຫຼື ຫຼຸດຂັ້ນຕ່ຳລົງ.',
  // The four price labels combine offer type and viewpoint. On a sell offer the other person is
  // the buyer and pays, while the owner receives; on a buy offer the other person is the seller
  // and receives, while the owner pays. A mix-up would reverse who pays whom.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `ຜູ້ຊື້ຈ່າຍຕໍ່ 1 ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `ຜູ້ຂາຍໄດ້ຮັບຕໍ່ 1 ${coin}`,
  // From here the labels address the offer's owner with "you". The sell offer says "you receive"
  // and the buy offer below says "you pay", each for 1 coin.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `ທ່ານໄດ້ຮັບຕໍ່ 1 ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `ທ່ານຈ່າຍຕໍ່ 1 ${coin}`,
  offer_dollar_rate: 'ອັດຕາຂອງທ່ານຕໍ່ 1 ໂດລາສະຫະລັດ',
  // The dollar word is part of the sentence, so rate must be a plain figure: coin BTC and rate
  // 60,000 read "1 BTC … 60,000". A dollar sign in the value would name the currency twice.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `ຕອນນີ້ 1 ${coin} ມີມູນຄ່າ ${rate} ໂດລາສະຫະລັດ. ລາຄາຂອງທ່ານຈະປ່ຽນໄປຕາມນັ້ນ.`,
  offer_margin: 'ເປີເຊັນຂອງລາຄາຕະຫຼາດ',
  offer_market_price: ({ price }: Values<'price'>) => `ລາຄາຕະຫຼາດ: ${price}`,
  offer_seen_by_buyers: 'ຜູ້ຊື້ເຫັນແບບນີ້',
  offer_seen_by_sellers: 'ຜູ້ຂາຍເຫັນແບບນີ້',
  offer_fee_included: 'ລວມຄ່າທຳນຽມແລ້ວ',
  offer_best_now: 'ປະກາດທີ່ດີທີ່ສຸດຕອນນີ້',
  offers_by_side: 'ປະເພດ',
  offers_by_state: 'ສະຖານະ',
  offer_column_offer: 'ປະກາດ',
  offer_column_price: 'ລາຄາຂອງທ່ານ',
  offer_column_limits: 'ຕໍ່ການຊື້ຂາຍ',
  offer_column_payment: 'ຈ່າຍຜ່ານ',
  offer_column_seen: 'ຄົນອື່ນເຫັນ',
  // place comes before count: 3 and 20 read as third among 20 offers. Exchanging them would still
  // give a plausible sentence, so the mistake would not stand out.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `ອັນດັບລາຄາ: ${place} ໃນ ${count} ປະກາດ`,
  offer_place_far: 'ມີຫຼາຍປະກາດທີ່ລາຄາດີກວ່າ',
  // Tells the owner that the offer stays hidden until the permission at that bank is renewed,
  // which explains why nobody responds to an offer that looks published.
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `ບໍ່ມີໃຜເຫັນປະກາດນີ້ ຈົນກວ່າທ່ານຈະຕໍ່ອາຍຸການອະນຸຍາດຢູ່ ${bank}`,
  // The percent sign is in the text, so the value is a bare number. The question hints at a typing
  // slip: 1,000 entered for a market price of 100 is 900% above it, which is what one extra digit
  // does.
  offer_price_far_above: ({ percent }: Values<'percent'>) => `ສູງກວ່າລາຄາຕະຫຼາດ ${percent}%. ມີຕົວເລກເກີນມາບໍ່?`,
  // The word for "lower" already gives the direction, so the number should be positive. With a
  // market price of 100, an entry of 10 is 90% below, the usual result of a missing digit.
  offer_price_far_below: ({ percent }: Values<'percent'>) => `ຕ່ຳກວ່າລາຄາຕະຫຼາດ ${percent}%. ມີຕົວເລກຂາດໄປບໍ່?`,
  offer_look_again: 'ມີບາງຊ່ອງຂ້າງເທິງທີ່ຕ້ອງກວດຄືນ.',
  offer_publishing: 'ກຳລັງລົງປະກາດຂອງທ່ານ',
  offer_publishing_description: 'ໃຊ້ເວລາບໍ່ເທົ່າໃດວິນາທີ.',
  offer_none_prepared: 'ຍັງບໍ່ມີປະກາດໃຫ້ເຜີຍແຜ່. ສ້າງປະກາດກ່ອນ.',
  offer_step_1_description: 'ຫຼຽນ ແລະ ການຊຳລະເງິນ',
  offer_step_2_description: 'ລາຄາ ແລະ ຈຳນວນ',
  offer_step_3_description: 'ເງື່ອນໄຂ',
  offer_unit_price: 'ລາຄາຕໍ່ຫຼຽນ',
  offer_enter_your_price: 'ລາຄາຂອງທ່ານ',
  offer_order_limit: 'ການຊື້ຂາຍຕ່ຳສຸດ ແລະ ສູງສຸດ',
  offer_currency: 'ສະກຸນເງິນຂອງລາຄາ',
  offer_unit_price_explain:
    'ຈຳນວນທີ່ທ່ານໄດ້ຮັບ ຫຼື ຈ່າຍຕໍ່ໜຶ່ງຫຼຽນ. ຖ້າມີຄ່າທຳນຽມ, ຜູ້ຊື້ຈະຈ່າຍເພີ່ມ ສ່ວນຜູ້ຂາຍຈະຖືກຫັກອອກ, ຄົນອື່ນຈຶ່ງອາດເຫັນລາຄາຕ່າງກັນໜ້ອຍໜຶ່ງ.',
  offer_payment_time_explain: 'ຜູ້ຊື້ມີເວລາເທົ່ານີ້ ເພື່ອຈ່າຍເງິນ ແລະ ແຈ້ງວ່າຈ່າຍແລ້ວ. ຖ້າເກີນເວລາ, ການຊື້ຂາຍຈະຖືກຍົກເລີກ ແລະ ຫຼຽນຈະກັບຄືນໃຫ້ຜູ້ຂາຍ.',
  offer_payment_account: 'ບ່ອນທີ່ທ່ານຮັບເງິນ',
  offer_choose_banks: 'ເລືອກທະນາຄານ',
  offer_bank_missing: 'ເລືອກຢ່າງໜ້ອຍໜຶ່ງທະນາຄານ.',
  offer_choose_gift_cards: 'ເລືອກບັດຂອງຂວັນ',
  offer_gift_card_missing: 'ເລືອກບັດຂອງຂວັນຢ່າງໜ້ອຍໜຶ່ງປະເພດ.',
  offer_choose_services: 'ເລືອກບໍລິການ',
  offer_service_missing: 'ເລືອກບໍລິການຊຳລະເງິນຢ່າງໜ້ອຍໜຶ່ງອັນ.',
  offer_payment_account_missing: 'ເລືອກບ່ອນທີ່ທ່ານຮັບເງິນ ຫຼື ເພີ່ມບັນຊີໃໝ່.',
  offer_payment_account_forget: 'ເອົາບັນຊີນີ້ອອກຈາກລາຍການຂອງທ່ານບໍ່? ປະກາດຂອງທ່ານຍັງໃຊ້ບັນຊີນີ້ຄືເກົ່າ.',
  offer_payment_account_new: 'ບັນຊີໃໝ່',
  offer_tags: 'ແທັກ',
  offer_auto_reply: 'ຂໍ້ຄວາມອັດຕະໂນມັດ',
  offer_auto_reply_explain: 'ຄູ່ຊື້ຂາຍຈະໄດ້ຮັບທັນທີທີ່ເປີດການຊື້ຂາຍ.',
  // The message is about the owner's own coin balance, even though the key speaks of buying: it is
  // the other person who buys. The way out is a smaller amount or a deposit of the same coin.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `ທ່ານມີ ${coin} ທີ່ໃຊ້ໄດ້ບໍ່ຮອດຈຳນວນນັ້ນ. ຫຼຸດຈຳນວນລົງ ຫຼື ຝາກເພີ່ມ.`,
  // Here the fiat wallet sets the limit. maxQuantity is counted in coin, while the deposit advice
  // is in fiat: with USD, 2 and ETH it says the USD wallet covers 2 ETH and suggests adding USD.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `ເງິນໃນກະເປົາເງິນ ${fiat} ຂອງທ່ານພໍສຳລັບ ${maxQuantity} ${coin}. ຫຼຸດຈຳນວນລົງ ຫຼື ຝາກ ${fiat} ເພີ່ມ.`,
  // The range reads from min to max although the argument lists max first; names decide which is
  // which. Both are described as shares of the market price and printed without a sign, so "80%"
  // and "120%" must bring their own.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) => `ເລືອກລາຄາລະຫວ່າງ ${min} ຫາ ${max} ຂອງລາຄາຕະຫຼາດ.`,
  preview: 'ເບິ່ງຕົວຢ່າງ',
  offer_form_preview_text: 'ເບິ່ງປະກາດຂອງທ່ານແບບທີ່ຄົນອື່ນຈະເຫັນ.',
  offer_price_type_fixed: 'ລາຄາຄົງທີ່',
  offer_price_type_dynamic: 'ຕາມລາຄາຕະຫຼາດ',
  offer_max_coin_price: 'ລາຄາສູງສຸດທີ່ທ່ານຈະຈ່າຍ',
  offer_min_coin_price: 'ລາຄາຕ່ຳສຸດທີ່ທ່ານຈະຮັບ',
  offer_reference_exchange: 'ລາຄາຕະຫຼາດຈາກ',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `ການຊື້ຂາຍຕ່ຳສຸດເປັນ ${COIN}`,
  // A short hint with the amount before the coin, such as "0.01 BTC". The previous entry is only a
  // field label and takes no amount.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `ຢ່າງໜ້ອຍ ${amount} ${COIN}`,
  payment_time_limit: 'ເວລາຈ່າຍເງິນ',
  // The line breaks around the bold rate vanish in JSX, so the brackets close tightly around it.
  // The exchange is named twice, because the last sentence explains that the price moves each time
  // that exchange's rate does.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      ນີ້ແມ່ນລາຄາ {coin} ຕາມອັດຕາປັດຈຸບັນຂອງ {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">ລາຄາຈະປ່ຽນທຸກຄັ້ງທີ່ອັດຕາຂອງ {exchange} ປ່ຽນ.</VText>
    </VText>
  ),
  offers_explain_terms: 'ບອກຄູ່ຊື້ຂາຍໃນສິ່ງທີ່ສຳຄັນສຳລັບທ່ານ, ເຊັ່ນ ທ່ານຮັບທະນາຄານໃດ.',
  terms_of_trade_invalid: 'ຂຽນເງື່ອນໄຂຂອງທ່ານສຳລັບວິທີຊຳລະເງິນນີ້.',
  allow_user_level_from: 'ລະດັບຕ່ຳສຸດຂອງຄູ່ຊື້ຂາຍ',
  not_set: 'ທຸກລະດັບ',
  advertisements: 'ປະກາດ',
  market_buy_price: 'ລາຄາຊື້ໃນຕະຫຼາດ',
  market_sell_price: 'ລາຄາຂາຍໃນຕະຫຼາດ',
  accept_bad_buy_price: 'ຂ້ອຍຕົກລົງຊື້ແພງກວ່າລາຄາຕະຫຼາດ',
  accept_bad_sell_price: 'ຂ້ອຍຕົກລົງຂາຍຖືກກວ່າລາຄາຕະຫຼາດ',

  // Payment details
  buy_more_than_missing: 'ທ່ານຊື້ຫຼາຍກວ່ານັ້ນກໍໄດ້. ສ່ວນທີ່ເຫຼືອຈະຢູ່ໃນກະເປົາເງິນຂອງທ່ານ.',
  trade_payment_details: 'ຂໍ້ມູນການຊຳລະເງິນ',
  vantorix_wallet: 'ກະເປົາເງິນ Vantorix',
  bank_name: 'ທະນາຄານ',
  bank_account_number: 'ເລກບັນຊີ',
  bank_account_name: 'ຊື່ບັນຊີ',
  payment_method: 'ວິທີຊຳລະເງິນ',
  ifsc_code: 'ລະຫັດ IFSC',
  document_id_number: 'ເລກບັດປະຈຳຕົວ',
  phone_number: 'ເບີໂທ',
  account_holder_looking: 'ກຳລັງຖາມທະນາຄານວ່າບັນຊີນີ້ເປັນຂອງໃຜ…',
  account_holder_unknown: 'ພວກເຮົາຊອກບໍ່ພົບວ່າບັນຊີນີ້ເປັນຂອງໃຜ. ກວດເລກບັນຊີຄືນ ແລ້ວປ້ອນຊື່ເອງ.',
  linked_account: 'ບັນຊີທະນາຄານທີ່ເຊື່ອມຕໍ່',
  linked_accounts_none: 'ຕອນນີ້ທ່ານບໍ່ມີບັນຊີທະນາຄານທີ່ເຊື່ອມຕໍ່ແລ້ວ ແລະ ໃຊ້ໄດ້.',
  // The sample number is passed in and not written into the sentence, so it can suit the user's
  // country. It should be a complete number, since the text asks for one in full.
  account_check_phone: ({ example }: Values<'example'>) => `ປ້ອນເບີໂທໃຫ້ຄົບ ເຊັ່ນ ${example}.`,
  account_check_email: 'ປ້ອນທີ່ຢູ່ອີເມວ ເຊັ່ນ linh@example.com.',
  trade_check_account_number: 'ເລກນີ້ເບິ່ງຄືບໍ່ຖືກຕ້ອງ. ສຳເນົາຈາກແອັບທະນາຄານຂອງທ່ານ.',
  invalid_bank_account_number: 'ເລກບັນຊີນີ້ເບິ່ງຄືບໍ່ຖືກຕ້ອງ. ກວດຄືນ ແລ້ວລອງໃໝ່.',
  add_new: 'ເພີ່ມໃໝ່',
  p2p_banking_notice_info: 'ເລືອກບັນຊີທະນາຄານທີ່ເຊື່ອມຕໍ່, ແລ້ວພວກເຮົາຈະມອບຫຼຽນໃຫ້ຜູ້ຊື້ແທນທ່ານ ເມື່ອທະນາຄານແຈ້ງວ່າເງິນເຂົ້າ.',
  alipay_email: 'ບັນຊີ Alipay',
  alipay_qr_url: 'ລະຫັດ QR ຂອງ Alipay',
  wechat_qr_url: 'ລະຫັດ QR ຂອງ WeChat',
  offer_alipay_email: 'ບັນຊີ Alipay',
  offer_alipay_email_explain: 'ອີເມວ ຫຼື ເບີໂທ ຂອງບັນຊີ Alipay ຂອງທ່ານ',
  offer_alipay_qr_url: 'ລະຫັດ QR ຂອງ Alipay',
  offer_alipay_qr_url_explain: 'ຮູບລະຫັດທີ່ຄົນສະແກນເພື່ອຈ່າຍເງິນໃຫ້ທ່ານ',
  offer_wechat_qr_url: 'ລະຫັດ QR ຂອງ WeChat',
  offer_wechat_qr_url_explain: 'ຮູບລະຫັດທີ່ຄົນສະແກນເພື່ອຈ່າຍເງິນໃຫ້ທ່ານ',
};
