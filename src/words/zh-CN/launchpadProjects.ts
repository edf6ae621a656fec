import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': '渡轮 41 号：最后一次渡河',
  'projects.banner.2': '第九盏灯笼：手绘动画',
  'projects.banner.3': '第一次来？请先阅读指南',

  'projects.type.film': '电影',
  'projects.type.animated-film': '动画电影',
  'projects.type.documentary': '纪录片',
  'projects.type.album': '专辑',
  'projects.role.studio': '工作室',
  'projects.role.director': '导演',
  'projects.role.band': '乐队',
  'projects.role.producer': '制作人',
  'projects.role.composer': '音乐',
  'projects.role.lead': '主演',
  'projects.link.site': '网站',

  'projects.link.cinemas-soon': '影院上映：尚未确定',

  'projects.ferry.name': '渡轮 41 号',
  'projects.ferry.description-1': '四十年来，阿四一直载着两个村子的人过河。一周后大桥通车，每个人都想最后渡一次河。',
  'projects.ferry.description-2':
    '在湄公河三角洲一艘仍在运营的渡轮上，与当地人一起拍摄。拍摄已完成：制作方出售 NFT 的收入，将用于声音、音乐和影院发行。',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about': '来自芹苴的四位朋友，十一年来一直拍摄关于这条河的短片。这是他们的第一部长片。',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': '编剧兼导演。在船屋上长大，至今没有引擎声仍难以入睡。',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': '录下缆绳、铃铛和雨声，再把它们变成音乐。',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': '当了 31 年渡工，当了 40 天演员。',

  'projects.lantern.name': '第九盏灯笼',
  'projects.lantern.description-1':
    '每年秋天，古城都会被水淹没；每年秋天，阿安都会修补灯笼。今年，有一盏灯笼回应了她。',
  'projects.lantern.description-2': '九十分钟，全部在纸上手绘。已完成二十分钟。NFT 的收入将用于其余七十分钟。',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': '会安一间阁楼里的十一个人，绘制、剪裁、上色全部亲手完成。',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': '为其他工作室画了十五年。阿安的名字取自导演的女儿。',

  'projects.salt.name': '盐的一年',
  'projects.salt.description-1': '三个家庭，一片盐田，十二个月。一部关于天气、耐心和一公斤盐价的电影。',
  'projects.salt.description-2':
    '这部电影的 NFT 已全部售出。持有人分享影院和电视台支付的收入，也可以在这里互相买卖 NFT。',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': '拍纪录片，需要多久就拍多久。这一部用了四年。',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': '独自一人，一台摄影机。没有人想说话的日子，就帮着挑盐。',

  'projects.radio.name': '雨声电台',
  'projects.radio.description-1': '一个雨季的十二首歌，在顺化的屋顶上录制。每一首都能听到雨声。',
  'projects.radio.description-2': '发售已结束。无论歌曲在哪里播放，持有人都能分享收入，也可以在这里卖出 NFT。',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': '三姐妹，和一位拉低音提琴的邻居。',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': '带来了麦克风，还有套在上面的塑料袋。',
};
