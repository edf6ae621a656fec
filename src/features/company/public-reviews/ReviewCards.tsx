/*
 * Draws reviews handed in by the caller as wrapping cards, in the same `cards` styles as the
 * public ones but without the slice or a link.
 */
import { View } from 'react-native';
import { formatDate } from '@/core/dates';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { cards } from './cards';

/** A review that the operator has chosen and keeps itself. */
export interface ReviewCard {
  title: string;
  content: string;
  /**
   * Unix seconds as in `PublicReview`: both go to `formatDate` unconverted.
   */
  published_at_timestamp: number;
  /** Path of the writer's picture. */
  avatar: string;
}

/**
 * The title serves as the React key, so no two reviews in a list may share one.
 */
export const ReviewCards = ({ reviews }: { reviews: ReviewCard[] }) => (
  <View style={cards.row}>
    {reviews.map(({ avatar, title, content, published_at_timestamp }) => (
      <View key={title} testID="review-card" style={[cards.card, cards.inRow]}>
        <VImage src={avatar} width={48} height={48} borderRadius={24} />
        <VText type="h6">{title}</VText>
        <VText color="text700">{content}</VText>
        <VText type="l4" color="text500">
          {formatDate(published_at_timestamp)}
        </VText>
      </View>
    ))}
  </View>
);
