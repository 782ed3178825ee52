import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { BlogPage } from './BlogPage';
import { BlogPosts } from './BlogPosts';
import { useBlog } from './useBlog';

/** The newest posts of the blog, and a button that opens all of it. */
export function BlogCard() {
  const { theme } = useTheme();
  const { posts, blogUrl, openUrl, setOpenUrl, openPost } = useBlog();
  const border = { borderColor: Color.Stroke.default[theme] };

  return (
    <View style={[styles.card, border, { backgroundColor: Color.Fill.default[theme] }]}>
      <BlogPosts posts={posts} openPost={openPost} showLastStroke />
      <View style={styles.button}>
        <RegularButton
          size="M"
          style="secondary"
          label="Explore the blog"
          onPress={() => openPost({ title: 'Parvel Money Blogs', blogUrl })}
        />
      </View>
      <BlogPage url={openUrl} onClose={() => setOpenUrl('')} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderRadius: Radius.XL },
  button: { padding: Space.S7 },
});
