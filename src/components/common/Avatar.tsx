import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { ASSET_DOMAIN } from '@/settings/company';
import { GlobalColors, Radius } from '@/theme/tokens';
import { Picture } from './Picture';

interface Props {
  size: number;
  /** The size of the fallback image, shown when there are no initials. */
  imageSize?: number;
  /** The initials, if there are any. */
  children: ReactNode;
}

export const initialsStyle: TextStyle = {
  color: 'white',
  fontWeight: '500',
  letterSpacing: 1,
  textAlign: 'center',
};

export function Avatar({ size, imageSize = 24, children }: Props) {
  return (
    <View style={[styles.circle, { width: size, height: size }]}>
      {children || (
        <Picture
          uri={`${ASSET_DOMAIN}app/images/webp/home/user-avatar.webp`}
          style={{ width: imageSize, height: imageSize }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.ROUND,
    backgroundColor: GlobalColors['muted-blue'][300],
  },
});
