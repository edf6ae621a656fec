/*
 * Gives the Lao wording for buying with a card, quick buying and selling, trading directly with
 * the service, and recurring buys. As in the account words, fixed phrases are strings and phrases
 * with changing parts are functions that read named fields from one object. Functions returning
 * strings print their values as they are, so amounts, prices and times have to arrive formatted,
 * while those returning nodes can make a value bold. The caller picks the entry that suits the
 * state of an order or a recurring buy.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * Keys and parameters come from the English table through its type alone, so nothing of that table
 * is loaded at run time.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      ເມື່ອທ່ານຢືນຢັນ, ທ່ານຈະໄປທີ່{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        Simplex.com
      </ExternalLink>
      &nbsp;ເພື່ອຈ່າຍເງິນ.{'\n'}ການຈ່າຍດ້ວຍບັດໃຫ້ບໍລິການໂດຍ <VText color="simplex">Simplex</VText>, ແພລັດຟອມຕ່າງຫາກທີ່ເປັນຂອງບໍລິສັດອື່ນ.
    </VText>
  ),
  // For someone who has already paid. The address is asked for inside the function, so it is
  // worked out when the phrase is used and not when this table loads.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      ຖ້າທ່ານຈ່າຍແລ້ວ, ທ່ານຈະໄດ້ຮັບອີເມວຈາກ <VText color="simplex">Simplex</VText> ພ້ອມລາຍລະອຽດ. ກວດ{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        ສະຖານະການຈ່າຍເງິນຂອງທ່ານ
      </ExternalLink>
    </VText>
  ),
  // Uses the same helper with another page name, so the partner's addresses are kept out of the
  // translations.
  you_can_contact_simplex: () => (
    <VText>
      ມີຄຳຖາມບໍ່? ຕິດຕໍ່{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        ທີມຊ່ວຍເຫຼືອຂອງ Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ຊື້ ${coin_currency}`,
  // Mirrors buy_specific_coin; the coin is printed as passed, after the verb.
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ຂາຍ ${coin_currency}`,
  // The fiat amount is what to deposit and comes first in the Lao sentence, though it is second in
  // the parameters. Reading fields by name lets each language choose its own order.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      ຝາກ <VText bold>{fiat_amount}</VText> ເພື່ອດຳເນີນຄຳສັ່ງຊື້ <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Here fiat_amount is not what to deposit. It is roughly what the sale would bring at the
  // current price, while the deposit is the coins still missing.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      ຝາກຫຼຽນທີ່ຍັງຂາດ, ແລ້ວກັບມາຂາຍຢູ່ນີ້. ຕາມລາຄາຕອນນີ້, ທ່ານຈະໄດ້ປະມານ <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  // Says that the code has already been sent, so show it only after sending. The number lets the
  // reader notice a wrong one.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      ພວກເຮົາສົ່ງລະຫັດໄປຫາ <VText bold>{userPhoneNumber}</VText> ແລ້ວ. ປ້ອນລະຫັດຢູ່ລຸ່ມນີ້ເພື່ອຢືນຢັນເບີຂອງທ່ານ.
    </VText>
  ),
  // The bold part covers the whole claim of having too little, with the currency inside it, and
  // not just the currency.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      ກະເປົາເງິນ Vantorix ຂອງທ່ານ<VText bold>ມີ {currency} ບໍ່ພໍ</VText>.
    </VText>
  ),
  // Confirms a deposit already made. The amount needs its currency included, as the sentence adds
  // none.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      ທ່ານຝາກ {formattedFiatAmount} ເພື່ອຊື້ {coinCurrency} ແລ້ວ.
    </VText>
  ),
  // Money goes from source to destination. The parameters list them the other way round, which has
  // no effect because they are matched by name.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      ໂອນເງິນຈາກ <VText bold>{source}</VText> ໄປ <VText bold>{destination}</VText> ເພື່ອໃຫ້ການຊື້ສຳເລັດ.
    </VText>
  ),
  // A warning to send this coin and no other for the transaction, hence the bold name.
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ສົ່ງສະເພາະ <VText bold>{coin}</VText> ເທົ່ານັ້ນສຳລັບລາຍການນີ້.
    </VText>
  ),
  // sourceCoin is the currency being spent, not the coin being bought. If that wallet holds too
  // little, nothing is bought and the recurring buy is paused, rather than a smaller amount being
  // bought.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `ການຊື້ແຕ່ລະຄັ້ງຈ່າຍຈາກກະເປົາເງິນ ${sourceCoin} ຂອງທ່ານ. ຖ້າໃນນັ້ນມີບໍ່ພໍ, ຈະບໍ່ຊື້ຫຍັງ ແລະ ການຊື້ປະຈຳຈະພັກໄວ້.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'ຊື້ ແລະ ຂາຍຫຼຽນກັບ Vantorix ໂດຍກົງ',
  excellent_speed_secured_transaction: 'ສຳເລັດໃນບໍ່ເທົ່າໃດວິນາທີ, ແລະ ທ່ານກວດລາຄາກ່ອນ',
  trade_directly_with_vantorix: 'ຊື້ຂາຍກັບ Vantorix ໂດຍກົງ.',
  vantorix_express_recent_orders: 'ຄຳສັ່ງຫຼ້າສຸດ',
  no_orders: 'ຍັງບໍ່ມີຄຳສັ່ງ.',
  express_note: 'ທ່ານຊື້ຂາຍກັບ Vantorix ໂດຍກົງ, ໃນບໍ່ເທົ່າໃດວິນາທີ, ດ້ວຍສິ່ງທີ່ມີໃນກະເປົາເງິນ.',
  express_history: 'ປະຫວັດ',
  // A label for the price of one unit, without the price: "BTC" gives "ລາຄາຊື້ 1 BTC".
  express_buy_at: ({ coin }: Values<'coin'>) => `ລາຄາຊື້ 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `ລາຄາຂາຍ 1 ${coin}`,
  express_pay: 'ຂ້ອຍຢາກຈ່າຍ',
  express_give: 'ຂ້ອຍຢາກຂາຍ',
  express_get: 'ຂ້ອຍໄດ້ປະມານ',
  // The coin comes first and its owner after it, as Lao word order asks.
  express_returned: ({ coin }: Values<'coin'>) => `${coin} ຂອງທ່ານກັບຄືນກະເປົາເງິນແລ້ວ.`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `ໃຊ້ໄດ້: ${amount}.`,
  express_deposit_rest: 'ບໍ່ພໍບໍ່? ຝາກສ່ວນທີ່ຂາດໃນຂັ້ນຕອນຕໍ່ໄປ.',
  // States that the fee is included, so pass a price that already contains it, not the bare rate.
  express_price: ({ price }: Values<'price'>) => `${price}, ລວມຄ່າທຳນຽມແລ້ວ`,
  // This amount is the money to spend, whereas in express_sell_amount it is what gets sold.
  express_buy_for: ({ amount }: Values<'amount'>) => `ຊື້ເປັນເງິນ ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `ຂາຍ ${amount}`,
  express_before_confirm: 'ທ່ານຈະເຫັນລາຄາອີກເທື່ອໜຶ່ງກ່ອນຢືນຢັນ.',
  // The percent sign is added here and nothing is multiplied: pass 2.5 to show 2.5%, not 0.025 or
  // "2.5%".
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `ຈຳນວນນີ້ເຮັດໃຫ້ລາຄາແຍ່ລົງ ${percentage}%. ຈຳນວນໜ້ອຍກວ່ານີ້ໄດ້ລາຄາດີກວ່າ.`,
  express_quota: 'ວົງເງິນຂອງທ່ານ',
  express_quota_day: 'ຕໍ່ 24 ຊົ່ວໂມງ',
  express_quota_month: 'ຕໍ່ 30 ມື້',
  express_quota_verify: 'ຈຳນວນນີ້ເກີນທີ່ທ່ານຊື້ຂາຍໄດ້ກ່ອນພວກເຮົາຮູ້ວ່າທ່ານແມ່ນໃຜ. ຢືນຢັນຕົວຕົນເພື່ອເພີ່ມວົງເງິນ.',
  express_quota_waiting: 'ຈຳນວນນີ້ເກີນທີ່ທ່ານຊື້ຂາຍໄດ້ໃນຂະນະທີ່ພວກເຮົາກວດເອກະສານປະຈຳຕົວ. ເລືອກຈຳນວນໜ້ອຍກວ່າ, ຫຼື ກັບມາເມື່ອຢືນຢັນແລ້ວ.',
  express_quota_reached: 'ຈຳນວນນີ້ເກີນວົງເງິນຂອງທ່ານໃນຕອນນີ້. ເລືອກຈຳນວນໜ້ອຍກວ່າ.',
  express_change_amount: 'ປ່ຽນຈຳນວນ',
  express_price_with_fee: 'ລາຄາ, ລວມຄ່າທຳນຽມແລ້ວ',
  qbs_document_verification: 'ຢືນຢັນຕົວຕົນ',

  // The card partner's form
  simplex_form_info_title: 'ກ່ຽວກັບການຊື້ນີ້',
  simplex_seller: 'ຜູ້ຂາຍ',
  // Lists max first but prints min first: min 50 and max 900 read "50 ຫາ 900".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} ຫາ ${max}`,
  simplex_you_pay: 'ທ່ານຈ່າຍ',
  simplex_you_get: 'ທ່ານໄດ້',
  simplex_confirm_title: 'ກວດການຊື້ຂອງທ່ານ',
  simplex_email: 'ອີເມວຂອງທ່ານ',
  limit_amount: 'ວົງເງິນ',
  payment_methods: 'ວິທີຊຳລະເງິນ',
  what_you_can_do_next: 'ຈາກນີ້ຈະເປັນແນວໃດ',
  back_to_home: 'ກັບໜ້າຫຼັກ',

  // Recurring buys
  create_recurring_buy: 'ຕັ້ງການຊື້ປະຈຳ',
  edit_recurring_buy: 'ແກ້ການຊື້ປະຈຳ',
  confirm_to_create_recurring_buy_schedule: 'ຕັ້ງການຊື້ປະຈຳນີ້ບໍ່?',
  confirm_to_edit_recurring_buy_schedule: 'ບັນທຶກການແກ້ໄຂນີ້ບໍ່?',
  create_recurring_buy_schedule_success: 'ຕັ້ງການຊື້ປະຈຳຂອງທ່ານແລ້ວ.',
  edit_recurring_buy_schedule_success: 'ແກ້ການຊື້ປະຈຳຂອງທ່ານແລ້ວ.',
  amount_per_period: 'ຈຳນວນແຕ່ລະຄັ້ງ',
  minimum: 'ຢ່າງໜ້ອຍ:',
  frequency: 'ຊື້ເລື້ອຍປານໃດ',
  daily: 'ທຸກມື້',
  weekly: 'ທຸກອາທິດ',
  monthly: 'ທຸກເດືອນ',
  day_of_week: 'ມື້ຂອງອາທິດ',
  monday: 'ວັນຈັນ',
  tuesday: 'ວັນອັງຄານ',
  wednesday: 'ວັນພຸດ',
  thursday: 'ວັນພະຫັດ',
  friday: 'ວັນສຸກ',
  saturday: 'ວັນເສົາ',
  sunday: 'ວັນອາທິດ',
  local_time: 'ເວລາທ້ອງຖິ່ນຂອງທ່ານ',
  recurring_buy_time_warning: 'ການຊື້ອາດເລີ່ມຊ້າກວ່າໂມງທີ່ຕັ້ງໄວ້ບໍ່ເທົ່າໃດນາທີ.',
  recurring_buy_price_note: 'ການຊື້ແຕ່ລະຄັ້ງໃຊ້ລາຄາຕະຫຼາດໃນເວລານັ້ນ. ຄ່າທຳນຽມລວມຢູ່ໃນຈຳນວນເງິນແລ້ວ ແລະ ອາດປ່ຽນໃນເວລາຊື້.',
  buying_history: 'ການຊື້ທີ່ຜ່ານມາ',
  recurring_buy_schedule_history_empty: 'ຍັງບໍ່ໄດ້ຊື້ຫຍັງ. ການຊື້ແຕ່ລະຄັ້ງຈະຢູ່ບ່ອນນີ້ຫຼັງຈາກເຮັດແລ້ວ.',

  // What a recurring buy does
  recurring_buy_intro: 'ພວກເຮົາຊື້ໃຫ້ທ່ານທຸກມື້, ທຸກອາທິດ ຫຼື ທຸກເດືອນ. ທ່ານພັກໄວ້ ຫຼື ຢຸດໄດ້ທຸກເວລາ.',
  recurring_buy_none_ongoing: 'ບໍ່ມີການຊື້ປະຈຳທີ່ກຳລັງເຮັດຢູ່. ລາຍການທີ່ພັກໄວ້ຢູ່ໃນ "ພັກໄວ້".',
  recurring_buy_none_paused: 'ບໍ່ມີການຊື້ປະຈຳທີ່ພັກໄວ້.',
  recurring_buy_none_cancelled: 'ທ່ານຍັງບໍ່ເຄີຍຢຸດການຊື້ປະຈຳໃດ.',
  recurring_buy_coin: 'ຫຼຽນ',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `ທຸກມື້ ເວລາ ${time}`,
  // Here day is a weekday's name, such as the text of monday, so the result is "ທຸກອາທິດ: ວັນຈັນ,
  // 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `ທຸກອາທິດ: ${day}, ${time}`,
  // The same field is now a day of the month: 15 and 09:00 give "ທຸກວັນທີ 15 ຂອງເດືອນ ເວລາ 09:00".
  // A weekday's name would make no sense here.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `ທຸກວັນທີ ${day} ຂອງເດືອນ ເວລາ ${time}`,
  recurring_buy_next: 'ຊື້ຄັ້ງຕໍ່ໄປ',
  recurring_buy_spent: 'ຈ່າຍໄປແລ້ວ',
  recurring_buy_bought: 'ຊື້ໄດ້ແລ້ວ',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'ກຳລັງເຮັດຢູ່',
  recurring_buy_paused: 'ພັກໄວ້',
  recurring_buy_cancelled: 'ຢຸດແລ້ວ',
  recurring_buy_pause: 'ພັກໄວ້',
  recurring_buy_resume: 'ຊື້ຕໍ່',
  recurring_buy_cancel: 'ຢຸດ',
  recurring_buy_leave: 'ປະໄວ້ຄືເກົ່າ',
  recurring_buy_pause_question: 'ພັກການຊື້ປະຈຳນີ້ໄວ້ບໍ່?',
  recurring_buy_resume_question: 'ເລີ່ມການຊື້ປະຈຳນີ້ຕໍ່ບໍ່?',
  recurring_buy_cancel_question: 'ຢຸດການຊື້ປະຈຳນີ້ຖາວອນບໍ່?',
  recurring_buy_pause_effect: 'ຈະບໍ່ຊື້ຫຍັງຈົນທ່ານກົດຊື້ຕໍ່.',
  recurring_buy_resume_effect: 'ພວກເຮົາຈະຊື້ອີກຕັ້ງແຕ່ວັນຕໍ່ໄປທີ່ກຳນົດ. ຄັ້ງທີ່ຂາດໄປຈະບໍ່ຊື້ຄືນ.',
  recurring_buy_cancel_effect: 'ຈະບໍ່ຊື້ຫຍັງອີກ. ສິ່ງທີ່ທ່ານມີຍັງຢູ່ໃນກະເປົາເງິນ. ຢຸດແລ້ວເລີ່ມຕໍ່ບໍ່ໄດ້.',
  confirm_to_pause_recurring_buy_schedule_success: 'ພັກການຊື້ປະຈຳຂອງທ່ານໄວ້ແລ້ວ',
  confirm_to_resume_recurring_buy_schedule_success: 'ການຊື້ປະຈຳຂອງທ່ານເລີ່ມຕໍ່ແລ້ວ',
  confirm_to_cancel_recurring_buy_schedule_success: 'ຢຸດການຊື້ປະຈຳຂອງທ່ານແລ້ວ',
};
