/*
 * Holds the Vietnamese wording for the whole trade screen by spreading the step-by-step sentences
 * of p2pTradeNow and adding statuses, deadlines, buttons, disputes, deposits and withdrawals,
 * payment rules, proofs and feedback. Entries that return a string take Values, while those that
 * return JSX and need arguments take Nodes, which lets a caller put styled elements inside a
 * sentence. Button labels are defined here once, and sentences in both tables refer to them by key
 * through ButtonName. Renaming such a key therefore means changing the sentences that name it as
 * well.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread comes first, so an entry written below would replace one of the same key from
 * p2pTradeNow without a word. The English type is checked against the combined object, which means
 * a key may live in either table as long as it ends up in this one.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Bắt đầu',
  trade_seller_deposit: 'Khóa coin',
  trade_wait_for_buyer: 'Người mua đồng ý',
  trade_seller_wait_for_payment: 'Người mua trả tiền',
  trade_seller_fiat_token_wait_for_payment: 'Bạn nhận tiền',
  // The parameter is COIN in capitals, not coin as in the titles further down. Names are
  // case-sensitive, so a caller passing coin here would print "undefined".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Chuyển ${COIN}`,
  status_aborted: 'Không diễn ra',
  status_processing: 'Đang xử lý',
  trade_status_stopped: 'Đã dừng',
  status_delivered: 'Đã chuyển',
  statusAwaiting: 'Chờ khóa coin',
  statusAwaitingFiat: 'Đang chờ nạp tiền',
  statusUnpaid: 'Chờ thanh toán',
  statusPaid: 'Đã báo trả tiền',
  statusReleased: 'Hoàn tất',
  processing: 'Đang kiểm tra thanh toán',
  money_transfer: 'Chuyển tiền',
  buyer_notices_payment: 'Người mua báo đã chuyển tiền',
  trade_decided_by_support: 'Bộ phận hỗ trợ đã quyết định',
  the_buyer_canceled: 'Người mua đã hủy',
  trade_canceled_automatically: 'Tự động hủy',
  trade_cancelled_title: 'Giao dịch đã kết thúc',
  trade_cancelled_automatically_title: 'Giao dịch đã bị hủy vì hết thời gian',
  invalid_recipient: 'tài khoản nhận không tồn tại',
  trade_disputed_title: 'Đang khiếu nại',
  trade_seller_unpaid: 'Chờ thanh toán',
  trade_seller_unpaid_fiat_token: 'Đang chờ người mua trả tiền cho bạn',
  fiat_deposit_step_complete_title: 'Hoàn tất',
  // Buying a fiat token is worded as a deposit ("nạp") and selling one as a withdrawal ("rút"),
  // while other coins are bought and sold. The caller has to choose by kind of coin, since the
  // text cannot tell them apart.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Bạn đã nạp ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Bạn đã mua ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Bạn đã rút ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Bạn đã bán ${coin}`,
  // This and the next three repeat the titles above with an amount. Amount and coin are separate
  // values joined by a space, so "0,5" and "BTC" give "Bạn đã nạp 0,5 BTC"; an amount that already
  // carries its unit would show it twice.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Bạn đã nạp ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Bạn đã mua ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Bạn đã rút ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Bạn đã bán ${amount} ${coin}`,
  transaction_successful: 'Thành công',
  transaction_failed: 'Đã hủy',
  transaction_processing: 'Đang xử lý',
  pickingBuyerStatusUnpaid: 'Nhận giao dịch',
  pickingBuyerStatusPicked: 'Chuyển tiền',
  pickingBuyerStatusUnpicked: 'Bạn đã không nhận giao dịch',
  pickingSellerStatusUnpaid: 'Đang chờ người mua nhận giao dịch',
  pickingSellerStatusPicked: 'Người mua đang trả tiền',
  pickingSellerStatusUnpicked: 'Người mua không nhận giao dịch',

  // What has to happen now, and how long there is
  trade_time_left: 'Thời gian còn lại để thanh toán',
  time_left_to_transfer: 'Thời gian còn lại để chuyển tiền',
  time_left_to_pick: 'Thời gian còn lại để nhận giao dịch',
  trade_receiving_time_left: 'Người mua phải trả tiền trong',
  trade_receiving_time_left_fiat_token: 'Người mua phải trả tiền cho bạn trong',
  trade_confirm_in_time: 'Thời gian còn lại để kiểm tra khoản thanh toán',
  trade_deposit_seller_message: 'Thời gian còn lại để nạp coin',
  // A function without values, because the bold part needs a nested VText. Just the words for the
  // remaining time are bold; the rest says that it is the seller who has to act.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Thời gian còn lại</VText> để người bán xác nhận khoản thanh toán
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Bộ phận hỗ trợ đang xem xét giao dịch này.',
  trade_disputed_seller_title_message: 'Bộ phận hỗ trợ đang xem xét giao dịch này.',
  trade_disputed_buyer_warning:
    'Nếu bạn đã trả tiền, hãy gửi ngay ảnh biên lai thanh toán trong khung chat. Nếu không có biên lai, coin có thể được trả lại cho người bán. Đừng thỏa thuận bất cứ điều gì ngoài khung chat này.',
  trade_disputed_only_here: 'Đừng thỏa thuận bất cứ điều gì ngoài khung chat này.',
  // Tells the buyer why support stepped in without a dispute being opened, and that the coin stays
  // locked even though the seller cannot trade at the moment.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} hiện không thể giao dịch nên bộ phận hỗ trợ đang kiểm tra giao dịch này. Coin vẫn được khóa.`,
  // The {' '} keeps the space between the sentence and the bold part, as JSX drops the line break
  // between them. The seller has nothing to do here: payment follows automatically once the
  // buyer's money arrives.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      Người mua đang nạp {CURRENCY} để trả cho {coin} của bạn. Ngay khi tiền đến,{' '}
      <VText bold>bạn tự động được thanh toán</VText>. Bạn không cần làm gì.
    </VText>
  ),
  // The amount is bold and the coin follows it as a separate value, so coin_amount should not
  // contain the unit. The trade starts when the network has confirmed the deposit, not at the
  // moment of sending.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Hãy gửi <VText bold>{coin_amount}</VText> {coin} đến địa chỉ bên dưới để chúng tôi giữ cho giao dịch. Giao dịch
      với <VText bold>{buyer_username}</VText> bắt đầu ngay khi mạng xác nhận xong khoản nạp.
    </VText>
  ),
  // Differs from trade_deposit just in the purpose given for the deposit: starting the trade
  // instead of holding the coin for it. Changes to the amount, address or confirmation wording
  // belong in both.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Hãy gửi <VText bold>{coin_amount}</VText> {coin} đến địa chỉ bên dưới để chúng tôi bắt đầu giao dịch. Giao dịch
      với <VText bold>{buyer_username}</VText> bắt đầu ngay khi mạng xác nhận xong khoản nạp.
    </VText>
  ),
  // Covers money that arrives late: the trade is cancelled, but the deposit is credited to the
  // wallet in the same currency. deposit_will_be_post_processed makes the same promise after the
  // trade has ended.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Nạp ${CURRENCY} theo hướng dẫn bên dưới. Nếu tiền đến muộn, giao dịch sẽ bị hủy và số tiền được cộng vào ví ${CURRENCY} của bạn.`,
  // payment_window is a bare number of minutes, since the word "phút" is already in the sentence:
  // 30 gives "30 phút" in both places. A formatted duration such as "30 phút" would print the unit
  // twice. Paying without pressing the button counts as not paying, which is the point of the
  // warning.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Bạn có {payment_window} phút để trả tiền cho người bán và nhấn <ButtonName of="trade_mark_as_paid" />. Nếu bạn đã
      trả tiền nhưng không nhấn <ButtonName of="trade_mark_as_paid" /> trong {payment_window} phút, {coin} sẽ được trả
      lại cho người bán và bạn có thể mất tiền.
    </VText>
  ),
  // trade_release is the label "Tôi đã nhận được thanh toán", so pressing it states that the money
  // has come and hands over the coin at once. Because that cannot be reversed, the text ties the
  // button to money already in the account.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Chỉ nhấn <ButtonName of="trade_release" /> khi tiền đã vào tài khoản của bạn. Khi đó {coin} được chuyển cho người
      mua và bạn không lấy lại được.
    </VText>
  ),
  // Gives the full sequence: pay, add the receipt, then mark as paid. The next two entries hold
  // the receipt step and the marking step separately, so a change in the procedure touches all
  // three.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Trước tiên hãy chuyển đủ số tiền. Sau đó thêm <ButtonName of="upload_proof" /> và nhấn{' '}
      <ButtonName of="trade_mark_as_paid" /> để giao dịch được xử lý kịp thời.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Hãy thêm <ButtonName of="upload_proof" /> sau khi trả tiền.
    </VText>
  ),
  // Opens with "Sau đó" and so reads properly just after another step, such as the one in
  // trade_unpaid_buyer_warning_proof. Shown alone it would refer to nothing.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Sau đó nhấn <ButtonName of="trade_mark_as_paid" /> để người bán biết.
    </VText>
  ),
  // The button's words come from the caller as button_text and not from a fixed ButtonName key, so
  // the caller must pass exactly what the button on screen says.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Hãy nhấn <VText bold>{button_text}</VText> bên dưới sau khi trả tiền. Nếu không, giao dịch sẽ tự động bị hủy sau
      15 phút và bạn có thể mất số tiền đã chuyển.
    </VText>
  ),
  // Reopening has to come before marking as paid, since a closed trade cannot be marked. Paying
  // again is ruled out explicitly, and support is named for the case where reopening fails.
  trade_reopen_alert: () => (
    <VText>
      Bạn đã trả tiền? Nhấn <ButtonName of="trade_reopen" />, rồi nhấn <ButtonName of="trade_mark_as_paid" />. Đừng
      chuyển tiền lần nữa. Nếu không mở lại được hoặc có vấn đề khác, nhấn <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    'Chỉ chuyển tiền vào tài khoản hiển thị trong giao dịch này. Nếu tin nhắn hoặc điều khoản nêu tài khoản khác, đừng chuyển vào đó.',
  // A transfer between banks late in the evening may arrive the next morning, after the seller's
  // time to confirm has passed. The receipt bridges that gap: without it the coin could go back to
  // the seller while the money is still on its way.
  trade_banks_rest_at_night: () => (
    <VText>
      Chuyển khoản khác ngân hàng vào tối muộn có thể đến sáng hôm sau mới tới. Hãy nhấn{' '}
      <ButtonName of="trade_mark_as_paid" /> ngay sau khi chuyển tiền và gửi ảnh biên lai: nếu không có biên lai, coin
      có thể được trả lại cho người bán trước khi tiền của bạn tới.
    </VText>
  ),
  // The description is how a payment is matched to its trade, so a changed or missing character
  // can leave the money unassigned. Hence copying is asked for, not retyping.
  trade_content_transfer_exactly: () => (
    <VText>
      Sao chép nội dung chuyển khoản <VText bold>chính xác từng ký tự</VText> để có thể tìm thấy khoản thanh toán của
      bạn.
    </VText>
  ),
  // &nbsp; supplies the space after the bold heading: the text starts on a new line, and JSX
  // strips ordinary whitespace there. Replacing it with a plain space would join the heading to
  // the sentence.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Cảnh báo:
      </VText>
      &nbsp;chỉ nhận tiền từ tài khoản liên kết với số điện thoại {phone_number}. Tiền từ tài khoản khác có thể là lừa
      đảo.
    </VText>
  ),
  // Vietnamese amounts have many zeros, which makes a short payment easy to overlook: 500.000 and
  // 5.000.000 differ by one zero but by a factor of ten. The check has to happen before the
  // release, as the coin cannot be taken back.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Cảnh báo lừa đảo!</VText> Kẻ lừa đảo có thể chuyển ít hơn nhiều so với thỏa thuận. Trước khi mở khóa
      coin cho người mua, hãy kiểm tra số tiền trong tài khoản nhận tiền và đếm kỹ từng số "0".
    </VText>
  ),
  go_to_merchant_charge: 'Quay lại khoản thanh toán của bạn',
  go_to_investments: 'Quay lại khoản đầu tư của bạn',

  // Buttons and their questions
  trade_mark_as_paid: 'Tôi đã trả tiền cho người bán',
  trade_release: 'Tôi đã nhận được thanh toán',
  trade_cancel: 'Hủy giao dịch',
  remittance_trade_cancel: 'Hủy lệnh chuyển tiền',
  trade_reopen: 'Mở lại giao dịch',
  boolean_yes: 'Có',
  boolean_no: 'Không',
  other_confirmation: 'Xác nhận',
  trade_confirm_fully_paid: 'Bạn đã chuyển đủ số tiền chưa?',
  trade_not_yet_received_payment: 'Tôi chưa nhận được thanh toán',
  view_your_balance: 'Xem số dư',
  back_to_your_investment: 'Về khoản đầu tư của bạn',
  back_to_page: ({ page }: Values<'page'>) => `Quay lại: ${page}`,
  complete_your_order: 'Hoàn tất lệnh của bạn',
  trade_remind: 'Nhắc',
  // Asks for the channel of the reminder; remind_via_app and remind_via_phone at the end of the
  // table are answers to it. trade_remind_partner in p2pTradeNow is the shorter form without that
  // choice.
  trade_remind_username_via: ({ username }: Values<'username'>) => `Nhắc ${username} qua đâu?`,
  report_a_user: ({ username }: Values<'username'>) => `Báo cáo ${username}`,
  reported: 'Đã báo cáo',
  // Promises that the report is visible to support alone. That is a statement about who can read
  // the content, so it has to be changed if reports are ever shown to anybody else.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Cho chúng tôi biết ${username} đã làm gì. Chỉ bộ phận hỗ trợ thấy được nội dung này.`,
  DIALOGS_CLOSE: 'Đóng',
  DIALOGS_NOTIFICATION: 'Thông báo',
  fiat_agency_registration: 'Đăng ký làm đại lý',

  // Disputes
  dispute_trade_dispute: 'Mở khiếu nại',
  dispute_trade_confirm_have_problem: 'Đã xảy ra vấn đề gì?',
  dispute_trade_confirm_dont_see_deposit: 'Tôi chưa được trả tiền',
  dispute_trade_confirm_dont_see_depositor_name: 'Tên người chuyển bị thiếu hoặc không khớp',
  dispute_trade_buyer_sent_incorrect_amount: 'Người mua chuyển sai số tiền',
  dispute_trade_send_money_from_suspicious_account: 'Tiền đến từ tài khoản đáng ngờ',
  dispute_trade_already_paid: 'Tôi đã trả tiền nhưng người bán chưa chuyển coin cho tôi',
  dispute_have_successful_remittance_receipt: 'Tôi có biên lai chứng minh đã chuyển tiền thành công',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Tôi đã trả tiền và có biên lai nhưng người bán chưa chuyển coin cho tôi',
  dispute_trade_information_payment_is_incorrect: 'Thông tin thanh toán của người bán bị sai',
  dispute_trade_dispute_not_to_negotiate: 'Tôi mở khiếu nại vì có vấn đề thật sự, không phải để thương lượng lại giá',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} được chuyển đến ví Vantorix bạn đã chọn.`,
  // Despite btc in the key, the coin is a value, and the same sentence serves other coins too. The
  // same goes for the btc_ entries around it, so do not write BTC into their text.
  btc_credited: ({ coin }: Values<'coin'>) => `Số ${coin} này đã vào ví của bạn.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Địa chỉ nhận ${coin} của bạn`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Thời gian đến khi gửi ${coin}`,
  // Past tense: the coin has been sent. trade_btc_will_be_withdrawn_to is the matching text while
  // the trade is still running, and mixing them up would report a withdrawal that has not
  // happened.
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `${coin} của bạn đã được gửi đến địa chỉ này`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Khi giao dịch hoàn tất, {coin} của bạn sẽ được gửi đến <VText bold>{address}</VText>.
    </VText>
  ),
  // For coins that need a memo or tag besides the address. Where many accounts share one address,
  // the tag tells whose deposit it is, so this entry must be used whenever a tag exists; the
  // shorter one above would hide it from the user.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Khi giao dịch hoàn tất, {coin} của bạn sẽ được gửi đến <VText bold>{address}</VText>&nbsp;với Memo/Tag{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // A full stop follows each value directly, so currentPrice and receiveCoin must come complete
  // with their units. For example, receiveCoin "0,01 BTC" gives "Bạn sẽ nhận 0,01 BTC."
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Giá hiện tại:</VText> {currentPrice}. <VText>Bạn sẽ nhận {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Nơi nhận coin của bạn',
  // Some malware swaps a copied address in the clipboard for another one. The comparison therefore
  // has to be made against the address as shown here, after pasting.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Hãy kiểm tra xem đây có đúng là địa chỉ ${COIN} của bạn. Nếu thiết bị nhiễm virus, địa chỉ có thể đã bị thay khi bạn sao chép.`,
  deposit_address: 'Địa chỉ nạp',
  choose_network: 'Chọn mạng',
  // Coin and network are both needed, because one coin can exist on several networks: USDT with
  // TRC20 reads "Chỉ gửi USDT qua mạng TRC20". When the network is not known,
  // trade_deposit_network_unknown takes its place and tells the user not to send at all.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Chỉ gửi ${coin} qua mạng ${network}. Coin gửi qua mạng khác sẽ bị mất.`,
  trade_deposit_network_unknown:
    'Đừng gửi coin lúc này. Chúng tôi chưa xác định được địa chỉ này thuộc mạng nào. Hãy liên hệ bộ phận hỗ trợ trước.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Giao dịch ${ref}`,
  trade_ref_title: 'Mã giao dịch',
  trade_trade_with: 'Giao dịch với',
  trade_deposit_code: 'Mã lệnh nạp',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Lệnh rút ${ref}`,
  quantity_sent: 'Bạn chuyển',
  quantity_received: 'Bạn nhận',
  deposit_fee: 'Phí nạp',
  estimated_transfer_fee: 'Phí chuyển khoản (dự kiến)',
  transaction_tds_deduction_operation: 'Thuế (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Trước thuế',
  supported_fiat_point: 'Tiền thưởng của bạn',
  copied_to_clipboard: 'Đã sao chép',
  live_chat: 'Chat',
  trade_to: 'đến',
  trade_to_fiat_token: 'vào ví của bạn',
  trade_fiat_amount_as_buyer: 'Bạn trả',
  trade_fiat_amount_as_seller: 'Bạn nhận',
  trade_fiat_amount_as_maker_buyer: 'Bạn chuyển',
  trade_fiat_amount_as_taker_buyer: 'Bạn nạp',
  trade_fiat_amount_as_taker_seller: 'Bạn rút',
  similar_vtxes: 'Các khoản tiền đã đến',
  transaction_amount: 'Số tiền',
  transaction_description: 'Nội dung',

  // Paying
  bank_payment_ref: 'Nội dung chuyển khoản',
  // The key says required, but the wording is a recommendation: a buyer without an account at that
  // bank can still pay from another. The benefit named is speed, as transfers within one bank
  // usually arrive at once.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Người bán dùng ngân hàng ${bank_name}. Nếu bạn có tài khoản ${bank_name}, hãy chuyển từ đó: tiền thường đến ngay.`,
  // The two names are easily confused: bank_name is the bank where no account can take this
  // payment, and suggested_bank_name is the one to send to instead, possibly with a slower
  // arrival.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Không có tài khoản ${bank_name} nào nhận được khoản tiền này. Hãy chuyển đến ${suggested_bank_name}; tiền có thể đến chậm hơn.`,
  // Speaks to the seller: with too little balance on the buyer's side the coin is not locked, so
  // it stays available for another buyer. The helpArticle call is the same as in the next entry,
  // so a changed article has to be updated in both.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Khi bạn bán qua <ExternalLink href={helpArticle(4057206, 'vi')}>Ví {currency} Vantorix</ExternalLink>, giao dịch
      hoàn tất ngay nếu người mua có đủ số dư. Nếu không đủ, chúng tôi không khóa coin của bạn, nên bạn có thể bán cho
      người khác.
    </VText>
  ),
  // The buyer's side of the same advice. A late deposit is not lost but credited to the balance,
  // from which a later trade can be completed at once.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Khi bạn trả từ <ExternalLink href={helpArticle(4057206, 'vi')}>Ví {currency} Vantorix</ExternalLink>, giao dịch
      hoàn tất ngay nếu tiền nạp đến đúng hạn. Nếu đến muộn, chúng tôi cộng tiền vào số dư của bạn, và giao dịch sau có
      thể hoàn tất ngay.
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Giao dịch đã kết thúc nhưng khoản nạp ${currency} của bạn không mất. Chúng tôi sẽ cộng vào ví của bạn khi tiền đến.`,
  ready_to_transfer: 'Tôi sẵn sàng chuyển tiền',
  i_will_input_amount: 'Tôi sẽ chuyển đúng',
  i_will_input_memo: 'Tôi sẽ ghi nội dung chuyển khoản',
  please_input: ({ value }: Values<'value'>) => `Vui lòng nhập ${value}`,
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Hãy ghi <VText bold>{memo}</VText> trong nội dung chuyển khoản và đừng viết gì liên quan đến tiền mã hóa, như
      Vantorix, BTC, USDT hay ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Tải lên xác nhận chuyển khoản của ngân hàng, thấy rõ số tiền, ngày và tên hai bên.</Li>
      </Ul>
    </VText>
  ),
  // The quoted line must match the one the seller is told to look for in
  // cash_deposit_verification_instruction. Seller and ref tie the receipt to one trade, and the
  // order of the steps matters: write first, then tear, then photograph both halves.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Viết lên biên lai: "{COIN} từ {seller}, {ref}, {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>Xé đôi biên lai.</Li>
        <Li>Chụp rõ CẢ HAI nửa và tải ảnh lên tại đây.</Li>
      </Ol>
    </VText>
  ),
  // What the seller checks against the buyer's instructions above. The written line counts in
  // whatever language it is in, because the buyer may have followed the instructions in another
  // language than the seller reads. The root is a fragment, since a paragraph and a list stand
  // side by side.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Chỉ xác nhận thanh toán khi ảnh biên lai có:</VText>
      <Ol>
        <Li>
          dòng chữ "{COIN} từ {seller}, {ref}, {siteName()} (IRREVERSIBLE)", bằng ngôn ngữ nào cũng được
        </Li>
        <Li>đủ hai nửa của biên lai đã xé, thấy rõ</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Biên lai thanh toán',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Nhắn cho ${user}`,
  upload_proof: 'Biên lai thanh toán',
  chat_picture_seen_by: 'Người mua xem được ảnh này, và cả bộ phận hỗ trợ nếu có khiếu nại.',
  upload_proof_desc:
    'Ảnh biên lai giúp người bán kiểm tra khoản thanh toán dễ hơn, và là bằng chứng của bạn nếu có khiếu nại.',
  // Shown with pictures from the partner, and reminds the reader that a picture is not a payment:
  // what counts is the money in the account. trade_no_proofs_of is the text when there are no
  // pictures.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Ảnh do ${partner} gửi. Ảnh có thể bị làm giả nên hãy kiểm tra xem bạn đã thực sự được thanh toán chưa.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} chưa thêm ảnh biên lai.`,
  check_receipt_proof: 'Đây là biên lai thanh toán của tôi',
  other_proof: 'Đây là tài liệu khác',
  images_only: 'Chỉ nhận hình ảnh',
  card_code: 'Mã thẻ quà tặng ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `Đánh giá của ${user}`,
  // Says that this person has left no rating for this trade, naming them. trade_feedback_unrated
  // is the neutral label without a name.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} chưa đánh giá giao dịch này.`,
  trade_feedback_positive: 'Tốt',
  trade_feedback_neutral: 'Bình thường',
  trade_feedback_negative: 'Không tốt',
  trade_feedback_unrated: 'Chưa đánh giá',
  trade_feedback_approved: 'Đã đăng',
  trade_feedback_rejected: 'Không được duyệt',
  trade_feedback_pending: 'Đang xét duyệt',
  review_invitation_mobile_app: 'Bạn thích Vantorix? Hãy đánh giá ứng dụng trên cửa hàng nhé.',

  // Ways to remind
  remind_via_app: 'Qua ứng dụng',
  remind_via_phone: 'Gọi điện',
};
