import type { BlogEntry } from '@/store/appData';
import { BlogCardItem } from './BlogCardItem';

interface Props {
  posts: readonly BlogEntry[];
  openPost(post: BlogEntry): void;
  /** Set if something follows in the same box. */
  showLastStroke?: boolean;
}

export const BlogPosts = ({ posts, openPost, showLastStroke = false }: Props) =>
  posts.map((post, index) => (
    <BlogCardItem
      // biome-ignore lint/suspicious/noArrayIndexKey: no field is sure to be there
      key={index}
      {...post}
      showStroke={showLastStroke || index < posts.length - 1}
      callback={() => openPost(post)}
    />
  ));
