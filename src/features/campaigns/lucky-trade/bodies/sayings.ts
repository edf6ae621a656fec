/** The campaign of May runs in Vietnam alone, so its sayings stand in one language. Each says that the box was empty. */

export const viFunFactContents = [
  'Hộp này trống. Bạn có biết? Khối Bitcoin đầu tiên ra đời ngày 3/1/2009.',
  'Hộp này trống. Bạn có biết? Sẽ không bao giờ có quá 21 triệu Bitcoin.',
  'Hộp này trống. Bạn có biết? Năm 2010, có người đã trả 10.000 Bitcoin cho hai chiếc pizza.',
  'Hộp này trống. Bạn có biết? Một Bitcoin chia được thành 100 triệu phần, mỗi phần gọi là một satoshi.',
];

/**
 * Fortunes for the day: each opens with the same words for an empty box, then "Quẻ hôm nay" and
 * one harmless prediction.
 */
export const viFuturePredictionContents = [
  'Hộp này trống. Quẻ hôm nay: một tin nhắn vui đang trên đường tới bạn.',
  'Hộp này trống. Quẻ hôm nay: người bạn lâu ngày không gặp sẽ sớm gọi.',
  'Hộp này trống. Quẻ hôm nay: ngủ sớm một tối, sáng mai mọi việc nhẹ hơn.',
];

/**
 * Each pairs a coin with a trait of the reader, such as Bitcoin with patience; none speaks of
 * prices.
 */
export const viLuckyCoinContents = [
  'Hộp này trống. Coin hợp với bạn hôm nay: Dogecoin, vì bạn vui tính.',
  'Hộp này trống. Coin hợp với bạn hôm nay: Bitcoin, vì bạn kiên nhẫn.',
  'Hộp này trống. Coin hợp với bạn hôm nay: Ethereum, vì bạn thích điều mới.',
];

/**
 * Plain consolation whose wording differs from line to line, so nothing can count on a shared
 * opening. A list given to oneOf needs at least one entry.
 */
export const viGoodLuckContents = [
  'Lần này hộp chưa có quà. Chúc bạn may mắn lần sau.',
  'Hộp này trống, nhưng cảm ơn bạn đã ghé chơi.',
  'Chưa trúng lần này. Hẹn gặp bạn ở hộp quà tới.',
];
