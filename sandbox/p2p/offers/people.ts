/*
 * Supplies the texts with which the sandbox fills its market: accounts by country, feedback lines
 * and offer terms. inviteTraders in traders.ts splits usernames at spaces and the names at commas,
 * so "Thuy Trang" stays one name, while a space inside a username would make two accounts. It
 * opens one account for each username in list order, and the first one gets level 3 and a long
 * past, so moving entries changes who is well known. Names found inside the username are
 * preferred, the longest first: "hoangpham88" becomes Hoang Pham. termsOf works apart from this
 * and chooses among the term lists by side and payment method.
 */
import type { OfferType } from '@/features/p2p/offers/records';
import { said } from '../../core/languages';

/** Those who trade here without a person behind them, by country: names of accounts, and of their owners. */
export const people: Record<string, { usernames: string; given: string; family: string }> = {
  vn: {
    usernames:
      'minhanh hoangpham88 saigon_coin thuytrang quangvinh bachduong ngoclan tuan_p2p hanoi_exchange phuongthao ducmanh anhkhoa thanhle mai_crypto btc_hanoi mekong_otc fast_trade_vn daily_btc quick_coin_dn haiyen_usdt longnguyen cantho_coin ngocanh_p2p binh_minh trade24h vietcoin_desk thuhuong danang_otc khanhlinh kien_crypto hoalan sonha_p2p lamdong_btc quocbao yenvy nhatrang_coin',
    given:
      'Minh Anh,Hoang,Thuy Trang,Quang Vinh,Ngoc Lan,Tuan,Phuong Thao,Duc Manh,Anh Khoa,Mai,Bach Duong,Thanh,Hai Yen,Long,Ngoc Anh,Binh Minh,Thu Huong,Khanh Linh,Kien,Hoa Lan,Son Ha,Quoc Bao,Yen Vy',
    family: 'Nguyen,Tran,Le,Pham,Vu,Dang,Bui',
  },
  ng: {
    usernames:
      'adaeze emeka_coins lagos_desk tobi_fx ngozi_trades kunle99 ibrahim_p2p chioma sade_exchange uche_btc femi_ng amara_pay abuja_otc blessing_pay dayo_p2p zainab_fx portharcourt_btc seun_trades ifeoma naija_usdt yemi_desk halima_coins obinna24 fast_naira kemi_pay tunde_otc',
    given:
      'Adaeze,Emeka,Tobi,Ngozi,Kunle,Ibrahim,Chioma,Sade,Uche,Femi,Amara,Blessing,Dayo,Zainab,Seun,Ifeoma,Yemi,Halima,Obinna,Kemi,Tunde',
    family: 'Okafor,Adeyemi,Eze,Balogun,Musa,Nwosu,Ojo',
  },
  in: {
    usernames:
      'priya_s rohan_usdt mumbai_desk ananya vikram_p2p delhi_exchange kavya_r sanjay77 neha_coins aditya_k ritu_trades karthik bengaluru_otc isha_p2p pune_coins rahul_inr meera_trades quick_upi chennai_desk arnav_btc pooja_usdt hyd_exchange deepak24 sneha_k kolkata_p2p manish_fx',
    given:
      'Priya,Rohan,Ananya,Vikram,Kavya,Sanjay,Neha,Aditya,Ritu,Karthik,Isha,Rahul,Meera,Arnav,Pooja,Deepak,Sneha,Manish',
    family: 'Sharma,Patel,Iyer,Reddy,Singh,Das,Nair',
  },
  za: {
    usernames:
      'sipho_btc lerato capetown_coin pieter_v nomsa_p2p joburg_desk zanele johan_k ayanda durban_otc thabo_coins liezel_p2p rand_desk mpho_btc pretoria_fx anele_pay kyle_usdt sandton24',
    given: 'Sipho,Lerato,Pieter,Nomsa,Zanele,Johan,Ayanda,Thabo,Liezel,Mpho,Anele,Kyle',
    family: 'Dlamini,van Wyk,Nkosi,Botha,Mokoena,Naidoo',
  },
  ke: {
    usernames: 'wanjiku_p2p otieno_btc nairobi_desk achieng mpesa_fast kamau_usdt',
    given: 'Wanjiku,Otieno,Achieng,Kamau,Njeri',
    family: 'Mwangi,Odhiambo,Kiprop,Mutua',
  },
  ve: {
    usernames: 'maria_ccs jose_p2p caracas_desk valentina_btc pago_rapido',
    given: 'Maria,Jose,Valentina,Carlos',
    family: 'Gonzalez,Rodriguez,Perez',
  },
  id: { usernames: 'budi_crypto sari_jkt agus_p2p', given: 'Budi,Sari,Agus', family: 'Santoso,Wijaya,Lestari' },
  ph: { usernames: 'maria_mnl jomar_coins cebu_desk', given: 'Maria,Jomar,Liza', family: 'Santos,Reyes,Cruz' },
  kh: { usernames: 'sokha dara_pp bopha_p2p khmer_coins', given: 'Sokha,Dara,Bopha', family: 'Chan,Sok' },
  la: { usernames: 'noy_vte', given: 'Noy', family: 'Phommachanh' },
  th: { usernames: 'somchai_bkk ploy_th', given: 'Somchai,Ploy', family: 'Srisai,Wongsa' },
  gb: { usernames: 'oliver_ldn grace_uk', given: 'Oliver,Grace', family: 'Hughes,Patterson' },
};

