/*
 * Tells the buyer, the seller or somebody withdrawing money what is happening in a trade and what
 * to do next, in Lao. The keys carry the case, first who reads and then where the trade stands,
 * and the caller picks the entry; no status is examined here. Entries are strings, functions that
 * return strings, or functions that return markup where a sentence has to name a button. Texts for
 * both sides of one status describe the same event, so a change to one usually calls for a look at
 * its counterpart. Variants for bank reports and gift cards follow the general texts.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The three values that a status text may need. An entry typed with it takes out just what it
 * prints, so a caller can build one object and hand it to whichever entry the status selects.
 * Texts about a card, a code or a sender declare their own values instead.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'ຢ່າຟ້າວຈ່າຍເງິນ',
  trade_title_buyer_stopped: 'ຢ່າຈ່າຍເງິນ',
  trade_title_buyer_aborted: 'ການຊື້ຂາຍນີ້ບໍ່ໄດ້ເລີ່ມ',
  trade_title_buyer_awaiting_fiat: 'ຝາກເງິນເຂົ້າກະເປົາເງິນຂອງທ່ານ',
  trade_title_buyer_aborted_fiat: 'ການຊື້ຂາຍນີ້ບໍ່ໄດ້ເລີ່ມ',
  // The one title that is a function, since the seller has to see what to deposit; the other
  // titles are read as plain strings.
  trade_title_seller_awaiting: ({ coin }: Facts) => `ຝາກ ${coin} ທີ່ທ່ານຂາຍ`,
  trade_title_seller_aborted: 'ການຊື້ຂາຍນີ້ບໍ່ໄດ້ເລີ່ມ',
  trade_title_seller_awaiting_fiat: 'ກຳລັງລໍຖ້າເງິນຂອງຜູ້ຊື້',
  trade_title_seller_paid: 'ກວດເບິ່ງວ່າໄດ້ຮັບເງິນແລ້ວ ຫຼື ຍັງ',
  trade_title_seller_card_given: 'ເອົາບັດຂອງຂວັນໄປໃຊ້',
  trade_title_seller_aborted_fiat: 'ການຊື້ຂາຍນີ້ບໍ່ໄດ້ເລີ່ມ',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} ຍັງຕ້ອງຝາກ ${coin} ກ່ອນ. ເມື່ອລັອກໄວ້ໃຫ້ທ່ານແລ້ວ, ພວກເຮົາຈະບອກວິທີຈ່າຍເງິນທັນທີ.`,
  // Differs from trade_now_buyer_awaiting in that no payment step follows: once the coin arrives,
  // the money leaves the buyer's wallet at once. That is why it asks the buyer to make sure
  // beforehand that enough money is available there.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} ຍັງຕ້ອງຝາກ ${coin} ກ່ອນ. ເມື່ອຫຼຽນເຂົ້າ, ທ່ານຈະໄດ້ຮັບທັນທີ ແລະ ${money} ຈະຖືກຫັກຈາກກະເປົາເງິນຂອງທ່ານ. ກະລຸນາກວດໃຫ້ແນ່ໃຈວ່າ ຕອນນັ້ນເງິນທີ່ໃຊ້ໄດ້ໃນນັ້ນພໍ.`,
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} ບໍ່ເຄີຍຖືກລັອກໄວ້ໃຫ້ທ່ານ, ສະນັ້ນ ຢ່າຈ່າຍເງິນ.`,
  // Here the buyer's money is what is lacking. Nothing is locked meanwhile, so the text promises
  // the coin only if the partner still has it when the money suffices.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `ທ່ານຈະຈ່າຍ ${money} ຈາກກະເປົາເງິນ, ແຕ່ເງິນທີ່ໃຊ້ໄດ້ໃນນັ້ນຍັງບໍ່ພໍ. ເມື່ອເງິນພໍແລ້ວ, ທ່ານຈະໄດ້ຮັບ ${coin} ທັນທີ ຖ້າຕອນນັ້ນ ${partner} ຍັງມີຢູ່.`,
  trade_now_buyer_aborted_fiat: 'ພວກເຮົາບໍ່ໄດ້ຫັກເງິນຈາກກະເປົາເງິນຂອງທ່ານ. ຖ້າທ່ານໂອນເງິນຝາກໄປແລ້ວ, ເງິນຈະເຂົ້າກະເປົາເງິນນັ້ນ.',
  // ButtonName gets the button's key, so the sentence does not carry a typed copy of the label
  // that could drift away from the button.
  trade_now_buyer_unpaid: () => (
    <VText>
      ໂອນຈຳນວນນີ້ໃຫ້ພໍດີ ໄປບັນຊີຂ້າງລຸ່ມ ແລ້ວກົດ <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Speaks first to a buyer who has already paid, because paying twice is the costly mistake after
  // a trade is reopened. Keep that order when rewording.
  trade_now_buyer_reopened: () => (
    <VText>
      ຖ້າທ່ານຈ່າຍເງິນແລ້ວ, ຢ່າຈ່າຍອີກ: ພຽງແຕ່ກົດ <ButtonName of="trade_mark_as_paid" />. ຖ້າຍັງບໍ່ທັນຈ່າຍ, ໃຫ້ຈ່າຍຈຳນວນນີ້ໃຫ້ພໍດີກ່ອນ.
    </VText>
  ),
  // Holds back the payment instructions until the terms are read; trade_now_buyer_to_confirm does
  // the same for a form.
  trade_now_buyer_terms: ({ partner }: Facts) => `ອ່ານເງື່ອນໄຂຂອງ ${partner} ກ່ອນ. ແລ້ວພວກເຮົາຈະບອກວິທີຈ່າຍເງິນ.`,
  trade_now_buyer_to_confirm: 'ຕື່ມແບບຟອມຂ້າງລຸ່ມກ່ອນ. ແລ້ວພວກເຮົາຈະບອກວິທີຈ່າຍເງິນ.',
  // Word for word the text of trade_now_buyer_unpaid, under a key of its own for a buyer who has
  // accepted the trade first. A new wording belongs in both.
  trade_now_buyer_picked: () => (
    <VText>
      ໂອນຈຳນວນນີ້ໃຫ້ພໍດີ ໄປບັນຊີຂ້າງລຸ່ມ ແລ້ວກົດ <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable: 'ຕອບຮັບສະເພາະເມື່ອທ່ານໂອນຈຳນວນນີ້ໄດ້ດຽວນີ້ເລີຍ. ແລ້ວພວກເຮົາຈະບອກບ່ອນຈ່າຍເງິນ.',
  // Covers two readers: one who has not paid and must not, and one who has and must say so before
  // the time is up, through the button whose label is trade_paid_already just below. After that
  // the support team decides.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      ພວກເຮົາໄດ້ຢຸດການຊື້ຂາຍນີ້ກັບ {partner} ແລ້ວ, ທ່ານຈຶ່ງບໍ່ຕ້ອງຈ່າຍຫຍັງ. ທ່ານຈ່າຍເງິນໄປແລ້ວບໍ່? ກົດ <ButtonName of="trade_paid_already" />{' '}
      ກ່ອນໝົດເວລາ ແລ້ວທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະຕັດສິນ.
    </VText>
  ),
  trade_paid_already: 'ຂ້ອຍຈ່າຍເງິນໄປແລ້ວ',
  trade_now_buyer_unpicked: 'ຫຼຽນບໍ່ໄດ້ຖືກລັອກໄວ້ໃຫ້ທ່ານອີກແລ້ວ, ສະນັ້ນ ຢ່າຈ່າຍເງິນ.',
  // When the time runs out in this status, the support team steps in; the text does not speak of
  // cancelling. Hence the advice to keep the receipt until the coin is handed over.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} ຕ້ອງກວດວ່າເງິນເຂົ້າແລ້ວ ຈຶ່ງຈະມອບ ${coin} ໃຫ້ທ່ານ. ເກັບໃບຮັບເງິນໄວ້ຈົນກວ່າຈະຮອດຕອນນັ້ນ. ຖ້າໝົດເວລາກ່ອນ, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະເຂົ້າມາກວດ.`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກຳລັງກວດການຊື້ຂາຍນີ້ ແລະ ຈະຕັດສິນ. ໃນລະຫວ່າງນີ້ ${coin} ຍັງຖືກລັອກໄວ້. ຖ້າທີມມີຄຳຖາມ, ໃຫ້ຕອບໃນແຊັດ.`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} ເປັນຂອງທ່ານແລ້ວ.`,
  // The condition matters: the coin goes to the shop only if the shop is still unpaid. The
  // investment text below is conditional in the same way, since by then the purpose may have been
  // settled.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) => `${coin} ເຂົ້າແລ້ວ. ຖ້າທ່ານຍັງບໍ່ທັນຈ່າຍໃຫ້ຮ້ານຄ້າ, ພວກເຮົາຈະໃຊ້ມັນຈ່າຍ.`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} ເຂົ້າແລ້ວ. ຖ້າການລົງທຶນຂອງທ່ານຍັງລໍຖ້າຢູ່, ພວກເຮົາຈະໃຊ້ມັນລົງທຶນ.`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາພົບການຊຳລະເງິນຂອງທ່ານແລ້ວ. ${coin} ເປັນຂອງທ່ານ.`,
  // The coin has gone back to the seller, so a buyer who paid and got nothing back is sent to the
  // support team with the receipt.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຕັດສິນຄືນ ${coin} ໃຫ້ ${partner}. ຖ້າທ່ານຈ່າຍເງິນແລ້ວ ແຕ່ຍັງບໍ່ໄດ້ເງິນຄືນ, ໃຫ້ສົ່ງໃບຮັບເງິນໃຫ້ທີມຊ່ວຍເຫຼືອ.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `ຕອນນີ້ຢ່າຈ່າຍຫຍັງ. ${coin} ກັບຄືນໃຫ້ ${partner} ແລ້ວ.`,
  // Gives the reason that trade_now_buyer_cancelled leaves out: the time ended before the buyer
  // confirmed the payment.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `ໝົດເວລາກ່ອນທີ່ທ່ານຈະຢືນຢັນການຊຳລະເງິນ, ${coin} ຈຶ່ງກັບຄືນໃຫ້ ${partner}. ຕອນນີ້ຢ່າຈ່າຍຫຍັງ.`,

  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `ສົ່ງຈຳນວນນີ້ໄປທີ່ຢູ່ຂ້າງລຸ່ມ. ພວກເຮົາຈະລັອກໄວ້, ຈາກນັ້ນ ${partner} ຈະຈ່າຍເງິນໃຫ້ທ່ານ.`,
  // For a seller whose wallet already holds enough, so a further deposit is not asked for. If the
  // trade still does not start, the button labelled by trade_try_start is the next step.
  trade_now_seller_covered: () => (
    <VText>
      ຕອນນີ້ກະເປົາເງິນຂອງທ່ານມີຫຼຽນພໍແລ້ວ, ບໍ່ຕ້ອງສົ່ງຫຍັງອີກ. ຖ້າອີກຈັກໜ້ອຍການຊື້ຂາຍຍັງບໍ່ເລີ່ມ, ໃຫ້ກົດ <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // A deposit can arrive after the trade has failed to start; the text says that such coin lands
  // in the seller's wallet.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} ຂອງທ່ານຍັງເປັນຂອງທ່ານ. ຖ້າທ່ານສົ່ງໄປທີ່ຢູ່ຂອງການຊື້ຂາຍນີ້ແລ້ວ, ຫຼຽນຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ.`,
  // The seller's side of trade_now_buyer_awaiting_fiat. The coin is not locked while the buyer's
  // money is awaited, so the exchange depends on the seller still having it.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} ຍັງຕ້ອງຝາກເງິນເຂົ້າກະເປົາເງິນຂອງຕົນ. ເມື່ອເງິນເຂົ້າ, ທ່ານຈະໄດ້ຮັບທັນທີ ຖ້າຕອນນັ້ນທ່ານຍັງມີ ${coin} ຢູ່. ຈົນຮອດຕອນນັ້ນ ${coin} ຍັງເປັນຂອງທ່ານ.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `ທ່ານບໍ່ໄດ້ຮັບເງິນ ແລະ ພວກເຮົາບໍ່ໄດ້ເອົາ ${coin} ຈາກທ່ານ.`,
  // The partner is named twice on purpose: once as the one who must pay, once as the one who gets
  // the coin after a confirmation. The second sentence recurs in the reopened and picked texts
  // below, and all should promise the same.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} ຕ້ອງໂອນຈຳນວນນີ້ໃຫ້ທ່ານ. ${partner} ຈະໄດ້ຮັບ ${coin} ຂອງທ່ານ ກໍຕໍ່ເມື່ອທ່ານ ຫຼື ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຢືນຢັນວ່າໄດ້ຮັບການຊຳລະເງິນແລ້ວ.`,
  // Unlike trade_now_seller_unpaid it says that the buyer may have paid already, which matches
  // what trade_now_buyer_reopened tells the buyer.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} ໄດ້ເປີດການຊື້ຂາຍນີ້ຄືນ ແລະ ອາດຈ່າຍເງິນແລ້ວ. ${partner} ຈະໄດ້ຮັບ ${coin} ຂອງທ່ານ ກໍຕໍ່ເມື່ອທ່ານ ຫຼື ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຢືນຢັນວ່າໄດ້ຮັບການຊຳລະເງິນແລ້ວ.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} ຕອບຮັບແລ້ວ ແລະ ກຳລັງໂອນຈຳນວນນີ້ໃຫ້ທ່ານ. ${partner} ຈະໄດ້ຮັບ ${coin} ຂອງທ່ານ ກໍຕໍ່ເມື່ອທ່ານ ຫຼື ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຢືນຢັນວ່າໄດ້ຮັບການຊຳລະເງິນແລ້ວ.`,
  trade_now_seller_pickable: ({ partner }: Facts) => `${partner} ຕ້ອງຕອບຮັບການຊື້ຂາຍກ່ອນ ແລ້ວຈຶ່ງໂອນຈຳນວນນີ້ໃຫ້ທ່ານ.`,
  // The return of the coin has an exception, a buyer who has already paid. It corresponds to the
  // way out that trade_now_buyer_stopped offers the buyer.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `ພວກເຮົາໄດ້ຢຸດການຊື້ຂາຍນີ້ ແລະ ບອກ ${partner} ບໍ່ໃຫ້ຈ່າຍເງິນ. ${coin} ຂອງທ່ານຈະກັບຄືນເຂົ້າກະເປົາເງິນ, ເວັ້ນແຕ່ ${partner} ຈ່າຍເງິນໄປແລ້ວ.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} ຂອງທ່ານກັບຄືນເຂົ້າກະເປົາເງິນແລ້ວ.`,
  // Treats the payment as the buyer's claim: the seller is to look in the receiving account and
  // confirm on seeing exactly this amount. A message from the partner is not enough.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} ບອກວ່າໂອນເງິນແລ້ວ. ກວດບັນຊີທີ່ທ່ານຮັບເງິນ, ແລະ ຢືນຢັນສະເພາະເມື່ອເຫັນຈຳນວນນີ້ພໍດີຢູ່ໃນນັ້ນ. ຖ້າໝົດເວລາກ່ອນ, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະເຂົ້າມາກວດ.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກຳລັງກວດການຊື້ຂາຍນີ້ ແລະ ຈະຕັດສິນ. ໃນລະຫວ່າງນີ້ ${coin} ຂອງທ່ານຍັງຖືກລັອກໄວ້. ຖ້າທ່ານຍັງບໍ່ໄດ້ຮັບເງິນ, ໃຫ້ບອກໃນແຊັດ ແລະ ຕອບຄຳຖາມຂອງທີມຢູ່ບ່ອນນັ້ນ.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `ທ່ານໄດ້ຮັບເງິນ ແລະ ${partner} ໄດ້ຮັບ ${coin} ແລ້ວ.`,
  // Reports a decision that may go against the seller, so it says whom to contact if the money did
  // not arrive; the text for the opposite decision asks the seller to report money that did.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາພົບການຊຳລະເງິນແລ້ວ, ${partner} ຈຶ່ງໄດ້ຮັບ ${coin}. ຖ້າເງິນບໍ່ຮອດທ່ານ, ໃຫ້ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອ.`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຕັດສິນຄືນ ${coin} ເຂົ້າກະເປົາເງິນຂອງທ່ານ. ຖ້າທ່ານໄດ້ຮັບເງິນແລ້ວ, ໃຫ້ບອກທີມຊ່ວຍເຫຼືອ.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin} ຂອງທ່ານກັບຄືນເຂົ້າກະເປົາເງິນແລ້ວ. ຖ້າທ່ານຫາກໄດ້ຮັບເງິນແລ້ວ, ໃຫ້ບອກທີມຊ່ວຍເຫຼືອ.`,
  // Even after a timeout the money may have come, so the seller is asked to tell the support team
  // instead of keeping silent.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} ບໍ່ໄດ້ຢືນຢັນການຊຳລະເງິນທັນເວລາ, ${coin} ຂອງທ່ານຈຶ່ງກັບຄືນເຂົ້າກະເປົາເງິນ. ຖ້າທ່ານຫາກໄດ້ຮັບເງິນແລ້ວ, ໃຫ້ບອກທີມຊ່ວຍເຫຼືອ.`,
  trade_now_withdrawer_unpaid: 'ເບິ່ງຂັ້ນຕອນຕໍ່ໄປໄດ້ໃນລາຍການຖອນຂອງທ່ານ. ຖ້າທ່ານຫາກໄດ້ຮັບເງິນໃນການຊື້ຂາຍນີ້ແລ້ວ, ໃຫ້ບອກທີມຊ່ວຍເຫຼືອ.',
  // A withdrawer is pointed to the withdrawal for the next step, because this trade is just one
  // part of getting the money out.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `ພວກເຮົາໄດ້ຢຸດການຊື້ຂາຍນີ້ ແລະ ບອກ ${partner} ບໍ່ໃຫ້ຈ່າຍເງິນ. ເບິ່ງຂັ້ນຕອນຕໍ່ໄປໄດ້ໃນລາຍການຖອນຂອງທ່ານ.`,
  trade_see_withdrawal: 'ເບິ່ງລາຍການຖອນຂອງທ່ານ',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'ເງິນເຂົ້າແລ້ວ',
  trade_title_paid_to_bank: 'ກຳລັງລໍຖ້າທະນາຄານ',
  // Asks for more than trade_now_buyer_unpaid does: the transfer message and an account in the
  // buyer's own name. The coin is then handed over on the bank's report, without waiting for the
  // seller.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      ໂອນຈຳນວນນີ້ໃຫ້ພໍດີ ໄປບັນຊີຂ້າງລຸ່ມ, ພ້ອມເນື້ອໃນການໂອນ ແລະ ຈາກບັນຊີທີ່ເປັນຊື່ຂອງທ່ານເອງ. ແລ້ວກົດ <ButtonName of="trade_mark_as_paid" />.
      ທ່ານຈະໄດ້ຮັບ {coin} ທັນທີ ເມື່ອທະນາຄານຂອງ {partner} ແຈ້ງວ່າເງິນຂອງທ່ານເຂົ້າແລ້ວ.
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `ທ່ານຈະໄດ້ຮັບ ${coin} ທັນທີ ເມື່ອທະນາຄານຂອງ ${partner} ແຈ້ງວ່າເງິນຂອງທ່ານເຂົ້າແລ້ວ. ເກັບໃບຮັບເງິນໄວ້ຈົນກວ່າຈະຮອດຕອນນັ້ນ.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `ທະນາຄານຂອງ ${partner} ແຈ້ງວ່າເງິນຂອງທ່ານເຂົ້າແລ້ວ. ${coin} ຈະເປັນຂອງທ່ານໃນບໍ່ເທົ່າໃດວິນາທີ.`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} ຕ້ອງໂອນຈຳນວນນີ້ໃຫ້ທ່ານ. ເມື່ອທະນາຄານຂອງທ່ານແຈ້ງວ່າເງິນເຂົ້າ, ພວກເຮົາຈະມອບ ${coin} ໃຫ້ຜູ້ຊື້ແທນທ່ານທັນທີ.`,
  // Two ways lead to the handover: the bank's report, which acts by itself, and the seller, who
  // may release sooner on seeing the exact amount.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} ບອກວ່າໂອນເງິນແລ້ວ. ພວກເຮົາຈະມອບ ${coin} ໃຫ້ຜູ້ຊື້ທັນທີ ເມື່ອທະນາຄານຂອງທ່ານແຈ້ງວ່າເງິນເຂົ້າ. ຖ້າທ່ານເຫັນຈຳນວນນີ້ພໍດີໃນບັນຊີກ່ອນນັ້ນ, ທ່ານມອບເອງກໍໄດ້.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `ທະນາຄານຂອງທ່ານແຈ້ງວ່າຈຳນວນນີ້ເຂົ້າພໍດີແລ້ວ. ${partner} ຈະໄດ້ຮັບ ${coin} ໃນບໍ່ເທົ່າໃດວິນາທີ.`,
  // For money that has reached the seller but is not matched to this buyer with certainty. If it
  // is theirs, the buyer must not send it again, but press the button and ask in the chat.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} ໄດ້ຮັບເງິນກ້ອນໜຶ່ງ ທີ່ອາດແມ່ນຂອງທ່ານ. ຖ້າແມ່ນ, ຢ່າໂອນເງິນອີກ: ໃຫ້ກົດ <ButtonName of="trade_mark_as_paid" /> ແລະ ຖາມ{' '}
      {partner} ໃນແຊັດ.
    </VText>
  ),
  // The same doubt after the trade has ended: the button is now trade_reopen, and the support team
  // is the way out if reopening is no longer possible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} ໄດ້ຮັບເງິນກ້ອນໜຶ່ງ ທີ່ອາດແມ່ນຂອງທ່ານ. ຖ້າແມ່ນ, ຢ່າໂອນເງິນອີກ: ໃຫ້ກົດ <ButtonName of="trade_reopen" />. ຖ້າເຮັດບໍ່ໄດ້ແລ້ວ,
      ໃຫ້ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອ.
    </VText>
  ),
  // The buyer has not yet said that they paid, so the seller is told to ask first. Once the buyer
  // confirms, the decision to hand over the coin is the seller's, because the bank's report did
  // not settle it.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `ທະນາຄານຂອງທ່ານແຈ້ງວ່າມີເງິນເຂົ້າ ເຊິ່ງອາດແມ່ນຂອງ ${partner}, ສະນັ້ນ ໃຫ້ຖາມໃນແຊັດ. ເມື່ອ ${partner} ຢືນຢັນຢູ່ນີ້ວ່າຈ່າຍເງິນແລ້ວ, ທ່ານເປັນຜູ້ຕັດສິນວ່າຈະມອບ ${coin} ໃຫ້ ຫຼື ບໍ່.`,
  // Asks the seller to check the account at once, where the entry above asks them to wait for the
  // buyer's word. If time runs out, the support team looks into it.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `ທະນາຄານຂອງທ່ານແຈ້ງວ່າມີເງິນເຂົ້າ ເຊິ່ງອາດແມ່ນຂອງ ${partner}. ກວດບັນຊີທະນາຄານຂອງທ່ານ, ແລະ ຢືນຢັນສະເພາະເມື່ອເຫັນຈຳນວນນີ້ພໍດີຢູ່ໃນນັ້ນ. ຖ້າໝົດເວລາກ່ອນ, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະເຂົ້າມາກວດ.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `ເງິນນີ້ເຂົ້າບັນຊີຂອງ ${partner} ແລ້ວ. ພວກເຮົາບໍ່ແນ່ໃຈວ່າແມ່ນເງິນຂອງການຊື້ຂາຍນີ້, ${partner} ຈຶ່ງຕ້ອງກວດ.`,
  similar_vtxes_seller: ({ partner }: Facts) => `ນີ້ອາດແມ່ນເງິນທີ່ ${partner} ຈ່າຍ. ທຽບກັບການຊື້ຂາຍນີ້ ແລະ ກວດໃນບັນຊີຂອງທ່ານ.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `ຈາກ: ${name}`,
  // Warns that the sender's name is not the partner's. It names fraud as a possibility, not a
  // fact, and advises asking the support team before the coin is handed over.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `ນີ້ບໍ່ແມ່ນຊື່ຂອງ ${partner}, ອາດເປັນການຫຼອກລວງ. ຖ້າບໍ່ແນ່ໃຈ, ໃຫ້ຖາມທີມຊ່ວຍເຫຼືອກ່ອນມອບຫຼຽນ.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      ຖ້າທ່ານສົ່ງລະຫັດແລ້ວ, ຢ່າສົ່ງລະຫັດອື່ນອີກ: ພຽງແຕ່ກົດ <ButtonName of="trade_mark_as_paid" />. ຖ້າຍັງບໍ່ທັນສົ່ງ, ໃຫ້ປ້ອນລະຫັດຂ້າງລຸ່ມກ່ອນ.
    </VText>
  ),
  // The card is inserted between words as the kind of card, while "this amount" refers to a sum
  // shown elsewhere; the caller has to display that sum beside the text.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      ປ້ອນລະຫັດບັດຂອງຂວັນ {card} ຂອງທ່ານຂ້າງລຸ່ມ. ບັດຕ້ອງມີມູນຄ່າເທົ່າຈຳນວນນີ້. ແລ້ວກົດ <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `ຕອບຮັບສະເພາະເມື່ອທ່ານມີບັດຂອງຂວັນ ${card} ທີ່ມີມູນຄ່າເທົ່າຈຳນວນນີ້ຢູ່ແລ້ວ. ແລ້ວທ່ານປ້ອນລະຫັດຂອງບັດຢູ່ບ່ອນນີ້ໄດ້.`,
  // Takes card instead of money, so it cannot be typed with Facts. Its last sentence is that of
  // trade_now_seller_unpaid: the same two may confirm.
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} ຕ້ອງສົ່ງລະຫັດບັດຂອງຂວັນ ${card} ທີ່ມີມູນຄ່າເທົ່າຈຳນວນນີ້ໃຫ້ທ່ານ. ${partner} ຈະໄດ້ຮັບ ${coin} ຂອງທ່ານ ກໍຕໍ່ເມື່ອທ່ານ ຫຼື ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຢືນຢັນວ່າໄດ້ຮັບການຊຳລະເງິນແລ້ວ.`,
  // The order is the point: redeem first, confirm after. A code that was merely sent does not
  // prove that the card still holds its full value.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} ບອກວ່າສົ່ງລະຫັດບັດຂອງຂວັນ ${card} ແລ້ວ. ເອົາບັດໄປໃຊ້ກ່ອນ, ແລະ ຢືນຢັນສະເພາະເມື່ອທ່ານໄດ້ຮັບມູນຄ່າເຕັມຂອງບັດແລ້ວ.`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} ຕ້ອງເອົາບັດຂອງຂວັນໄປໃຊ້ກ່ອນ ຈຶ່ງຈະມອບ ${coin} ໃຫ້ທ່ານ. ເກັບບັດ ແລະ ໃບຮັບເງິນຂອງບັດໄວ້ຈົນກວ່າຈະຮອດຕອນນັ້ນ. ຖ້າໝົດເວລາກ່ອນ, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະເຂົ້າມາກວດ.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) => `ບັດຂອງຂວັນເປັນຂອງທ່ານ ແລະ ${partner} ໄດ້ຮັບ ${coin} ແລ້ວ.`,
  // Puts the code, the receiver and the full value in one question, so a buyer can catch a
  // mistyped code or a wrong sum before answering.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `ທ່ານສົ່ງລະຫັດ ${code} ໃຫ້ ${partner}. ບັດຂອງຂວັນນີ້ມີມູນຄ່າເຕັມ ${money} ແມ່ນບໍ່?`,
  trade_card_cancel_not_when_sent: 'ຢ່າຍົກເລີກ ຖ້າທ່ານສົ່ງລະຫັດໄປແລ້ວ.',
  // Cancelling does not take the code back: the partner could still redeem the card. That is why a
  // complaint is offered in place of cancelling.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `ຖ້າທ່ານສົ່ງລະຫັດທີ່ຖືກຕ້ອງໄປແລ້ວ, ຢ່າຍົກເລີກ. ຫຼັງຈາກຍົກເລີກ, ${partner} ຍັງເອົາບັດຂອງຂວັນໄປໃຊ້ໄດ້. ໃຫ້ຮ້ອງຮຽນແທນ, ແລ້ວທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະຊ່ວຍທ່ານ.`,
  trade_card_why_unused: 'ເກີດຫຍັງຂຶ້ນກັບບັດຂອງຂວັນ?',
  trade_card_not_sent: 'ຂ້ອຍບໍ່ເຄີຍສົ່ງລະຫັດທີ່ຖືກຕ້ອງ.',
  trade_card_not_redeemed: 'ລະຫັດຍັງບໍ່ຖືກໃຊ້.',
  // A statement the buyer makes about an unused card; trade_card_is_redeemed below is the seller's
  // statement that the card was used and what it was worth.
  trade_card_still_full: ({ money }: Facts) => `ຂ້ອຍກວດແລ້ວວ່າ ບັດຂອງຂວັນຍັງມີເຕັມ ${money}`,
  trade_card_payment: 'ຈ່າຍດ້ວຍບັດຂອງຂວັນ',
  trade_card_send_code: 'ສົ່ງລະຫັດ',
  trade_card_code_sent: ({ code }: Values<'code'>) => `ລະຫັດທີ່ສົ່ງແລ້ວ: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `ຂ້ອຍເອົາບັດໄປໃຊ້ແລ້ວ ແລະ ບັດມີມູນຄ່າ ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `ລັອກ ${coin} ໄວ້ແລ້ວ`,
  trade_buyer_step_money: 'ເງິນພ້ອມແລ້ວ',
  trade_buyer_step_accept: 'ທ່ານຕອບຮັບ',
  trade_buyer_step_pay: 'ທ່ານຈ່າຍເງິນ',
  // The last of the buyer's steps. It names the coin, as the first step does, so the list ends
  // with what was locked at its start.
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `ທ່ານໄດ້ຮັບ ${coin}`,

  // Around the coin
  trade_locked_for_you: 'ລັອກໄວ້ໃຫ້ທ່ານ',
  trade_buyer_is_safe: ({ partner, coin }: Facts) => `ພວກເຮົາລັອກ ${coin} ໄວ້ແລ້ວ, ${partner} ຈຶ່ງເອົາຄືນບໍ່ໄດ້ ໃນຂະນະທີ່ທ່ານຈ່າຍເງິນ.`,
  // In a dispute the lock holds until the support team decides; before that, trade_buyer_is_safe
  // ties it to the time in which the buyer pays.
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} ເອົາ ${coin} ຄືນບໍ່ໄດ້ ໃນຂະນະທີ່ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກຳລັງຕັດສິນ.`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} ຍັງຖືກລັອກໄວ້. ຖ້າການຊຳລະເງິນບໍ່ຖືກຢືນຢັນທັນເວລາ, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະເຂົ້າມາຊ່ວຍ.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `ເວລາທີ່ເຫຼືອ ໃຫ້ ${partner} ຝາກຫຼຽນ`,
  // Time left for the bank of the partner to report, read by the buyer. The seller gets
  // trade_time_own_bank_reports, which needs no name since it speaks of the reader's own bank.
  trade_time_bank_reports: ({ partner }: Facts) => `ເວລາທີ່ເຫຼືອ ໃຫ້ທະນາຄານຂອງ ${partner} ແຈ້ງວ່າເງິນຂອງທ່ານເຂົ້າ`,
  trade_time_own_bank_reports: 'ເວລາທີ່ເຫຼືອ ໃຫ້ທະນາຄານຂອງທ່ານແຈ້ງວ່າເງິນເຂົ້າ',
  trade_buyer_time_to_add_money: 'ເວລາທີ່ເຫຼືອ ໃຫ້ຜູ້ຊື້ຝາກເງິນເຂົ້າກະເປົາເງິນ',
  trade_buyer_time_to_accept: 'ເວລາທີ່ເຫຼືອ ໃຫ້ຜູ້ຊື້ຕອບຮັບ',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} ຂອງທ່ານຢູ່ໃນກະເປົາເງິນແລ້ວ. ໃຊ້ຊື້ ${coin} ດຽວນີ້ບໍ່?`,
  trade_add_money: 'ຝາກເງິນ',
  trade_time_add_money: 'ເວລາທີ່ເຫຼືອໃຫ້ຝາກເງິນ',
  // With given '0.5 BTC' and time '12 ນາທີ' it reads 'ທ່ານສົ່ງ 0.5 BTC. ໃຊ້ເວລາ 12 ນາທີ.', so both
  // values must bring their units.
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `ທ່ານສົ່ງ ${given}. ໃຊ້ເວລາ ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'ເຂົ້າບັນຊີທະນາຄານຂອງທ່ານແລ້ວ',
  trade_payout_cancelled: 'ກັບຄືນເຂົ້າກະເປົາເງິນແລ້ວ',
  trade_payout_failed: 'ຖືກປະຕິເສດ, ກັບຄືນເຂົ້າກະເປົາເງິນແລ້ວ',
  trade_payout_on_its_way: 'ກຳລັງໄປທະນາຄານຂອງທ່ານ',

  // Depositing a coin for a trade
  trade_try_start: 'ກວດດຽວນີ້',

  // Questions before something final
  trade_something_wrong: 'ມີບັນຫາບໍ່?',
  trade_do_not_accept: 'ຂ້ອຍຈ່າຍເງິນດຽວນີ້ບໍ່ໄດ້',
  trade_command_under_way: 'ໃຊ້ເວລາດົນກວ່າປົກກະຕິ. ພວກເຮົາຍັງດຳເນີນການຢູ່, ທ່ານບໍ່ຕ້ອງກົດອີກ.',
  trade_keep: 'ຊື້ຂາຍຕໍ່',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `ທ່ານກຳລັງຊື້ ${coin} ຈາກ ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `ທ່ານກຳລັງຂາຍ ${coin} ໃຫ້ ${partner}`,
  trade_next: ({ partner, money }: Facts) => `ຕໍ່ໄປ: ${partner}, ${money}`,
  // Tells a seller that the handover did not take place and the coin is still locked, so that they
  // do not take the trade for finished.
  trade_not_released: ({ coin }: Facts) => `${coin} ບໍ່ໄດ້ຖືກມອບໃຫ້ຜູ້ຊື້ ແລະ ຍັງຖືກລັອກໄວ້.`,
  // Seen by the buyer, who gives the amount to the partner; the seller's line below says "from" in
  // place of "to".
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} ໃຫ້ ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} ຈາກ ${partner}`,
  // The count is what remains beyond the trades already listed: with 5 open and 3 shown, pass 2 to
  // get 'ອີກ +2'. The plus sign is in the text.
  trade_open_more: ({ count }: Values<'count'>) => `ອີກ +${count}`,
  trade_task_pay: 'ຈ່າຍເງິນດຽວນີ້',
  trade_task_say_paid: 'ຢືນຢັນວ່າທ່ານຈ່າຍເງິນແລ້ວ',
  trade_task_release: 'ກວດວ່າເງິນເຂົ້າ ແລ້ວຈຶ່ງມອບຫຼຽນ',
  trade_task_redeem: 'ເອົາບັດຂອງຂວັນໄປໃຊ້ ແລ້ວຈຶ່ງມອບຫຼຽນ',
  trade_task_deposit: 'ຝາກຫຼຽນຂອງທ່ານ',
  trade_task_prove: 'ເພີ່ມໃບຮັບເງິນຂອງທ່ານ',
  trade_may_be_old: 'ຕອນນີ້ຕິດຕໍ່ເຊີບເວີຂອງພວກເຮົາບໍ່ໄດ້, ຂໍ້ມູນນີ້ອາດປ່ຽນໄປແລ້ວ. ພວກເຮົາກຳລັງພະຍາຍາມຕໍ່ໄປ.',
  trade_not_found: 'ບັນຊີຂອງທ່ານບໍ່ມີການຊື້ຂາຍນີ້. ກວດເລກທີການຊື້ຂາຍ.',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `ທ່ານໂອນ ${money} ໄປ ${account} ແລ້ວບໍ່?`,
  // Describes cancelling once the coin is locked; trade_cancel_before_start is for the time
  // before, when nothing has to be returned.
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${coin} ຈະກັບຄືນໃຫ້ ${partner} ແລະ ທ່ານຈະບໍ່ໄດ້ຮັບຫຍັງ.`,
  trade_cancel_before_start: 'ຍັງບໍ່ມີຫຍັງຖືກລັອກໄວ້. ການຊື້ຂາຍຈະຈົບລົງ ແລະ ທັງສອງຝ່າຍຍັງມີທຸກຢ່າງຄືເກົ່າ.',
  trade_cancel_not_when_paid: 'ຢ່າຍົກເລີກ ຖ້າທ່ານໂອນເງິນໄປແລ້ວ.',
  // For a trade already reported as paid: if the seller has the money, cancelling would give the
  // coin back as well, so the buyer is sent to a complaint.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `ມີການແຈ້ງວ່າການຊື້ຂາຍນີ້ຈ່າຍເງິນແລ້ວ. ຖ້າເງິນຂອງທ່ານຢູ່ກັບ ${partner}, ຢ່າຍົກເລີກ. ໃຫ້ຮ້ອງຮຽນແທນ, ແລ້ວທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະຊ່ວຍທ່ານ.`,
  // Here a complaint would be pointless, since the support team is already looking at the trade;
  // the text says so and just warns against cancelling.
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `ຖ້າ ${partner} ໄດ້ຮັບເງິນແລ້ວ, ຢ່າຍົກເລີກ. ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາກຳລັງກວດການຊື້ຂາຍນີ້ຢູ່ແລ້ວ.`,
  trade_where_is_money: 'ຕອນນີ້ເງິນຂອງທ່ານຢູ່ໃສ?',
  trade_money_not_sent: 'ຢູ່ໃນບັນຊີຂອງຂ້ອຍ. ຂ້ອຍບໍ່ເຄີຍໂອນ.',
  trade_money_returned: 'ເງິນກັບຄືນເຂົ້າບັນຊີຂອງຂ້ອຍແລ້ວ.',
  trade_see_full_amount: ({ money }: Facts) => `ຂ້ອຍເຫັນ ${money} ຄົບເຕັມຈຳນວນຢູ່ໃນນັ້ນ`,
  // A statement the reader confirms: they searched for a transfer bearing this message. The memo
  // has to be the exact one the payer was told to use, or the search proves nothing.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `ຂ້ອຍໄດ້ຊອກຫາການໂອນທີ່ມີເນື້ອໃນ ${memo} ແລ້ວ`,
  trade_release_question: ({ coin }: Facts) => `ມອບ ${coin} ໃຫ້ຜູ້ຊື້ບໍ່?`,
  trade_release_later: 'ຍັງກ່ອນ',
  trade_release_confirm: ({ coin }: Facts) => `ມອບ ${coin} ໃຫ້ຜູ້ຊື້`,
  // Spells out that handing over the coin cannot be undone, which is why the question and its
  // confirming button are separate texts.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} ຈະໄດ້ຮັບ ${coin} ທັນທີ. ທ່ານຈະເອົາຄືນບໍ່ໄດ້.`,
  // The seller declares having checked the receiving account, naming the sum, so that the release
  // rests on the money itself and not on the buyer's message.
  trade_money_is_there: ({ money }: Facts) => `ຂ້ອຍກວດບັນຊີຮັບເງິນຂອງຂ້ອຍແລ້ວ ແລະ ມີ ${money} ຢູ່ໃນນັ້ນ`,
  trade_remind_partner: ({ username }: Values<'username'>) => `ເຕືອນ ${username}`,
  trade_what_happened: 'ເກີດຫຍັງຂຶ້ນ?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `ການຊື້ຂາຍກັບ ${user} ເປັນແນວໃດ?`,
  trade_feedback_words: 'ຄຳເຫັນຂອງທ່ານ, ທຸກຄົນອ່ານໄດ້ (ບໍ່ບັງຄັບ)',
  trade_feedback_send: 'ສົ່ງ',
  survey: 'ແບບສຳຫຼວດ',
};
