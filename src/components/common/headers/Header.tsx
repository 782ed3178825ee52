import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isEnlarged } from '@/constants/metrics';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';
import { iconLabel } from '../iconFile';
import { Svg } from '../Svg';

interface Props {
  /** Any non-empty value, such as "generic", adds a gap between the header's elements. */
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

/** A screen header. The screen supplies the callbacks for its icons and button. */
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
  return (
    <View style={[styles.header, type !== '' && styles.spaced]}>
      {showNavLeft && <Svg icon={navLeftIcon} size={navLeftIconSize} onPress={navLeftCallback} />}
      {(title !== '' || subTitle !== '') && (
        <View style={styles.titles}>
          {title !== '' && (
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
              {title}
            </Text>
          )}
          {subTitle !== '' && (
            <Text defaultStyle={TextStyles.Compact.Regular['2XS']} color="mid">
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
    paddingHorizontal: isEnlarged ? Space.S7 : Space.S9,
  },
  spaced: { gap: Space.S7 },
  titles: { flex: 1, gap: 2 },
  // The auto margin keeps it right-aligned when the left side is empty.
  right: { flexDirection: 'row', alignItems: 'center', gap: Space.S5, marginLeft: 'auto' },
});
