/** Those who trade here without a person behind them, by country: names of accounts, and of their owners. */
export const people: Record<string, { usernames: string; given: string; family: string }> = {
  vn: {
    usernames:
      'minhanh hoangpham88 saigon_coin thuytrang quangvinh bachduong ngoclan tuan_p2p hanoi_exchange phuongthao ducmanh anhkhoa thanhle mai_crypto',
    given: 'Minh Anh,Hoang,Thuy Trang,Quang Vinh,Ngoc Lan,Tuan,Phuong Thao,Duc Manh,Anh Khoa,Mai',
    family: 'Nguyen,Tran,Le,Pham,Vu,Dang,Bui',
  },
  ng: {
    usernames:
      'adaeze emeka_coins lagos_desk tobi_fx ngozi_trades kunle99 ibrahim_p2p chioma sade_exchange uche_btc femi_ng amara_pay',
    given: 'Adaeze,Emeka,Tobi,Ngozi,Kunle,Ibrahim,Chioma,Sade,Uche,Femi',
    family: 'Okafor,Adeyemi,Eze,Balogun,Musa,Nwosu,Ojo',
  },
  in: {
    usernames:
      'priya_s rohan_usdt mumbai_desk ananya vikram_p2p delhi_exchange kavya_r sanjay77 neha_coins aditya_k ritu_trades karthik',
    given: 'Priya,Rohan,Ananya,Vikram,Kavya,Sanjay,Neha,Aditya,Ritu,Karthik',
    family: 'Sharma,Patel,Iyer,Reddy,Singh,Das,Nair',
  },
  za: {
    usernames: 'sipho_btc lerato capetown_coin pieter_v nomsa_p2p joburg_desk zanele johan_k ayanda',
    given: 'Sipho,Lerato,Pieter,Nomsa,Zanele,Johan,Ayanda',
    family: 'Dlamini,van Wyk,Nkosi,Botha,Mokoena,Naidoo',
  },
  id: { usernames: 'budi_crypto sari_jkt agus_p2p', given: 'Budi,Sari,Agus', family: 'Santoso,Wijaya,Lestari' },
  ph: { usernames: 'maria_mnl jomar_coins cebu_desk', given: 'Maria,Jomar,Liza', family: 'Santos,Reyes,Cruz' },
  kh: { usernames: 'sokha dara_pp', given: 'Sokha,Dara', family: 'Chan,Sok' },
  la: { usernames: 'noy_vte', given: 'Noy', family: 'Phommachanh' },
  th: { usernames: 'somchai_bkk ploy_th', given: 'Somchai,Ploy', family: 'Srisai,Wongsa' },
  gb: { usernames: 'oliver_ldn grace_uk', given: 'Oliver,Grace', family: 'Hughes,Patterson' },
};

/** What people write about each other after a trade. */
export const comments = [
  'Released in two minutes. Thank you!',
  'Fast and friendly, will trade again.',
  'Everything as agreed.',
  'Nhanh, uy tín. Cảm ơn bạn!',
  'Polite and patient with a first-time buyer.',
  'Paid at once from the bank in the offer.',
  'Good price, quick release.',
  'A bit slow to answer, but all went well.',
  'Very smooth. Recommended.',
  'Giao dịch lần thứ ba, vẫn rất tốt.',
];

/** What owners ask of those who take their offers. */
export const terms = [
  'Please pay from an account in your own name. I release as soon as the money has arrived.',
  'Write nothing about coins in the payment reference. Send the receipt here after paying.',
  'I am here from 8 in the morning until 11 at night. Payments at other times are released the next morning.',
  'One payment for the full amount, please. No third parties.',
  '',
];
