import { Linking } from 'react-native';

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** Opens the app's page in the system settings. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings();

/** The link that launched the app. */
export const getInitialUrl = async (): Promise<string | null> => Linking.getInitialURL();

/** Reports the links that open the app while it is running. */
export function onIncomingLink(listener: (link: string) => void): void {
  Linking.addEventListener('url', ({ url }) => listener(url));
}
