/*
 * Holds the positions that jobs.ts turns into records, in the order in which they are listed. The
 * texts go through said in English and Vietnamese, once, when the file loads. Entries differ in
 * what they leave out: department, job_type, working_arrangement, salary_range and contact_email
 * are each missing somewhere, so whoever shows them has to manage without. The request for the
 * list answers with all positions; firstJobs narrows them down by country afterwards.
 */
import type { JobItem } from '@/features/missions/careers/records';
import { said } from '../../core/languages';

/**
 * Leaves out the two fields that recordOf makes: the id from the place in the array, and
 * job_detail from description, does, brings and contact_email. Whatever recordOf doesn't take out
 * goes to the client as it stands, so a new field here would be sent too.
 */
export interface Position extends Omit<JobItem, 'id' | 'job_detail'> {
  /**
   * Each line becomes one item of a list in job_detail. It is put there as HTML, so it has to be
   * written as markup and not as plain text.
   */
  does: string[];
  /**
   * Follows does under a heading of its own. The heading is written in any case, so an empty array
   * would leave it above an empty list.
   */
  brings: string[];
}

/**
 * Shared by the positions that name it, so one change reaches them all. It becomes both the link
 * and its text in job_detail; a position without it gets no line about where to write.
 */
const contact_email = 'jobs@vantorix.example';
/**
 * Used by 'android-engineer' and 'backend-engineer_payments', whose departments therefore match
 * letter for letter in either language.
 */
const engineering = said('Engineering', 'Kỹ thuật');
/**
 * The last requirement of the first two positions; a change here changes both.
 */
const english = said('English well enough to write to colleagues', 'Tiếng Anh đủ để viết cho đồng nghiệp');

/**
 * The order counts: ids come from the index, so 'android-engineer' has 1 and 'product-designer' 8,
 * and a position put in between moves the ids of all that follow. Slugs have to be unique, as the
 * request for one job takes the first match. For a page of its own, a slug may hold only
 * unaccented letters, digits, '_' and '-', as in 'backend-engineer_payments', because firstJobs
 * matches no other signs.
 */
export const positions: Position[] = [
  {
    slug: 'android-engineer',
    job_title: said('Android engineer', 'Kỹ sư Android'),
    description: said(
      'Make our app quick on phones that cost 100 dollars.',
      'Giúp ứng dụng chạy nhanh trên điện thoại giá 100 đô la.',
    ),
    department: engineering,
    country_codes: ['vn', 'ng', 'za', 'in'],
    job_type: 'full_time',
    working_arrangement: 'remote_working',
    salary_range: said('2,000–3,500 USD a month', '2.000–3.500 USD mỗi tháng'),
    contact_email,
    does: [
      said('Measure our app on slow phones and lines', 'Đo ứng dụng trên điện thoại và đường truyền chậm'),
      said('Find what makes people wait, and mend it', 'Tìm điều khiến người dùng phải chờ và sửa nó'),
    ],
    brings: [said('An app of yours that people use', 'Một ứng dụng của bạn đang có người dùng'), english],
  },
  {
    slug: 'support-agent',
    job_title: said('Support agent', 'Nhân viên hỗ trợ'),
    description: said(
      'Answer people who are worried about their money.',
      'Trả lời những người đang lo lắng về tiền của họ.',
    ),
    country_codes: [],
    salary_range: said('600–900 USD a month', '600–900 USD mỗi tháng'),
    contact_email,
    does: [
      said('Answer questions in the chat, in shifts', 'Trả lời câu hỏi trong khung chat, theo ca'),
      said('Read both sides of a dispute, and decide', 'Đọc ý kiến của hai bên khiếu nại rồi quyết định'),
    ],
    brings: [said('Patience, also in the eighth hour', 'Kiên nhẫn, cả ở giờ làm thứ tám'), english],
  },
  {
    slug: 'backend-engineer_payments',
    job_title: said('Backend engineer, payments & wallets', 'Kỹ sư backend, thanh toán & ví'),
    description: said('See to it that no coin is ever moved twice.', 'Bảo đảm không đồng coin nào bị chuyển hai lần.'),
    department: engineering,
    country_codes: [],
    job_type: 'full_time',
    contact_email,
    does: [
      said('Build what moves money between wallets', 'Xây dựng phần chuyển tiền giữa các ví'),
      said('Test what happens when a line breaks', 'Kiểm thử khi đường truyền bị ngắt'),
    ],
    brings: [said('Years with systems that may not lose anything', 'Kinh nghiệm với hệ thống không được phép mất gì')],
  },
  {
    slug: 'translator',
    job_title: said('Translator, English to Vietnamese', 'Biên dịch viên Anh – Việt'),
    description: said('Say difficult things in easy words.', 'Nói điều khó bằng lời dễ hiểu.'),
    department: 'null',
    country_codes: ['vn', 'za', 'in'],
    job_type: 'part_time',
    contact_email,
    does: [said('Translate our app and our help pages', 'Dịch ứng dụng và các trang trợ giúp')],
    brings: [said('Vietnamese as your first language', 'Tiếng Việt là tiếng mẹ đẻ')],
  },
  {
    slug: 'compliance-officer',
    job_title: said('Compliance officer', 'Chuyên viên tuân thủ'),
    description: said('Keep stolen money out of our market.', 'Ngăn tiền phi pháp vào thị trường của chúng tôi.'),
    department: said('Compliance', 'Tuân thủ'),
    country_codes: ['vn', 'za', 'in'],
    job_type: 'full_time',
    working_arrangement: 'office_working',
    does: [said('Look into trades that our rules point out', 'Xem xét các giao dịch bị quy tắc cảnh báo')],
    brings: [said('Experience in a bank or an authority', 'Kinh nghiệm tại ngân hàng hoặc cơ quan nhà nước')],
  },
  {
    slug: 'country-manager-thailand',
    job_title: said('Country manager, Thailand', 'Giám đốc thị trường Thái Lan'),
    description: said('Open our market in Thailand.', 'Mở thị trường của chúng tôi tại Thái Lan.'),
    department: said('Markets', 'Thị trường'),
    country_codes: ['th'],
    contact_email,
    does: [said('Find the first 100 traders', 'Tìm 100 người giao dịch đầu tiên')],
    brings: [said('Thai and English', 'Tiếng Thái và tiếng Anh')],
  },
  {
    slug: 'community-manager',
    job_title: said('Community manager', 'Quản lý cộng đồng'),
    description: said('Bring traders of a city together.', 'Kết nối những người giao dịch trong một thành phố.'),
    department: said('Markets', 'Thị trường'),
    country_codes: ['ng', 'za'],
    job_type: 'full_time',
    salary_range: said('900–1,300 USD a month', '900–1.300 USD mỗi tháng'),
    contact_email,
    does: [said('Hold a meeting each month', 'Tổ chức một buổi gặp mỗi tháng')],
    brings: [said('A city that you know well', 'Một thành phố mà bạn hiểu rõ')],
  },
  {
    slug: 'product-designer',
    job_title: said('Product designer', 'Nhà thiết kế sản phẩm'),
    description: said('Draw screens that need no explaining.', 'Vẽ những màn hình không cần giải thích.'),
    department: said('Design', 'Thiết kế'),
    country_codes: ['vn', 'in'],
    job_type: 'full_time',
    contact_email,
    does: [said('Watch people use our app, then change it', 'Quan sát người dùng ứng dụng rồi thay đổi nó')],
    brings: [said('Work that you can show', 'Sản phẩm bạn có thể cho xem')],
  },
];
