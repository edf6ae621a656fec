/*
 * Holds the texts that the sandbox's inhabitants write about lessons, each in English first and
 * Vietnamese second. The sharing book seeds each lesson from these lists by position, and the
 * sharing life picks from them at random while somebody reads along. Position therefore matters:
 * the book rotates the stories by lesson id modulo their number, so adding, removing or moving one
 * changes which story is the latest under many lessons, and how old each one is. The texts appear
 * under whatever lesson comes up, so they mustn't depend on its subject. They are added as
 * approved and don't pass the reading step.
 */
import { said } from '../../core/languages';

/** What learners tell about a lesson, whatever it was about. */
export const stories = [
  said(
    'Before this lesson I told my friends only that they could earn money here. Nobody stayed. Last week I did it the other way round: I showed my cousin how her coins are locked until both sides are done, and let her try it with a very small amount. She asked ten questions, and I could answer eight of them. The other two I looked up with her. Now she shows it to her own friends, without me.',
    'Trước bài học này, mình chỉ nói với bạn bè rằng ở đây kiếm được tiền. Không ai ở lại. Tuần trước mình làm ngược lại: mình chỉ cho em họ thấy coin được khóa cho đến khi cả hai bên xong việc, rồi để em thử với một số tiền rất nhỏ. Em hỏi mười câu, mình trả lời được tám câu. Hai câu còn lại hai chị em cùng tra cứu. Bây giờ em tự hướng dẫn cho bạn của em mà không cần đến mình nữa.',
  ),
  said(
    'I sell vegetables at the market and learned this on my phone between two customers. What helped me most was the example with the numbers, because I could do the same with my own. I wrote down what I send home every month and what it costs me. It was more than I thought. My neighbour at the next stall saw the paper and asked what it was. So I explained it to her, and noticed which part I had not understood myself.',
    'Mình bán rau ở chợ và học bài này trên điện thoại giữa hai lượt khách. Điều giúp mình nhiều nhất là ví dụ có con số, vì mình có thể làm y như vậy với số của mình. Mình ghi ra mỗi tháng gửi về nhà bao nhiêu và mất bao nhiêu phí. Nhiều hơn mình tưởng. Chị bán hàng bên cạnh thấy tờ giấy và hỏi đó là gì. Thế là mình giải thích cho chị, và nhận ra phần nào chính mình còn chưa hiểu.',
  ),
  said(
    'Honestly, I had skipped the text and gone straight to the questions. Two were wrong. So I went back and read it slowly, and found the sentence that would have saved me trouble in spring, when somebody wanted me to continue in another chat. Since then I have one rule for everybody I bring here: whatever happens, stay in the chat of the trade. It sounds small. For three people in my group it was already worth it.',
    'Thú thật, mình đã bỏ qua phần chữ và vào thẳng câu hỏi. Sai hai câu. Mình quay lại đọc chậm và tìm thấy đúng câu lẽ ra đã giúp mình tránh rắc rối hồi mùa xuân, khi có người muốn mình nói chuyện ở một ứng dụng khác. Từ đó mình có một quy tắc cho mọi người mình giới thiệu: dù thế nào cũng ở lại trong phần chat của giao dịch. Nghe thì nhỏ, nhưng đã có ba người trong nhóm của mình nhờ vậy mà tránh được mất tiền.',
  ),
  said(
    'My father is 61 and does not trust anything that has no counter and no stamp. I took this lesson with him on a Sunday. He read every line aloud, and we needed an hour for what is meant to take a few minutes. At the end he passed more questions than I did. He still keeps his savings at the bank, and that is fine. But he now explains to his friends at tea why nobody should ever tell their code to a caller.',
    'Bố mình 61 tuổi và không tin thứ gì không có quầy giao dịch, không có con dấu. Chủ nhật vừa rồi hai bố con học bài này cùng nhau. Bố đọc to từng dòng, và bài chỉ vài phút mà hai bố con mất cả tiếng. Cuối cùng bố trả lời đúng nhiều câu hơn mình. Bố vẫn gửi tiết kiệm ở ngân hàng, và như vậy cũng tốt. Nhưng giờ mỗi khi uống trà, bố giải thích cho bạn bè vì sao không bao giờ được đọc mã cho người gọi điện đến.',
  ),
  said(
    'We are five in our study group and meet on Thursdays after work. Each of us takes one lesson and explains it to the others without looking at the phone. This one was mine. I was sure that I knew it, until Hoa asked why it is done this way and not another. I had no answer. We found it together in the second part of the text. What I take with me: whoever only knows what to do will forget it, whoever knows why will not.',
    'Nhóm học của mình có năm người, gặp nhau tối thứ Năm sau giờ làm. Mỗi người nhận một bài và giải thích cho những người còn lại mà không nhìn điện thoại. Bài này là của mình. Mình cứ tưởng đã nắm chắc, cho đến khi Hoa hỏi vì sao lại làm như vậy mà không làm cách khác. Mình không trả lời được. Cả nhóm cùng tìm thấy câu trả lời ở phần hai của bài. Điều mình rút ra: chỉ nhớ phải làm gì thì sẽ quên, hiểu vì sao thì không.',
  ),
  said(
    'I wanted to go fast: three lessons in one evening, then write to everybody I know. My first message was long and full of words that nobody outside uses. One single person answered, and asked whether my account had been stolen. After this lesson I deleted the message and called two friends instead. We talked about what they need, not about what I want to sell. One of them has been here for a month now and has already helped me.',
    'Mình muốn đi thật nhanh: ba bài trong một buổi tối rồi nhắn cho tất cả người quen. Tin nhắn đầu tiên rất dài và đầy những từ người ngoài không dùng. Chỉ một người trả lời, và hỏi có phải tài khoản của mình bị đánh cắp không. Sau bài học này mình xóa tin nhắn đó và gọi điện cho hai người bạn. Bọn mình nói về điều họ cần chứ không phải điều mình muốn bán. Một người đã dùng được một tháng và còn giúp lại mình.',
  ),
];

