import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { getPostDetailsToParams } from '../posts';
import type { ForumPost } from '../posts/records';

interface Props {
  post: ForumPost;
  /** Beside the title, which is the link for keyboards and screen readers. */
  isPicture?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The way to a post: its title, or its picture and title together. */
export const PostLink = ({ post, isPicture, style, children }: Props) => (
  <Pressable
    {...usePageLink(getPostDetailsToParams(post))}
    {...(isPicture && { 'aria-hidden': true, tabIndex: -1 })}
    style={style}
  >
    {children}
  </Pressable>
);