/** What people write about each other after a trade. */
export const comments = [
  said('Released in two minutes. Thank you!', 'Mở khóa trong hai phút. Cảm ơn bạn!'),
  said('Fast and friendly, will trade again.', 'Nhanh và thân thiện, sẽ giao dịch lại.'),
  said('Everything as agreed.', 'Mọi thứ đúng như thỏa thuận.'),
  said('Quick and reliable. Thank you!', 'Nhanh, uy tín. Cảm ơn bạn!'),
  said('Polite and patient with a first-time buyer.', 'Lịch sự và kiên nhẫn với người mua lần đầu.'),
  said('Paid right away from the bank in the offer.', 'Chuyển tiền ngay từ đúng ngân hàng trong quảng cáo.'),
  said('Good price, quick release.', 'Giá tốt, chuyển coin nhanh.'),
  said('A bit slow to answer, but all went well.', 'Trả lời hơi chậm nhưng mọi việc đều ổn.'),
  said('Very smooth. Recommended.', 'Rất suôn sẻ. Nên giao dịch.'),
  said('Our third trade, and still very good.', 'Giao dịch lần thứ ba, vẫn rất tốt.'),
];

/** What those who sell ask of those who buy from them. */
const sellersTerms = [
  said(
    'Please pay from an account in your own name. I release as soon as the money has arrived.',
    'Vui lòng chuyển từ tài khoản đứng tên bạn. Tôi mở khóa ngay khi nhận được tiền.',
  ),
  said(
    'Write nothing about coins in the transfer message. Send the receipt here after paying.',
    'Không nhắc đến coin trong nội dung chuyển khoản. Gửi biên lai tại đây sau khi chuyển tiền.',
  ),
  said(
    'I am here from 8 in the morning until 11 at night. Payments at other times are released the next morning.',
    'Tôi có mặt từ 8 giờ sáng đến 11 giờ đêm. Thanh toán ngoài giờ sẽ được mở khóa vào sáng hôm sau.',
  ),
  said(
    'One payment for the full amount, please. No third parties.',
    'Vui lòng chuyển đủ trong một lần, không qua người thứ ba.',
  ),
  '',
];

/** What those who buy tell those who sell to them. */
const buyersTerms = [
  said(
    'I pay from an account in my own name. Please release as soon as the money has arrived.',
    'Tôi chuyển từ tài khoản đứng tên tôi. Vui lòng mở khóa ngay khi nhận được tiền.',
  ),
  said(
    'Please check your account details before you open the trade. I pay within ten minutes.',
    'Vui lòng kiểm tra thông tin tài khoản trước khi mở giao dịch. Tôi chuyển tiền trong vòng mười phút.',
  ),
  said('I am here from 8 in the morning until 11 at night.', 'Tôi có mặt từ 8 giờ sáng đến 11 giờ đêm.'),
  said('I pay the full amount at once.', 'Tôi chuyển đủ trong một lần.'),
  '',
];

/**
 * The keys are the two offer types, seen from the owner of the offer: under sell stands what an
 * owner who sells asks of buyers, under buy what an owner who buys tells sellers. ofCards has the
 * same two keys, which lets termsOf choose the map first and index it with the side afterwards. A
 * further offer type would need an entry in both maps, or the lookup would give undefined for it.
 */
const ofBanks = { sell: sellersTerms, buy: buyersTerms };
/** A card has no account, and no transfer. */
const ofCards = {
  sell: [
    said(
      'Please send a card that nobody has used yet. I release as soon as I have redeemed it.',
      'Vui lòng gửi thẻ chưa ai sử dụng. Tôi mở khóa ngay khi nạp xong thẻ.',
    ),
  ],
  buy: [
    said(
      'I send the code within ten minutes. Please release as soon as you have redeemed the card.',
      'Tôi gửi mã trong vòng mười phút. Vui lòng mở khóa ngay khi nạp xong thẻ.',
    ),
  ],
};

/** What the owner of an offer asks for. Wallets pay by themselves: nobody has to be asked for anything. */
export function termsOf(side: OfferType, paymentMethod: string) {
  // This has to come before the lookup below, which would otherwise treat the wallet like a bank
  // and ask for transfers and receipts. The answer is still a list with one entry, not an empty
  // list, so a caller that draws one of the terms gets a string and not undefined.
  if (paymentMethod === 'fiat_wallet') return [''];
  // Only the exact name "Gift Cards", as paymentMethodsOf in settings.ts spells it, leads to the
  // card terms; every other method that gets this far, a payment service such as Alipay included,
  // shares the bank terms. So termsOf('buy', 'Gift Cards') gives the single sentence about sending
  // the code, and termsOf('sell', 'local_bank') gives the whole of sellersTerms. What is returned
  // is the shared list itself and not a copy: a caller that sorted or changed it would change the
  // terms for all later calls.
  return (paymentMethod === 'Gift Cards' ? ofCards : ofBanks)[side];
}
