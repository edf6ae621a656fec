/*
 * Sample texts, paths and ready-made elements for trying components with. The longer text is built
 * from the shorter one, so both change together.
 */
import { IconWithText } from '@/ui/classic/IconWithText';
import { PlainText } from '@/ui/classic/PlainText';

/**
 * Has no full stop, because the paragraph below adds its own after it.
 */
const SENTENCE = 'The seller locks the coin before you pay';
const PARAGRAPH = `${SENTENCE}. It is released to your wallet as soon as the payment has arrived. If anything goes wrong on the way, open the chat of the trade: somebody answers within minutes, day and night.`;

/** Words to try a component with. */
export const getLorem = (isLong = false) => (isLong ? PARAGRAPH : SENTENCE);

export const getContent = (_key: 'message') => ({ content: PARAGRAPH });

/** A page that holds a video. */
export const SAMPLE_VIDEO = 'https://youtu.be/aqz-KE-bpKQ';
export const SAMPLE_PICTURE = '/coins/btc';
export const SAMPLE_LINK = 'https://vantorix.com/btc/vn?ref=linh';

/**
 * Short, long and absent text, to see how a component copes with each.
 */
export const LENGTHS = { ShortString: getLorem(), LongString: getLorem(true), Null: null };

export const starred = <IconWithText icon="star">some text</IconWithText>;

export const described = (size: number, isBold: boolean) => (
  <PlainText size={size} bold={isBold}>{`I am size ${size}, ${isBold ? '' : 'not '}bold`}</PlainText>
);
