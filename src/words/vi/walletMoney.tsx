/*
 * Holds the Vietnamese texts for moving a country's money in and out of a wallet, and for the
 * agents who help others do so. Deposits and withdrawals are told by state: one text names the
 * state, and a matching one says where the money is and what the user should do. Choosing the
 * entry for a state is left to the caller, as nothing here looks at a status. Amounts, rates and
 * durations arrive as finished text. The entries that return markup do so for bold words, lists or
 * line breaks.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/**
 * Some rules are written into the wording as fixed figures: 10 minutes to pay, 2 months until an
 * unverified deposit is returned, 200 INR as a minimum and 10 Rs as a fee. Changing such a rule
 * elsewhere doesn't change these texts. The 2 months stand in two entries, and so do the 10
 * minutes, so each pair has to be edited together.
 */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Nạp ${currency}`,
  // Names the bank that is left out, not the one chosen: it's the choice for everyone who doesn't
  // pay from that bank.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Ngân hàng khác, không phải ${bankName}`,
  // Offers another amount in place of the one entered. No currency is added, so the suggestion has
  // to carry it, as in '500.000 VND'.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Vui lòng nạp ${suggest_amount} thay cho số tiền này.`,
  // Separates the platform's fee, which is none, from what the bank may charge. It's only true for
  // a currency with no deposit fee, so the caller has to choose it on that condition.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Nạp ${currency} miễn phí: Vantorix không thu phí nạp ${currency}. Ngân hàng có thể thu một khoản phí chuyển tiền nhỏ.`,
  // The withdrawal side of the entry above. Where a fee does apply, fiat_withdrawal_costs below is
  // the one that fits.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Rút ${currency} miễn phí: Vantorix không thu phí rút ${currency}. Ngân hàng có thể thu một khoản phí chuyển tiền nhỏ.`,
  // Says that the fee comes out of the withdrawn amount instead of being added to it: with a fee
  // of 10 on a withdrawal of 500, 490 reaches the bank.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Mỗi lần rút tốn phí ${fee}, trừ vào số tiền rút.`,
  // Takes no parts but is still a function, so the elements are built when it's called and not
  // when the module loads. JSX joins the source lines with single spaces, so the quoted newline is
  // the one real line break in the text; it parts the advice on paying correctly from the rule on
  // accounts in other names.
  fiat_deposit_recommendation: () => (
    <VText>
      Mỗi ngày chúng tôi nhận hàng nghìn khoản nạp. Để được ghi nhận, hãy chuyển đúng số tiền với đúng nội dung chuyển
      khoản hiển thị. Sai sót có thể khiến bạn mất tiền.{'\n'}Tiền từ tài khoản ngân hàng không đứng tên bạn cần được
      kiểm tra thêm. Khoản nạp không xác minh được sẽ được hoàn lại sau 2 tháng.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Chuyển đúng số tiền hiển thị',
  // Starts in lower case and has no full stop, so it reads as the tail of another phrase. With 3
  // it gives 'chính xác đến 3 chữ số cuối'.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `chính xác đến ${number_of_digits} chữ số cuối`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Chuyển đúng số tiền, kể cả số lẻ, để chúng tôi xử lý lệnh nạp kịp thời.',
  // Promises that the trade completes by itself, on the condition that the money arrives within
  // the allowed time. The bold word stresses that no confirmation is needed.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Giao dịch sẽ <VText bold>TỰ ĐỘNG</VText> hoàn tất khi tiền vào tài khoản ngân hàng trong thời gian cho phép.
    </VText>
  ),
  // Written for India, with its transfer types and rupee amounts fixed in the list, so it doesn't
  // suit another currency. The item about other people's accounts repeats the 2 months from
  // fiat_deposit_recommendation.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Chỉ chuyển đến tài khoản ngân hàng bên dưới qua IMPS, NEFT hoặc RTGS.</Li>
        <Li>
          Không nạp từ tài khoản ngân hàng của người khác. Khoản nạp không xác minh được sẽ được hoàn lại sau 2 tháng.
        </Li>
        <Li>Nạp hoặc rút tối thiểu 200 INR.</Li>
        <Li>Phí 10 Rs cho mỗi lần nạp hoặc rút.</Li>
      </Ul>
    </VText>
  ),
  // The part called address is placed after 'số tài khoản', so it has to be a bank account number
  // and not a coin address. The content is the transfer note, which must be kept unchanged for the
  // payment to be matched automatically.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Chuyển đến số tài khoản <VText bold>{address}</VText> với đúng nội dung <VText bold>{content}</VText> để khoản nạp
      được xác nhận tự động.
    </VText>
  ),
  // Returns two separate VText blocks in a fragment, one for each step. The space after the colon
  // is inside the bold element and is the only one there; without it the label would run into the
  // sentence, as in 'Bước 1:Mở'.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Bước 1: </VText>Mở ứng dụng Mobile Banking
      </VText>
      <VText>
        <VText bold>Bước 2: </VText>Quét mã này hoặc ảnh chụp màn hình của mã. Mọi thông tin được điền sẵn.
      </VText>
    </>
  ),
  // The amount needs its currency with it, since the text adds none.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Chuyển ${amount}`,
  // Explains the wallet by its benefit in a trade: money deposited beforehand is already there
  // when a payment is due.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Ví ${currency} giữ tiền của bạn trên Vantorix. Chỉ cần nạp ${currency} một lần, bạn có thể thanh toán và nhận tiền ngay.`,
  // Answers with two cases. A buyer whose balance already covers the trade gets the coin at once;
  // otherwise the coin comes as soon as a deposit arrives. Coin and currency each appear twice, so
  // use their short names.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Nếu bạn đã có đủ ${currency} trên Vantorix, bạn nhận ${coin} ngay. Nếu chưa, hãy nạp vào ví ${currency} Vantorix: bạn nhận ${coin} ngay khi tiền đến.`,
  // Opens with 'Có.', a yes, so the question shown above it has to be one that a yes answers. It
  // then explains that both sides' holdings are locked during the trade.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Có. ${coin} của người bán và ${currency} của bạn đều được khóa trên Vantorix trong suốt giao dịch. Chúng tôi xác nhận thanh toán và chuyển coin vào ví của bạn.`,
  // The seller's counterpart to the entry above, but without the opening yes. It rests on an order
  // of events: the buyer's money has to be on the platform before the coin is unlocked.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} của bạn chỉ được mở khóa cho người mua khi tiền của người mua đã có trên Vantorix. Số ${currency} đó sẽ vào thẳng ví của bạn.`,
  // Ends with a colon, so a list of banks has to follow it directly. With no banks to list, the
  // last sentence would be left hanging.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Tiền được chuyển từ ví Vantorix của người mua sang ví của bạn: ngay lập tức, nếu ví người mua có đủ ${currency}. Sau đó, bạn có thể rút về tài khoản tại các ngân hàng sau:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Đang chuẩn bị lệnh nạp ${currency}`,
  // The one title in this group that asks the user to act; the others report what is happening or
  // has happened.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Hãy chuyển tiền để nạp ${currency}`,
  // 'Khoản nạp' means the money paid in, while the titles for preparing and cancelling say 'lệnh
  // nạp', the order. Keep the two apart, since an order can exist before any money has been sent.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Đang kiểm tra khoản nạp ${currency}`,
  // The money has been accepted but isn't in the wallet yet, so the user shouldn't look for it in
  // the balance.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Tiền đang được chuyển vào ví ${currency}`,
  // The finished state: 'đã vào' says the money is in the wallet and can be used from there.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Tiền đã vào ví ${currency} của bạn`,
  // Held, not refused. The payment may still be credited after a check, which
  // fiat_deposit_next_locked explains.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Khoản nạp ${currency} đang được giữ lại`,
  // Refused, so unlike the held state it doesn't lead to the wallet; fiat_deposit_next_illegal
  // sends the user to support.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Khoản nạp ${currency} bị từ chối`,
  // Speaks of the order because money may not have been sent at all. The matching next step tells
  // the user not to send any.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Lệnh nạp ${currency} đã hủy`,
  // Differs from the title below by one word: 'Đang' for a refund under way, 'Đã' for one that has
  // been made.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Đang hoàn tiền ${currency} cho bạn`,
  // The refund has been sent, though fiat_deposit_next_refunded still warns that it may take days
  // to arrive.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Đã hoàn tiền ${currency} cho bạn`,
  successful: 'Hoàn tất',
  creation_time: 'Thời gian tạo',
  investment_ref: 'Mã tham chiếu',
  reason: 'Lý do',
  trade_you_received: 'Bạn đã nhận',
  go_to_swap: 'Đến trang swap',

  // Ordering a deposit
  fiat_deposit_how_much: 'Bạn muốn nạp bao nhiêu vào ví?',
  fiat_deposit_fee: 'Phí nạp',
  fiat_deposit_you_send: 'Bạn chuyển',
  fiat_deposit_step_pay: 'Thanh toán',
  // The amount stands without a currency, which here only names the wallet. So '500.000 VND' with
  // currency 'VND' reads correctly, while a bare '500.000' would lack its unit.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Tiếp theo, chúng tôi cho bạn biết cách chuyển ${amount}. Sau khi chuyển, tiền thường vào ví ${currency} của bạn trong vài phút.`,
  // For an account number that belongs to one user, so a payment can be recognised by where it
  // arrives. Don't show it for an account shared between users, where the transfer note does that
  // work.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Số tài khoản này chỉ dành riêng cho bạn. Tiền bạn chuyển đến đây thường vào ví ${currency} của bạn trong vài phút.`,
  // The bank is already known at this point; the question is which of the user's accounts there
  // will pay.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `Bạn chuyển từ tài khoản ${bankName} nào?`,
  fiat_deposit_choose_account: 'Chọn tài khoản của bạn',
  // The heading for entering an account at a bank already chosen, so the name is given and not
  // asked for.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Tài khoản của bạn tại ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Chúng tôi đang chuẩn bị tài khoản nhận tiền cho bạn.',
  fiat_deposit_unfinished:
    'Lệnh nạp này vẫn đang mở. Nếu chưa trả tiền, hãy thanh toán hoặc hủy lệnh này trước khi tạo lệnh khác.',
  fiat_deposit_next_ready:
    'Hãy chuyển trong một lần và báo tại đây là bạn đã trả tiền, trong vòng 10 phút kể từ khi bắt đầu hoặc thử lại. Tiền thường vào ví của bạn sau vài phút.',
  fiat_deposit_next_ready_online:
    'Hãy trả tiền trong vòng 10 phút kể từ khi bắt đầu hoặc thử lại. Tiền thường vào ví của bạn sau vài phút.',
  fiat_deposit_next_informed:
    'Chúng tôi đang tìm khoản thanh toán của bạn tại ngân hàng. Tiền thường vào ví của bạn trong vài phút.',
  fiat_deposit_next_verifying:
    'Chúng tôi đang kiểm tra khoản thanh toán của bạn. Tiền thường vào ví của bạn trong vài phút.',
  fiat_deposit_next_longer: 'Chúng tôi đã nhận được tiền và vẫn đang kiểm tra. Bạn không cần làm gì thêm.',
  fiat_next_unknown:
    'Phiên bản Vantorix này chưa hiển thị được tình trạng này. Hãy mở phiên bản mới nhất hoặc hỏi bộ phận hỗ trợ.',
  fiat_deposit_next_ownership:
    'Chúng tôi đã nhận được tiền và đang kiểm tra bằng chứng của bạn. Nếu bằng chứng được chấp nhận, tiền sẽ vào ví của bạn.',
  fiat_deposit_next_locked:
    'Chúng tôi đã nhận được tiền. Nhân viên của chúng tôi cần kiểm tra trước khi tiền có thể vào ví của bạn. Bạn không cần làm gì thêm.',
  fiat_deposit_next_unproven:
    'Chúng tôi đã nhận được tiền. Hãy chứng minh tài khoản bạn dùng để trả là của bạn. Khi bằng chứng được chấp nhận, tiền sẽ vào ví của bạn.',
  fiat_deposit_next_arriving: 'Chúng tôi đã nhận được tiền và đang chuyển vào ví của bạn.',
  fiat_deposit_next_cancelled: 'Đừng chuyển tiền cho lệnh nạp này. Nếu bạn đã chuyển, hãy liên hệ bộ phận hỗ trợ.',
  fiat_deposit_next_failed:
    'Chúng tôi chưa nhận được khoản thanh toán nào. Nếu bạn đã chuyển tiền, hãy liên hệ bộ phận hỗ trợ trước khi thử lại.',
  fiat_deposit_next_illegal:
    'Chúng tôi không thể nhận khoản thanh toán này. Hãy liên hệ bộ phận hỗ trợ về số tiền của bạn.',
  fiat_deposit_next_refunding:
    'Tiền đang được hoàn lại qua phương thức bạn đã dùng để trả. Có thể mất vài ngày tiền mới đến nơi.',
  fiat_deposit_next_refunded:
    'Tiền đã được hoàn lại qua phương thức bạn đã dùng để trả. Có thể mất vài ngày tiền mới đến nơi.',
  fiat_deposit_step_check: 'Chúng tôi kiểm tra',
  fiat_deposit_step_wallet: 'Vào ví của bạn',
  fiat_deposit_time: 'Thời gian từ khi bạn bắt đầu',
  fiat_deposit_over_at: 'Kết thúc',
  fiat_deposit_try_less:
    'Ngân hàng của bạn có thể giới hạn số tiền mỗi lần chuyển. Bạn cũng có thể thử số tiền nhỏ hơn:',
  fiat_deposit_not_found: 'Không tìm thấy lệnh nạp này. Ví của bạn có đầy đủ các lệnh nạp.',

  // Where a deposit has to go
  fiat_deposit_details: 'Nơi nhận tiền',
  fiat_deposit_instruction: 'Chuyển từ tài khoản đứng tên bạn.',
  deposit_stanbic_notice_message: 'Chuyển tiền từ ngân hàng khác đến Stanbic Bank có thể mất đến một ngày.',
  account_managed_by_vantorix: 'Tài khoản của Vantorix',
  certified_bank_account: 'Tài khoản ngân hàng đã xác minh',
  fiat_deposit_pre_credit_message:
    'Tài khoản này thuộc về Vantorix. Chỉ dùng tài khoản này cho lần nạp này. Hãy tạo lệnh nạp mới mỗi lần nạp để chúng tôi biết đó là tiền của bạn.',
  fiat_deposit_amount: 'Số tiền',
  amount_must_be_exact: 'Đúng số tiền này',
  fiat_deposit_memo: 'Nội dung chuyển khoản',
  transfer_with_this_content: 'Chỉ ghi nội dung này',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Trước tiên, kiểm tra số tiền và nội dung chuyển khoản. Nếu một trong hai không đúng, tiền của bạn có thể mất nhiều ngày mới đến, hoặc bị hoàn về tài khoản bạn đã dùng để trả.',
  fiat_deposit_confirm_amount_instruction:
    'Trước tiên, kiểm tra số tiền. Nếu bạn chuyển số khác, tiền có thể bị hoàn về tài khoản bạn đã dùng để trả.',
  fiat_deposit_banks_rest: 'Chuyển khoản khác ngân hàng vào tối muộn có thể đến sáng hôm sau mới tới.',
  fiat_deposit_scan: 'Hoặc quét mã',
  fiat_deposit_show_code: 'Hiện mã',
  fiat_deposit_hide_code: 'Ẩn mã',
  pago_movil: 'Pago móvil',
  fee_details: 'Phí nạp',
  // One row of a fee table, for a range with both ends. From '0', to '100' and fee '1' give 'Từ 0
  // đến 100: 1'. Whether an amount equal to a shared limit falls in the lower or the upper row
  // isn't said.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `Từ ${from} đến ${to}: ${fee}`,
  // The row for a range without an upper end, usually the last in such a table: from '100' and fee
  // '2' give 'Từ 100: 2'.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `Từ ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Tôi đã chuyển tiền',
  waiting_for_approval: 'Đang kiểm tra khoản thanh toán',
  deposit_informed: 'Chúng tôi đã biết về khoản thanh toán của bạn và đang kiểm tra.',
  fiat_deposit_pay_at_partner: 'Thanh toán trên trang của đối tác',
  fiat_deposit_cancel_now: 'Hủy lệnh nạp',
  deposit_cancelled_successfully: 'Đã hủy lệnh nạp của bạn.',
  fiat_deposit_cancel_warning:
    'Bạn đã chuyển tiền chưa? Nếu rồi thì đừng hủy: tiền đến nhanh hơn khi lệnh nạp vẫn còn hiệu lực.',
  fiat_deposit_cancel_reason: 'Vì sao bạn muốn hủy?',
  // The part is the label of the step and opens the line. The sent_money text fits: 'Chuyển tiền:
  // chỉ từ tài khoản đứng tên bạn'.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: chỉ từ tài khoản đứng tên bạn`,
  // The part has the same name as the entry below, but isn't looked up from it; the caller has to
  // pass that text in. It then reads 'Chụp ảnh biên lai: chúng tôi có thể cần đến'.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: chúng tôi có thể cần đến`,
  take_of_payment_proof: 'Chụp ảnh biên lai',
  sent_money: 'Chuyển tiền',

  // The proof of a payment
  trade_submit_appendix: 'Biên lai thanh toán',
  fiat_deposit_proof_helps: 'Cho chúng tôi biết bạn đã trả bằng cách nào để chúng tôi tìm thấy tiền nhanh hơn.',
  pay_via: 'Cách bạn đã trả tiền',
  deposit_mobile_banking: 'Ứng dụng ngân hàng trên điện thoại',
  deposit_ibank: 'Ngân hàng trực tuyến',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Mã USSD',
  offer_payment_method_cash_deposit: 'Nộp tiền mặt tại quầy',
  sending_account_number: 'Tài khoản bạn đã dùng để trả',
  sending_phone_number: 'Số điện thoại bạn đã dùng để trả',
  image_need_to_be_crystal: 'Mọi thông tin trong ảnh phải đọc được rõ ràng.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Thanh toán qua ngân hàng của bạn',
  fiat_deposit_bank_asks:
    'Ngân hàng của bạn sẽ yêu cầu bạn chấp thuận khoản thanh toán này. Sau đó, bạn sẽ quay lại đây.',
  payment_authorization_has_been_successful: 'Ngân hàng của bạn đã chấp thuận khoản thanh toán.',
  payment_authorization_has_failed:
    'Ngân hàng của bạn chưa báo là đã chấp thuận khoản thanh toán. Trước khi thanh toán lần nữa, hãy kiểm tra xem tài khoản của bạn đã bị trừ tiền chưa.',

  // Withdrawals
  select_withdrawal_type: 'Bạn muốn nhận tiền bằng cách nào?',
  fiat_withdrawal_add_new_account: 'Thêm tài khoản ngân hàng',
  fiat_withdrawal_order_title: 'Lệnh rút của bạn',
  fiat_withdrawal_awaiting_title: 'Đang chờ chuyển tiền',
  sub_payments: 'Chuyển thành nhiều phần',
  fiat_withdrawal_how_much: 'Bạn muốn rút bao nhiêu?',
  fiat_withdrawal_to_account: 'Chuyển tiền về tài khoản nào?',
  fiat_withdrawal_choose_account: 'Chọn hoặc thêm tài khoản nhận tiền.',
  // Shows how much can be withdrawn, with the unit inside the part.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Khả dụng: ${amount}`,
  fiat_withdrawal_check_note: 'Bạn có thể kiểm tra lại mọi thứ trước khi tiền rời ví.',
  fiat_withdrawal_own_name: 'Chúng tôi chỉ chuyển tiền về tài khoản đứng tên bạn.',
  // Takes one string, so several banks have to be joined beforehand, for example 'A, B'. With an
  // empty one, nothing would follow the colon, so leave the line out then.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Hiện nhanh nhất: ${banks}`,
  fiat_withdrawal_more_accounts: 'Xem thêm tài khoản',
  fiat_withdrawal_confirm_account: 'Xác nhận tài khoản này để sử dụng',
  fiat_withdrawal_delete_account: 'Xóa tài khoản này?',
  fiat_withdrawal_check: 'Kiểm tra lệnh rút của bạn',
  fiat_withdrawal_you_get: 'Bạn nhận',
  // Repeats the amount at the moment of submitting, so it should be the same one the user has just
  // checked.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Rút ${amount}`,
  fiat_withdrawal_by_user: 'Nhận tiền từ một người dùng khác',
  fiat_withdrawal_by_user_explained:
    'Họ chuyển tiền cho bạn từ ngân hàng của họ. Bạn kiểm tra tài khoản ngân hàng, rồi xác nhận để chuyển đúng số tiền đó từ ví của bạn cho họ.',
  fiat_withdrawal_next_unconfirmed:
    'Tiền đang được giữ riêng trong ví. Sau khi bạn xác nhận lệnh rút, chúng tôi sẽ tìm người trả tiền cho bạn.',
  fiat_withdrawal_next_awaiting:
    'Tiền đang được giữ riêng trong ví. Chúng tôi đang tìm người chuyển tiền cho bạn, có thể mất vài phút.',
  fiat_withdrawal_next_trade:
    'Một người dùng khác đang chuyển tiền cho bạn. Kiểm tra tài khoản ngân hàng: khi đã nhận được tiền, hãy xác nhận trong giao dịch.',
  fiat_withdrawal_next_processing:
    'Tiền đang được giữ riêng trong ví. Chúng tôi đang chuẩn bị chuyển về ngân hàng của bạn.',
  fiat_withdrawal_next_pending: 'Tiền đang trên đường đến ngân hàng của bạn.',
  fiat_withdrawal_next_delivered:
    'Chúng tôi đã chuyển tiền về tài khoản của bạn. Ngân hàng có thể cần chút thời gian để hiển thị.',
  fiat_withdrawal_next_paid_by_user: 'Một người dùng khác đã chuyển tiền vào tài khoản của bạn.',
  fiat_withdrawal_next_cancelled: 'Không có khoản nào được chuyển đi. Tiền đã về lại ví của bạn.',
  fiat_withdrawal_next_error:
    'Không chuyển được tiền về tài khoản này. Tiền đã về lại ví của bạn. Đổi tài khoản để thử lại.',
  fiat_withdrawal_next_partly:
    'Một phần tiền đã được chuyển đi, như bạn thấy bên dưới. Phần còn lại đã về lại ví của bạn.',
  fiat_withdrawal_next_rest:
    'Một phần tiền đã được chuyển đi, như bạn thấy bên dưới. Phần còn lại đã về lại ví của bạn. Đổi tài khoản để chuyển lại riêng phần còn lại.',
  fiat_withdrawal_next_rest_prepared:
    'Một phần tiền đã được chuyển đi, như bạn thấy bên dưới. Chúng tôi đang chuẩn bị chuyển phần còn lại.',
  fiat_withdrawal_next_rest_pending:
    'Một phần tiền đã được chuyển đi, như bạn thấy bên dưới. Phần còn lại đang trên đường đến ngân hàng của bạn.',
  // 'Sau' needs a length of time with its unit, such as '5 phút', not a clock time. It states what
  // is usual, so a slow withdrawal needs fiat_withdrawal_takes_longer instead.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Tiền thường đến ngân hàng của bạn sau ${duration}.`,
  fiat_withdrawal_takes_longer: 'Lệnh rút này đang lâu hơn bình thường. Hãy liên hệ bộ phận hỗ trợ nếu bạn lo lắng.',
  fiat_withdrawal_step_prepare: 'Chuẩn bị',
  fiat_withdrawal_step_send: 'Đang chuyển',
  fiat_withdrawal_step_bank: 'Đến ngân hàng',
  fiat_withdrawal_time: 'Thời gian từ khi bắt đầu',
  fiat_withdrawal_open_trade: 'Xem giao dịch',
  fiat_withdrawal_not_found: 'Không tìm thấy lệnh rút này. Ví của bạn có tất cả các lệnh rút.',

  // Agents
  deposit_ads: 'Nạp',
  withdrawal_ads: 'Rút',
  total_bonus: 'Tổng thưởng',
  include: 'Bao gồm:',
  volume_of_deposits: 'Nạp, theo số tiền',
  volume_of_withdrawals: 'Rút, theo số tiền',
  number_of_deposits: 'Nạp, theo số lần',
  number_of_withdrawals: 'Rút, theo số lần',
  transactions: 'lần thanh toán',
  // Named from the customer's side: people who deposit buy from the agent, so these are ads in
  // which the agent sells.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Quảng cáo cho người nạp ${currency}`,
  // The reverse of the entry above: people who withdraw sell to the agent, so the agent buys here.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Quảng cáo cho người rút ${currency}`,
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Để trở thành đại lý, hãy tạo quảng cáo ${fiat_token}`,
  // Explains a bonus by comparing two cancellation rates. A bonus of '5 USD', your rate '2%' and
  // an average of '6%' end in '2%, so với mức trung bình 6%'. The sentence says that the user
  // cancels less, so it only makes sense when the first rate is below the second. The percent
  // signs have to come with the parts.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `Thưởng thêm ${bonus} vì bạn ít hủy giao dịch hơn: ${your_rate}, so với mức trung bình ${avg_rate}`,
  // For a bonus given by the team and not worked out from a rate, so there are no figures to
  // compare.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `Thưởng thêm ${bonus} từ đội ngũ Vantorix`,
  agency_about: 'Giới thiệu',
  agency_offers: 'Quảng cáo của tôi',
  agency_today: 'Hôm nay',
  agency_income: 'Thu nhập',
  agency_banks: 'Ngân hàng của tôi',
  agency_help_deposit: 'Giúp mọi người nạp tiền',
  // Two units are in play: fiat_token is what the agent sells from the wallet, and currency is
  // what the buyer sends to the agent's bank account. Swapping them would turn the deal around.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Bán ${fiat_token} theo giá của bạn. Người mua chuyển khoản ${currency} cho bạn.`,
  agency_help_withdraw: 'Giúp mọi người rút tiền',
  // The mirror image of the deposit text: here the agent buys the token and is the one who makes
  // the bank transfer.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Mua ${fiat_token} theo giá của bạn. Bạn chuyển khoản ${currency} cho người bán.`,
  agency_create_deposit_offer: 'Tạo quảng cáo cho người nạp',
  agency_create_withdrawal_offer: 'Tạo quảng cáo cho người rút',
  agency_landing_title: ({ currency }: Values<'currency'>) => `Giúp người khác nạp và rút ${currency}`,
  // States that one token equals one unit of the currency in the wallet, which is what makes an
  // agent's own price a gain or a loss. The ratio is fixed in the wording, so it only suits tokens
  // that follow it.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Đại lý mua và bán ${fiat_token}. 1 ${fiat_token} là 1 ${currency} trong ví Vantorix. Bạn tự chọn giá và hưởng phần chênh lệch.`,
  agency_agents: 'Đại lý',
  agency_deposits: 'Đã nạp qua đại lý',
  agency_withdrawals: 'Đã rút qua đại lý',
  // Ends with a colon, so the step's text comes after it: 1 gives 'Bước 1:'.
  agency_step: ({ number }: Values<'number'>) => `Bước ${number}:`,
  // The first of three steps that have to be shown in order, as the later ones refer to the ad
  // made here. The account named in this step is where buyers will pay.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Tạo quảng cáo bán ${fiat_token} với giá của bạn và tài khoản ngân hàng để nhận tiền.`,
  // The token is locked before the buyer pays, so the agent can't use it elsewhere while the
  // transfer is on its way.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Có người chọn quảng cáo của bạn. ${fiat_token} của bạn được khóa trong khi họ chuyển tiền cho bạn.`,
  // The order in this sentence matters: check the bank account first, then unlock. Once unlocked,
  // the token goes to the buyer.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Kiểm tra tiền đã vào tài khoản ngân hàng của bạn, rồi mở khóa ${fiat_token} cho người mua.`,
  // Starts the withdrawal steps. Here the agent lists banks that can be paid to, not an account
  // for receiving, because the money flows the other way.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Tạo quảng cáo mua ${fiat_token} với giá của bạn và những ngân hàng mà bạn có thể chuyển đến.`,
  // This time it's the other person's token that is locked, so the agent has it secured before
  // sending any money.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Có người chọn quảng cáo của bạn. ${fiat_token} của họ được khóa cho bạn.`,
  // The agent pays from an account of their own, and the token becomes theirs once the seller
  // confirms, not as soon as the transfer is made.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Chuyển tiền cho người bán từ tài khoản ngân hàng của chính bạn. Khi họ xác nhận, ${fiat_token} là của bạn.`,
  agency_what_you_get: 'Quyền lợi của bạn',
  // The gain is measured against a price of 1. Selling one token at 1.02 brings 0.02, and so does
  // buying one at 0.98.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Phần chênh lệch so với 1 ${currency} cho mỗi ${fiat_token} mà bạn bán cao hơn hoặc mua thấp hơn.`,
  agency_get_points: 'Điểm cho mỗi lần nạp và rút. Điểm quyết định thứ hạng của bạn trong số các đại lý.',
  agency_get_bonus: 'Thưởng thêm trong một số tháng, ví dụ khi bạn hủy ít giao dịch hơn người khác.',
  agency_read_more: 'Xem thêm',
  agency_bonus_this_month: 'Thưởng thêm tháng này',
  agency_no_bonus_yet: 'Chưa có thưởng thêm.',
  // Shows last month's figure by itself, with no word on how the bonus came about.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Tháng trước: ${bonus}`,
  agency_apr: 'Lợi nhuận ước tính mỗi năm (APR)',
  agency_apr_needs_capital: 'Nhập số tiền bạn dùng để làm đại lý để xem ước tính.',
  agency_apr_meaning:
    'Đây là kết quả của một năm nếu ngày nào cũng như những ngày dưới đây. Thực tế có thể cao hoặc thấp hơn.',
  agency_capital: 'Số tiền bạn dùng để làm đại lý',
  agency_earned: 'Thu được từ quảng cáo của bạn',
  agency_days: 'Số ngày',
  agency_earned_today: 'Thu được hôm nay',
  agency_nothing_today: 'Hôm nay chưa có giao dịch nào hoàn tất.',
  // A rank for today among the agents, so it has to be read anew each day and not kept as a
  // lasting result.
  agency_rank: ({ rank }: Values<'rank'>) => `Thứ hạng của bạn trong số các đại lý hôm nay: ${rank}`,
  agency_points: ({ points }: Values<'points'>) => `Điểm: ${points}`,
  // One half of how points are earned, by volume: amount '1.000.000 VND' and points 2 give 'Điểm
  // cho mỗi 1.000.000 VND: 2'. The type lists the amount first, as the sentence does.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Điểm cho mỗi ${amount}: ${points}`,
  // The other half, by number of payments and whatever their size. agency_points_meaning describes
  // both halves in words.
  agency_points_for_one: ({ points }: Values<'points'>) => `Điểm cho mỗi lần thanh toán: ${points}`,
  agency_what_are_points: 'Điểm là gì?',
  agency_points_meaning:
    'Bạn nhận điểm cho mỗi lần giúp người khác nạp và rút: một phần theo số tiền, một phần theo số lần. Điểm quyết định thứ hạng của bạn trong số các đại lý.',
  agency_by_day: 'Ngày',
  agency_by_week: 'Tuần',
  agency_by_month: 'Tháng',
  agency_no_income: 'Chưa có thu nhập. Thu nhập bắt đầu từ giao dịch hoàn tất đầu tiên của bạn.',
  // Shown when no buyer for the token can be found, so it offers two ways on: wait, or post an ad
  // to sell and let a buyer come.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Hiện không có ai mua ${fiat_token}. Thử lại sau, hoặc tự tạo quảng cáo bán ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Xác minh số điện thoại',
  // Gives the reason for the phone check and how little it takes. The currency names the wallet
  // that becomes usable afterwards.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Chỉ cần một tin nhắn là bạn có thể dùng ví ${currency}.`,
  fiat_wallet_verify_documents: 'Xác minh bằng giấy tờ tùy thân',
};
