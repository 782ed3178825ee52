import { StyleSheet, View } from 'react-native';
import { GLYPHS, type IconName } from '@/assets/glyphs';
import { Icon } from '@/components/common/Icon';
import { Svg } from '@/components/common/Svg';
import { DashLine } from '@/components/common/text/DashLine';
import { OrLine } from '@/components/common/text/OrLine';
import { SeparatedRow } from '@/components/common/text/SeparatedRow';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Case } from '../Case';

const NAMES = [
  ...['arrow-narrow-left', 'arrow-narrow-right', 'arrow-right', 'arrow-top-right'],
  ...['chevron-down', 'chevron-left', 'chevron-right', 'chevron-up', 'close', 'x-close'],
  ...['check', 'check-circle', 'check-verified-02', 'info-circle', 'edit-02', 'download-02'],
  ...['calendar', 'clock', 'clipboard', 'dots-grid', 'file-06', 'headphones-01', 'keyboard-02'],
  ...['briefcase-01', 'lightbulb-02', 'lightbulb-05', 'lightning-02', 'line-chart-up-03'],
  ...['link-01', 'lock-01', 'lock-03', 'mail-01', 'phone', 'pie-chart-01', 'pie-chart-02'],
  ...['shield-dollar', 'star-04', 'stars-01', 'switch-horizontal-01', 'trending-down'],
  ...['trending-up', 'video-recorder'],
];

const GLYPH_NAMES = Object.keys(GLYPHS) as IconName[];

export default function Icons() {
  const { theme } = useTheme();
  return (
    <>
      <Case name="Svg: by name" inRow>
        {NAMES.map((name) => (
          <Svg key={name} icon={name} />
        ))}
      </Case>
      <Case name="Svg: sizes 16, 24, 32, 72" inRow>
        {[16, 24, 32, 72].map((size) => (
          <Svg key={size} icon="check-circle" size={size} />
        ))}
      </Case>
      <Case name="Svg: line widths 1.5, 2, 2.67" inRow>
        {[1.5, 2, 2.67].map((width) => (
          <Svg key={width} icon="shield-dollar" size={32} strokeWidth={width} />
        ))}
      </Case>
      <Case name="Svg: stroke, and fill for filled shapes" inRow>
        <Svg icon="check-circle" stroke={Color.Icon.validation.success[theme]} />
        <Svg icon="info-circle" stroke={Color.Icon.dim[theme]} />
        <Svg icon="whatsapp" fill="#059669" />
        <Svg icon="ellipse" size={5} fill={Color.Icon.dim[theme]} />
      </Case>
      <Case name="Svg: a name without an icon leaves its place empty" inRow>
        <Svg icon="check" />
        <Svg icon="no-such-icon" />
        <Svg icon="check" />
      </Case>
      <Case name="Icon: every bundled glyph" inRow>
        {GLYPH_NAMES.map((name) => (
          <View key={name} style={styles.glyph}>
            <Icon name={name} size={24} color={Color.Icon.default[theme]} />
            <Text defaultStyle={TextStyles.Compact.Regular.XS} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </Case>
      <Case name="DashLine: as it is, longer dashes, solid">
        <DashLine />
        <DashLine dashWidth={12} dashGap={6} strokeWidth={2} />
        <DashLine dashGap={0} strokeColor={Color.Stroke.brand.primary[theme]} />
      </Case>
      <Case name="SeparatedRow: on one line, on several">
        {[320, 120].map((width) => (
          <View key={width} style={{ width }}>
            <SeparatedRow>
              <Text>Fixed deposits</Text>
              <Text>2 min read</Text>
              <Text>New</Text>
            </SeparatedRow>
          </View>
        ))}
      </Case>
      <Case name="OrLine: over the whole width, 15 dots">
        <OrLine />
        <OrLine dots={15} />
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  glyph: { width: '47%', flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  name: { flex: 1 },
});
