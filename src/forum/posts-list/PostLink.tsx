import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { getPostDetailsToParams } from '../posts';
import type { ForumPost } from '../posts/records';

interface Props {
  post: ForumPost;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The way to a post: its title, or its picture and title together. */
export const PostLink = ({ post, style, children }: Props) => (
  <Pressable {...usePageLink(getPostDetailsToParams(post))} style={style}>
    {children}
  </Pressable>
);
