import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';
import { iconLabel } from '../iconFile';
import { Svg } from '../Svg';

interface Props {
  /** Any, such as "generic", sets the parts of the header apart. */
  type?: string;
  showNavLeft?: boolean;
  navLeftIcon?: string;
  navLeftIconSize?: number;
  navLeftCallback?(): void;
  title?: string;
  subTitle?: string;
  showNavRight?: boolean;
  navRightIcon?: string;
  navRightIconSize?: number;
  navRightCallback?(): void;
  showRightButton?: boolean;
  rightButtonIcon?: string;
  rightButtonLabel?: string;
  rightButtonCallback?(): void;
}

/** The top of a screen. Where its icons and its button lead is up to the screen. */
export const Header = memo(function Header({
  type = '',
  showNavLeft = false,
  navLeftIcon = '',
  navLeftIconSize = 24,
  navLeftCallback,
  title = '',
  subTitle = '',
  showNavRight = false,
  navRightIcon = '',
  navRightIconSize = 24,
  navRightCallback,
  showRightButton = false,
  rightButtonIcon = '',
  rightButtonLabel = '',
  rightButtonCallback,
}: Props) {
  const { theme } = useTheme();
  return (
    <View style={[styles.header, type !== '' && styles.apart]}>
      {showNavLeft && <Svg icon={navLeftIcon} size={navLeftIconSize} onPress={navLeftCallback} />}
      {(title !== '' || subTitle !== '') && (
        <View style={styles.titles}>
          {title !== '' && (
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
              {title}
            </Text>
          )}
          {subTitle !== '' && (
            <Text
              defaultStyle={TextStyles.Compact.Regular['2XS']}
              style={{ color: Color.Text.mid[theme] }}
            >
              {subTitle}
            </Text>
          )}
        </View>
      )}
      <View style={styles.right}>
        {showRightButton && (
          <RegularButton
            size="S"
            style="secondary"
            label={rightButtonLabel}
            leadIcon={rightButtonIcon}
            aria-label={rightButtonLabel || iconLabel(rightButtonIcon)}
            onPress={rightButtonCallback}
          />
        )}
        {showNavRight && (
          <Svg icon={navRightIcon} size={navRightIconSize} onPress={navRightCallback} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S7,
    paddingHorizontal: Space.S9,
  },
  apart: { gap: Space.S7 },
  titles: { flex: 1, gap: 2 },
  // The margin keeps it on the right where nothing stands on the left.
  right: { flexDirection: 'row', alignItems: 'center', gap: Space.S5, marginLeft: 'auto' },
});
