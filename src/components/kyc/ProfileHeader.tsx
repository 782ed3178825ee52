/*
 * Draws the bar at the top of a KYC screen: a way back on the left, a call button and the avatar
 * on the right. `ProfileHeader` and its skeleton share the styles and `BackArrow`, so the bar
 * keeps its shape when the loaded one takes over. The call button's link comes from remote config.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { ProfileIcon } from '@/components/common/ProfileIcon';
import { Touchable } from '@/components/common/Touchable';
import { scaleFactor } from '@/constants/metrics';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { openLink } from '@/platform/links';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** The user's full name; the avatar shortens it. */
  initials?: string;
  /**
   * Replaces the navigation's own step back; it isn't called in addition to it.
   */
  onBackPress?(): void;
  /** Replaces the back arrow. */
  renderLeftIcon?(onBackPress?: () => void): ReactNode;
}

const INK = GlobalColors['slate-gray'][900];

export function ProfileHeader({ initials, onBackPress, renderLeftIcon }: Props) {
  // Undefined while the config or its link is absent. The button is drawn all the same, and a
  // press then does nothing.
  const zoomLink = useRemoteConfig('appConf')?.zoomLink;
  const callExpert = () => {
    if (zoomLink) void openLink(zoomLink);
  };

  // A custom left icon gets `onBackPress` as it came, possibly undefined. The fallback to `goBack`
  // lives in `BackArrow`, so the custom icon has to handle that case itself.
  return (
    <View style={styles.header}>
      {renderLeftIcon ? renderLeftIcon(onBackPress) : <BackArrow onBackPress={onBackPress} />}
      <View style={styles.right}>
        <Touchable onPress={callExpert} style={styles.pill}>
          <Icon name="feather:phone" size={14} color={INK} />
          <Text defaultStyle={TextStyles.Compact.Medium.XS}>Speak to an expert</Text>
        </Touchable>
        <ProfileIcon name={initials} />
      </View>
    </View>
  );
}

/** Its back arrow works, so that a slow load doesn't trap the user. */
export function ProfileHeaderSkeleton() {
  // The avatar's placeholder grows with the screen, while the pill's stays at the fixed height of
  // 36 that `pill` has. At a factor of 1.25 the avatar would be 45.
  const avatarSize = 36 * scaleFactor;
  return (
    <View style={styles.header}>
      <BackArrow />
      <View style={styles.right}>
        <SkeletonLoader width={156} height={36} borderRadius={Radius.ROUND} />
        <SkeletonLoader width={avatarSize} height={avatarSize} borderRadius={Radius.ROUND} />
      </View>
    </View>
  );
}

/**
 * Reads the navigation from context, so both headers must be rendered inside a navigator. The
 * skeleton passes no handler and thus goes back by navigation.
 */
function BackArrow({ onBackPress }: Pick<Props, 'onBackPress'>) {
  const navigation = useNavigation();
  return (
    <Touchable
      aria-label="Back"
      hitSlop={10}
      onPress={() => (onBackPress ? onBackPress() : navigation.goBack())}
    >
      <Icon name="ion:arrow-back" size={24} color={INK} />
    </Touchable>
  );
}

/**
 * `space-between` pushes the left icon and the right group to opposite edges, whatever the width
 * of a custom icon.
 */
const styles = StyleSheet.create({
  header: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S6,
    paddingHorizontal: Space.S7,
  },
  right: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    height: 36,
    paddingHorizontal: Space.S6,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.ROUND,
  },
});
