/*
 * Supplies Vietnamese page titles and descriptions, mostly in cano_title_ and cano_desc_ pairs for
 * one page. Entries that depend on a country, currency or coin are functions that build the
 * sentence from named values; the rest are fixed strings. The functions insert values exactly as
 * given, with no formatting or fallback, so the caller must pass text that is ready to show.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/**
 * Whether an entry is a string or a function is part of its use: a function has to be called with
 * its values before there is any text. Not every page has both halves of a pair. Careers and
 * press, for instance, have a description here but no title.
 */
export const navigationHeads: Translated<typeof english> = {
  // With country_currency 'VND' this gives 'Vantorix: mua bán coin bằng VND'.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: mua bán coin bằng ${country_currency}`,
  // The parameter has no annotation of its own, unlike the other functions in this table. Its type
  // comes from the table's declared type, so moving the function out of the object would lose that
  // and need an explicit Values type.
  cano_desc_home: ({ country_currency, country_name }) =>
    `Mua bán Bitcoin và các coin khác bằng ${country_currency} tại ${country_name}. Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận.`,
  // Coin comes before currency in the sentence: 'BTC' and 'VND' give 'Mua bán BTC bằng VND'. The
  // matching description is a fixed string and needs neither value.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Mua bán ${coin} bằng ${country_currency}`,
  cano_desc_root_landing:
    'So sánh giá của người mua, người bán thật và thanh toán theo cách bạn muốn. Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận.',
  cano_title_gift_cards: 'Mua bán Bitcoin bằng thẻ quà tặng',
  cano_desc_gift_cards: 'Đổi thẻ quà tặng lấy Bitcoin với những người có đánh giá để bạn xem trước.',
  // Needs the country alone, while the description that goes with it also needs the currency, so a
  // caller filling both must have the two values.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Mua bán coin tại ${country_name}`,
  // The currency appears before the country in the text. The values are matched by name, so their
  // order in the call does not matter.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Mua bán coin bằng ${country_currency} tại ${country_name}.`,
  // The currency is the target of the conversion: 'VND' gives 'Công cụ quy đổi coin sang VND'.
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Công cụ quy đổi coin sang ${country_currency}`,
  // The text says the value is as of this moment, so it suits a page whose rates are current.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Xem coin của bạn đáng giá bao nhiêu ${country_currency} ngay lúc này.`,
  cano_title_forum_all: 'Diễn đàn Vantorix',
  cano_desc_forum_all: 'Tin tức, hướng dẫn và hỏi đáp về coin từ cộng đồng Vantorix.',
  cano_title_forum_news: 'Tin tức coin',
  cano_desc_forum_news: 'Chuyện gì đang diễn ra trên thị trường coin, viết dễ hiểu.',
  cano_title_forum_knowledge: 'Kiến thức về coin',
  cano_desc_forum_knowledge: 'Hướng dẫn ngắn gọn về coin, ví và giao dịch an toàn.',
  cano_title_forum_discussion: 'Mọi người hỏi gì về coin',
  cano_desc_forum_discussion: 'Câu hỏi và câu chuyện của những người mua, bán và dùng coin mỗi ngày.',
  cano_title_forum_blog: 'Blog Vantorix',
  cano_desc_forum_blog: 'Mọi thứ ở đây hoạt động thế nào, qua lời kể của những người làm ra nó.',
  cano_title_forum_announcement: 'Thông báo từ Vantorix',
  cano_desc_forum_announcement: 'Có gì mới, điều gì thay đổi và khi nào chúng tôi trả lời.',
  cano_title_forum_game: 'Câu đố về coin',
  cano_desc_forum_game: 'Những câu đố ngắn về coin, địa chỉ và giá. Hãy viết câu trả lời bên dưới.',
  cano_title_forum_fendara: 'Fendara: coin cho người mới',
  cano_desc_forum_fendara: 'Những bài ngắn về coin, từ lần mua đầu tiên đến lần swap đầu tiên.',
  cano_title_forum_artuvo: 'Artuvo: hiểu về dự án sáng tạo',
  cano_desc_forum_artuvo: 'Bạn nhận được gì khi cùng hưởng thu nhập của một bộ phim, bài hát hay bức tranh.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Tin tức về Solvira.',
  cano_title_forum_go_spin_to_win: 'Spin to Win',
  cano_desc_forum_go_spin_to_win: 'Vòng quay hoạt động thế nào, và phần thưởng không bao giờ đòi phí gì.',
  cano_title_forum_distributor: 'Dành cho nhà phân phối',
  cano_desc_forum_distributor: 'Cách giải thích về coin cho người khác, và nên hứa điều gì.',
  cano_desc_kovra_ref_link: 'Đào KOVRA miễn phí trên điện thoại. Mời bạn bè để cùng nhận nhiều hơn.',
  cano_title_invest_landing: 'Đầu tư coin',
  cano_desc_invest_landing: 'Chọn coin, chọn số tiền và theo dõi khoản đầu tư tại một nơi.',
  cano_title_swap_landing: 'Swap coin',
  cano_desc_swap_landing: 'Swap coin này sang coin khác trong vài giây. Bạn thấy phí trước khi xác nhận.',
  cano_title_pool: 'Pool thanh khoản',
  cano_desc_pool: 'Góp coin vào pool thanh khoản và nhận một phần phí swap.',
  // The value is called currency here, not country_currency as in the entries above. Under the
  // wrong name the template would print 'undefined' in the title.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Trở thành đại lý ${currency}`,
  // Describes an agent who helps others deposit and withdraw the currency, sets their own price
  // and keeps the spread.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Giúp người khác nạp và rút ${currency}. Bạn tự chọn giá và hưởng phần chênh lệch.`,
  cano_title_root_lending: 'Vay và cho vay',
  cano_desc_root_lending: 'Thế chấp coin để vay, không cần bán, hoặc cho vay để nhận lãi.',
  cano_desc_root_careers: 'Các vị trí đang tuyển tại Vantorix. Hãy cùng xây dựng với chúng tôi.',
  cano_desc_root_press: 'Tin tức, thông tin và hình ảnh về Vantorix dành cho báo chí.',
  cano_desc_root_postDetails: 'Bài viết trên diễn đàn Vantorix.',
  cano_seo_title_root_about: 'Về Vantorix: ai vận hành sàn giao dịch',
  // The title for this page sits under cano_seo_title_root_about and is a fixed string; this
  // description is the half that varies by country.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix là thị trường nơi mọi người tại ${country_name} mua bán coin với nhau. Tìm hiểu ai vận hành sàn và cách liên hệ.`,
  cano_title_root_quick_buy_sell: 'Mua bán nhanh',
  cano_desc_root_quick_buy_sell: 'Nhập số tiền, chúng tôi tìm giá tốt nhất cho bạn.',
  cano_title_artuvo: 'Artuvo: đầu tư dự án sáng tạo',
  cano_desc_artuvo: 'Cùng hưởng thu nhập của phim, âm nhạc và nghệ thuật bằng NFT trên Artuvo.',
  cano_title_gamehub: 'Trung tâm trò chơi: chơi và nhận thưởng',
  cano_desc_gamehub: 'Chơi các trò chơi nhỏ và nhận coin.',
  cano_desc_contact_us: 'Cách liên hệ với Vantorix: địa chỉ, email và số điện thoại.',
  cano_desc_root_partners: 'Hợp tác với Vantorix: hãy cho biết bạn là ai và bạn có ý tưởng gì.',
  cano_desc_root_apps_download: 'Tải ứng dụng Vantorix về điện thoại để giao dịch coin ở bất cứ đâu.',
  cano_desc_root_escrowService:
    'Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận. Cách hoạt động và việc cần làm khi có vấn đề.',
  vantorix_products_explain: 'Những việc bạn có thể làm với coin và tiền của mình trên Vantorix.',
  cano_title_aml: 'Chính sách phòng chống rửa tiền',
  cano_desc_aml: 'Cách Vantorix ngăn chặn tiền trộm cắp và tiền phạm pháp.',
};
