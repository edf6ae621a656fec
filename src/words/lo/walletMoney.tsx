/*
 * Supplies the Lao wording for depositing, withdrawing and acting as an agent for a country's
 * money. Callers pick an entry by key: fixed text is a string, text with values is a function
 * returning a string, and text with bold parts or lists is a function returning markup. No entry
 * reads another, so phrases, limits and waiting times repeated across entries must be kept in step
 * by hand. Amounts, fees, dates and durations are inserted untouched, which leaves number
 * formatting and currency signs to the caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `ຝາກ ${currency}`,
  // Labels the choice of paying from a bank other than the named one.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `ທະນາຄານອື່ນທີ່ບໍ່ແມ່ນ ${bankName}`,
  // The amount needs its currency included, since the sentence adds none.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `ກະລຸນາຝາກ ${suggest_amount} ແທນ.`,
  // Promises that we take no deposit fee and warns just of the bank's own charge. It therefore
  // suits only currencies where that holds; the rupee list further down states a charge for each
  // deposit.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `ຝາກ ${currency} ບໍ່ເສຍຄ່າ: Vantorix ບໍ່ເກັບຄ່າທຳນຽມການຝາກ ${currency}. ທະນາຄານຂອງທ່ານອາດເກັບຄ່າໂອນເລັກນ້ອຍ.`,
  // The counterpart for withdrawals without a fee. Where a fee is taken, fiat_withdrawal_costs
  // says so instead, and showing both together would contradict.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `ຖອນ ${currency} ບໍ່ເສຍຄ່າ: Vantorix ບໍ່ເກັບຄ່າທຳນຽມການຖອນ ${currency}. ທະນາຄານຂອງທ່ານອາດເກັບຄ່າໂອນເລັກນ້ອຍ.`,
  // The fee comes out of the amount and is not added on top: withdrawing 100 with a fee of 2 pays
  // out 98.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `ຄ່າທຳນຽມການຖອນແມ່ນ ${fee}. ພວກເຮົາຫັກຈາກຈຳນວນເງິນ.`,
  // Takes no values but is still a function, so the markup is built when it is called. The {'\n'}
  // puts a real newline into the text; a line break in the source would become a single space. The
  // two months before money is returned also stand in the rupee list below, so change both
  // together.
  fiat_deposit_recommendation: () => (
    <VText>
      ພວກເຮົາໄດ້ຮັບເງິນຝາກຫຼາຍພັນລາຍການທຸກມື້. ໃຫ້ໂອນຈຳນວນພໍດີ ພ້ອມເນື້ອໃນການໂອນຕາມທີ່ສະແດງ ເພື່ອໃຫ້ເງິນເຂົ້າກະເປົາເງິນຂອງທ່ານ. ຖ້າຜິດພາດ
      ທ່ານອາດເສຍເງິນ.{'\n'}ເງິນຈາກບັນຊີທະນາຄານທີ່ບໍ່ແມ່ນຂອງທ່ານ ຕ້ອງກວດເພີ່ມ. ຖ້າພວກເຮົາຢືນຢັນເງິນຝາກບໍ່ໄດ້, ຈະສົ່ງຄືນຫຼັງ 2 ເດືອນ.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'ໂອນໃຫ້ພໍດີກັບຈຳນວນທີ່ສະແດງ',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `ໃຫ້ຖືກຈົນເຖິງ ${number_of_digits} ຕົວເລກສຸດທ້າຍ`,
  transaction_not_success_due_to_not_exact_fiat_amount: 'ໂອນຈຳນວນພໍດີ ລວມທັງເສດ, ເພື່ອໃຫ້ພວກເຮົາດຳເນີນການຝາກຂອງທ່ານໄດ້ທັນເວລາ.',
  // No space stands before the bold word because Lao runs words together. The one after it is
  // kept, being on the same source line as the text that follows.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      ການຊື້ຂາຍຂອງທ່ານຈະສຳເລັດ<VText bold>ອັດຕະໂນມັດ</VText> ເມື່ອເງິນເຂົ້າບັນຊີທະນາຄານພາຍໃນເວລາທີ່ກຳນົດ.
    </VText>
  ),
  // The three transfer systems, the minimum of 200 INR, the charge of 10 rupees and the two months
  // are fixed words here, not values. If one of these terms changes, this text has to be edited,
  // along with the same list in the other languages.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>ຈ່າຍເຂົ້າບັນຊີທະນາຄານຂ້າງລຸ່ມຜ່ານ IMPS, NEFT ຫຼື RTGS ເທົ່ານັ້ນ.</Li>
        <Li>ຢ່າຝາກຈາກບັນຊີທະນາຄານຂອງຄົນອື່ນ. ຖ້າພວກເຮົາຢືນຢັນເງິນຝາກບໍ່ໄດ້, ຈະສົ່ງຄືນຫຼັງ 2 ເດືອນ.</Li>
        <Li>ຝາກ ຫຼື ຖອນຢ່າງໜ້ອຍ 200 INR.</Li>
        <Li>ການຝາກ ຫຼື ຖອນແຕ່ລະຄັ້ງເສຍ 10 ຣູປີ.</Li>
      </Ul>
    </VText>
  ),
  // Here address means the bank account number to pay into, as the words before it say, and
  // content is the transfer message. The text asks the payer to copy the message letter for letter
  // and ties automatic confirmation to that, so pass it exactly as it is expected back.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      ໂອນເຂົ້າເລກບັນຊີ <VText bold>{address}</VText> ໂດຍໃສ່ເນື້ອໃນ <VText bold>{content}</VText> ໃຫ້ຄືທຸກຕົວອັກສອນ
      ແລ້ວພວກເຮົາຈະຢືນຢັນການຝາກຂອງທ່ານອັດຕະໂນມັດ.
    </VText>
  ),
  // Returns two sibling paragraphs in a fragment, with no element around them, so spacing between
  // the steps is up to whatever holds them. The space after each colon sits inside the bold part.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>ຂັ້ນຕອນທີ 1: </VText>ເປີດແອັບທະນາຄານຂອງທ່ານ
      </VText>
      <VText>
        <VText bold>ຂັ້ນຕອນທີ 2: </VText>ສະແກນລະຫັດນີ້ ຫຼື ຮູບໜ້າຈໍຂອງມັນ. ທຸກຢ່າງປ້ອນໄວ້ໃຫ້ແລ້ວ.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `ສົ່ງ ${amount}`,
  // Names the currency twice: once for the wallet, once for the single deposit after which paying
  // and receiving are instant.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `ກະເປົາເງິນ ${currency} ຂອງທ່ານເກັບເງິນຂອງທ່ານໄວ້ໃນ Vantorix. ຝາກ ${currency} ເທື່ອດຽວ, ແລ້ວທ່ານຈ່າຍ ແລະ ຮັບເງິນໄດ້ທັນທີ.`,
  // Covers both cases in one text: with enough currency already in the wallet the coin comes at
  // once, otherwise it comes as soon as a deposit arrives. With BTC and INR, each name appears
  // twice, so swapping the two values would turn the meaning round.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `ຖ້າທ່ານມີ ${currency} ພຽງພໍໃນ Vantorix ແລ້ວ, ທ່ານຈະໄດ້ຮັບ ${coin} ທັນທີ. ຖ້າບໍ່ພໍ, ໃຫ້ຝາກເຂົ້າກະເປົາເງິນ ${currency} ຂອງທ່ານໃນ Vantorix: ທ່ານຈະໄດ້ຮັບ ${coin} ທັນທີທີ່ເງິນເຂົ້າ.`,
  // Speaks to the buyer: the coin is the seller's and the currency is "yours". The text opens with
  // a one-word answer, so it has to stand under the question it answers.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `ປອດໄພ. ໃນລະຫວ່າງການຊື້ຂາຍ, ທັງ ${coin} ຂອງຜູ້ຂາຍ ແລະ ${currency} ຂອງທ່ານຖືກລັອກໄວ້ໃນ Vantorix. ພວກເຮົາຢືນຢັນການຊຳລະເງິນຂອງທ່ານ ແລ້ວສົ່ງຫຼຽນເຂົ້າກະເປົາເງິນຂອງທ່ານ.`,
  // Speaks to the seller, so ownership is reversed from the entry above: the coin is "yours" and
  // the currency is the buyer's. It gives the order of the trade: the buyer's money is in the
  // wallet system first, then the coin is handed over.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} ຂອງທ່ານຈະຖືກມອບໃຫ້ຜູ້ຊື້ ກໍຕໍ່ເມື່ອ ${currency} ຂອງຜູ້ຊື້ຢູ່ໃນ Vantorix ແລ້ວເທົ່ານັ້ນ. ຈາກນັ້ນ ${currency} ຈະເຂົ້າກະເປົາເງິນຂອງທ່ານໂດຍກົງ.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `ທ່ານໄດ້ຮັບເງິນຈາກກະເປົາເງິນ Vantorix ຂອງຜູ້ຊື້ ເຂົ້າກະເປົາເງິນຂອງທ່ານ: ໄດ້ທັນທີ ຖ້າຜູ້ຊື້ມີ ${currency} ພຽງພໍຢູ່ບ່ອນນັ້ນ. ຈາກນັ້ນ ທ່ານຖອນເງິນໄປບັນຊີຂອງທະນາຄານເຫຼົ່ານີ້ໄດ້:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ກຳລັງກຽມການຝາກ ${currency} ຂອງທ່ານ`,
  // Unlike the titles around it, this one is an instruction to transfer now. It belongs to the
  // stage where the payer already has somewhere to send the money.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ໂອນ ${currency} ຂອງທ່ານດຽວນີ້`,
  // Pairs in meaning with fiat_deposit_next_verifying, which adds how long the check usually
  // takes.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ພວກເຮົາກຳລັງກວດການຝາກ ${currency} ຂອງທ່ານ`,
  // Says that the money is on its way, not that it has arrived.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} ຂອງທ່ານກຳລັງມາ`,
  // Says that the money is in, so it must not be shown while a check is still running.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} ຂອງທ່ານເຂົ້າແລ້ວ`,
  // Readers see "paused", not "refused". The matching fiat_deposit_next_locked says the money is
  // with us, awaits a check by the team and needs nothing from the user.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ການຝາກ ${currency} ຂອງທ່ານຖືກພັກໄວ້`,
  // The key says illegal, but the user reads that the deposit was refused.
  // fiat_deposit_next_illegal then sends them to support about their money.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ການຝາກ ${currency} ຂອງທ່ານຖືກປະຕິເສດ`,
  // A cancelled deposit may still have been paid, which is why fiat_deposit_next_cancelled tells
  // the user not to send again and to contact support if they already did.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ການຝາກ ${currency} ຂອງທ່ານຍົກເລີກແລ້ວ`,
  // The return is still under way here; the next title is for when it has been sent.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ພວກເຮົາກຳລັງສົ່ງ ${currency} ຄືນໃຫ້ທ່ານ`,
  // Means that we have sent the money back, not that the user has it: fiat_deposit_next_refunded
  // says it may take a few days to arrive.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ພວກເຮົາສົ່ງ ${currency} ຄືນໃຫ້ທ່ານແລ້ວ`,
  successful: 'ສຳເລັດ',
  creation_time: 'ສ້າງເມື່ອ',
  investment_ref: 'ເລກອ້າງອີງ',
  reason: 'ເຫດຜົນ',
  trade_you_received: 'ທ່ານໄດ້ຮັບແລ້ວ',
  go_to_swap: 'ໄປການແລກປ່ຽນ',

  // Ordering a deposit
  fiat_deposit_how_much: 'ທ່ານຢາກຝາກເຂົ້າກະເປົາເງິນເທົ່າໃດ?',
  fiat_deposit_fee: 'ຄ່າທຳນຽມການຝາກ',
  fiat_deposit_you_send: 'ທ່ານໂອນ',
  fiat_deposit_step_pay: 'ຈ່າຍເງິນ',
  // The amount should carry its own currency sign, because the currency value is used only to name
  // the wallet. An amount of 500 alone would read as a bare number.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ຂັ້ນຕໍ່ໄປ ພວກເຮົາຈະບອກວິທີຈ່າຍ ${amount}. ຈາກນັ້ນ ປົກກະຕິເງິນຈະເຂົ້າກະເປົາເງິນ ${currency} ຂອງທ່ານພາຍໃນບໍ່ເທົ່າໃດນາທີ.`,
  // For an account number that belongs to one user alone, where money sent is credited to their
  // wallet. Do not mix it up with fiat_deposit_pre_credit_message, which describes an account for
  // one deposit only and asks for a new deposit each time.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `ເລກບັນຊີນີ້ເປັນຂອງທ່ານຄົນດຽວ. ປົກກະຕິເງິນທີ່ໂອນໄປບ່ອນນັ້ນຈະເຂົ້າກະເປົາເງິນ ${currency} ຂອງທ່ານພາຍໃນບໍ່ເທົ່າໃດນາທີ.`,
  // A question about which of the user's accounts at this bank they pay from, so the bank must be
  // known before it is shown.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `ທ່ານຈ່າຍຈາກບັນຊີ ${bankName} ໃດ?`,
  fiat_deposit_choose_account: 'ເລືອກບັນຊີຂອງທ່ານ',
  // Labels the user's own account at the named bank, as opposed to the account we receive on.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `ບັນຊີຂອງທ່ານຢູ່ ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'ພວກເຮົາກຳລັງກຽມບັນຊີໃຫ້ທ່ານໂອນເງິນເຂົ້າ.',
  fiat_deposit_unfinished: 'ການຝາກນີ້ຍັງເປີດຢູ່. ຖ້າທ່ານຍັງບໍ່ທັນຈ່າຍ, ໃຫ້ຈ່າຍ ຫຼື ຍົກເລີກກ່ອນເລີ່ມການຝາກໃໝ່.',
  fiat_deposit_next_ready:
    'ໂອນເປັນກ້ອນດຽວ ແລະ ບອກພວກເຮົາຢູ່ນີ້ວ່າທ່ານຈ່າຍແລ້ວ, ພາຍໃນ 10 ນາທີຫຼັງຈາກເລີ່ມ ຫຼື ລອງໃໝ່. ປົກກະຕິເງິນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານໃນອີກບໍ່ເທົ່າໃດນາທີ.',
  fiat_deposit_next_ready_online: 'ຈ່າຍພາຍໃນ 10 ນາທີຫຼັງຈາກເລີ່ມ ຫຼື ລອງໃໝ່. ປົກກະຕິເງິນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານໃນອີກບໍ່ເທົ່າໃດນາທີ.',
  fiat_deposit_next_informed: 'ພວກເຮົາກຳລັງຊອກຫາເງິນຂອງທ່ານຢູ່ທະນາຄານຂອງພວກເຮົາ. ປົກກະຕິເງິນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານພາຍໃນບໍ່ເທົ່າໃດນາທີ.',
  fiat_deposit_next_verifying: 'ພວກເຮົາກຳລັງກວດການຊຳລະເງິນຂອງທ່ານ. ປົກກະຕິເງິນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານພາຍໃນບໍ່ເທົ່າໃດນາທີ.',
  fiat_deposit_next_longer: 'ເງິນຢູ່ກັບພວກເຮົາແລ້ວ ແລະ ພວກເຮົາຍັງກວດຢູ່. ທ່ານບໍ່ຕ້ອງເຮັດຫຍັງ.',
  fiat_next_unknown: 'Vantorix ເວີຊັນນີ້ສະແດງສະຖານະນີ້ບໍ່ໄດ້. ເປີດເວີຊັນຫຼ້າສຸດ ຫຼື ຖາມທີມຊ່ວຍເຫຼືອ.',
  fiat_deposit_next_ownership: 'ເງິນຢູ່ກັບພວກເຮົາແລ້ວ. ພວກເຮົາກຳລັງກວດຫຼັກຖານຂອງທ່ານ. ຖ້າຫຼັກຖານຜ່ານ, ເງິນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ.',
  fiat_deposit_next_locked: 'ເງິນຢູ່ກັບພວກເຮົາແລ້ວ. ທີມຂອງພວກເຮົາຕ້ອງກວດກ່ອນເງິນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ. ທ່ານບໍ່ຕ້ອງເຮັດຫຍັງ.',
  fiat_deposit_next_unproven: 'ເງິນຢູ່ກັບພວກເຮົາແລ້ວ. ໃຫ້ສະແດງວ່າບັນຊີທີ່ທ່ານໃຊ້ຈ່າຍເປັນຂອງທ່ານ. ເມື່ອຫຼັກຖານຜ່ານ, ເງິນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ.',
  fiat_deposit_next_arriving: 'ເງິນຢູ່ກັບພວກເຮົາແລ້ວ ແລະ ພວກເຮົາກຳລັງເອົາເຂົ້າກະເປົາເງິນຂອງທ່ານ.',
  fiat_deposit_next_cancelled: 'ຢ່າໂອນເງິນນີ້ອີກ. ຖ້າທ່ານໂອນໄປແລ້ວ, ໃຫ້ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອ.',
  fiat_deposit_next_failed: 'ພວກເຮົາບໍ່ໄດ້ຮັບເງິນ. ຖ້າທ່ານຈ່າຍແລ້ວ, ໃຫ້ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອກ່ອນລອງໃໝ່.',
  fiat_deposit_next_illegal: 'ພວກເຮົາຮັບເງິນນີ້ບໍ່ໄດ້. ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອກ່ຽວກັບເງິນຂອງທ່ານ.',
  fiat_deposit_next_refunding: 'ພວກເຮົາກຳລັງຄືນເງິນຜ່ານຊ່ອງທາງເກົ່າທີ່ທ່ານໃຊ້ຈ່າຍ. ອາດໃຊ້ເວລາສອງສາມມື້ຈຶ່ງຮອດ.',
  fiat_deposit_next_refunded: 'ພວກເຮົາຄືນເງິນແລ້ວ ຜ່ານຊ່ອງທາງເກົ່າທີ່ທ່ານໃຊ້ຈ່າຍ. ອາດໃຊ້ເວລາສອງສາມມື້ຈຶ່ງຮອດ.',
  fiat_deposit_step_check: 'ພວກເຮົາກວດ',
  fiat_deposit_step_wallet: 'ເຂົ້າກະເປົາເງິນ',
  fiat_deposit_time: 'ເວລານັບແຕ່ທ່ານເລີ່ມ',
  fiat_deposit_over_at: 'ສິ້ນສຸດເມື່ອ',
  fiat_deposit_try_less: 'ທະນາຄານຂອງທ່ານອາດຈຳກັດຈຳນວນຕໍ່ຄັ້ງ. ທ່ານລອງໜ້ອຍກວ່ານີ້ກໍໄດ້:',
  fiat_deposit_not_found: 'ບໍ່ພົບການຝາກນີ້. ກະເປົາເງິນຂອງທ່ານສະແດງການຝາກທັງໝົດ.',

  // Where a deposit has to go
  fiat_deposit_details: 'ບ່ອນໂອນເງິນ',
  fiat_deposit_instruction: 'ຈ່າຍຈາກບັນຊີທີ່ເປັນຊື່ຂອງທ່ານເອງ.',
  deposit_stanbic_notice_message: 'ການໂອນໄປທະນາຄານ Stanbic ຈາກທະນາຄານອື່ນ ອາດໃຊ້ເວລາເຖິງໜຶ່ງມື້.',
  account_managed_by_vantorix: 'ບັນຊີຂອງ Vantorix',
  certified_bank_account: 'ບັນຊີທະນາຄານທີ່ຢືນຢັນແລ້ວ',
  fiat_deposit_pre_credit_message:
    'ບັນຊີນີ້ເປັນຂອງ Vantorix. ໃຊ້ສຳລັບການຝາກນີ້ເທົ່ານັ້ນ. ເລີ່ມການຝາກໃໝ່ທຸກຄັ້ງທີ່ທ່ານໂອນເງິນເຂົ້າ, ພວກເຮົາຈຶ່ງຮູ້ວ່າແມ່ນເງິນຂອງທ່ານ.',
  fiat_deposit_amount: 'ຈຳນວນເງິນ',
  amount_must_be_exact: 'ໃຫ້ພໍດີກັບຈຳນວນນີ້',
  fiat_deposit_memo: 'ເນື້ອໃນການໂອນ',
  transfer_with_this_content: 'ໃສ່ອັນນີ້ຢ່າງດຽວ',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'ກວດຈຳນວນເງິນ ແລະ ເນື້ອໃນການໂອນກ່ອນ. ຖ້າອັນໃດອັນໜຶ່ງບໍ່ກົງ, ເງິນຂອງທ່ານອາດໃຊ້ເວລາຫຼາຍມື້ຈຶ່ງເຂົ້າ ຫຼື ກັບຄືນໄປບັນຊີທີ່ໂອນມາ.',
  fiat_deposit_confirm_amount_instruction: 'ກວດຈຳນວນເງິນກ່ອນ. ຖ້າທ່ານໂອນຈຳນວນອື່ນ, ເງິນອາດກັບຄືນໄປບັນຊີທີ່ໂອນມາ.',
  fiat_deposit_banks_rest: 'ການໂອນໄປທະນາຄານອື່ນໃນຕອນເດິກ ອາດເຂົ້າໃນຕອນເຊົ້າມື້ຕໍ່ໄປ.',
  fiat_deposit_scan: 'ຫຼື ສະແກນ',
  fiat_deposit_show_code: 'ສະແດງລະຫັດ',
  fiat_deposit_hide_code: 'ເຊື່ອງລະຫັດ',
  pago_movil: 'Pago móvil',
  fee_details: 'ຄ່າທຳນຽມການຝາກ',
  // One step of a fee scale. Values are matched by name, not position: from 0, to 100 and fee 2
  // give "from 0 to 100: 2" in Lao.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `ແຕ່ ${from} ຫາ ${to}: ${fee}`,
  // The last step of a scale, which has no upper end: from 1000 with fee 5 reads "from 1000 up:
  // 5".
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `ແຕ່ ${from} ຂຶ້ນໄປ: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'ຂ້ອຍຈ່າຍເງິນແລ້ວ',
  waiting_for_approval: 'ພວກເຮົາກຳລັງກວດການຊຳລະເງິນຂອງທ່ານ',
  deposit_informed: 'ພວກເຮົາຮູ້ແລ້ວວ່າທ່ານຈ່າຍເງິນ ແລະ ກຳລັງກວດ.',
  fiat_deposit_pay_at_partner: 'ຈ່າຍໃນໜ້າຂອງຄູ່ຮ່ວມງານຂອງພວກເຮົາ',
  fiat_deposit_cancel_now: 'ຍົກເລີກການຝາກ',
  deposit_cancelled_successfully: 'ຍົກເລີກການຝາກຂອງທ່ານແລ້ວ.',
  fiat_deposit_cancel_warning: 'ທ່ານໂອນເງິນໄປແລ້ວບໍ່? ຖ້າແມ່ນ, ຢ່າຍົກເລີກ: ເງິນຈະເຂົ້າໄວກວ່າ ຖ້າການຝາກຍັງເປີດຢູ່.',
  fiat_deposit_cancel_reason: 'ເປັນຫຍັງທ່ານຈຶ່ງຢາກຍົກເລີກ?',
  // The phrase before the colon is passed in, so the caller can style or reuse the same words
  // elsewhere. What follows limits payment to accounts in the user's own name.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money}: ຈາກບັນຊີທີ່ເປັນຊື່ຂອງທ່ານເອງເທົ່ານັ້ນ`,
  // Built like the line above. The entry below with the same name as this value holds a fitting
  // phrase, to take a photo of the receipt; the text then says that we may ask to see it.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: ພວກເຮົາອາດຂໍເບິ່ງ`,
  take_of_payment_proof: 'ຖ່າຍຮູບໃບຮັບເງິນ',
  sent_money: 'ໂອນເງິນ',

  // The proof of a payment
  trade_submit_appendix: 'ໃບຮັບເງິນ',
  fiat_deposit_proof_helps: 'ບອກພວກເຮົາວ່າທ່ານຈ່າຍແນວໃດ, ພວກເຮົາຈຶ່ງພົບເງິນຂອງທ່ານໄວຂຶ້ນ.',
  pay_via: 'ວິທີທີ່ທ່ານຈ່າຍ',
  deposit_mobile_banking: 'ແອັບທະນາຄານໃນມືຖື',
  deposit_ibank: 'ທະນາຄານທາງເວັບ',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'ລະຫັດ USSD',
  offer_payment_method_cash_deposit: 'ເງິນສົດຢູ່ສາຂາ',
  sending_account_number: 'ບັນຊີທີ່ທ່ານໃຊ້ຈ່າຍ',
  sending_phone_number: 'ເບີໂທທີ່ທ່ານໃຊ້ຈ່າຍ',
  image_need_to_be_crystal: 'ທຸກຢ່າງໃນຮູບຕ້ອງອ່ານໄດ້ຊັດເຈນ.',

  // Paying through the bank itself
  stitch_payment_authorization: 'ຈ່າຍຜ່ານທະນາຄານຂອງທ່ານ',
  fiat_deposit_bank_asks: 'ທະນາຄານຂອງທ່ານຈະຂໍໃຫ້ທ່ານອະນຸມັດການຈ່າຍນີ້. ຈາກນັ້ນ ທ່ານຈະກັບມານີ້.',
  payment_authorization_has_been_successful: 'ທະນາຄານຂອງທ່ານອະນຸມັດການຈ່າຍແລ້ວ.',
  payment_authorization_has_failed: 'ທະນາຄານຂອງທ່ານບໍ່ໄດ້ແຈ້ງວ່າອະນຸມັດການຈ່າຍ. ກ່ອນຈ່າຍອີກ, ໃຫ້ກວດວ່າບໍ່ມີເງິນອອກຈາກບັນຊີຂອງທ່ານ.',

  // Withdrawals
  select_withdrawal_type: 'ໃຫ້ພວກເຮົາຈ່າຍເງິນໃຫ້ທ່ານທາງໃດ?',
  fiat_withdrawal_add_new_account: 'ເພີ່ມບັນຊີທະນາຄານ',
  fiat_withdrawal_order_title: 'ການຖອນຂອງທ່ານ',
  fiat_withdrawal_awaiting_title: 'ລໍຖ້າຈ່າຍອອກ',
  sub_payments: 'ຈ່າຍເປັນສ່ວນໆ',
  fiat_withdrawal_how_much: 'ທ່ານຢາກຖອນເທົ່າໃດ?',
  fiat_withdrawal_to_account: 'ໃຫ້ພວກເຮົາໂອນເຂົ້າບັນຊີໃດ?',
  fiat_withdrawal_choose_account: 'ເລືອກ ຫຼື ເພີ່ມບັນຊີທີ່ໃຫ້ພວກເຮົາໂອນເຂົ້າ.',
  // The amount needs its currency, as nothing but the word for "available" goes before it.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `ໃຊ້ໄດ້: ${amount}`,
  fiat_withdrawal_check_note: 'ທ່ານກວດທຸກຢ່າງໄດ້ອີກເທື່ອໜຶ່ງ ກ່ອນເງິນອອກໄປ.',
  fiat_withdrawal_own_name: 'ພວກເຮົາໂອນເຂົ້າບັນຊີທີ່ເປັນຊື່ຂອງທ່ານເອງເທົ່ານັ້ນ.',
  // Expects the bank names joined into one string. An array would print as "A,B" without spaces,
  // and an empty value would leave the colon with nothing after it.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `ໄວທີ່ສຸດຕອນນີ້: ${banks}`,
  fiat_withdrawal_more_accounts: 'ບັນຊີອື່ນໆ',
  fiat_withdrawal_confirm_account: 'ຢືນຢັນບັນຊີນີ້ ເພື່ອໃຊ້',
  fiat_withdrawal_delete_account: 'ເອົາບັນຊີນີ້ອອກບໍ່?',
  fiat_withdrawal_check: 'ກວດການຖອນຂອງທ່ານ',
  fiat_withdrawal_you_get: 'ທ່ານໄດ້ຮັບ',
  // States the amount being withdrawn. What reaches the user can be lower when a fee is deducted,
  // and fiat_withdrawal_you_get labels that figure.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `ຖອນ ${amount}`,
  fiat_withdrawal_by_user: 'ໃຫ້ຜູ້ໃຊ້ອື່ນຈ່າຍໃຫ້ຂ້ອຍ',
  fiat_withdrawal_by_user_explained:
    'ຜູ້ໃຊ້ນັ້ນຈະໂອນເງິນໃຫ້ທ່ານຈາກທະນາຄານຂອງຕົນ. ທ່ານກວດບັນຊີທະນາຄານ ແລ້ວຢືນຢັນ, ຈາກນັ້ນ ຜູ້ໃຊ້ນັ້ນຈະໄດ້ຮັບຈຳນວນດຽວກັນຈາກກະເປົາເງິນຂອງທ່ານ.',
  fiat_withdrawal_next_unconfirmed: 'ເງິນຖືກກັນໄວ້ໃນກະເປົາເງິນຂອງທ່ານ. ເມື່ອທ່ານຢືນຢັນການຖອນແລ້ວ, ພວກເຮົາຈະຊອກຫາຄົນມາຈ່າຍໃຫ້ທ່ານ.',
  fiat_withdrawal_next_awaiting: 'ເງິນຖືກກັນໄວ້ໃນກະເປົາເງິນຂອງທ່ານ. ພວກເຮົາກຳລັງຊອກຫາຄົນມາຈ່າຍໃຫ້ທ່ານ; ອາດໃຊ້ເວລາສອງສາມນາທີ.',
  fiat_withdrawal_next_trade: 'ຜູ້ໃຊ້ອື່ນກຳລັງຈ່າຍໃຫ້ທ່ານ. ກວດບັນຊີທະນາຄານຂອງທ່ານ: ເມື່ອເງິນເຂົ້າແລ້ວ, ໃຫ້ຢືນຢັນໃນການຊື້ຂາຍ.',
  fiat_withdrawal_next_processing: 'ເງິນຖືກກັນໄວ້ໃນກະເປົາເງິນຂອງທ່ານ. ພວກເຮົາກຳລັງກຽມໂອນໄປທະນາຄານຂອງທ່ານ.',
  fiat_withdrawal_next_pending: 'ເງິນກຳລັງໄປທະນາຄານຂອງທ່ານ.',
  fiat_withdrawal_next_delivered: 'ພວກເຮົາໂອນເງິນໄປບັນຊີຂອງທ່ານແລ້ວ. ທະນາຄານຂອງທ່ານອາດໃຊ້ເວລາໜ້ອຍໜຶ່ງຈຶ່ງສະແດງ.',
  fiat_withdrawal_next_paid_by_user: 'ຜູ້ໃຊ້ອື່ນໂອນເງິນໄປບັນຊີຂອງທ່ານແລ້ວ.',
  fiat_withdrawal_next_cancelled: 'ບໍ່ມີເງິນຖືກໂອນ. ເງິນກັບຄືນເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.',
  fiat_withdrawal_next_error: 'ພວກເຮົາໂອນເຂົ້າບັນຊີນີ້ບໍ່ໄດ້. ເງິນກັບຄືນເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ. ປ່ຽນບັນຊີ ເພື່ອລອງໃໝ່.',
  fiat_withdrawal_next_partly: 'ໂອນເງິນໄປແລ້ວສ່ວນໜຶ່ງ ຕາມທີ່ເຫັນຂ້າງລຸ່ມ. ສ່ວນທີ່ເຫຼືອກັບຄືນເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.',
  fiat_withdrawal_next_rest:
    'ໂອນເງິນໄປແລ້ວສ່ວນໜຶ່ງ ຕາມທີ່ເຫັນຂ້າງລຸ່ມ. ສ່ວນທີ່ເຫຼືອກັບຄືນເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ. ປ່ຽນບັນຊີ ເພື່ອໂອນສະເພາະສ່ວນທີ່ເຫຼືອອີກຄັ້ງ.',
  fiat_withdrawal_next_rest_prepared: 'ໂອນເງິນໄປແລ້ວສ່ວນໜຶ່ງ ຕາມທີ່ເຫັນຂ້າງລຸ່ມ. ພວກເຮົາກຳລັງກຽມໂອນສ່ວນທີ່ເຫຼືອ.',
  fiat_withdrawal_next_rest_pending: 'ໂອນເງິນໄປແລ້ວສ່ວນໜຶ່ງ ຕາມທີ່ເຫັນຂ້າງລຸ່ມ. ສ່ວນທີ່ເຫຼືອກຳລັງໂອນໄປທະນາຄານຂອງທ່ານ.',
  // The duration must include its unit in Lao and no full stop, since one follows here. It is
  // worded as the usual time, not a promise; fiat_withdrawal_takes_longer is for when it has
  // passed.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `ເວລາປົກກະຕິຈົນຮອດທະນາຄານຂອງທ່ານ: ${duration}.`,
  fiat_withdrawal_takes_longer: 'ໃຊ້ເວລາດົນກວ່າປົກກະຕິ. ຖ້າທ່ານກັງວົນ, ໃຫ້ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອ.',
  fiat_withdrawal_step_prepare: 'ກຳລັງກຽມ',
  fiat_withdrawal_step_send: 'ກຳລັງໄປ',
  fiat_withdrawal_step_bank: 'ຮອດທະນາຄານ',
  fiat_withdrawal_time: 'ເວລານັບແຕ່ທ່ານເລີ່ມ',
  fiat_withdrawal_open_trade: 'ເປີດການຊື້ຂາຍ',
  fiat_withdrawal_not_found: 'ບໍ່ພົບການຖອນນີ້. ກະເປົາເງິນຂອງທ່ານສະແດງການຖອນທັງໝົດ.',

  // Agents
  deposit_ads: 'ການຝາກ',
  withdrawal_ads: 'ການຖອນ',
  total_bonus: 'ໂບນັດທັງໝົດ',
  include: 'ປະກອບມີ:',
  volume_of_deposits: 'ການຝາກ, ຕາມຈຳນວນເງິນ',
  volume_of_withdrawals: 'ການຖອນ, ຕາມຈຳນວນເງິນ',
  number_of_deposits: 'ການຝາກ, ຕາມຈຳນວນຄັ້ງ',
  number_of_withdrawals: 'ການຖອນ, ຕາມຈຳນວນຄັ້ງ',
  transactions: 'ຄັ້ງ',
  // Names offers by what the customer does: these are the ones that take deposits, in which the
  // agent sells.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `ປະກາດຮັບຝາກ ${currency}`,
  // The reverse of the line above: the customer withdraws and the agent buys.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `ປະກາດຮັບຖອນ ${currency}`,
  // Takes the token's name, not the currency's. The two are separate values throughout the agent
  // texts, even though agency_landing_text sets them equal in worth.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `ເພື່ອເປັນຕົວແທນ, ໃຫ້ລົງປະກາດ ${fiat_token}`,
  // States that the agent cancels less than average, so it is true only when your_rate is below
  // avg_rate, for example 2% against 6%. Pass the percent signs with the values, as none are
  // written here.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `ເພີ່ມ ${bonus} ເພາະທ່ານຍົກເລີກການຊື້ຂາຍໜ້ອຍກວ່າ (ຂອງທ່ານ ${your_rate}, ສະເລ່ຍ ${avg_rate})`,
  // The other reason for an extra bonus: the team granted it, so there are no rates to compare.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) => `ເພີ່ມ ${bonus} ຈາກທີມ Vantorix`,
  agency_about: 'ກ່ຽວກັບ',
  agency_offers: 'ປະກາດຂອງຂ້ອຍ',
  agency_today: 'ມື້ນີ້',
  agency_income: 'ລາຍໄດ້',
  agency_banks: 'ທະນາຄານຂອງຂ້ອຍ',
  agency_help_deposit: 'ຊ່ວຍຄົນຝາກເງິນ',
  // Helping someone deposit means selling them the token: they send currency to the agent's bank
  // and get the token in return.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ຂາຍ ${fiat_token} ໃນລາຄາຂອງທ່ານເອງ. ຜູ້ຊື້ຈ່າຍ ${currency} ໃຫ້ທ່ານໂດຍໂອນຜ່ານທະນາຄານ.`,
  agency_help_withdraw: 'ຊ່ວຍຄົນຖອນເງິນ',
  // Helping someone withdraw turns the roles round: the agent buys the token and sends currency to
  // the seller's bank.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ຊື້ ${fiat_token} ໃນລາຄາຂອງທ່ານເອງ. ທ່ານຈ່າຍ ${currency} ໃຫ້ຜູ້ຂາຍໂດຍໂອນຜ່ານທະນາຄານ.`,
  agency_create_deposit_offer: 'ລົງປະກາດຮັບຝາກ',
  agency_create_withdrawal_offer: 'ລົງປະກາດຮັບຖອນ',
  // Names both services at once, so it suits a page that covers deposits and withdrawals together.
  agency_landing_title: ({ currency }: Values<'currency'>) => `ຊ່ວຍຄົນອື່ນຝາກ ແລະ ຖອນ ${currency}`,
  // The fixed rate of 1 to 1 explains the earnings: an agent who sells at 1.01 keeps 0.01 for each
  // token.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `ຕົວແທນຊື້ ແລະ ຂາຍ ${fiat_token}. 1 ${fiat_token} ແມ່ນ 1 ${currency} ໃນກະເປົາເງິນ Vantorix. ທ່ານຕັ້ງລາຄາເອງ ແລະ ສ່ວນຕ່າງເປັນຂອງທ່ານ.`,
  agency_agents: 'ຕົວແທນ',
  agency_deposits: 'ຝາກຜ່ານຕົວແທນ',
  agency_withdrawals: 'ຖອນຜ່ານຕົວແທນ',
  // Ends in a colon without a space, so the caller has to separate it from the step's text.
  agency_step: ({ number }: Values<'number'>) => `ຂັ້ນຕອນທີ ${number}:`,
  // The seller's offer needs a bank account because the buyer's money comes to the agent.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `ລົງປະກາດຂາຍ ${fiat_token} ພ້ອມລາຄາຂອງທ່ານ ແລະ ບັນຊີທະນາຄານທີ່ຢາກຮັບເງິນ.`,
  // From here on the agent's own tokens are locked while the buyer transfers.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `ມີຄົນຮັບປະກາດຂອງທ່ານ. ${fiat_token} ຂອງທ່ານຖືກລັອກໄວ້ ໃນຂະນະທີ່ຜູ້ຊື້ໂອນເງິນໃຫ້ທ່ານ.`,
  // The order matters: the agent first checks that the money has reached the bank account, and
  // only then hands over the token.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `ກວດວ່າເງິນເຂົ້າບັນຊີທະນາຄານຂອງທ່ານແລ້ວ, ຈຶ່ງມອບ ${fiat_token} ໃຫ້ຜູ້ຊື້.`,
  // The buying offer lists banks the agent can transfer to, not an account to receive on.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `ລົງປະກາດຊື້ ${fiat_token} ພ້ອມລາຄາຂອງທ່ານ ແລະ ທະນາຄານທີ່ທ່ານໂອນໄປໄດ້.`,
  // This time it is the seller's token that is locked, and this happens before the agent pays.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `ມີຄົນຮັບປະກາດຂອງທ່ານ. ${fiat_token} ຂອງຜູ້ຂາຍຖືກລັອກໄວ້ໃຫ້ທ່ານ.`,
  // Paying is not the end: the token becomes the agent's once the seller confirms.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `ໂອນເງິນໃຫ້ຜູ້ຂາຍຈາກບັນຊີທະນາຄານຂອງທ່ານເອງ. ເມື່ອຜູ້ຂາຍຢືນຢັນແລ້ວ, ${fiat_token} ເປັນຂອງທ່ານ.`,
  agency_what_you_get: 'ທ່ານໄດ້ຫຍັງ',
  // Measured against a price of exactly 1: selling at 1.02 or buying at 0.98 both earn 0.02 a
  // token, so 500 tokens bring 10.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ສ່ວນຕ່າງຈາກ 1 ${currency}, ສຳລັບທຸກ ${fiat_token} ທີ່ທ່ານຂາຍແພງກວ່າ ຫຼື ຊື້ຖືກກວ່າ.`,
  agency_get_points: 'ຄະແນນສຳລັບທຸກການຝາກ ແລະ ຖອນ. ຄະແນນກຳນົດອັນດັບຂອງທ່ານໃນບັນດາຕົວແທນ.',
  agency_get_bonus: 'ໂບນັດເພີ່ມໃນບາງເດືອນ, ເຊັ່ນ ເມື່ອທ່ານຍົກເລີກການຊື້ຂາຍໜ້ອຍກວ່າຄົນອື່ນ.',
  agency_read_more: 'ອ່ານເພີ່ມ',
  agency_bonus_this_month: 'ໂບນັດເພີ່ມເດືອນນີ້',
  agency_no_bonus_yet: 'ຍັງບໍ່ມີໂບນັດເພີ່ມ.',
  // Contrasts with agency_bonus_this_month, which is a plain label without a figure.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `ເດືອນແລ້ວ: ${bonus}`,
  agency_apr: 'ຜົນຕອບແທນຕໍ່ປີໂດຍປະມານ (APR)',
  agency_apr_needs_capital: 'ປ້ອນເງິນທຶນທີ່ທ່ານໃຊ້ ເພື່ອເບິ່ງການຄາດຄະເນ.',
  agency_apr_meaning: 'ນີ້ແມ່ນສິ່ງທີ່ທ່ານຈະໄດ້ໃນໜຶ່ງປີ ຖ້າທຸກມື້ຄືກັບມື້ຂ້າງລຸ່ມ. ອາດຫຼາຍ ຫຼື ໜ້ອຍກວ່ານີ້.',
  agency_capital: 'ເງິນທຶນທີ່ທ່ານໃຊ້',
  agency_earned: 'ລາຍໄດ້ຈາກປະກາດຂອງທ່ານ',
  agency_days: 'ມື້',
  agency_earned_today: 'ລາຍໄດ້ມື້ນີ້',
  agency_nothing_today: 'ມື້ນີ້ຍັງບໍ່ມີການຊື້ຂາຍທີ່ສຳເລັດ.',
  // The rank is for today only, and the number is inserted without any ending.
  agency_rank: ({ rank }: Values<'rank'>) => `ອັນດັບຂອງທ່ານໃນບັນດາຕົວແທນມື້ນີ້: ${rank}`,
  // A total, whereas the next two entries give the rates at which points are earned.
  agency_points: ({ points }: Values<'points'>) => `ຄະແນນ: ${points}`,
  // The share that grows with money: amount 100 with points 1 means 300 paid earns 3.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `ຄະແນນຕໍ່ທຸກ ${amount}: ${points}`,
  // The share for each payment, whatever its size. At 5 points a payment plus the rate in the
  // example above, one payment of 300 earns 3 + 5 = 8.
  agency_points_for_one: ({ points }: Values<'points'>) => `ຄະແນນຕໍ່ການຊຳລະເງິນແຕ່ລະຄັ້ງ: ${points}`,
  agency_what_are_points: 'ຄະແນນແມ່ນຫຍັງ?',
  agency_points_meaning:
    'ທ່ານໄດ້ຄະແນນສຳລັບທຸກການຝາກ ແລະ ຖອນທີ່ທ່ານຊ່ວຍ: ສ່ວນໜຶ່ງຕາມຈຳນວນເງິນ, ສ່ວນໜຶ່ງຕໍ່ຄັ້ງ. ຄະແນນກຳນົດອັນດັບຂອງທ່ານໃນບັນດາຕົວແທນ.',
  agency_by_day: 'ມື້',
  agency_by_week: 'ອາທິດ',
  agency_by_month: 'ເດືອນ',
  agency_no_income: 'ຍັງບໍ່ມີລາຍໄດ້. ລາຍໄດ້ຈະເລີ່ມຈາກການຊື້ຂາຍທຳອິດທີ່ສຳເລັດ.',
  // Withdrawing this way means selling the token, so without a buyer the user is told to try later
  // or post a selling offer of their own.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `ຕອນນີ້ບໍ່ມີໃຜຊື້ ${fiat_token}. ລອງໃໝ່ພາຍຫຼັງ ຫຼື ລົງປະກາດຂາຍ ${fiat_token} ຂອງທ່ານເອງ.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'ຢືນຢັນເບີໂທຂອງທ່ານ',
  // Gives the reason for confirming a phone number: a single SMS opens the wallet for the named
  // currency.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) => `ພຽງ SMS ດຽວ, ທ່ານກໍໃຊ້ກະເປົາເງິນ ${currency} ໄດ້.`,
  fiat_wallet_verify_documents: 'ຢືນຢັນດ້ວຍເອກະສານປະຈຳຕົວແທນ',
};