/**
 * Seeded in this order for each lesson, without the rotation that stories get, so the last entry
 * is the latest question everywhere. With four entries they are 28, 21, 14 and 7 hours old. Only
 * even places receive a seeded answer, which here means the first and the third; the other two
 * start without one. An additional entry at the end would make the older ones seven hours older
 * and become the new latest question. Later ones are picked at random, so the same question can
 * turn up more than once under a lesson.
 */
export const questions = [
  said('Does this also hold on weekends, when banks are slow?', 'Cuối tuần ngân hàng chậm thì có áp dụng không?'),
  said(
    'How do you explain this to somebody who has never had a wallet?',
    'Giải thích điều này thế nào cho người chưa từng có ví?',
  ),
  said(
    'What is the smallest amount that makes sense for a first try?',
    'Lần thử đầu tiên nên bắt đầu với số tiền nhỏ nhất là bao nhiêu?',
  ),
  said('Has anybody done this with family abroad?', 'Có ai đã làm việc này với người thân ở nước ngoài chưa?'),
];

/**
 * Used under stories as well as questions, so each has to make sense as a reply to either. A
 * seeded answer is chosen by lesson id plus place, modulo the number of entries: for lesson 40,
 * place 0 takes the first and place 2 the third. As only even places are answered and there are
 * four entries, a lesson with an even id is seeded with the first and third alone, and one with an
 * odd id with the second and fourth. Answers that come later are picked at random from the whole
 * list.
 */
export const answers = [
  said('The same here. Thank you for telling us.', 'Mình cũng vậy. Cảm ơn bạn đã chia sẻ.'),
  said('Start with an amount that you would not miss.', 'Hãy bắt đầu với số tiền mà bạn không tiếc.'),
  said('I read the second part of the lesson twice. Then it was clear.', 'Mình đọc phần hai của bài hai lần thì hiểu.'),
  said('Good point. I had not seen it that way.', 'Ý hay đấy. Mình chưa từng nghĩ theo hướng đó.'),
];
