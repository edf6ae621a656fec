import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': '渡し船41：最後の川渡り',
  'projects.banner.2': '九つ目の灯籠：手描きの映画',
  'projects.banner.3': 'はじめての方は、先にガイドをどうぞ',

  'projects.type.film': '映画',
  'projects.type.animated-film': 'アニメ映画',
  'projects.type.documentary': 'ドキュメンタリー',
  'projects.type.album': 'アルバム',
  'projects.role.studio': 'スタジオ',
  'projects.role.director': '監督',
  'projects.role.band': 'バンド',
  'projects.role.producer': 'プロデューサー',
  'projects.role.composer': '音楽',
  'projects.role.lead': '主演',
  'projects.link.site': 'ウェブサイト',

  'projects.link.cinemas-soon': '劇場公開：未定',

  'projects.ferry.name': '渡し船41',
  'projects.ferry.description-1':
    '四十年間、トゥーさんは二つの村の人々を向こう岸へ渡してきた。一週間後に橋が開通する。誰もが最後にもう一度、渡し船に乗りたがる。',
  'projects.ferry.description-2':
    'メコンデルタで今も働く渡し船の上で、そこに暮らす人々と撮影しました。撮影は終わっています。制作者が販売するNFTの代金は、音響、音楽、劇場公開に使われます。',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about': '十一年間、川の短編映画を撮ってきたカントーの四人の友人たち。これが初めての長編です。',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': '脚本と監督。ハウスボートで育ち、今でもエンジンの音がないと眠れない。',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': '綱や鐘や雨の音を録音し、音楽にする。',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': '渡し守として31年、俳優として40日。',

  'projects.lantern.name': '九つ目の灯籠',
  'projects.lantern.description-1':
    '秋が来るたび古い町は水に浸かり、秋が来るたびアンは灯籠を直す。今年、その一つが彼女に答える。',
  'projects.lantern.description-2':
    '紙に手で描いた九十分。二十分が完成しています。残りの七十分の費用をNFTでまかないます。',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': 'ホイアンの屋根裏で、描くのも切るのも塗るのも、すべて自分たちで行う十一人。',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': '十五年間、ほかのスタジオのために描いてきた。アンの名は娘から取った。',

  'projects.salt.name': '塩の一年',
  'projects.salt.description-1': '三つの家族、一つの塩田、十二か月。天気と忍耐と、一キロの値段の映画です。',
  'projects.salt.description-2':
    'この映画のNFTはすべて売れました。オーナーは劇場やテレビの収入を分け合い、ここでNFTを互いに売買できます。',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'かかるだけの時間をかけてドキュメンタリーを作る。この作品には四年かかりました。',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'カメラ一台、一人で撮影。誰も話したがらない日は、塩を運んだ。',

  'projects.radio.name': '雨のラジオ',
  'projects.radio.description-1':
    '一つの雨季から生まれた十二の歌を、フエの屋根の上で録音。どの歌にも雨の音が聞こえます。',
  'projects.radio.description-2':
    '販売は終了しました。オーナーは、歌がどこで流れてもその収入を分け合い、ここでNFTを売却できます。',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': '三姉妹と、コントラバスを弾く隣人。',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'マイクと、それにかぶせるビニール袋を持ってきた。',
};
