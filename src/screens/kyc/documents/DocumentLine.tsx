/*
 * Lays out one document as an icon beside a title and a subtitle, with a check mark before the
 * subtitle on request. It holds no state, so whoever renders it decides on the icon and the mark.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  icon: ReactNode;
  title: string;
  subtitle: string;
  isChecked?: boolean;
}

export function DocumentLine({ icon, title, subtitle, isChecked = false }: Props) {
  return (
    <View style={styles.line}>
      {icon}
      <View style={styles.texts}>
        <Text numberOfLines={2} defaultStyle={TextStyles.Compact.Medium.S}>
          {title}
        </Text>
        <View style={styles.status}>
          {isChecked && (
            <Icon name="check-circle" size={16} color={GlobalColors['slate-gray'][300]} />
          )}
          <Text
            numberOfLines={2}
            defaultStyle={TextStyles.Paragraph.Regular.XS}
            style={styles.subtitle}
          >
            {subtitle}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * `flex: 1` confines the texts to the width that the icon leaves, and `flexShrink` does the same
 * for the subtitle beside the check mark, so long ones wrap.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  texts: { flex: 1, gap: Space.S3 },
  status: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
  subtitle: { flexShrink: 1, color: GlobalColors['slate-gray'][500] },
});
