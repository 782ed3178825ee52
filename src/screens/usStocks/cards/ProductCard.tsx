import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BasicList } from '@/components/common/lists/BasicList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export interface ProductCardProps {
  title?: string;
  subTitle?: string;
  features?: readonly { text: string; icon: string }[];
  loading?: boolean;
  /** Without it there is no button. */
  actionButtonLabel?: string;
  actionButtonCallback?(): void;
  actionButtonDisabled?: boolean;
  /** Shown in the top right corner. */
  backgroundImageUrl?: string;
}

interface Props extends ProductCardProps {
  buttonStyle: 'primary' | 'secondary';
  /** Shown above the button. */
  children?: ReactNode;
}

/** What the two cards for stocks and for baskets share. */
export function ProductCard({
  title = '',
  subTitle = '',
  features = [],
  loading = false,
  actionButtonLabel = '',
  actionButtonCallback,
  actionButtonDisabled = false,
  backgroundImageUrl = '',
  buttonStyle,
  children,
}: Props) {
  const { theme } = useTheme();
  if (loading) return <SkeletonLoader height={340} borderRadius={Radius.XL} />;

  return (
    <View
      style={[
        styles.card,
        { borderColor: Color.Stroke.default[theme], backgroundColor: Color.Fill.default[theme] },
      ]}
    >
      {backgroundImageUrl !== '' && <Picture uri={backgroundImageUrl} style={styles.background} />}
      {(title !== '' || subTitle !== '') && (
        <View style={styles.titles}>
          {title !== '' && (
            <Text role="heading" defaultStyle={TextStyles.Title.XS}>
              {title}
            </Text>
          )}
          {subTitle !== '' && (
            <Text defaultStyle={TextStyles.Paragraph.Regular.M} color="mid">
              {subTitle}
            </Text>
          )}
        </View>
      )}
      {features.length > 0 && (
        <BasicList
          items={features.map(({ text, icon }) => ({
            text,
            leftIcon: icon,
            showItemLeft: true,
            itemLeftType: 'Icon',
          }))}
        />
      )}
      {children}
      {actionButtonLabel !== '' && (
        <RegularButton
          size="M"
          style={buttonStyle}
          label={actionButtonLabel}
          disabled={actionButtonDisabled}
          onPress={actionButtonCallback}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Space.S8,
    padding: Space.S8,
    borderWidth: 1,
    borderRadius: Radius.XL,
    overflow: 'hidden',
  },
  background: { position: 'absolute', top: 0, right: 0, width: 133, height: 125 },
  titles: { gap: Space.S3 },
});
