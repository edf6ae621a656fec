/*
 * Holds the Vietnamese texts for a user's wallets: balances, coin deposits and withdrawals, gifts,
 * saved addresses, history, fees and the messages of an amount form. An entry is a plain string
 * when nothing varies, and otherwise a function from an object of named parts to the finished
 * text. Functions whose parts are typed with Values return a template string, while those typed
 * with Nodes return VText markup, so a part there can be an element. Nothing here formats, rounds
 * or checks a part; it goes into the sentence as the caller passed it.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The type is derived from the English table, so a key or a named part that changes on one side
 * has to be checked on the other. The English table comes in through a type import, which is
 * erased when the code is built, so this module doesn't load the English texts.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Ví',
  dashboard_menu_wallet: 'Ví',
  coin_name: 'Loại tiền',
  action: 'Thao tác',
  available: 'Khả dụng',
  frozen: 'Đang khóa',
  detail: 'Chi tiết',
  dashboard_swap: 'Swap',
  supply: 'Cho vay',
  mine_kovra: 'Đào KOVRA',
  rewards: 'Phần thưởng',
  amount_other_coin: 'Chọn coin khác',
  view_balance: 'Xem số dư',
  hide_zero_balances: 'Ẩn ví trống',
  swap_to: 'Swap sang',
  wallet_all_coins: 'Tất cả coin',
  wallet_total: 'Tổng tài sản của bạn',
  wallet_other_coin: 'Xem bằng coin khác',
  wallet_show_balances: 'Hiện số dư',
  wallet_hide_balances: 'Ẩn số dư',
  wallet_last_day: 'trong 24 giờ qua',
  wallet_liability: 'Bạn đang nợ',
  wallet_nothing_yet: 'Chưa có gì ở đây. Coin bạn mua hoặc nhận sẽ hiện tại đây.',
  wallet_buy_first: 'Mua coin đầu tiên',
  wallet_none_found: 'Không tìm thấy loại tiền nào',
  wallet_not_loaded: 'Không tải được số dư của bạn. Tiền của bạn vẫn còn nguyên.',
  wallet_partly_loaded: 'Không tải được toàn bộ số dư nên chưa có tổng.',
  wallet_prices_missing: 'Chưa có đủ giá hiện tại nên chưa có tổng.',
  // The time belongs to the balances on screen, not to the present, because the second sentence
  // says nothing newer could be loaded. With '14:05' it begins 'Đây là số dư lúc 14:05.' The word
  // 'lúc' needs a point in time, so a duration such as '5 phút' wouldn't fit.
  wallet_not_current: ({ time }: Values<'time'>) => `Đây là số dư lúc ${time}. Không tải được số dư mới hơn.`,
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Địa chỉ ${coin} gần đây`,
  coin_detail_learn_and_earn: 'Học và kiếm tiền',
  // The currency closes the sentence and the full stop follows it directly, so 'VND' gives 'Xác
  // minh danh tính để dùng ví VND.'
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Xác minh danh tính để dùng ví ${currency}.`,
  // The words the user has to write by hand stand between two single quotes. The opening quote
  // ends one source line and the bold element starts the next; JSX drops the line break and
  // indentation between them, so the quote sits tight against the words. A space added inside the
  // quotes would look like part of what must be copied.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Để mở khóa số dư, hãy chụp ảnh bạn cầm giấy tờ tùy thân và một tờ giấy viết tay '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  unblock_title: 'Mở khóa số dư',
  unblock_selfie_required: 'Thêm ảnh chân dung của bạn.',
  unblock_note: 'Bạn muốn cho chúng tôi biết thêm điều gì? (không bắt buộc)',
  unblock_send: 'Gửi yêu cầu',
  unblock_sent: 'Chúng tôi đã nhận được yêu cầu của bạn. Chúng tôi sẽ xem ảnh và gửi email cho bạn.',

  // Money of countries
  money_vnd: 'Đồng Việt Nam',
  money_ngn: 'Naira Nigeria',
  money_zar: 'Rand Nam Phi',
  money_inr: 'Rupee Ấn Độ',
  money_idr: 'Rupiah Indonesia',
  money_php: 'Peso Philippines',
  money_khr: 'Riel Campuchia',
  money_lak: 'Kip Lào',
  money_thb: 'Baht Thái Lan',
  money_gbp: 'Bảng Anh',
  money_usd: 'Đô la Mỹ',

  // Deposit coins
  deposit_network_notice: 'Chọn mạng mà bạn dùng để gửi. Coin gửi qua mạng khác sẽ bị mất.',
  withdrawal_network_notice: 'Chọn mạng mà địa chỉ nhận hỗ trợ.',
  deposit_network_question: 'Bạn gửi qua mạng nào?',
  deposit_same_network: 'Chọn đúng mạng này trong ứng dụng mà bạn dùng để gửi. Coin gửi qua mạng khác sẽ bị mất.',
  // Covers a coin that can't be deposited for now, so it ends by asking the user to try later. The
  // entry below is a different case: the coin is open, but the user has no address for it.
  deposit_closed: ({ coin }: Values<'coin'>) => `Hiện chưa nạp được ${coin}. Hãy thử lại sau.`,
  // Speaks of 'this network' without naming it, so the network has to be clear from what surrounds
  // the text.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Bạn chưa có địa chỉ ${coin} trên mạng này.`,
  deposit_address_not_loaded: 'Không tải được địa chỉ của bạn. Vui lòng kiểm tra kết nối rồi thử lại.',
  // Tells the user that the page may be closed, which holds only while the deposit is credited
  // without the page's help. Keep that in mind if the deposit flow changes.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Chúng tôi đang chờ ${coin} của bạn. Coin sẽ tự vào ví, bạn có thể đóng trang này.`,
  your_deposits: 'Các lệnh nạp của bạn',
  // Leaves the network out. Where the same coin has addresses on several networks, coin_address_on
  // below names both.
  coin_address_of: ({ coin }: Values<'coin'>) => `Địa chỉ ${coin} của bạn`,
  // Parts are matched by name, not by position: coin 'USDT' and network 'Tron' give 'Địa chỉ USDT
  // của bạn trên Tron'.
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Địa chỉ ${coin} của bạn trên ${network}`,
  copy_address: 'Sao chép địa chỉ',
  create_address: 'Tạo địa chỉ',
  new_address: 'Địa chỉ mới',
  scan_address_elsewhere: 'Coin nằm trên điện thoại khác hoặc máy tính? Quét mã này ở đó.',
  destination_tag_needed: 'Nhập thẻ đích này cùng với địa chỉ. Nếu thiếu, coin sẽ không đến.',
  // No coin is added after the number, so the part has to bring its own unit: '0,001 BTC' gives
  // 'Ít nhất 0,001 BTC', while a bare '0,001' would leave the unit out.
  network_min_deposit: ({ min }: Values<'min'>) => `Ít nhất ${min}`,
  // As with the minimum above, the unit has to be inside the part.
  network_fee: ({ fee }: Values<'fee'>) => `Phí: ${fee}`,
  network_closed: 'Hiện không dùng được',
  network_of_other_address: 'Địa chỉ không thuộc mạng này',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Ví ${coin} của bạn`,
  // The same minimum is placed twice, first as the least to send and then as the limit below which
  // a deposit is neither credited nor returned. Both come from one part, so they can't disagree.
  // The wording puts the exact minimum on the accepted side: with 10, a deposit of 10 counts and 9
  // is lost.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Nạp ít nhất <VText bold>{min}</VText>. Khoản nạp dưới <VText bold>{min}</VText> sẽ không được ghi nhận hay hoàn
      lại.
    </VText>
  ),
  no_deposits: 'Chưa có lệnh nạp nào',
  to: 'Đến',
  created_at: 'Ngày',

  // Withdraw coins
  withdraw_to_address: 'Đến một địa chỉ',
  withdraw_to_address_description: 'Ví của bạn ở nơi khác hoặc ví của người khác',
  withdraw_to_user: 'Đến người dùng Vantorix',
  withdraw_to_user_description: 'Theo tên người dùng, nhận ngay và miễn phí',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Rút ${coin}`,
  address: 'Địa chỉ',
  destination_tag: 'Thẻ đích',
  fee: 'Phí',
  fees_free: 'miễn phí',
  // The part's name is in capitals and property names are case-sensitive, so a caller that passes
  // 'coin' instead would get 'undefined' between the brackets.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Phí rút (${COIN})`,
  button_submit: 'Tiếp tục',
  network_auto_match_notice: 'Đã nhận ra mạng của địa chỉ này.',
  network_manual_match_required: 'Chọn mạng của địa chỉ này. Nếu không chắc, hãy hỏi người nhận.',
  network_restricted_messsage: 'Mạng này hiện không dùng được. Hãy chọn mạng khác hoặc thử lại sau.',
  network_congestion_exclamation: 'Mạng này đang quá tải',
  network_congestion_warning: 'Coin của bạn có thể mất vài giờ mới đến.',
  i_got_it: 'Đã hiểu',
  withdrawal_you_receive: 'Người nhận sẽ nhận được',
  withdraw_to: 'Đến',
  receiver_name: 'Người nhận',
  receiver_name_not_found: 'Không tìm thấy người nhận nào với địa chỉ này. Vui lòng kiểm tra rồi thử lại.',
  donate_message_title: 'Lời nhắn',
  donate_phone_number_warning: 'Hãy kiểm tra số điện thoại. Chủ của số này có thể nhận số coin.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Đừng gửi coin thẳng đến chương trình gọi vốn hoặc đợt bán token. Bạn sẽ không nhận được token.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Gửi ngay',
  disclaimer: 'Lưu ý',
  derivative_disclaimer_body:
    'Bạn đang gửi coin đến một sàn phái sinh bên ngoài. Bạn có thể mất toàn bộ số tiền bỏ vào và Vantorix không thể lấy lại giúp bạn.',
  derivatives_disclaimer_read_and_agreed: 'Tôi đã đọc và chấp nhận rủi ro',
  give_coin_gift_req_success: 'Quà của bạn đã sẵn sàng. Hãy xác nhận để gửi.',
  lucky_gift_not_confirmed_warning: 'Bạn chưa xác nhận món quà này',

  // Coins that were sent
  sent_coin_unconfirmed_note: 'Coin chỉ rời ví khi bạn xác nhận.',
  sent_coin_signing: 'Đang gửi',
  sent_coin_signing_note: 'Chúng tôi đang chuyển coin của bạn lên mạng.',
  sent_coin_on_its_way: 'Đang trên đường',
  sent_coin_on_its_way_note: 'Mạng đang xác nhận. Bạn có thể đóng trang này.',
  sent_coin_arrived: 'Đã gửi',
  sent_coin_cancelled: 'Đã hủy',
  sent_coin_back_note: 'Coin đã về lại ví của bạn.',
  sent_gift_waits: 'Chờ người nhận',
  sent_gift_waits_note: 'Nếu không ai nhận, coin sẽ về lại ví của bạn.',
  sent_gift_claimed: 'Đã nhận',
  sent_gift_unclaimed: 'Không ai nhận',
  sent_coin_total: 'Rời ví của bạn',
  sent_coin_hash: 'Giao dịch',

  // Saved addresses
  manage_saved_addresses: 'Quản lý địa chỉ đã lưu',
  create_saved_address: 'Lưu địa chỉ',
  create_saved_address_successfully: 'Đã lưu địa chỉ.',
  // The name is the label the user gave the address, and it runs straight into the full stop: 'Ví
  // 2' gives 'Đã xóa Ví 2.'
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `Đã xóa ${address_name}.`,
  saved_address_wrong_code: 'Mã không đúng nên địa chỉ chưa được lưu',
  // A full stop is added after the message, so it should arrive without one; otherwise two stand
  // in a row. 'Mã đã hết hạn' gives 'Mã đã hết hạn. Vào Cài đặt > Địa chỉ đã lưu để kiểm tra.' The
  // path repeats menu names by hand, so it has to follow them if they are renamed.
  saved_address_failed: ({ message }: Values<'message'>) => `${message}. Vào Cài đặt > Địa chỉ đã lưu để kiểm tra.`,
  saved_address_coin: 'Coin',
  saved_address_choose_coin: 'Chọn coin',
  saved_address_name: 'Tên gợi nhớ',
  saved_address_name_example: 'VD: Ví khác của tôi',
  saved_address_tag_info: 'Địa chỉ có kèm thẻ đích (tag hoặc memo)? Hãy nhập vào đây, nếu không bạn có thể mất coin.',
  saved_address_delete: 'Xóa địa chỉ này?',
  // The name opens the sentence, so an empty one would leave it without a subject. The second
  // sentence separates deleting the entry from coins already being sent, which still arrive.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} sẽ không còn trong danh sách của bạn. Coin đang được gửi vẫn sẽ đến nơi.`,
  saved_address_every_coin: 'Mọi coin',
  universal_address_title: 'Một địa chỉ cho mọi coin',
  universal_address_content: 'Bạn có thể dùng địa chỉ này cho mọi coin trên cùng mạng.',
  withdrawal_whitelist: 'Chỉ rút về địa chỉ đã lưu',
  withdrawal_whitelist_on: 'Từ bây giờ, coin của bạn chỉ có thể được gửi đến các địa chỉ đã lưu.',
  withdrawal_whitelist_off: 'Từ bây giờ, coin của bạn có thể được gửi đến bất kỳ địa chỉ nào.',
  withdrawal_whitelist_reason: 'Kẻ đột nhập vào tài khoản cũng không thể gửi coin cho chính họ.',
  withdrawal_whitelist_more: 'Điều gì sẽ thay đổi?',
  withdrawal_whitelist_setting_notice_title: 'Khi bật tính năng này:',
  withdrawal_whitelist_setting_notice_message_1: 'Bạn chỉ có thể rút coin về các địa chỉ đã lưu.',
  withdrawal_whitelist_setting_notice_message_2: 'Bạn cần ứng dụng xác thực để lưu địa chỉ mới.',

  // History
  coin_wallet_deposit: 'Lệnh nạp',
  coin_wallet_withdrawal: 'Lệnh rút',
  coin_withdrawal: 'Lệnh rút',
  coin_gift: 'Quà tặng',
  changes: 'Biến động',
  latest_deposits_and_withdrawals: 'Nạp và rút',
  no_changes: 'Chưa có biến động nào',
  // The file type is a node at the end of the phrase, so a caller can put an element there and not
  // just a word. This one covers every withdrawal; the next covers completed ones.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Tất cả lệnh rút, dạng {downloadType}</VText>
  ),
  // Has the same shape as the entry above, so one caller can fill either with the same part.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Lệnh rút đã hoàn tất, dạng {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Lệnh rút này mất',
  withdrawal_processing_time: 'Lệnh rút này đã xử lý được',
  no_coin_withdrawals: 'Chưa có lệnh rút nào',
  no_coin_gifts: 'Chưa có quà tặng nào',
  // Says 'to' and nothing about what was sent, so it works for an address, a saved name or a user
  // alike.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Đến ${receiver}`,
  history_file_requested: 'Chúng tôi đang gửi tệp đến email của bạn.',
  fiat_deposit_ownership_proof_dialog_title: 'Chứng minh tài khoản là của bạn',
  fiat_deposit_ownership_proof_instruction:
    'Quay một video ngắn trong ứng dụng ngân hàng, thấy rõ tên bạn và khoản thanh toán này.',
  add_ownership_proof_success_notice: 'Chúng tôi đã nhận được video. Chúng tôi sẽ kiểm tra và báo cho bạn.',
  transaction_trade_operation: 'Giao dịch P2P',
  transaction_fiat_withdrawal_operation: 'Rút tiền',
  transaction_deposit_fiat_operation: 'Nạp tiền',
  transaction_coin_withdrawal_operation: 'Rút coin',
  transaction_coin_deposit_operation: 'Nạp coin',
  transaction_coin_gift_operation: 'Quà tặng coin',
  transaction_amm_order_operation: 'Swap',
  transaction_limit_order_operation: 'Swap theo giá bạn đặt',
  transaction_add_liquidity_operation: 'Thêm vào bể thanh khoản',
  transaction_remove_liquidity_operation: 'Rút khỏi bể thanh khoản',
  transaction_open_investment_operation: 'Mở khoản đầu tư',
  transaction_close_investment_operation: 'Đóng khoản đầu tư',
  received_charge: 'Đã nhận thanh toán',
  paid_charge: 'Đã thanh toán',

  // Fees
  fees_of_trade: 'Phí một giao dịch',
  fees_in_price: 'Giá bạn thấy đã bao gồm phí này.',
  fees_swap_at_market_price: 'Swap theo giá thị trường',
  fees_swap_at_own_price: 'Swap theo giá bạn đặt',
  fees_swap_note: 'Bạn luôn thấy phí trước khi xác nhận swap.',
  fees_minimum: 'Tối thiểu',
  fees_none: 'Miễn phí',
  deposit_or_withdraw_coin: 'Nạp hoặc rút coin',
  deposit_or_withdraw_fiat: 'Nạp hoặc rút',
  deposit_fee_each_coin: 'Phí nạp',
  withdrawal_fee_each_coin: 'Phí rút',
  withdraw_fee: 'Phí rút',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Phí tùy theo mức độ bận của từng mạng.',
  // Speaks of a charge by the user's own bank, which is separate from the deposit fee named
  // elsewhere in this table.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Ngân hàng của bạn có thể thu phí riêng khi chuyển ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Nạp ${currency}`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Rút ${currency}`,
  // The currency comes first in the sentence although the country comes first in the type. With
  // currency 'LAK' and country 'Lào' it reads 'Ví LAK chưa có tại Lào.'
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `Ví ${currency} chưa có tại ${country}.`,
  // Unlike the entry above, no country is given as the cause, so the user is sent to support
  // instead.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `Hiện chúng tôi không mở được ví ${currency} cho bạn. Hãy liên hệ bộ phận hỗ trợ.`,
  link_account_unsuccessfully: 'Không liên kết được tài khoản ngân hàng của bạn. Vui lòng thử lại.',
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Giờ bạn có thể mua ${currency}.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Giờ bạn có thể bán ${currency}.`,
  go_to_buy_and_sell: 'Đến thị trường',
  // The text names only the action and the currency. The key speaks of a particular recipient, but
  // the wording doesn't, so the screen has to show who gets the money.
  send_fiat_to_direct_downline: ({ fiatCurrency }: Values<'fiatCurrency'>) => `Gửi ${fiatCurrency}`,
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Bạn có ${balance} ${currency}. Vui lòng nhập không quá số này.`,
  // 'Từ … trở lên' includes the limit: with a minimum of 10, entering 10 is fine. Use it where the
  // check is 'at least'.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Vui lòng nhập từ ${minimum} trở lên.`,
  // 'Nhiều hơn' leaves the limit out: with 10, entering 10 is refused. If it were swapped with the
  // entry above, a user could follow the message and be refused again.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Vui lòng nhập nhiều hơn ${minimum}.`,
  // 'Không quá' includes the limit, so with 100 the user may enter 100.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Vui lòng nhập không quá ${maximum}.`,
  // The currency is put after both numbers, so they should arrive bare. A minimum of 50, an entry
  // of 20 and 'INR' give 'Vui lòng nhập từ 50 INR trở lên. Bạn đã nhập 20 INR.'
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Vui lòng nhập từ ${minimum} ${currency} trở lên. Bạn đã nhập ${currentValue} ${currency}.`,
  // The strict form of the entry above: an entry equal to the minimum also brings up this message,
  // and the two numbers shown are then the same.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Vui lòng nhập nhiều hơn ${minimum} ${currency}. Bạn đã nhập ${currentValue} ${currency}.`,
  // The upper limit itself is allowed, so this belongs to an entry above the maximum, such as 120
  // against 100.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Vui lòng nhập không quá ${maximum} ${currency}. Bạn đã nhập ${currentValue} ${currency}.`,
  // Has no currency part, unlike the three entries above, so both values have to be formatted with
  // their unit beforehand. The comparison is strict: a total equal to the minimum isn't enough.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Tổng phải lớn hơn ${formatted_minimum_value}. Hiện tại là ${formatted_current_value}.`,
  // Ends by telling the user to deposit first, so it fits a currency that can be topped up.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `Bạn không có đủ ${currency} để thực hiện. Hãy nạp thêm trước.`,
  // States the shortage without advice, for places where the next step is offered elsewhere or
  // doesn't apply.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `Bạn không có đủ ${currency}.`,
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Số lượng ${coinName}`,
  by_countries: 'Theo quốc gia',
  leave_blank_to_select_all_countries: 'Để trống để chọn tất cả quốc gia',

  input_invalid_format: 'Nội dung chưa đúng định dạng. Vui lòng kiểm tra lại.',
};
