import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Chuyến phà 41: lần qua sông cuối cùng',
  'projects.banner.2': 'Chiếc đèn thứ chín: phim vẽ tay',
  'projects.banner.3': 'Bạn mới đến? Hãy đọc hướng dẫn trước',

  'projects.type.film': 'Phim',
  'projects.type.animated-film': 'Phim hoạt hình',
  'projects.type.documentary': 'Phim tài liệu',
  'projects.type.album': 'Album',
  'projects.role.studio': 'Hãng phim',
  'projects.role.director': 'Đạo diễn',
  'projects.role.band': 'Ban nhạc',
  'projects.role.producer': 'Nhà sản xuất',
  'projects.role.composer': 'Âm nhạc',
  'projects.role.lead': 'Vai chính',
  'projects.link.site': 'Trang web',

  'projects.link.cinemas-soon': 'Lịch chiếu rạp: chưa ấn định',

  'projects.ferry.name': 'Chuyến phà 41',
  'projects.ferry.description-1':
    'Bốn mươi năm nay, ông Tư chở người dân hai làng qua sông. Một tuần nữa cây cầu khánh thành, và ai cũng muốn đi chuyến phà cuối.',
  'projects.ferry.description-2':
    'Phim quay trên một chiếc phà đang hoạt động ở Đồng bằng sông Cửu Long, cùng người dân nơi đó. Phần quay đã xong: tiền từ NFT do nhà làm phim bán dành cho âm thanh, âm nhạc và việc đưa phim ra rạp.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Bốn người bạn ở Cần Thơ, mười một năm làm phim ngắn về dòng sông. Đây là phim dài đầu tiên của họ.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Viết kịch bản và đạo diễn. Chị lớn lên trên ghe, đến giờ vẫn khó ngủ nếu thiếu tiếng máy nổ.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Thu tiếng dây thừng, tiếng chuông, tiếng mưa rồi biến chúng thành nhạc.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Lái phà 31 năm, đóng phim 40 ngày.',

  'projects.lantern.name': 'Chiếc đèn thứ chín',
  'projects.lantern.description-1':
    'Mùa thu nào phố cổ cũng ngập, và mùa thu nào An cũng sửa đèn lồng. Năm nay, một chiếc đèn trả lời em.',
  'projects.lantern.description-2':
    'Chín mươi phút phim, vẽ tay trên giấy. Hai mươi phút đã xong. NFT góp tiền làm bảy mươi phút còn lại.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': 'Mười một người trên một gác xép ở Hội An, tự tay vẽ, cắt và tô màu mọi thứ.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Mười lăm năm vẽ thuê cho các hãng khác. An mang tên con gái anh.',

  'projects.salt.name': 'Một năm của muối',
  'projects.salt.description-1':
    'Ba gia đình, một cánh đồng muối, mười hai tháng. Bộ phim kể về thời tiết, lòng kiên nhẫn và giá một cân muối.',
  'projects.salt.description-2':
    'Toàn bộ NFT của phim đã bán hết. Người sở hữu cùng hưởng khoản tiền rạp chiếu và đài truyền hình trả, và có thể bán NFT cho nhau tại đây.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Làm phim tài liệu, cần bao lâu thì làm bấy lâu. Phim này mất bốn năm.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'Một mình một máy quay. Hôm nào không ai muốn nói chuyện thì chị gánh muối.',

  'projects.radio.name': 'Radio ngày mưa',
  'projects.radio.description-1':
    'Mười hai bài hát của một mùa mưa, thu âm trên mái nhà ở Huế. Bài nào cũng nghe được tiếng mưa.',
  'projects.radio.description-2':
    'Đợt bán đã kết thúc. Người sở hữu cùng hưởng doanh thu ở mọi nơi phát nhạc, và có thể bán NFT tại đây.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Ba chị em gái và anh hàng xóm chơi contrabass.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Mang theo micro, và cả túi ni lông để trùm micro.',
};
