import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable } from 'react-native';

export default function MenuButton({ onPress }: { onPress(): void }) {
  return (
    <Pressable role="button" aria-label="Menu" hitSlop={8} onPress={onPress}>
      <MaterialCommunityIcons name="menu" size={30} color="black" />
    </Pressable>
  );
}
