import { StyleSheet } from 'react-native';
import { AppStyles } from '@/theme/appStyles';

export const cardStyles = StyleSheet.create({
  label: { ...StyleSheet.flatten(AppStyles.heading3), color: 'grey' },
});
