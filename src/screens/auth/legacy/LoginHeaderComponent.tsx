import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { confirmSignOut } from '@/services/session/signOut';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';

interface Props {
  title1: string;
  title2: string;
  showBackButton?: boolean;
  /** When set, the back arrow offers to log out instead of going back. */
  screen?: string;
}

const size = (title: string) => ({ fontSize: title.length > 20 ? 20 : 30 });

/** The two-line header of earlier sign-in screens. */
export function LoginHeaderComponent({ title1, title2, showBackButton = false, screen }: Props) {
  const navigation = useNavigation();
  const leave = () =>
    screen ? confirmSignOut({ message: 'Are you sure want to log out ?' }) : navigation.goBack();
  return (
    <View>
      {showBackButton && (
        <View style={styles.back}>
          <Svg icon="arrow-narrow-left" stroke="grey" onPress={leave} />
        </View>
      )}
      <View style={styles.titles}>
        <TextComponent style={[styles.first, size(title1)]}>{title1}</TextComponent>
        <TextComponent style={[styles.second, size(title2)]}>{title2}</TextComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', top: 40, left: 0 },
  titles: { paddingTop: 80 },
  first: { color: legacyColors.secondary },
  second: { color: legacyColors.primary, fontWeight: 'bold' },
});
