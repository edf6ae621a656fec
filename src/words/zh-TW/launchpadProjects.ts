import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': '渡輪 41 號：最後一次渡河',
  'projects.banner.2': '第九盞燈籠：手繪動畫',
  'projects.banner.3': '第一次來？請先閱讀指南',

  'projects.type.film': '電影',
  'projects.type.animated-film': '動畫電影',
  'projects.type.documentary': '紀錄片',
  'projects.type.album': '專輯',
  'projects.role.studio': '工作室',
  'projects.role.director': '導演',
  'projects.role.band': '樂團',
  'projects.role.producer': '製作人',
  'projects.role.composer': '音樂',
  'projects.role.lead': '主演',
  'projects.link.site': '網站',

  'projects.link.cinemas-soon': '戲院上映：尚未確定',

  'projects.ferry.name': '渡輪 41 號',
  'projects.ferry.description-1': '四十年來，阿四一直載著兩個村子的人過河。一週後大橋通車，每個人都想最後渡一次河。',
  'projects.ferry.description-2':
    '在湄公河三角洲一艘仍在營運的渡輪上，與當地人一起拍攝。拍攝已完成：製作方出售 NFT 的收入，將用於聲音、音樂和戲院發行。',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about': '來自芹苴的四位朋友，十一年來一直拍攝關於這條河的短片。這是他們的第一部長片。',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': '編劇兼導演。在船屋上長大，至今沒有引擎聲仍難以入睡。',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': '錄下纜繩、鈴鐺和雨聲，再把它們變成音樂。',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': '當了 31 年船夫，當了 40 天演員。',

  'projects.lantern.name': '第九盞燈籠',
  'projects.lantern.description-1':
    '每年秋天，古城都會被水淹沒；每年秋天，阿安都會修補燈籠。今年，有一盞燈籠回應了她。',
  'projects.lantern.description-2': '九十分鐘，全部在紙上手繪。已完成二十分鐘。NFT 的收入將用於其餘七十分鐘。',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': '會安一間閣樓裡的十一個人，繪製、剪裁、上色全部親手完成。',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': '為其他工作室畫了十五年。阿安的名字取自導演的女兒。',

  'projects.salt.name': '鹽的一年',
  'projects.salt.description-1': '三個家庭，一片鹽田，十二個月。一部關於天氣、耐心和一公斤鹽價的電影。',
  'projects.salt.description-2':
    '這部電影的 NFT 已全部售出。持有人分享戲院和電視台支付的收入，也可以在這裡互相買賣 NFT。',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': '拍紀錄片，需要多久就拍多久。這一部用了四年。',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': '獨自一人，一台攝影機。沒有人想說話的日子，就幫著挑鹽。',

  'projects.radio.name': '雨聲電台',
  'projects.radio.description-1': '一個雨季的十二首歌，在順化的屋頂上錄製。每一首都能聽到雨聲。',
  'projects.radio.description-2': '發售已結束。無論歌曲在哪裡播放，持有人都能分享收入，也可以在這裡賣出 NFT。',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': '三姐妹，和一位拉低音提琴的鄰居。',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': '帶來了麥克風，還有套在上面的塑膠袋。',
};
