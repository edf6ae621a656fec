/*
 * Gives the wording for missions: one description and one set of requirements for each category,
 * both in English and Vietnamese. Each pair goes through `said`, English first, and the result is
 * kept as a plain string, so whoever reads `tasks` needs only the category as key. The calls run
 * once, when the module loads, and importers share the one object they fill. Figures stand in both
 * wordings, so a change in one language has to be made in the other too: 7 days for `share`, 100
 * words for `post`, 8 minutes for `view`.
 */
import type { MissionCategory } from '@/features/missions/records';
import { said } from '../../core/languages';

/**
 * Both fields are required strings. `requirements` is not an array: its steps are numbered by hand
 * inside the text and parted by line breaks, with double asterisks around what matters most, so
 * adding or removing a step means numbering the others again. How many there are differs: three
 * for `video`, two for `view`. As `tasks` is a Record over `MissionCategory`, a category without
 * an entry, or an entry for an unknown category, does not compile.
 */
type Task = Record<'description' | 'requirements', string>;

/** What people ask of each other, by kind. */
export const tasks: Record<MissionCategory, Task> = {
  share: {
    description: said(
      'We want more people to hear about this. Share it with your friends, and tell them in your own words why it is worth a look.',
      'Chúng tôi muốn nhiều người biết đến nội dung này hơn. Hãy chia sẻ với bạn bè và nói vì sao nó đáng xem.',
    ),
    requirements: said(
      '1. Share the post publicly on your own profile.\n2. Leave it there for **7 days**.\n3. Send a screenshot that shows your name and the date.',
      '1. Chia sẻ bài viết công khai trên trang cá nhân của bạn.\n2. Giữ bài trong **7 ngày**.\n3. Gửi ảnh chụp màn hình có tên bạn và ngày đăng.',
    ),
  },
  post: {
    description: said(
      'Write a short post in a group that you know well. Be honest: good and bad both help the people who read it.',
      'Viết một bài ngắn trong nhóm mà bạn quen thuộc. Hãy trung thực: khen hay chê đều có ích cho người đọc.',
    ),
    requirements: said(
      '1. At least **100 words**, written by you.\n2. One picture of your own.\n3. Send the link to the post.',
      '1. Ít nhất **100 từ**, do bạn tự viết.\n2. Một ảnh do bạn chụp.\n3. Gửi liên kết tới bài viết.',
    ),
  },
  video: {
    description: said(
      'Show somebody who has never done it how it works. A phone is enough: good light and a clear voice matter more than a good camera.',
      'Hướng dẫn cho người chưa từng làm. Chỉ cần điện thoại: ánh sáng tốt và giọng nói rõ quan trọng hơn máy quay đẹp.',
    ),
    requirements: said(
      '1. One to three minutes, filmed upright.\n2. **No names, balances or codes** may be seen.\n3. Send a link to it.',
      '1. Dài từ một đến ba phút, quay dọc.\n2. **Không để lộ tên, số dư hoặc mã**.\n3. Gửi liên kết tới video.',
    ),
  },
  view: {
    description: said(
      'Watch our lesson to the end and tell us where you got lost. That is how we find out what to explain better.',
      'Xem hết bài học và cho chúng tôi biết bạn thấy khó hiểu ở đâu. Nhờ vậy chúng tôi biết cần giải thích rõ hơn chỗ nào.',
    ),
    requirements: said(
      '1. Watch the whole lesson (8 minutes).\n2. Write **three sentences** about what you learnt.',
      '1. Xem hết bài học (8 phút).\n2. Viết **ba câu** về điều bạn học được.',
    ),
  },
  article: {
    description: said(
      'We are looking for articles by people who trade themselves. Your name stands above the text when it is published.',
      'Chúng tôi tìm bài viết của những người thực sự giao dịch. Tên bạn sẽ đứng đầu bài khi được đăng.',
    ),
    requirements: said(
      '1. **600 to 900 words**, not published anywhere else.\n2. Two sources or more, with links.\n3. Send a link to a document that we can edit.',
      '1. **600 đến 900 từ**, chưa đăng ở nơi khác.\n2. Ít nhất hai nguồn, có liên kết.\n3. Gửi liên kết tới tài liệu có thể chỉnh sửa.',
    ),
  },
  experience: {
    description: said(
      'Try it for a day as you normally would, and write down what happens. Nothing is too small.',
      'Dùng thử trong một ngày như bình thường và ghi lại những gì xảy ra. Không có chi tiết nào là quá nhỏ.',
    ),
    requirements: said(
      '1. Use it at **three different times** of the day.\n2. Tell us what was slow, unclear or missing.\n3. Add screenshots where they help.',
      '1. Dùng vào **ba thời điểm khác nhau** trong ngày.\n2. Cho biết chỗ nào chậm, khó hiểu hoặc còn thiếu.\n3. Thêm ảnh chụp màn hình nếu cần.',
    ),
  },
};
