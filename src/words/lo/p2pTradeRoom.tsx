/*
 * Supplies the Lao wording for a trade that is under way: its stages, deadlines, buttons,
 * disputes, coin transfers, payment steps, receipts and ratings. Fixed text is a plain string,
 * text with values is a function that fills a template string from Values, and text with bold
 * parts, links or lists is a function that returns markup and takes any inserts as Nodes. Amounts,
 * names and codes appear just as they are passed in, so rounding and number formatting have to
 * happen before the call. Several sentences refer to a button by its key through ButtonName, which
 * ties them to the button entries further down.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread of p2pTradeNow comes first, so a key that exists in both tables takes the wording
 * written here. Moving the spread to the end would reverse that. The annotation ties the entries
 * to the type of the English table, so keys and placeholder names are not free to change in this
 * language alone.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'ເລີ່ມ',
  trade_seller_deposit: 'ລັອກຫຼຽນແລ້ວ',
  trade_wait_for_buyer: 'ຜູ້ຊື້ຕອບຮັບ',
  trade_seller_wait_for_payment: 'ຜູ້ຊື້ຈ່າຍເງິນ',
  trade_seller_fiat_token_wait_for_payment: 'ທ່ານໄດ້ຮັບເງິນ',
  // Placeholder names are case-sensitive: this entry reads COIN, while the titles below read coin.
  // Passing BTC as COIN gives "ມອບ BTC".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `ມອບ ${COIN}`,
  status_aborted: 'ບໍ່ໄດ້ເລີ່ມ',
  status_processing: 'ກຳລັງດຳເນີນ',
  trade_status_stopped: 'ຢຸດແລ້ວ',
  status_delivered: 'ສົ່ງຮອດແລ້ວ',
  statusAwaiting: 'ລໍຖ້າຫຼຽນ',
  statusAwaitingFiat: 'ລໍຖ້າເງິນຝາກ',
  statusUnpaid: 'ລໍຖ້າການຈ່າຍເງິນ',
  statusPaid: 'ແຈ້ງວ່າຈ່າຍແລ້ວ',
  statusReleased: 'ສຳເລັດ',
  processing: 'ກຳລັງກວດການຊຳລະເງິນ',
  money_transfer: 'ໂອນເງິນ',
  buyer_notices_payment: 'ຜູ້ຊື້ບອກວ່າຈ່າຍເງິນແລ້ວ',
  trade_decided_by_support: 'ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຕັດສິນແລ້ວ',
  the_buyer_canceled: 'ຜູ້ຊື້ຍົກເລີກ',
  trade_canceled_automatically: 'ຍົກເລີກອັດຕະໂນມັດ',
  trade_cancelled_title: 'ການຊື້ຂາຍນີ້ຈົບແລ້ວ',
  trade_cancelled_automatically_title: 'ໝົດເວລາ, ການຊື້ຂາຍນີ້ຈຶ່ງຖືກຍົກເລີກ',
  invalid_recipient: 'ບໍ່ມີບັນຊີຂອງຜູ້ຮັບ',
  trade_disputed_title: 'ມີການຮ້ອງຮຽນ',
  trade_seller_unpaid: 'ລໍຖ້າການຈ່າຍເງິນ',
  trade_seller_unpaid_fiat_token: 'ລໍຖ້າຜູ້ຊື້ຈ່າຍເງິນໃຫ້ທ່ານ',
  fiat_deposit_step_complete_title: 'ສຳເລັດ',
  // The wording treats getting a fiat token as a deposit (ຝາກ), while an ordinary coin in the next
  // entry is bought (ຊື້). The two keys therefore can't share one sentence.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `ທ່ານຝາກ ${coin} ແລ້ວ`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `ທ່ານຊື້ ${coin} ແລ້ວ`,
  // Selling a fiat token is worded as a withdrawal (ຖອນ), mirroring the deposit wording above; an
  // ordinary coin is sold (ຂາຍ).
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `ທ່ານຖອນ ${coin} ແລ້ວ`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `ທ່ານຂາຍ ${coin} ແລ້ວ`,
  // This and the next three titles repeat the four above with the amount added. The amount and the
  // coin are separate values joined by one space, so 0.5 and BTC read "0.5 BTC"; an amount that
  // already contains the coin would show it twice.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `ທ່ານຝາກ ${amount} ${coin} ແລ້ວ`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `ທ່ານຊື້ ${amount} ${coin} ແລ້ວ`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `ທ່ານຖອນ ${amount} ${coin} ແລ້ວ`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `ທ່ານຂາຍ ${amount} ${coin} ແລ້ວ`,
  transaction_successful: 'ສຳເລັດ',
  transaction_failed: 'ຍົກເລີກແລ້ວ',
  transaction_processing: 'ກຳລັງດຳເນີນ',
  pickingBuyerStatusUnpaid: 'ຕອບຮັບການຊື້ຂາຍ',
  pickingBuyerStatusPicked: 'ໂອນເງິນ',
  pickingBuyerStatusUnpicked: 'ທ່ານບໍ່ໄດ້ຕອບຮັບການຊື້ຂາຍ',
  pickingSellerStatusUnpaid: 'ລໍຖ້າຜູ້ຊື້ຕອບຮັບ',
  pickingSellerStatusPicked: 'ຜູ້ຊື້ກຳລັງຈ່າຍເງິນ',
  pickingSellerStatusUnpicked: 'ຜູ້ຊື້ບໍ່ໄດ້ຕອບຮັບການຊື້ຂາຍ',

  // What has to happen now, and how long there is
  trade_time_left: 'ເວລາທີ່ເຫຼືອໃຫ້ຈ່າຍເງິນ',
  time_left_to_transfer: 'ເວລາທີ່ເຫຼືອໃຫ້ໂອນເງິນ',
  time_left_to_pick: 'ເວລາທີ່ເຫຼືອໃຫ້ຕອບຮັບ',
  trade_receiving_time_left: 'ເວລາທີ່ເຫຼືອ ໃຫ້ຜູ້ຊື້ຈ່າຍເງິນ',
  trade_receiving_time_left_fiat_token: 'ເວລາທີ່ເຫຼືອ ໃຫ້ຜູ້ຊື້ຈ່າຍເງິນໃຫ້ທ່ານ',
  trade_confirm_in_time: 'ເວລາທີ່ເຫຼືອໃຫ້ກວດການຊຳລະເງິນ',
  trade_deposit_seller_message: 'ເວລາທີ່ເຫຼືອໃຫ້ຝາກຫຼຽນຂອງທ່ານ',
  // Without placeholders this still has to be a function, because it returns markup and the
  // elements are created when it is called. Only the words for "time left" are bold, and the rest
  // of the sentence continues in the outer VText.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>ເວລາທີ່ເຫຼືອ</VText> ໃຫ້ຜູ້ຂາຍຢືນຢັນການຊຳລະເງິນຂອງທ່ານ
    </VText>
  ),
  trade_disputed_buyer_title_message: 'ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກຳລັງກວດການຊື້ຂາຍນີ້.',
  trade_disputed_seller_title_message: 'ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກຳລັງກວດການຊື້ຂາຍນີ້.',
  trade_disputed_buyer_warning:
    'ຖ້າທ່ານຈ່າຍເງິນແລ້ວ, ໃຫ້ສົ່ງຮູບໃບຮັບເງິນໃນແຊັດດຽວນີ້. ຖ້າບໍ່ມີໃບຮັບເງິນ, ຫຼຽນອາດກັບຄືນໃຫ້ຜູ້ຂາຍ. ຢ່າຕົກລົງຫຍັງນອກແຊັດນີ້.',
  trade_disputed_only_here: 'ຢ່າຕົກລົງຫຍັງນອກແຊັດນີ້.',
  // Explains to the buyer why support has stepped in, and ends by saying that the coins stay
  // locked, so a seller who can't trade does not read as a lost payment.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `ຕອນນີ້ ${seller} ຊື້ຂາຍບໍ່ໄດ້, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈຶ່ງກຳລັງກວດການຊື້ຂາຍນີ້. ຫຼຽນຍັງຖືກລັອກໄວ້.`,
  // The bold part carries the point for the seller: once the deposit arrives they are paid
  // automatically and have nothing to press. Both inserts are nodes, so they may arrive already
  // styled.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      ຜູ້ຊື້ກຳລັງຝາກ {CURRENCY} ເພື່ອຊື້ {coin} ຂອງທ່ານ. ເມື່ອເງິນເຂົ້າ, <VText bold>ທ່ານຈະໄດ້ຮັບເງິນອັດຕະໂນມັດ</VText>. ທ່ານບໍ່ຕ້ອງເຮັດຫຍັງ.
    </VText>
  ),
  // The explicit {' '} before the bold name is needed because JSX drops a line break together with
  // the spaces around it; without it the name would stick to the word before.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      ສົ່ງ <VText bold>{coin_amount}</VText> {coin} ໄປທີ່ຢູ່ຂ້າງລຸ່ມ, ພວກເຮົາຈະເກັບໄວ້ໃຫ້ການຊື້ຂາຍນີ້. ການຊື້ຂາຍຂອງທ່ານກັບ{' '}
      <VText bold>{buyer_username}</VText> ຈະເລີ່ມທັນທີ ເມື່ອການຝາກໄດ້ຮັບການຢືນຢັນຈາກເຄືອຂ່າຍ.
    </VText>
  ),
  // Same layout and inserts as trade_deposit, but the first sentence gives another reason for
  // sending: the trade can't start until the coins are there. Both say that the start follows the
  // network's confirmation, not the sending itself.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      ສົ່ງ <VText bold>{coin_amount}</VText> {coin} ໄປທີ່ຢູ່ຂ້າງລຸ່ມ ເພື່ອໃຫ້ພວກເຮົາເລີ່ມການຊື້ຂາຍໄດ້. ການຊື້ຂາຍຂອງທ່ານກັບ{' '}
      <VText bold>{buyer_username}</VText> ຈະເລີ່ມທັນທີ ເມື່ອການຝາກໄດ້ຮັບການຢືນຢັນຈາກເຄືອຂ່າຍ.
    </VText>
  ),
  // CURRENCY appears twice, first for the money to deposit and then for the wallet that receives
  // it if it comes too late. A late deposit cancels the trade but is kept for the user.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `ຝາກ ${CURRENCY} ຂອງທ່ານຕາມທີ່ສະແດງຂ້າງລຸ່ມ. ຖ້າເງິນເຂົ້າຊ້າ, ການຊື້ຂາຍຈະຖືກຍົກເລີກ ແລະ ເງິນຈະເຂົ້າກະເປົາເງິນ ${CURRENCY} ຂອງທ່ານ.`,
  // The word for minutes (ນາທີ) follows payment_window in both places, so the value must be a bare
  // number of minutes: 30 reads "30 ນາທີ". The button is also named twice, since paying without
  // pressing it lets the coin return to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      ທ່ານມີເວລາ {payment_window} ນາທີ ເພື່ອຈ່າຍເງິນໃຫ້ຜູ້ຂາຍ ແລະ ກົດ
      <ButtonName of="trade_mark_as_paid" />. ຖ້າທ່ານຈ່າຍເງິນແລ້ວ ແຕ່ບໍ່ກົດ
      <ButtonName of="trade_mark_as_paid" />
      ພາຍໃນ {payment_window} ນາທີ, {coin} ຈະກັບຄືນໃຫ້ຜູ້ຂາຍ ແລະ ທ່ານອາດເສຍເງິນ.
    </VText>
  ),
  // The label behind trade_release says that the money was received, while pressing it hands over
  // the coin. This text joins the two facts and warns that the step can't be undone.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ກົດ
      <ButtonName of="trade_release" />
      ສະເພາະເມື່ອເງິນເຂົ້າບັນຊີຂອງທ່ານແລ້ວ. ການກົດນີ້ຈະມອບ {coin} ຂອງທ່ານໃຫ້ຜູ້ຊື້ ແລະ ເອົາຄືນບໍ່ໄດ້.
    </VText>
  ),
  // Keeps the order transfer, receipt, button: the full amount goes first, then the proof is
  // added, and only then is the trade marked as paid. The trailing {' '} keeps a gap between the
  // button's name and the next line.
  trade_unpaid_buyer_warning: () => (
    <VText>
      ໂອນເງິນ​ໃຫ້ຄົບ​ຈຳນວນ​ກ່ອນ. ແລ້ວ​ເພີ່ມ <ButtonName of="upload_proof" /> ຂອງທ່ານ ແລະ ກົດ <ButtonName of="trade_mark_as_paid" />{' '}
      ເພື່ອໃຫ້​ການຊື້ຂາຍ​ສຳເລັດ​ທັນເວລາ.
    </VText>
  ),
  // The next entry opens with the word for "then", so it reads as the continuation of this one.
  // Shown in the reverse order, the two would make no sense.
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      ເພີ່ມ <ButtonName of="upload_proof" /> ຂອງທ່ານ ຫຼັງຈາກຈ່າຍເງິນແລ້ວ.
    </VText>
  ),
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      ແລ້ວກົດ <ButtonName of="trade_mark_as_paid" /> ເພື່ອໃຫ້​ຜູ້ຂາຍ​ຮູ້.
    </VText>
  ),
  // The button's wording comes in as a node here, not through a ButtonName key, so the caller has
  // to pass the label that is really on screen. The 15 minutes are part of the sentence and no
  // argument changes them.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      ກົດ <VText bold>{button_text}</VText> ຂ້າງລຸ່ມ ຫຼັງຈາກທ່ານຈ່າຍເງິນແລ້ວ. ບໍ່ດັ່ງນັ້ນ ການຊື້ຂາຍຈະຖືກຍົກເລີກອັດຕະໂນມັດຫຼັງ 15 ນາທີ ແລະ
      ທ່ານອາດເສຍເງິນທີ່ໂອນໄປແລ້ວ.
    </VText>
  ),
  // Meant for a buyer who paid but whose trade was closed. Reopening has to come before marking as
  // paid, and the warning against paying twice stands between those steps and the advice to
  // contact support.
  trade_reopen_alert: () => (
    <VText>
      ທ່ານ​ຈ່າຍເງິນ​ແລ້ວບໍ່? ກົດ <ButtonName of="trade_reopen" /> ແລ້ວກົດ <ButtonName of="trade_mark_as_paid" />. ຢ່າຈ່າຍເງິນ​ຊ້ຳ.
      ຖ້າ​ເປີດຄືນບໍ່ໄດ້ ຫຼື ແມ່ນ​ເລື່ອງອື່ນ, ກົດ <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account: 'ຈ່າຍເງິນເຂົ້າບັນຊີທີ່ສະແດງໃນການຊື້ຂາຍນີ້ເທົ່ານັ້ນ. ຖ້າຂໍ້ຄວາມ ຫຼື ເງື່ອນໄຂບອກບັນຊີອື່ນ, ຢ່າຈ່າຍເຂົ້າບັນຊີນັ້ນ.',
  // Gives the reason for pressing the button at once: a transfer to another bank late at night may
  // arrive only the next morning, and without a receipt the coin may go back to the seller before
  // then.
  trade_banks_rest_at_night: () => (
    <VText>
      ການໂອນໄປທະນາຄານອື່ນໃນຕອນເດິກ ອາດເຂົ້າໃນຕອນເຊົ້າມື້ຕໍ່ໄປ. ກົດ <ButtonName of="trade_mark_as_paid" /> ທັນທີທີ່ໂອນເງິນແລ້ວ ແລະ
      ເພີ່ມໃບຮັບເງິນ: ຖ້າບໍ່ມີໃບຮັບເງິນ, ຫຼຽນອາດກັບຄືນໄປຫາຜູ້ຂາຍ ກ່ອນເງິນຂອງທ່ານຈະເຂົ້າ.
    </VText>
  ),
  // The bold words ask for each character to be copied unchanged, because the payment is found by
  // this text. There is no space before the bold part, since the Lao sentence runs straight on
  // into it.
  trade_content_transfer_exactly: () => (
    <VText>
      ສຳເນົາເນື້ອໃນການໂອນ<VText bold>ໃຫ້ຄື​ທຸກ​ຕົວອັກສອນ​</VText> ເພື່ອໃຫ້ພົບການຊຳລະເງິນຂອງທ່ານ.
    </VText>
  ),
  // The &nbsp; separates the red heading from the sentence. An ordinary space at the start of that
  // line would be dropped by JSX along with the line break.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        ຄຳເຕືອນ:
      </VText>
      &nbsp;ຮັບເງິນຈາກບັນຊີທີ່ຜູກກັບເບີໂທ {phone_number} ເທົ່ານັ້ນ. ເງິນຈາກບ່ອນອື່ນອາດເປັນການຫຼອກລວງ.
    </VText>
  ),
  // Asks the seller to count the zeros because a much smaller sum can look right at a glance:
  // 100,000 and 1,000,000 differ by one digit. The check is against the bank account and comes
  // before the coin is released.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>ລະວັງການຫຼອກລວງ.</VText> ຄົນຫຼອກລວງອາດໂອນໃຫ້ທ່ານໜ້ອຍກວ່າທີ່ຕົກລົງກັນຫຼາຍ. ກ່ອນມອບຫຼຽນ, ໃຫ້ກວດຈຳນວນເງິນໃນບັນຊີຂອງທ່ານ ແລະ
      ນັບເລກ "0" ທຸກຕົວ.
    </VText>
  ),
  go_to_merchant_charge: 'ກັບໄປການຊຳລະເງິນຂອງທ່ານ',
  go_to_investments: 'ກັບໄປການລົງທຶນຂອງທ່ານ',

  // Buttons and their questions
  trade_mark_as_paid: 'ຂ້ອຍຈ່າຍເງິນໃຫ້ຜູ້ຂາຍແລ້ວ',
  trade_release: 'ຂ້ອຍໄດ້ຮັບເງິນແລ້ວ',
  trade_cancel: 'ຍົກເລີກການຊື້ຂາຍ',
  remittance_trade_cancel: 'ຍົກເລີກການໂອນ',
  trade_reopen: 'ເປີດການຊື້ຂາຍຄືນ',
  boolean_yes: 'ແມ່ນ',
  boolean_no: 'ບໍ່',
  other_confirmation: 'ກະລຸນາຢືນຢັນ',
  trade_confirm_fully_paid: 'ທ່ານໂອນເງິນຄົບຈຳນວນແລ້ວບໍ່?',
  trade_not_yet_received_payment: 'ຂ້ອຍຍັງບໍ່ໄດ້ຮັບເງິນ',
  view_your_balance: 'ເບິ່ງຍອດເງິນຂອງທ່ານ',
  back_to_your_investment: 'ກັບໄປການລົງທຶນຂອງທ່ານ',
  // The colon sets the page name apart as a label, so a title fits without being bent into the
  // sentence.
  back_to_page: ({ page }: Values<'page'>) => `ກັບໄປ: ${page}`,
  complete_your_order: 'ເຮັດຄຳສັ່ງຂອງທ່ານໃຫ້ສຳເລັດ',
  trade_remind: 'ເຕືອນ',
  // Asks which way the reminder should go; remind_via_app and remind_via_phone at the end of the
  // table are worded as answers to it.
  trade_remind_username_via: ({ username }: Values<'username'>) => `ໃຫ້ພວກເຮົາເຕືອນ ${username} ທາງໃດ?`,
  report_a_user: ({ username }: Values<'username'>) => `ລາຍງານ ${username}`,
  reported: 'ລາຍງານແລ້ວ',
  // Promises that only the support team will see the report, so the wording has to change if
  // reports ever become visible to others.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `ບອກພວກເຮົາວ່າ ${username} ເຮັດຫຍັງ. ມີແຕ່ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາທີ່ຈະເຫັນ.`,
  DIALOGS_CLOSE: 'ປິດ',
  DIALOGS_NOTIFICATION: 'ແຈ້ງໃຫ້ຊາບ',
  fiat_agency_registration: 'ສະໝັກເປັນຕົວແທນ',

  // Disputes
  dispute_trade_dispute: 'ຮ້ອງຮຽນ',
  dispute_trade_confirm_have_problem: 'ມີບັນຫາຫຍັງ?',
  dispute_trade_confirm_dont_see_deposit: 'ຂ້ອຍຍັງບໍ່ໄດ້ຮັບການຊຳລະເງິນ',
  dispute_trade_confirm_dont_see_depositor_name: 'ບໍ່ມີຊື່ຜູ້ໂອນ ຫຼື ເປັນຊື່ອື່ນ',
  dispute_trade_buyer_sent_incorrect_amount: 'ຜູ້ຊື້ໂອນຈຳນວນເງິນຜິດ',
  dispute_trade_send_money_from_suspicious_account: 'ເງິນມາຈາກບັນຊີທີ່ໜ້າສົງໄສ',
  dispute_trade_already_paid: 'ຂ້ອຍຈ່າຍເງິນແລ້ວ ແຕ່ຜູ້ຂາຍຍັງບໍ່ມອບຫຼຽນໃຫ້',
  dispute_have_successful_remittance_receipt: 'ຂ້ອຍມີໃບຮັບເງິນທີ່ສະແດງວ່າໂອນສຳເລັດ',
  dispute_trade_already_paid_with_successful_remittance_receipt: 'ຂ້ອຍຈ່າຍເງິນແລ້ວ ແລະ ມີໃບຮັບເງິນ ແຕ່ຜູ້ຂາຍຍັງບໍ່ມອບຫຼຽນໃຫ້',
  dispute_trade_information_payment_is_incorrect: 'ຂໍ້ມູນຮັບເງິນຂອງຜູ້ຂາຍບໍ່ຖືກຕ້ອງ',
  dispute_trade_dispute_not_to_negotiate: 'ຂ້ອຍຮ້ອງຮຽນຍ້ອນມີບັນຫາແທ້, ບໍ່ແມ່ນເພື່ອຕໍ່ລອງລາຄາໃໝ່',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} ຈະເຂົ້າກະເປົາເງິນ Vantorix ທີ່ທ່ານເລືອກ.`,
  // The coin comes from the argument, whatever the key says: ETH reads "ETH ຂອງທ່ານ…".
  btc_credited: ({ coin }: Values<'coin'>) => `${coin} ຂອງທ່ານເຂົ້າກະເປົາເງິນແລ້ວ.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `ທີ່ຢູ່ຮັບ ${coin} ຂອງທ່ານ`,
  // A label for a countdown; the remaining time is not part of the string and has to be shown
  // beside it.
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `ເວລາທີ່ເຫຼືອກ່ອນສົ່ງ ${coin} ຂອງທ່ານ`,
  // Says "to this address" without containing it, so the address must appear next to the text. The
  // following two entries carry the address inside the sentence.
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `${coin} ຂອງທ່ານຖືກສົ່ງໄປທີ່ຢູ່ນີ້ແລ້ວ`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      ເມື່ອການຊື້ຂາຍສຳເລັດ, {coin} ຂອງທ່ານຈະຖືກສົ່ງໄປ <VText bold>{address}</VText>.
    </VText>
  ),
  // Adds the memo or tag to the previous sentence. On networks where many accounts share one
  // address, that tag tells the receiver whose coins they are, so it stands in bold like the
  // address.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      ເມື່ອການຊື້ຂາຍສຳເລັດ, {coin} ຂອງທ່ານຈະຖືກສົ່ງໄປທີ່<VText bold>{address}</VText>&nbsp;ໂດຍໃສ່ Memo/Tag ເປັນ
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>ລາຄາຕອນນີ້:</VText> {currentPrice}. <VText>ທ່ານຈະໄດ້ຮັບ {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'ບ່ອນທີ່ຫຼຽນຂອງທ່ານຈະໄປ',
  // Asks the user to compare the address even after copying it, because malware can replace what
  // is on the clipboard.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `ກວດວ່ານີ້ແມ່ນທີ່ຢູ່ ${COIN} ຂອງທ່ານ. ຖ້າອຸປະກອນຂອງທ່ານມີໄວຣັດ, ມັນອາດປ່ຽນທີ່ຢູ່ຕອນທີ່ທ່ານສຳເນົາ.`,
  deposit_address: 'ທີ່ຢູ່ສຳລັບຝາກ',
  choose_network: 'ເລືອກເຄືອຂ່າຍ',
  // Needs a known network name, because the sentence tells the user to send through that network
  // only and that coins sent another way are lost. For an unknown network, the entry below tells
  // the user not to send anything yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `ສົ່ງ ${coin} ຜ່ານເຄືອຂ່າຍ ${network} ເທົ່ານັ້ນ. ຫຼຽນທີ່ສົ່ງຜ່ານເຄືອຂ່າຍອື່ນຈະສູນຫາຍ.`,
  trade_deposit_network_unknown: 'ຢ່າຟ້າວສົ່ງຫຍັງ. ພວກເຮົາບໍ່ຮູ້ວ່າທີ່ຢູ່ນີ້ຢູ່ໃນເຄືອຂ່າຍໃດ. ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກ່ອນ.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `ການຊື້ຂາຍ ${ref}`,
  trade_ref_title: 'ເລກທີການຊື້ຂາຍ',
  trade_trade_with: 'ຊື້ຂາຍກັບ',
  trade_deposit_code: 'ເລກທີການຝາກ',
  withdrawal_code: ({ ref }: Values<'ref'>) => `ການຖອນ ${ref}`,
  quantity_sent: 'ທ່ານສົ່ງ',
  quantity_received: 'ທ່ານໄດ້ຮັບ',
  deposit_fee: 'ຄ່າທຳນຽມການຝາກ',
  estimated_transfer_fee: 'ຄ່າທຳນຽມການໂອນໂດຍປະມານ',
  transaction_tds_deduction_operation: 'ພາສີ (TDS)',
  p2p_trade_amount_before_tds_deduction: 'ກ່ອນຫັກພາສີ',
  supported_fiat_point: 'ໂບນັດ',
  copied_to_clipboard: 'ສຳເນົາແລ້ວ',
  live_chat: 'ແຊັດ',
  trade_to: 'ໄປ',
  trade_to_fiat_token: 'ເຂົ້າກະເປົາເງິນຂອງທ່ານ',
  trade_fiat_amount_as_buyer: 'ທ່ານຈ່າຍ',
  trade_fiat_amount_as_seller: 'ທ່ານໄດ້ຮັບ',
  trade_fiat_amount_as_maker_buyer: 'ທ່ານໂອນ',
  trade_fiat_amount_as_taker_buyer: 'ທ່ານຝາກ',
  trade_fiat_amount_as_taker_seller: 'ທ່ານຖອນ',
  similar_vtxes: 'ເງິນທີ່ເຂົ້າ',
  transaction_amount: 'ຈຳນວນເງິນ',
  transaction_description: 'ເນື້ອໃນ',

  // Paying
  bank_payment_ref: 'ເນື້ອໃນການໂອນ',
  // The advice is conditional, since the buyer may bank elsewhere: only someone with the same bank
  // is told to pay from there, where money usually arrives at once.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `ຜູ້ຂາຍໃຊ້ທະນາຄານ ${bank_name}. ຖ້າທ່ານກໍໃຊ້, ໃຫ້ຈ່າຍຈາກບ່ອນນັ້ນ: ປົກກະຕິເງິນຈະເຂົ້າທັນທີ.`,
  // The two names are not interchangeable: bank_name is the bank without a usable account and
  // suggested_bank_name is the one to pay instead. Swapped, the text would send the buyer to the
  // bank that can't take the money.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `ບໍ່ມີບັນຊີຢູ່ ${bank_name} ທີ່ຮັບເງິນນີ້ໄດ້. ໃຫ້ໂອນໄປ ${suggested_bank_name}; ອາດໃຊ້ເວລາດົນກວ່າ.`,
  // Describes the wallet from the seller's side: if the buyer's balance is too low, the coins are
  // not locked and can be sold to somebody else. The link asks for the article with 'en' although
  // the sentence around it is Lao.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      ເມື່ອທ່ານຂາຍຜ່ານ <ExternalLink href={helpArticle(2203411, 'en')}>ກະເປົາເງິນ Vantorix {currency}</ExternalLink>,
      ການຊື້ຂາຍຈະສຳເລັດທັນທີ ຖ້າຜູ້ຊື້ມີຍອດເງິນພຽງພໍ. ຖ້າບໍ່ພໍ, ພວກເຮົາຈະບໍ່ລັອກຫຼຽນຂອງທ່ານ, ທ່ານຈຶ່ງຂາຍໃຫ້ຄົນອື່ນໄດ້.
    </VText>
  ),
  // Opens the same article as the seller's version but explains another outcome: a late deposit is
  // added to the balance and can make the next trade instant. The currency node is placed twice,
  // in the link and in the sentence.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      ເມື່ອທ່ານຈ່າຍຈາກ <ExternalLink href={helpArticle(2203411, 'en')}>ກະເປົາເງິນ Vantorix {currency}</ExternalLink>,
      ການຊື້ຂາຍຈະສຳເລັດທັນທີ ຖ້າເງິນຝາກຂອງທ່ານເຂົ້າທັນເວລາ. ຖ້າເຂົ້າຊ້າ, ພວກເຮົາຈະເພີ່ມ {currency} ເຂົ້າຍອດເງິນຂອງທ່ານ,
      ການຊື້ຂາຍຄັ້ງຕໍ່ໄປຈຶ່ງສຳເລັດທັນທີໄດ້.
    </VText>
  ),
  // For a deposit that is still on its way when its trade has ended: it says that the money goes
  // to the wallet on arrival, so the user does not take it for lost.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `ການຊື້ຂາຍນີ້ຈົບແລ້ວ ແຕ່ເງິນຝາກ ${currency} ຂອງທ່ານບໍ່ໄດ້ສູນຫາຍ. ພວກເຮົາຈະເພີ່ມເຂົ້າກະເປົາເງິນຂອງທ່ານ ເມື່ອເງິນເຂົ້າ.`,
  ready_to_transfer: 'ຂ້ອຍພ້ອມຈ່າຍເງິນແລ້ວ',
  i_will_input_amount: 'ຂ້ອຍຈະໂອນໃຫ້ພໍດີ',
  i_will_input_memo: 'ຂ້ອຍຈະໃຊ້ເນື້ອໃນການໂອນນີ້',
  please_input: ({ value }: Values<'value'>) => `ປ້ອນ ${value}`,
  // The listed names are examples of what to keep out of the transfer text and are fixed in the
  // sentence; only the memo to use instead varies.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      ໃຊ້ <VText bold>{memo}</VText> ເປັນເນື້ອໃນການໂອນ ແລະ ຢ່າຂຽນຫຍັງກ່ຽວກັບຄຣິບໂຕ ເຊັ່ນ Vantorix, BTC, USDT ຫຼື ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>ອັບໂຫຼດໃບຢືນຢັນການໂອນຈາກທະນາຄານຂອງທ່ານ. ຕ້ອງເຫັນຈຳນວນເງິນ, ວັນທີ ແລະ ຊື່ຂອງທັງສອງຝ່າຍ.</Li>
      </Ul>
    </VText>
  ),
  // The quoted line is what the seller looks for in the next entry, so a change to its wording or
  // to the order of its inserts belongs in both. siteName() runs on each call, so the name is not
  // fixed when the module loads.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          ຂຽນໃສ່ໃບຮັບເງິນ: "ຊື້ {COIN} ຈາກ {seller} {ref} ທີ່ {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>ຈີກໃບຮັບເງິນອອກເປັນສອງສ່ວນ.</Li>
        <Li>ຖ່າຍຮູບທັງສອງສ່ວນໃຫ້ຊັດເຈນ ແລ້ວອັບໂຫຼດຢູ່ນີ້.</Li>
      </Ol>
    </VText>
  ),
  // Repeats the sentence the buyer was told to write and accepts it in another language too, since
  // the buyer may have read the steps in one. A fragment holds the paragraph and the list side by
  // side, without an outer VText.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>ຢືນຢັນການຊຳລະເງິນສະເພາະເມື່ອຮູບໃບຮັບເງິນສະແດງ:</VText>
      <Ol>
        <Li>
          ຂໍ້ຄວາມ "ຊື້ {COIN} ຈາກ {seller} {ref} ທີ່ {siteName()} (IRREVERSIBLE)", ພາສາໃດກໍໄດ້
        </Li>
        <Li>ທັງສອງສ່ວນຂອງໃບຮັບເງິນທີ່ຈີກແລ້ວ, ເຫັນຊັດເຈນ</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'ໃບຮັບເງິນ',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `ສົ່ງຂໍ້ຄວາມຫາ ${user}`,
  upload_proof: 'ໃບຮັບເງິນ',
  chat_picture_seen_by: 'ຜູ້ຊື້ເຫັນຮູບນີ້, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກໍເຫັນ ຖ້າມີການຮ້ອງຮຽນ.',
  upload_proof_desc: 'ຮູບໃບຮັບເງິນຊ່ວຍໃຫ້ຜູ້ຂາຍກວດການຊຳລະເງິນຂອງທ່ານ ແລະ ເປັນຫຼັກຖານເມື່ອມີການຮ້ອງຮຽນ.',
  // Warns that a picture can be faked and points the reader to their own account, so a receipt
  // alone is not presented as proof of payment.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `ຮູບຈາກ ${partner}. ຮູບປອມແປງໄດ້, ສະນັ້ນ ໃຫ້ກວດວ່າເງິນເຂົ້າບັນຊີຂອງທ່ານແລ້ວແທ້.`,
  // The counterpart of trade_proofs_of for a partner who has added nothing, which saves showing
  // its warning above an empty list.
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} ຍັງບໍ່ໄດ້ເພີ່ມຮູບໃບຮັບເງິນ.`,
  check_receipt_proof: 'ນີ້ແມ່ນໃບຮັບເງິນຂອງການຊຳລະເງິນຂອງຂ້ອຍ',
  other_proof: 'ນີ້ແມ່ນຢ່າງອື່ນ',
  images_only: 'ສະເພາະຮູບ',
  card_code: 'ລະຫັດບັດຂອງຂວັນ ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} ເວົ້າວ່າ`,
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} ຍັງບໍ່ໄດ້ຣີວິວການຊື້ຂາຍນີ້.`,
  trade_feedback_positive: 'ດີ',
  trade_feedback_neutral: 'ພໍໃຊ້ໄດ້',
  trade_feedback_negative: 'ບໍ່ດີ',
  trade_feedback_unrated: 'ຍັງບໍ່ມີຣີວິວ',
  trade_feedback_approved: 'ເຜີຍແຜ່ແລ້ວ',
  trade_feedback_rejected: 'ບໍ່ຜ່ານ',
  trade_feedback_pending: 'ກຳລັງກວດ',
  review_invitation_mobile_app: 'ມັກ Vantorix ບໍ່? ຊ່ວຍໃຫ້ຄະແນນແອັບໃນສະໂຕຣ໌.',

  // Ways to remind
  remind_via_app: 'ໃນແອັບ',
  remind_via_phone: 'ໂທຫາ',
};
