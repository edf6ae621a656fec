/** The pictures beside posts. A place without a link holds none. */
export type PostPosterRecord = Partial<Record<`${'first' | 'second' | 'third'}_${'link' | 'image_url'}`, string>>;
