/*
 * Shows blog posts on the home page and opens the blog in a page above it. `useBlog` supplies the
 * posts and holds the address that is open; the button sets that address, `BlogPage` receives it
 * and closing resets it.
 */
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BlogPage } from '@/components/more/blog/BlogPage';
import { BlogPosts } from '@/components/more/blog/BlogPosts';
import { useBlog } from '@/components/more/blog/useBlog';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

export function BlogsComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  const { theme } = useTheme();
  const { posts, blogUrl, openUrl, setOpenUrl, openPost } = useBlog();
  // An empty list hides the section only after loading; until then the skeleton holds its place.
  // The return has to stay below the hooks, which must run in the same order on every render.
  if (posts.length === 0 && !isHomePageLoading) return null;

  // `BlogPage` is a sibling of the section, so it stays mounted when the section changes to its
  // skeleton.
  return (
    <>
      <HomeSection isLoading={isHomePageLoading} height={300} style={styles.section}>
        <SectionHeading title="From the blog" />
        <View style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}>
          <BlogPosts posts={posts} openPost={openPost} />
        </View>
        <RegularButton
          size="M"
          style="secondary"
          label="Explore the blog"
          onPress={() => setOpenUrl(blogUrl)}
        />
      </HomeSection>
      <BlogPage url={openUrl} onClose={() => setOpenUrl('')} />
    </>
  );
}

/**
 * Clips the posts to the rounded corners of the box.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S9 },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: Radius.XL },
});
