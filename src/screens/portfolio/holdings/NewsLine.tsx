import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UnlistedNewsItem } from '@/api/unlistedRecords';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  item: UnlistedNewsItem;
  style?: StyleProp<ViewStyle>;
}

/** A news item about a share. It is pressable if there is an article to open. */
export function NewsLine({ item, style }: Props) {
  const { theme } = useTheme();
  const navigation = useNavigation();
  const { heading, description, thumbnail, deepLink: uri } = item;
  const title = heading || 'News';
  const boxStyle = [styles.box, { borderColor: Color.Stroke.default[theme] }, style];
  const content = (
    <>
      {thumbnail && <Picture uri={thumbnail} fit="cover" style={styles.thumbnail} />}
      <Text
        defaultStyle={TextStyles.Paragraph.Regular.XS}
        color="mid"
        numberOfLines={2}
        style={styles.text}
      >
        {`Read: ${description || title}`}
      </Text>
      <Svg icon="lightbulb-05" size={20} stroke={Color.Icon.mid[theme]} />
    </>
  );

  if (!uri) return <View style={boxStyle}>{content}</View>;
  return (
    <Touchable
      role="link"
      onPress={() => navigation.navigate('MarketingWebViewScreen', { uri, title })}
      style={boxStyle}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    padding: Space.S5,
    borderWidth: 1,
    borderRadius: Radius.M,
  },
  thumbnail: { width: 32, height: 32, borderRadius: Radius.XS },
  text: { flex: 1 },
});
