import { Text } from 'react-native';
import { scaleFactor } from '@/constants/metrics';
import { getInitials, normalizeSpaces } from '@/utils/text';
import { Avatar, initialsStyle } from './Avatar';

interface Props {
  name?: string | null;
  /** `size` and `fontSize` scale with the window. */
  size?: number;
  fontSize?: number;
  imageSize?: number;
}

export function ProfileIcon({ name, size = 36, fontSize = 16, imageSize }: Props) {
  const initials = getInitials(normalizeSpaces(name));
  return (
    <Avatar size={size * scaleFactor} imageSize={imageSize}>
      {initials !== '' && (
        <Text
          allowFontScaling={false}
          style={[initialsStyle, { fontSize: fontSize * scaleFactor }]}
        >
          {initials}
        </Text>
      )}
    </Avatar>
  );
}
