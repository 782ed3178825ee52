import { Linking } from 'react-native';

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** The app's own page there. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings();

/** The link that started the app. */
export const startLink = async (): Promise<string | null> => Linking.getInitialURL();

/** Reports the links that open the app while it is running. */
export function onIncomingLink(listener: (link: string) => void): void {
  Linking.addEventListener('url', ({ url }) => listener(url));
}
